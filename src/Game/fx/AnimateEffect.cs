namespace Vardeen.Fx;

/// <summary>Weather over the whole view: rain, leaves, snow and petals that one wind drives, or meteors.</summary>
public class AnimateEffect
{
    public const sbyte RAIN = 0, FALLING_LEAVES = 1, SNOW = 2, FALLING_FLOWER = 3, THIEN_THACH = 4, CLOUD = 5;

    private const int Calm = 5, MeteorSteps = 250, FewParticles = 10, RainColor = 0xDDDDDD, PetalSteps = 20;

    /// <summary>Square pixels of the view for each particle, by how dense the weather shall be: -1 to -4.</summary>
    private static readonly int[] densities = [1600, 1200, 600, 400];

    /// <summary>Strength of the wind, and steps left of a gust.</summary>
    private static int wind, countWind;

    /// <summary>Where it blows, from the first weather on: not at all, or to the right.</summary>
    private static int? dirWind;

    public readonly sbyte type;
    public readonly mVector<Point> list = new("AnimateEffect list");
    public bool isStop;

    /// <summary>Particles; of meteors the chance of one, in 250 steps.</summary>
    private readonly int number;
    private readonly int timeLimit;
    private readonly long curTime = GameCanvas.timeNow / 1000;
    private readonly mImage? imgEffect;

    /// <summary>Weather for so many seconds; 0 for good. With <paramref name="isStart"/> it begins over the view and has yet to come down.</summary>
    public AnimateEffect(sbyte type, bool isStart, int number, int timeLimit)
    {
        (this.type, this.timeLimit) = (type, timeLimit);
        dirWind ??= CRes.random(2) == 0 ? 1 + CRes.random(2) : 1 - CRes.random(2);
        (var picture, var divisor) = type switch
        {
            FALLING_LEAVES => ("/efleaf.img", 3),
            SNOW => ("/efsnow.img", 2),
            FALLING_FLOWER => ("/efhoa.img", 1),
            THIEN_THACH => (null, 12),
            _ => ((string?)null, 1),
        };
        if (type == CLOUD)
        {
            // Maps have clouds of their own.
            isStop = true;
            return;
        }

        imgEffect = picture == null ? null : mImage.createImage(picture);
        this.number = number switch
        {
            > 0 => Math.Min(number, particles(densities[^1])),
            >= -4 and < 0 => particles(densities[-number - 1]),
            _ => FewParticles,
        };
        for (var i = 0; i < this.number && type != THIEN_THACH; i++)
        {
            list.addElement(makeParticle(isStart));
        }

        int particles(int density) => GameCanvas.w * GameCanvas.h / (divisor * density);
    }

    public static void initStatics() => (wind, countWind, dirWind) = (Calm, 0, null);

    /// <summary>Now and then a gust comes up, and calms down again.</summary>
    public static void updateWind()
    {
        if (GameCanvas.gameTick % 6 == 3 && CRes.random(15) == 0 && wind == Calm)
        {
            (wind, countWind) = (Calm + CRes.random(20), 50 + CRes.random(100));
        }

        if (countWind > 0)
        {
            countWind--;
        }
        else if (wind > Calm && GameCanvas.gameTick % 4 == 2)
        {
            wind--;
        }
    }

    /// <summary>Lets what is on its way fall, and adds no more.</summary>
    public void stop() => isStop = true;

    public void update()
    {
        isStop |= timeLimit > 0 && GameCanvas.timeNow / 1000 - curTime > timeLimit;
        if (type == THIEN_THACH)
        {
            if (!isStop && CRes.random(MeteorSteps) < number)
            {
                GameScreen.addEffectKill(EffectSkill.EFF_SERVER_THIEN_THACH, 0, 0, 0, 0, (sbyte)CRes.random(1, 3));
            }

            return;
        }

        for (var i = list.size() - 1; i >= 0; i--)
        {
            var particle = list.elementAt(i)!;
            move(particle);
            if (!isOut(particle) || (type == SNOW && CRes.random(40) != 0))
            {
                continue;
            }

            if (isStop)
            {
                list.removeElementAt(i);
            }
            else
            {
                renew(particle);
            }
        }
    }

