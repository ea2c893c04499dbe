using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>
/// Gathers the drawings of a piece of a character. Every drawing is made on a canvas of its own, on which the
/// character stands at one and the same point; its empty edges are cut away and its place is kept as an offset.
/// </summary>
public static class PartSheet
{
    public const int SIZE = 192, FEET_X = 96, FEET_Y = 144;

    private const int FACINGS = 3, FRAMES = 6;

    // Frames: two of standing, two strides, and the two poses of a blow.
    private static readonly int[] drawingOfFrame = [0, 0, 1, 2, 3, 4];

    public static Canvas blank() => new Canvas(SIZE, SIZE).view(FEET_X, FEET_Y, 1);

    /// <summary>Legs, which stand on the ground in every frame.</summary>
    public static Sheet legs(Action<Canvas, Facing, int> draw) => make(5, draw, static (_, _) => (0, 0));

    /// <summary>Clothes of the upper body.</summary>
    public static Sheet body(Action<Canvas, Facing, int> draw) => make(5, draw, Pose.sway);

    /// <summary>What sits on the shoulders, a little into the collar: head, face, hair and hats.</summary>
    public static Sheet head(Action<Canvas, Facing> draw) => make(1, (canvas, facing, _) => draw(canvas, facing), static (facing, frame) =>
    {
        (var x, var y) = Pose.sway(facing, frame);
        return (x, y + 1);
    });

    /// <summary>Wings, which beat from frame to frame.</summary>
    public static Sheet wings(Action<Canvas, Facing, int> draw) => make(2, draw, Pose.sway);

    private static Sheet make(int count, Action<Canvas, Facing, int> draw, Func<Facing, int, (int x, int y)> sway)
    {
        var canvases = new Canvas[FACINGS * count];
        var boxes = new Box[canvases.Length];
        for (var i = 0; i < canvases.Length; i++)
        {
            canvases[i] = blank();
            draw(canvases[i], (Facing)(i / count), i % count);
            boxes[i] = Box.around(canvases[i]);
        }

        (var atlas, var places) = Box.pack(canvases, boxes, count);

        var drawings = new (int, int, int, int)[FACINGS, count];
        var offsets = new (int, int)[FACINGS + 1, FRAMES];
        for (var i = 0; i < canvases.Length; i++)
        {
            drawings[i / count, i % count] = (places[i].x, places[i].y, boxes[i].width, boxes[i].height);
        }

        for (var frame = 0; frame < FRAMES; frame++)
        {
            var drawing = count == 5 ? drawingOfFrame[frame] : frame % count;
            for (var facing = 0; facing < FACINGS; facing++)
            {
                var box = boxes[facing * count + drawing];
                (var x, var y) = sway((Facing)facing, frame);
                offsets[facing, frame] = (box.x - FEET_X / 2 + x, box.y - FEET_Y / 2 + y);
                offsets[FACINGS, frame] = (-offsets[facing, frame].Item1 - box.width, offsets[facing, frame].Item2);
            }
        }

        return new Sheet(atlas, FrameData.part(atlas.width / Gallery.SCALE, atlas.height / Gallery.SCALE, drawings, offsets));
    }
}
