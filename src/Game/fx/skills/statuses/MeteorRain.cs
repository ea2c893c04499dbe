namespace Vardeen.Fx.Skills.Statuses;

/// <summary>Meteors anywhere on the screen. How many there are comes in place of an actor's kind.</summary>
public sealed class MeteorRain(EffectSkill effect) : FallingStones(effect)
{
    public override void place(int id, sbyte category)
    {
        var camera = MainScreen.cameraMain;
        for (var i = 0; i < category; i++)
        {
            drop(
                camera.xCam + CRes.random(GameCanvas.w * 5 / 4 + 20),
                camera.yCam + CRes.random(GameCanvas.h * 5 / 4 + 20),
                CRes.random(5, 10));
        }
    }
}
