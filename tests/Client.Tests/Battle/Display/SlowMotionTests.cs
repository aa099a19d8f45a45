/*
 * Plays the steps of a death in order: the camera moves in, time slows to half, the blow falls,
 * and both return to normal.
 */
using Engine;

namespace ZarnGame;

public sealed class SlowMotionTests : ShownActions
{
    [Fact]
    public void ADeathIsSeenFromNearAndSlowly()
    {
        var before = Board.battleCamera.OrthographicSize;
        Show(new PanelControlDA(ControlPanelType.GameOver));
        Show(new CameraControlDA(1, zoomInRatio: 0.6f, zoomInTime: 0.6f));
        Show(new TimeControlDA(0.5f));
        Assert.Equal((0.5f, 0.6f * before), (Clock.TimeScale, Board.battleCamera.OrthographicSize));

        // Far more damage than a life, so the player surely dies; the death itself must set time
        // back to 1.
        Show(new ReceiveDamageDA(1, new DamageData { originValue = 1_000_000 }));
        Assert.Equal(1, Clock.TimeScale);
        // With -1 for the player and zero for the rest, the camera goes back to its former size.
        Show(new CameraControlDA(-1, 0, 0));
        Host.Wait(1);
        Assert.Equal(before, Board.battleCamera.OrthographicSize);
    }
}
