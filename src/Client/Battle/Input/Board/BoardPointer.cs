using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>What of the board lies under a point of the screen.</summary>
internal readonly record struct BoardPointer(MapSlotBehavior? Slot, WonderBehavior? Wonder, PossessBehaviorBase? Possess)
{
    private const float EdgeOfScreen = 0.15f;

    public static BoardPointer At(Vector2 screenPoint) => new(
        Find<MapSlotBehavior>(screenPoint, LayerIndex.BattleMapSlot),
        Find<WonderBehavior>(screenPoint, LayerIndex.BattleWonders),
        Find<PossessBehaviorBase>(screenPoint, LayerIndex.BattleOthers));

    /// <summary>The point of the ground under a point of the screen, away from the screen's edges; zero beside the ground.</summary>
    public static Vector3 GroundAt(Vector2 screenPoint) =>
        Hit(OverlapUIManager.FillIntoScreenMiddleArea(screenPoint, EdgeOfScreen), LayerIndex.BattleFloor)?.Point ?? Vector3.Zero;

    private static T? Find<T>(Vector2 screenPoint, LayerIndex layer) where T : class => Hit(screenPoint, layer)?.Object.GetComponent<T>();

    private static RayHit? Hit(Vector2 screenPoint, LayerIndex layer) =>
        Camera.Main is { } camera ? Rays.Nearest(camera.ScreenToRay(screenPoint), GameobjectLayer.GetSingleLayerIndex(layer)) : null;
}
