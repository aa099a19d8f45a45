/*
 * Checks the battle camera prefab and its components without a board: which camera draws which
 * layer, zooming, the pull of a dragged card, and shaking. The constructor turns the group, makes
 * the second cameras and sets the size of the cameras in OneView to 40, the value that later
 * resets must bring back. These cameras make up one picture, so they have to change size together.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public sealed class CameraTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly CameraGroup group;

    public CameraTests()
    {
        group = SceneObject.Instantiate(StaticDataGetter.LoadAsset<SceneObject>("Prefab/Battle/", "BattleCamera")).GetComponent<CameraGroup>()!;
        group.Transform.LocalEulerAngles = new(36, 315, 0);
        group.GetComponent<MapSlotCamera>()!.InitSecondCam();
        group.GetComponent<OutlineDrawing>()!.InitSecondCam();
        foreach (var camera in group.OneView) camera.OrthographicSize = 40;
    }

    private Transform View => group.Transform;

    /// <summary>
    /// Distinct leaves a single value only if the cameras agree, so comparing with [12] also fails
    /// when one of them lags behind.
    /// </summary>
    private IEnumerable<float> Sizes => group.OneView.Select(static camera => camera.OrthographicSize).Distinct();

    public void Dispose() => host.Dispose();

    [Fact]
    public void EachLayerOfTheBoardIsDrawnByOneCamera()
    {
        foreach (var layer in Enum.GetValues<LayerIndex>().Except([LayerIndex.BattleBackground, LayerIndex.BattleDice]))
        {
            // Layers is a bit mask, and a layer's bit must be set in just one camera: in none the
            // layer would be missing, in two it would be drawn twice.
            Assert.Single(group.GetAllCameras, camera => (camera.Layers & GameobjectLayer.GetSingleLayerIndex(layer)) != 0);
        }
    }

    [Fact]
    public void TheViewGoesNearAndBackTogether()
    {
        var zoom = group.GetComponent<CameraManipulation>()!;
        var before = View.Position;
        var target = new Vector3(20, 0, 30);
        zoom.InitCameras(group.battleCam);
        zoom.StartCameraAnimation(12, target, zoom.zoomInTime);
        host.Wait(zoom.GetAnimationTime + 0.1);
        Assert.Equal([12], Sizes);
        // The middle of the viewport is (0.5, 0.5). Z is the depth, which doesn't matter here and
        // is set to 0.
        Assert.Equal(group.battleCam.WorldToViewport(target) with { Z = 0 }, new(0.5f, 0.5f, 0), Near);

        // Another wish comes too late, and doesn't make this the whole view.
        zoom.InitCameras(group.battleCam);
        zoom.StartCameraAnimation(5, default, 0.1f);
        // The reset follows in the same frame and wins over the zoom to 5. It must lead back to
        // 40, the size before the first zoom, and not to 12.
        zoom.ResetCamera();
        host.Wait(1.1);
        Assert.Equal([40], Sizes);
        Assert.Equal(before, View.Position, Near);
    }

    [Fact]
    public void ADraggedCardPullsTheViewFromTheEdgeWithinBounds()
    {
        var fat = group.GetComponent<FatFingerCamera>()!;
        fat.CalculateBoundary(new FullMapData { xSize = 10, ySize = 10 });
        fat.UnSetFatFingerMode();
        fat.ResetCamera();
        var before = View.Position;
        fat.CheckAndSetCameraFirstTime();
        // While the mode is off, the check must not start anything.
        Assert.False(fat.isFatFingerWorking);

        fat.SetFatFingerMode();
        fat.CheckAndSetCameraFirstTime();
        host.MoveTo(new(960, 540));
        host.Wait(0.5);
        // A pointer in the middle pulls nothing, though the mode itself has brought the size from
        // 40 to 28.
        Assert.Equal(before, View.Position);
        Assert.Equal(28, Sizes.Single(), 3);

        host.MoveTo(new(1900, 540));
        host.Wait(0.02);
        // Right after the pointer reaches the edge the view must have moved, but not jumped.
        Assert.InRange(MathF.Abs(View.Position.X - before.X), 0.01f, 1.3f * 4);
        host.Wait(3);
        // After three more seconds the view has come to rest at its bound, about 28.57 from the
        // start.
        Assert.Equal(100 / 3.5f, View.Position.X - before.X, 3);

        fat.ResetCamera();
        Assert.Equal(before, View.Position);
        Assert.Equal([40], Sizes);
    }

    [Fact]
    public void AShakeEndsWhereItBegan()
    {
        var shake = new SceneObject("Cameras").AddComponent<CameraShake>();
        shake.StartCameraShake(0.5f, 350, 60);
        var farthest = 0f;
        // 25 frames take about 0.42 seconds, less than the shake's 0.5. The largest distance is
        // kept because a single frame may lie close to the middle.
        for (var frame = 0; frame < 25; frame++)
        {
            host.Step();
            farthest = MathF.Max(farthest, shake.Transform.LocalPosition.Length());
        }
        Assert.InRange(farthest, 0.5f, 2.5f);
        host.Wait(0.2);
        Assert.Equal(Vector3.Zero, shake.Transform.LocalPosition);
    }

    private static bool Near(Vector3 one, Vector3 other) => Vector3.Distance(one, other) < 0.01f;
}
