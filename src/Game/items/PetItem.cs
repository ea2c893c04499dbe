namespace Vardeen.Items;

public partial class PetItem : Item
{
}
