/*
 * Reads a counted list of large villagers from a message, puts each into the world and then marks
 * it on the small map.
 */
namespace Vardeen.World;

public partial class LoadMapScreen
{
    private const int FirstBigAvatar = 500;

    /// <summary>Puts the large people of a map into the world.</summary>
    public static void NPCBig(Message message)
    {
        var reader = message.reader();
        int count = reader.readByte();
        for (var i = 0; i < count; i++)
        {
            string name = reader.readUTF(), talkName = reader.readUTF();
            sbyte id = reader.readByte(), image = reader.readByte();
            short x = reader.readShort(), y = reader.readShort();
            sbyte blockWidth = reader.readByte(), blockHeight = reader.readByte(), frames = reader.readByte(), avatar = reader.readByte();
            var information = reader.readUTF();
            var isPerson = reader.readByte();
            // A record is used only if reading it gave no error; otherwise the loop ends, and the
            // people added before it stay.
            if (reader.hasError)
            {
                return;
            }

            GameScreen.addPlayer(new NPC(name, talkName, id, image, x, y, blockWidth, blockHeight, frames)
            {
                villager = { IdBigAvatar = avatar + FirstBigAvatar, infoObject = information, isPerson = isPerson },
                typeObject = MainObject.CAT_NPC,
            });
            // addNPCMini looks the villager up by id and marks nobody if it finds none, so
            // addPlayer goes first.
            MiniMap.addNPCMini(new NPCMini(id, x, y));
        }
    }
}
