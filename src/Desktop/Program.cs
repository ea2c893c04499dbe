Console.WriteLine("Desktop");
