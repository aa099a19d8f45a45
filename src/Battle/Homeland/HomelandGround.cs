using Engine;

namespace ZarnGame.Battle;

/// <summary>Where the flat pictures of a homeland lie on the stage, and in which order they are drawn over its island.</summary>
public static class HomelandGround
{
    public const int FloorOrder = 1;
    public const int CellsOrder = 2;
    public const int LinesOrder = 3;
    public const int PaintOrder = 4;

    /// <summary>Turns an object to the camera at cell (0, 0), so that what <see cref="BoardSpace"/> draws on it lands on its cells.</summary>
    public static void Lay(Renderer renderer, int order)
    {
        renderer.Transform.EulerAngles = BattleDecoration_Base.FacingCamera;
        renderer.Object.SetLayerRecursively_Morvia((int)LayerIndex.BattleFloor);
        renderer.Order = order;
    }

    public static SkiaSharp.SKPoint PointOf(float x, float y) => BoardSpace.At(BattleDisplayUtilities.getPositionByHomeSlot(x, y));
}
