/*
 * Translates a target type from a table into a UsingCardInput for the given card and caster.
 * GetTargetSlot picks a helper by type; the helper finds a slot or player, Aim fills in the input,
 * and IfViable drops it if the card's target type doesn't accept it. Free slots picked by
 * AtFreeSlot skip that last step. Some targets are random, so the same arguments can give
 * different results. Callers such as CheckAndGetUseCardPIA still ask the finished action whether
 * it is of use.
 */
using System.Globalization;

namespace ZarnGame;

using static EPuzzleAIUseCardType;

/// <summary>Finds the target that a table describes for a card or skill, on the board as it is.</summary>
public static class SlotChecker
{
    /// <returns>null if there is no such target.</returns>
    public static UsingCardInput? GetTargetSlot(EPuzzleAIUseCardType type, PuzzleActionCheckerInput input) => type switch
    {
        OnlyOnChoosingSlot => At(input.targetSlot, input),
        OnSlotOrOnRandomSlot => At(input.targetSlot, input) ?? AtFreeSlot(input.model.mapData.GetAllSlots(), input),
        OnSlotOrOnItsNeighbor => input.model.mapData.getSlot(input.targetSlot) is { } slot
            ? At(input.targetSlot, input) ?? AtFreeSlot(slot.neighborSlot.Values, input)
            : null,
        RandomSlot => AtFreeSlot(input.model.mapData.GetAllSlots(), input),
        OnSelf => On(input.caster, input),
        OnEnemy => On(Enemy(input), input),
        BesideSelf => Beside(input.caster, input),
        BesideEnemy => Beside(Enemy(input), input),
        SelfForwardNSlot => AtEndOfWay(input.caster, EDistanceRule.Front, input),
        EnemyForwardNSlot => AtEndOfWay(Enemy(input), EDistanceRule.Front, input),
        SelfRearNSlot => AtEndOfWay(input.caster, EDistanceRule.Rear, input),
        EnemyRearNSlot => AtEndOfWay(Enemy(input), EDistanceRule.Rear, input),
        SelfFutureStay_AssignSlot => AtNamedSlotAhead(input.caster, input),
        EnemyFutureStay_AssignSlot => AtNamedSlotAhead(Enemy(input), input),
        _ => null,
    };

    private static PlayerBase? Enemy(PuzzleActionCheckerInput input) => input.model.getEnemyPlayer(input.caster.playerIndex).FirstOrDefault();

    /// <summary>
    /// The index -1 stands for no target player. The card must have a table row, since its id is
    /// read without a check.
    /// </summary>
    private static UsingCardInput Aim(MapSlotCoordinate slot, PuzzleActionCheckerInput input, int playerIndex = -1) => new()
    {
        controlIndex = input.card.controlIndex, casterIndex = input.caster.playerIndex, isFromDeck = input.card.isFromDeck,
        cardId = input.card.cardBaseExcel!.id, targetSlot = slot, targetPlayerIndex = playerIndex,
    };

    private static UsingCardInput? IfViable(UsingCardInput aim, PuzzleActionCheckerInput input) =>
        MapTargetCompter.isViableTarget(input.model, aim, input.card.GetTargetType()).IsGeneralSuccsess() ? aim : null;

    /// <summary>
    /// A position outside the map gives null before the target rules are asked.
    /// </summary>
    private static UsingCardInput? At(MapSlotCoordinate slot, PuzzleActionCheckerInput input) =>
        input.model.mapData.getSlot(slot) == null ? null : IfViable(Aim(slot, input), input);

    /// <summary>
    /// Aims at the player as well as at their place, while the slot helpers leave the player index
    /// at -1.
    /// </summary>
    private static UsingCardInput? On(PlayerBase? target, PuzzleActionCheckerInput input) =>
        target == null ? null : IfViable(Aim(target.Place, input, target.playerIndex), input);

    /// <summary>Ignores the card's target type; the caller runs the card's own check.</summary>
    private static UsingCardInput? AtFreeSlot(IEnumerable<MapGridSlot> slots, PuzzleActionCheckerInput input) =>
        PickFree(slots, input.model) is { } slot ? Aim(slot.GetCoordinate(), input) : null;

    private static UsingCardInput? Beside(PlayerBase? player, PuzzleActionCheckerInput input)
    {
        // A missing enemy and a player who stands on no slot both end here as having no target.
        if (player?.currentSlot is not { } standing) return null;
        // If no neighbour is free, the position from the input is tried instead, and it still has
        // to pass IfViable.
        var slot = PickFree(standing.neighborSlot.Values, input.model)?.GetCoordinate() ?? input.targetSlot;
        return IfViable(Aim(slot, input), input);
    }

    /// <summary>
    /// Free means that the slot has no NPC, allows cards and has no player on it.
    /// </summary>
    private static MapGridSlot? PickFree(IEnumerable<MapGridSlot> slots, BattleModel model) => RandomGenerator.GetRandomOneElementFromList(
        [.. slots.Where(slot => slot is { slotNPC: null, AllowsCards: true } && slot.GetPlayerOnSlot(model) == null)]);

    /// <summary>
    /// Takes the last slot that GetWay returns. The way starts with the player's own slot, so a
    /// parameter of "0" aims at that slot and "3" at the one three steps on. Text that isn't a
    /// whole number gives null, as does an empty way.
    /// </summary>
    private static UsingCardInput? AtEndOfWay(PlayerBase? player, EDistanceRule rule, PuzzleActionCheckerInput input) =>
        player != null && int.TryParse(input.strParam, CultureInfo.InvariantCulture, out int steps)
        && player.GetWay(input.model, rule, steps) is [.., var end] ? IfViable(Aim(end.GetCoordinate(), input), input) : null;

    /// <summary>
    /// Searches as many steps ahead as the highest throw of the dice. The parameter is the class
    /// name of a slot effect, and the first slot with that effect which the card may target is
    /// taken.
    /// </summary>
    private static UsingCardInput? AtNamedSlotAhead(PlayerBase? player, PuzzleActionCheckerInput input) =>
        player?.GetWay(input.model, EDistanceRule.Front, GameDefinitions.Instance.BATTLE_DICE_MAXVALUE)
            .Where(slot => slot.SlotEffect?.GetType().Name == input.strParam)
            .Select(slot => IfViable(Aim(slot.GetCoordinate(), input), input))
            .FirstOrDefault(static aim => aim != null);
}
