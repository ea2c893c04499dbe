/*
 * Builds the pieces and frames of an effect from a stream and paints one layer of a frame at a
 * time. The parts of a frame name their rectangle by its index in smallImage. LayeredFrames reads
 * its sequence from the same stream right after the constructor, so reading a byte more or less
 * here would shift it.
 */
namespace Vardeen.Fx.Animations;

/// <summary>The frames of an effect that data describe, made of pieces of one picture. Read once, then only shown.</summary>
public sealed class EffectFrames
{
    public readonly SmallImage[] smallImage;
    public readonly mVector<FrameEff> listFrame = new();

    /// <summary>Takes the rectangles and the frames; the reader stands behind them then.</summary>
    public EffectFrames(myReader data, bool isLayered)
    {
        smallImage = data.readAll(data.readByte(), static data => new SmallImage((short)data.readUnsignedByte(),
            (short)data.readUnsignedByte(), (short)data.readUnsignedByte(), (short)data.readUnsignedByte(), (short)data.readUnsignedByte()));
        foreach (var parts in data.readAll(data.readShort(), static data => data.readAll(data.readByte(), readPart)))
        {
            // Parts whose onTop is 0 go to listPartTop and the others to listPartBottom; without
            // layers the bottom stays empty.
            listFrame.addElement(isLayered
                ? new FrameEff(Array.FindAll(parts, static part => part.onTop == 0), Array.FindAll(parts, static part => part.onTop != 0))
                : new FrameEff(parts, []));
        }
    }

    /// <summary>Draws one layer of a frame.</summary>
    public void paint(mGraphics g, PartFrame[] layer, mImage? picture, int x, int y, bool isMirrored)
    {
        if (picture?.image is not { } image)
        {
            return;
        }

        int width = image.getWidth(), height = image.getHeight();
        foreach (var part in layer)
        {
            // The cast makes a negative index huge, so one test covers both ends; the rest of the
            // layer is then left out.
            if ((uint)part.idSmallImg >= (uint)smallImage.Length)
            {
                return;
            }

            var piece = smallImage[part.idSmallImg];
            int left = piece.x > width ? 0 : piece.x, top = piece.y > height ? 0 : piece.y;
            int w = Math.Min(piece.w, width - left), h = Math.Min(piece.h, height - top);
            // Two mirrorings cancel out, so a flipped part of a mirrored effect is drawn plain.
            var trans = isMirrored == (part.flip == 1) ? mGraphics.TRANS_NONE : mGraphics.TRANS_MIRROR;
            // A part 10 wide with dx 5 covers x + 5 to x + 15, and x - 15 to x - 5 when mirrored.
            g.drawRegion(picture, left, top, w, h, trans, isMirrored ? x - part.dx - w : x + part.dx, y + part.dy, 0, mGraphics.isFalse);
        }
    }

    private static PartFrame readPart(myReader data)
    {
        short dx = data.readShort(), dy = data.readShort();
        return new PartFrame(dx, dy, data.readByte()) { flip = data.readByte(), onTop = data.readByte() };
    }
}
