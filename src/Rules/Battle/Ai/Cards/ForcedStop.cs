namespace ZarnGame;

/// <summary>A use of a card after which it is certain where an enemy's next walk ends.</summary>
internal sealed record ForcedStop(AbstractZarnCardBase Card, UsingCardInput Input, MapSlotCoordinate Place)
{
    private static readonly string[] TagsOfMoves = ["dice", "move"];

    /// <summary>Whether the card may decide where somebody stops, and leaves nothing to chance.</summary>
    public static bool MayForce(AbstractZarnCardBase card) => card.getRandomRequireCount() == 0 && IsMove(card);

    /// <summary>Whether the card changes somebody's way, whatever else it does.</summary>
    public static bool IsMove(AbstractZarnCardBase card) => card.cardBaseExcel!.cardTags.Exists(TagsOfMoves.Contains);

    /// <param name="after">A copy of the position, on which the card is played.</param>
    /// <returns>Only what the card changes: where an enemy would stop anyway, any trap looks good by itself.</returns>
    public static List<ForcedStop> Of(AbstractZarnCardBase card, UsingCardInput input, BattleModel before, BattleModel after)
    {
        var stops = new List<ForcedStop>();
        card.PreExecuteAtModel(after, input);
        foreach (var enemy in after.getEnemyPlayer(input.casterIndex))
            if (StopOf(enemy, after) is { } place && place != StopOf(before.players[enemy.playerIndex], before)) stops.Add(new(card, input, place));
        return stops;
    }

    /// <summary>Whether the enemy meets something harmful there that lies only in the later position.</summary>
    public bool IsAtNewTrap(BattleModel before, BattleModel after)
    {
        var stop = after.mapData.getSlot(Place)!;
        return IsNew<NPCWithDamageBase>(stop) || stop.neighborSlot.Values.Any(IsNew<BasicBombNPC>);

        bool IsNew<T>(MapGridSlot slot) where T : NPCBase =>
            slot.slotNPC is T { hasRemoved: false } && before.mapData.getSlot(slot.GetCoordinate())?.slotNPC == null;
    }

    private static MapSlotCoordinate? StopOf(PlayerBase player, BattleModel model)
    {
        if (player.currentSlot == null || AbstractAIDecisionMakerFunctions.PossibleMoves(player) is not [var steps]) return null;
        var copy = model.CopyLazily();
        return ImaginaryWalk.FindEnd(copy, copy.players[player.playerIndex], steps)?.GetCoordinate();
    }
}
