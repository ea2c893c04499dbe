namespace Vardeen.Tabs.LuckyDraw;

internal enum GlassPhase
{
    /// <summary>The reward flies to its glass.</summary>
    Flight,
    Ready,
    Shuffle,

    /// <summary>The player lifts a glass.</summary>
    Choice,

    /// <summary>The server has still to say what was under it, and the player to see it.</summary>
    Lifted,
    Over,
}

/// <summary>
/// Five glasses that change places. The shuffle is only a show: the server decides, and tells its result by the places
/// where the glasses stood at first.
/// </summary>
internal sealed class GlassGame
{
    public const int Glasses = 5;

    private const int Near = 20, Moves = 30, TopSpeed = 16, StepsToSee = 30, StepsOfPatience = 150;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    private static readonly (int x, int y)[] pentagon = [(-52, -16), (-32, 45), (32, 45), (52, -16), (0, -52)];

    private readonly (int x, int y)[] home;

    /// <summary>Where each glass belongs now, and where it is on its way there.</summary>
    private readonly (float x, float y)[] places = new (float, float)[Glasses], drawn = new (float, float)[Glasses];

    /// <summary>The glasses that change places now, two by two.</summary>
    private readonly List<int> moving = [];

    private readonly (float x, float y) middle;
    private (float x, float y) reward;
    private float speed, flightSpeed;
    private int lucky, picked, movesDone, stepsToEnd;

    public GlassGame(int x, int y)
    {
        middle = (x, y);
        home = Array.ConvertAll(pentagon, place => (x + place.x, y + place.y));
        hide(-1);
    }

    public GlassPhase phase { get; private set; }

    /// <summary>The glass under the keys.</summary>
    public int cursor { get; private set; }

    public IReadOnlyList<(float x, float y)> standing => drawn;

    /// <summary>Begins anew, with the reward on its way to a glass. Without such a glass the game is ready at once.</summary>
    public void hide(int glass)
    {
        for (var i = 0; i < Glasses; i++)
        {
            places[i] = drawn[i] = home[i];
        }

        (reward, flightSpeed, speed, movesDone, picked, cursor) = (middle, 1, 0, 0, -1, 0);
        moving.Clear();
        lucky = glass is >= 0 and < Glasses ? glass : -1;
        phase = lucky >= 0 ? GlassPhase.Flight : GlassPhase.Ready;
    }

    public void start()
    {
        if (phase == GlassPhase.Ready)
        {
            phase = GlassPhase.Shuffle;
        }
    }

    public void update()
    {
        if (phase == GlassPhase.Flight)
        {
            flightSpeed += 0.5f;
            reward = towards(reward, places[lucky], flightSpeed);
            if (distance(reward, places[lucky]) < Near)
            {
                lucky = -1;
                phase = GlassPhase.Ready;
            }
        }
        else if (phase == GlassPhase.Shuffle)
        {
            shuffle();
        }
        else if (phase == GlassPhase.Lifted && --stepsToEnd <= 0)
        {
            phase = GlassPhase.Over;
        }
    }

    public void moveCursor(int by) => cursor = (cursor + by + Glasses) % Glasses;

    /// <summary>The glass under a tap, which is taken then; -1 for none.</summary>
    public int takeTap()
    {
        var (w, h) = (AvMain.imgGlass?.image?.getWidth() ?? 0, AvMain.imgGlass?.image?.getHeight() ?? 0);
        return Array.FindIndex(home, place => GameCanvas.takeTap(place.x - w / 2, place.y - h / 2, w, h));
    }

    /// <summary>Lifts a glass, and tells where it stands.</summary>
    public (int x, int y) pick(int glass)
    {
        picked = glass;
        (phase, stepsToEnd) = (GlassPhase.Lifted, StepsOfPatience);
        return home[glass];
    }

    /// <summary>The server tells where the reward was.</summary>
    public void reveal(int glass) => (lucky, stepsToEnd) = (glass, StepsToSee);

    public void paint(mGraphics g, Action<mGraphics, int, int> paintReward)
    {
        if (phase == GlassPhase.Flight)
        {
            paintReward(g, (int)reward.x, (int)reward.y);
        }

        for (var i = 0; i < Glasses; i++)
        {
            var (x, y) = phase >= GlassPhase.Choice ? home[i] : ((int)drawn[i].x, (int)drawn[i].y);
            if (phase >= GlassPhase.Lifted && i == lucky)
            {
                paintReward(g, x, y);
            }
            else if (i != picked)
            {
                g.drawImage(AvMain.imgGlass, x, y, Centred, mGraphics.isFalse);
            }

            if (phase == GlassPhase.Choice && i == cursor)
            {
                g.drawImage(AvMain.imgSelect, x, y - 28, Centred, mGraphics.isFalse);
            }
        }
    }

    private void shuffle()
    {
        if (moving.Count == 0)
        {
            plan();
            return;
        }

        speed = Math.Min(speed + 1, TopSpeed);
        for (var i = 0; i < moving.Count; i++)
        {
            drawn[moving[i]] = towards(drawn[moving[i]], places[moving[i ^ 1]], speed);
        }

        if (distance(drawn[moving[0]], places[moving[1]]) >= Near)
        {
            return;
        }

        for (var i = 0; i < moving.Count; i += 2)
        {
            var (a, b) = (moving[i], moving[i + 1]);
            (places[a], places[b]) = (places[b], places[a]);
            (drawn[a], drawn[b]) = (places[a], places[b]);
        }

        moving.Clear();
        if (++movesDone == Moves)
        {
            phase = GlassPhase.Choice;
        }
    }

    private void plan()
    {
        var count = movesDone > TopSpeed && CRes.random(2) == 1 ? 4 : 2;
        while (moving.Count < count)
        {
            var glass = CRes.random(Glasses);
            if (!moving.Contains(glass))
            {
                moving.Add(glass);
            }
        }

        speed = Math.Min(movesDone, TopSpeed);
    }

    private static float distance((float x, float y) from, (float x, float y) to) => MathF.Sqrt((to.x - from.x) * (to.x - from.x) + (to.y - from.y) * (to.y - from.y));

    private static (float, float) towards((float x, float y) from, (float x, float y) to, float step)
    {
        var way = distance(from, to);
        return way <= step ? to : (from.x + (to.x - from.x) * step / way, from.y + (to.y - from.y) * step / way);
    }
}
