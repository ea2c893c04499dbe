// The machine is one for all of them.
[assembly: Xunit.CollectionBehavior(DisableTestParallelization = true)]
