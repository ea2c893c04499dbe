/*
 * Checks that Camera glides towards its target and respects its limits. setAll takes the two
 * limits and then the position, moveCamera sets the target, and UpdateCamera takes one step.
 */
namespace Vardeen.Game.Tests.World;

public sealed class CameraTests
{
    [Theory]
    [InlineData(0, 100, 12, 8)]
    [InlineData(100, 0, 87, 8)]
    public void GlidesAnEighthOfTheWayAndCarriesTheRest(int from, int to, int reached, int carry)
    {
        var camera = new Camera();
        camera.setAll(500, 500, from, 0);
        camera.moveCamera(to, 0);
        camera.UpdateCamera();
        // The distance is doubled and counted in sixteenths: 200 is 12 * 16 + 8, so x is 12 with 8
        // carried. Backwards, -200 is -13 * 16 + 8, hence 87 and again 8.
        Assert.Equal((reached, carry), (camera.xCam, camera.cmdx));
        for (var i = 0; i < 200; i++)
        {
            camera.UpdateCamera();
        }

        Assert.Equal(to, camera.xCam);
    }

    [Fact]
    public void StaysInsideItsLimits()
    {
        var camera = new Camera();
        camera.setAll(-20, 30, 10, 50);
        // A negative limit counts as 0, and y = 50 is cut to 30.
        Assert.Equal((0, 30), (camera.xCam, camera.yCam));
        camera.moveCamera(400, -400);
        camera.UpdateCamera();
        Assert.Equal((0, 0), (camera.xCam, camera.yCam));
        camera.UpdateCameraCreate();
        // UpdateCameraCreate takes the same step without the limit: an eighth of 400 is 50.
        Assert.Equal(50, camera.xCam);
    }
}
