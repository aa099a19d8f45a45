using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>What of the board lies under a point of the screen.</summary>
/// <param name="Slot">A hero's figure, name and life count as the slot that they stand on, and so does their block beside the board.</param>
public readonly record struct BoardPointer(MapSlotBehavior? Slot, WonderBehavior? Wonder, PossessBehaviorBase? Possess)
{
    /// <summary>In world units.</summary>
    private const float HalfWidthOfFigure = 3.8f;

    /// <param name="canBeMeant">What can't be meant hides nothing that can. Of the rest, what is in front counts.</param>
    /// <param name="isMeantByName">Whose names come before the ground that they cover; the others come after it. <c>null</c> means the rivals.</param>
    public static BoardPointer At(
        Vector2 screenPoint, Func<MapSlotBehavior, bool>? canBeMeant = null, Func<PlayerBase, bool>? isMeantByName = null) => new(
        SlotsAt(screenPoint, isMeantByName ?? IsRival).MaxBy(slot => canBeMeant?.Invoke(slot) == true),
        Find<WonderBehavior>(screenPoint, LayerIndex.BattleWonders), Find<PossessBehaviorBase>(screenPoint, LayerIndex.BattleOthers));

    /// <summary>The player whose figure, life bar or block lies under the point; <c>null</c> if that is nobody, or could be several.</summary>
    public static PlayerBase? OnlyPlayerAt(Vector2 screenPoint) =>
        OwnersAt(screenPoint).FirstOrDefault() ?? (FiguresAt(screenPoint).Take(2).ToList() is [var (player, _)] ? player : null);

    public static PlayerBase? FrontPlayerAt(Vector2 screenPoint) => OwnersAt(screenPoint).Concat(StandingAt(screenPoint)).FirstOrDefault();

    public static bool IsRival(PlayerBase player) => !ClientBattleControllerBase.Instance!.IsOwnRace(player.info.belongRace);

    private static IEnumerable<MapSlotBehavior> SlotsAt(Vector2 point, Func<PlayerBase, bool> isMeantByName)
    {
        var battle = ClientBattleControllerBase.Instance;
        var named = OwnersAt(point).ToLookup(isMeantByName);
        MapSlotBehavior?[] slots =
        [
            .. named[true].Concat(StandingAt(point)).Select(SlotOf),
            Find<MapSlotBehavior>(point, LayerIndex.BattleMapSlot),
            .. named[false].Select(SlotOf),
        ];
        return slots.OfType<MapSlotBehavior>();

        MapSlotBehavior? SlotOf(PlayerBase player) => player.currentSlot is { } place ? battle!.GetDisplaySlot(place.x, place.y) : null;
    }

    /// <summary>From front to back.</summary>
    private static IEnumerable<PlayerBase> StandingAt(Vector2 point) =>
        FiguresAt(point).OrderBy(static figure => (figure.Token.characterLayer, figure.Token.sortingOrder)).Reverse().Select(static figure => figure.Player);

    /// <summary>Of the interface: those whose block or life bar lies under the point.</summary>
    private static IEnumerable<PlayerBase> OwnersAt(Vector2 point) => DisplayerHandler.Instance.OwnersAt(point)
        .Select(static index => ClientBattleControllerBase.Instance?.runtimeModel?.alivePlayers.Find(player => player.playerIndex == index))
        .OfType<PlayerBase>();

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
