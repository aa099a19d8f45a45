using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Where the interface shows what belongs to a place of the stage.</summary>
public static class StagePlaces
{
    /// <summary>The world position on the canvas that covers a stage position. Fails without a canvas or main camera.</summary>
    public static bool TryGetOnCanvas(Vector3 onStage, out Vector3 onCanvas)
    {
        onCanvas = default;
        if (!OverlapUIManager.HasInstance || Camera.Main is not { } stage) return false;
        var canvas = OverlapUIManager.Instance.myCanvas;
        return ScreenPoints.ToWorld(canvas.Transform, ScreenPoints.FromWorld(onStage, stage), canvas.Camera, out onCanvas);
    }
}
