using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>Where the interface shows what belongs to a place of the stage.</summary>
public static class StagePlaces
{
    /// <summary>The point of the interface's canvas, in the world, that covers a place of the stage. There is none without canvas or main camera.</summary>
    public static bool TryGetOnCanvas(Vector3 onStage, out Vector3 onCanvas)
    {
        onCanvas = default;
        if (!OverlapUIManager.HasInstance || Camera.Main is not { } stage) return false;
        var canvas = OverlapUIManager.Instance.myCanvas;
        return ScreenPoints.ToWorld(canvas.Transform, ScreenPoints.FromWorld(onStage, stage), canvas.Camera, out onCanvas);
    }
}
