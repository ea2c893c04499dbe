/*
 * Moves and paints a few glowing motes, kept in one shared array that is rebuilt when the map or
 * the wanted count changes. Both update and paint make sure of that array, so either may run
 * first. Motes leaving below or to the left are reused and come in again from the right. Low
 * graphics turns both methods off.
 */
namespace Vardeen.World;

/// <summary>Glowing motes that drift through the view.</summary>
public static class AmbientMapEffects
{
    private const int Glow = 0xFFF5D0, Core = 0xFFFFCC;

    private static AmbientParticle[] particles = [];
    private static int loadedMap = -1;

    private static int ParticleCount => Main.isPC ? 10 : 6;

    public static void initStatics()
    {
        particles = [];
        loadedMap = -1;
    }

    public static void update()
    {
        if (GameCanvas.lowGraphic)
        {
            return;
        }

        EnsureReady();
        var camera = MainScreen.cameraMain;
        for (var i = 0; i < particles.Length; i++)
        {
            var mote = particles[i];
            // Speed is in tenths of a pixel; whole pixels move the mote and the remainder waits
            // for the next step. With -7 carried and a speed of -5, the sum -12 moves it by -1 and
            // carries -2.
            int tenthsX = mote.subX10 + mote.vx10, tenthsY = mote.subY10 + mote.vy10;
            mote.x += tenthsX / 10;
            mote.y += tenthsY / 10;
            mote.subX10 = tenthsX % 10;
            mote.subY10 = tenthsY % 10;
            if (++mote.phase % 3 == 0)
            {
                // The sway turns after two nudges: for mote 0, phases 6 and 9 push left, 12 and 15
                // push right. Odd motes sway the other way.
                mote.x += (i + mote.phase / 6) % 2 == 0 ? 1 : -1;
            }

            if (mote.y > camera.yCam + GameCanvas.h + 55 || mote.x < camera.xCam - 70)
            {
                ResetParticle(mote, false);
            }
        }
    }

    public static void paint(mGraphics g)
    {
        if (GameCanvas.lowGraphic)
        {
            return;
        }

        EnsureReady();
        foreach (var mote in particles)
        {
            // Opacity climbs in four steps, 0.22, 0.28, 0.34 and 0.40, each held for four phases,
            // then drops back.
            g.setColor(Glow, 0.22f + 0.06f * (mote.phase / 4 % 4));
            g.fillRect(mote.x - 1, mote.y - 1, 3, 3, mGraphics.isFalse);
            g.setColor(Core, 0.75f);
            g.fillRect(mote.x, mote.y, 1, 1, mGraphics.isFalse);
        }
    }

    private static void EnsureReady()
    {
        var map = GameCanvas.loadmap.idMap;
        if (loadedMap == map && particles.Length == ParticleCount)
        {
            return;
        }

        loadedMap = map;
        particles = new AmbientParticle[ParticleCount];
        for (var i = 0; i < particles.Length; i++)
        {
            ResetParticle(particles[i] = new AmbientParticle(), true);
        }
    }

    /// <summary>Places a mote anywhere in view, or behind the right edge.</summary>
    private static void ResetParticle(AmbientParticle mote, bool spread)
    {
        var camera = MainScreen.cameraMain;
        mote.x = spread ? camera.xCam - 60 + CRes.random(GameCanvas.w + 120) : camera.xCam + GameCanvas.w + CRes.random(80);
        mote.y = camera.yCam - 40 + CRes.random(GameCanvas.h + 80);
        mote.vx10 = -(3 + CRes.random(6));
        mote.vy10 = 1 + CRes.random(4);
        mote.subX10 = mote.subY10 = 0;
        mote.phase = CRes.random(40);
    }

    private sealed class AmbientParticle
    {
        public int x, y;

        /// <summary>Speed and what is carried of it, in tenths of a pixel.</summary>
        public int vx10, vy10, subX10, subY10;
        public int phase;
    }
}
