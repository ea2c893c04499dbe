namespace Vardeen.Entry;

/// <summary>Makes a new character: class, hair, eyes, face and name.</summary>
public partial class CreateChar : MainScreen
{
    /// <summary>Shows the screen for one of the account's three places.</summary>
    public void Show(sbyte index) => Show();
}