    public void paint(mGraphics g)
    {
        var camera = MainScreen.cameraMain;
        foreach (var particle in list)
        {
            int x = particle.x / 10, y = particle.y / 10;
            if (x > camera.xCam && x < camera.xCam + GameCanvas.w && y > camera.yCam && y < camera.yCam + GameCanvas.h + 10)
            {
                paint(g, particle, x, y);
            }
        }
    }

    private void paint(mGraphics g, Point particle, int x, int y)
    {
        switch (type)
        {
            case FALLING_LEAVES:
                if (CRes.random(6) == 0)
                {
                    particle.dis = CRes.random(4);
                }

                drawCell(g, particle.dis, 16, 10, x, y);
                break;
            case SNOW:
                drawCell(g, particle.dis, 7, 7, x, y);
                break;
            case FALLING_FLOWER:
                drawCell(g, particle.h < 2 ? 3 - particle.h : particle.dis / 10, 10, 10, x, y);
                particle.dis = (particle.dis + 1) % PetalSteps;
                break;
            default:
                g.setColor(RainColor);
                g.fillRect(x, y, 1, particle.h + 2, mGraphics.isFalse);
                break;
        }
    }

    private void drawCell(mGraphics g, int row, int width, int height, int x, int y) =>
        g.drawRegion(imgEffect, 0, height * row, width, height, mGraphics.TRANS_NONE, x, y, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isFalse);

    private Point makeParticle(bool isStart)
    {
        var particle = new Point();
        if (isStart)
        {
            place(particle, 2 * GameCanvas.h);
        }
        else
        {
            renew(particle);
        }

        particle.h = CRes.random(type is SNOW or FALLING_FLOWER ? 3 : 4);
        particle.v = CRes.random(-1, 1);
        particle.dis = CRes.random(type switch { SNOW => 6, FALLING_LEAVES => 4, _ => PetalSteps });
        return particle;
    }

    private void renew(Point particle)
    {
        place(particle, GameCanvas.hh);
        particle.h = type switch
        {
            RAIN => CRes.random(1, 5),
            SNOW or FALLING_FLOWER => CRes.random(3),
            _ => CRes.random(4),
        };
    }

    /// <summary>Puts a particle somewhere between so far above the view and two screens further down.</summary>
    private static void place(Point particle, int above)
    {
        var camera = MainScreen.cameraMain;
        particle.x = (camera.xCam - GameCanvas.hw + CRes.random(2 * GameCanvas.w)) * 10;
        particle.y = (camera.yCam - above + CRes.random(2 * GameCanvas.h)) * 10;
    }

    /// <summary>One step, in tenths of a pixel.</summary>
    private void move(Point particle)
    {
        var (h, drift) = (particle.h, wind * (dirWind ?? 0));
        var (dx, dy) = type switch
        {
            FALLING_LEAVES => (10 * particle.v + drift, 15),
            SNOW => (2 * h + drift + 2, 3 * h + 12),
            FALLING_FLOWER => (2 * h + drift + 2, 5 * h + 10),
            _ => (drift - 2 * h + 8, 12 * h + 24),
        };
        particle.x += dx;
        particle.y += dy;
    }

    private static bool isOut(Point particle)
    {
        var camera = MainScreen.cameraMain;
        int x = particle.x / 10 - camera.xCam, y = particle.y / 10 - camera.yCam;

        // Nothing goes out before the eyes of the player.
        var lowest = Math.Max(GameCanvas.h * 3 / 2 - 200 + 50 * particle.h, GameCanvas.h + 10);
        return y < -GameCanvas.hw || y > lowest || x < -GameCanvas.hw || x > GameCanvas.w + GameCanvas.hw;
    }
}
