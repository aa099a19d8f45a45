using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>What of the board lies under a point of the screen.</summary>
/// <param name="Slot">A hero's whole figure counts as the slot that they stand on, and so does their block beside the board.</param>
/// <param name="SlotBehind">The slot under the point when figures are ignored.</param>
public readonly record struct BoardPointer(MapSlotBehavior? Slot, MapSlotBehavior? SlotBehind, WonderBehavior? Wonder, PossessBehaviorBase? Possess)
{
    /// <summary>In world units.</summary>
    private const float HalfWidthOfFigure = 3.8f;

    public static BoardPointer At(Vector2 screenPoint)
    {
        var slot = Find<MapSlotBehavior>(screenPoint, LayerIndex.BattleMapSlot);
        return new(
            SlotOfFigureAt(screenPoint) is { } standsOn ? standsOn : slot, slot,
            Find<WonderBehavior>(screenPoint, LayerIndex.BattleWonders), Find<PossessBehaviorBase>(screenPoint, LayerIndex.BattleOthers));
    }

    /// <summary>The player whose figure or block lies under the point; <c>null</c> if that is nobody, or could be several.</summary>
    public static PlayerBase? OnlyPlayerAt(Vector2 screenPoint) =>
        OwnerOfBlockAt(screenPoint) ?? (FiguresAt(screenPoint).Take(2).ToList() is [var (player, _)] ? player : null);

    /// <summary>Where figures overlap, the one that is drawn on top counts.</summary>
    public static PlayerBase? FrontPlayerAt(Vector2 screenPoint) => OwnerOfBlockAt(screenPoint)
        ?? FiguresAt(screenPoint).OrderBy(static figure => (figure.Token.characterLayer, figure.Token.sortingOrder)).LastOrDefault().Player;

    private static PlayerBase? OwnerOfBlockAt(Vector2 point) => DisplayerHandler.Instance.OwnerOfBlockAt(point) is { } index
        ? ClientBattleControllerBase.Instance?.runtimeModel?.alivePlayers.Find(player => player.playerIndex == index)
        : null;

    private static MapSlotBehavior? SlotOfFigureAt(Vector2 point) =>
        FrontPlayerAt(point)?.currentSlot is { } slot ? ClientBattleControllerBase.Instance!.GetDisplaySlot(slot.x, slot.y) : null;

    private static IEnumerable<(PlayerBase Player, RigBattleCharacter Token)> FiguresAt(Vector2 point)
    {
        if (ClientBattleControllerBase.Instance is not { runtimeModel: { } model } battle || Camera.Main is not { } camera) yield break;
        foreach (var player in model.alivePlayers)
        {
            if (player.currentSlot is null || battle.GetCharacter(player.playerIndex) is not RigBattleCharacter token || !token.IsActiveAndEnabled) continue;
            var feet = ScreenPoints.FromWorld(token.Transform.Position, camera);
            var head = ScreenPoints.FromWorld(token.headPos.Position, camera);
            var side = ScreenPoints.FromWorld(token.headPos.Position + (camera.Transform.Right * HalfWidthOfFigure), camera);
            if (point.Y >= feet.Y && point.Y <= head.Y && Math.Abs(point.X - head.X) <= Math.Abs(side.X - head.X)) yield return (player, token);
        }
    }

    private static T? Find<T>(Vector2 screenPoint, LayerIndex layer) where T : class => Hit(screenPoint, layer)?.Object.GetComponent<T>();

    private static RayHit? Hit(Vector2 screenPoint, LayerIndex layer) =>
        Camera.Main is { } camera ? Rays.Nearest(camera.ScreenToRay(screenPoint), GameobjectLayer.GetSingleLayerIndex(layer)) : null;
}
