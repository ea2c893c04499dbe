/*
 * Paints a pet in one of two ways: from frame data when Pet.PET_DATA has an entry for its picture,
 * otherwise from a picture cut into two columns and nFrameImgPet rows. The first way moves
 * petFrame on with each paint, the second follows GameCanvas.gameTick.
 */
namespace Vardeen.Items;

// The pet as it walks or flies, for previews.
public partial class PetItem
{
    private const int FliesAbove = -4;

    /// <summary>Step of a pet that is painted from frame data.</summary>
    private int petFrame;

    public void paintShowPet(mGraphics g, int x, int y, int w, int lech, int numlech, int animIdx)
    {
        var sheet = ObjectData.getImagePet(petImageId).img;
        if (Pet.PET_DATA.get(petImageId) is { } data)
        {
            if (sheet?.image != null)
            {
                paintShadow(g, x, y);
                data.paintPet(g, data.getFrame(petFrame, 0, 0), x, data.isFly < FliesAbove ? y + 15 : y, 0, sheet);
                // Math.Max keeps the divisor at 1 or more when the animation has no frames; with 4
                // frames the steps run 0, 1, 2, 3, 0.
                petFrame = (petFrame + 1) % Math.Max(1, data.getAnim(0, 0).frame.Length);
            }

            return;
        }

        if (type != Pet.TYPE_WALK)
        {
            // The shadow is painted before y changes, so it stays on the ground while the pet
            // rises by 10.
            paintShadow(g, x, y);
            y -= 10;
        }

        if (sheet?.image is { } picture && nFrameImgPet > 0)
        {
            // Cells run down a column of three first: cell 4 lies in column 1, row 1.
            int width = picture.getWidth() / 2, height = picture.getHeight() / nFrameImgPet, cell = getframe(animIdx);
            g.drawRegion(sheet, cell / 3 * width, cell % 3 * height, width, height, mGraphics.TRANS_NONE, x, y + lech,
                mGraphics.HCENTER | mGraphics.BOTTOM, mGraphics.isTrue);
        }
    }

    /// <summary>The cell of the pet's picture that an animation shows now.</summary>
    private int getframe(int animIdx)
    {
        var animations = Pet.framesOf(type);
        // The cast to uint also turns away a negative index. An unknown or empty animation gives
        // cell 0; with 3 steps, tick 7 picks step 1.
        return (uint)animIdx < (uint)animations.Length && animations[animIdx] is [{ Length: > 0 } steps, ..] ? steps[GameCanvas.gameTick % steps.Length] : 0;
    }

    private static void paintShadow(mGraphics g, int x, int y) =>
        g.drawImage(MainObject.shadow, x, y + 10, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isTrue);
}
