namespace ZarnGame;

/// <summary>The seven kinds of action, tried in a random order.</summary>
internal static class RandomPreference
{
    /// <summary>Kinds below this value are hand indexes.</summary>
    private const int Skill = 4;
    private const int SlotDeck = 5;
    private const int Dice = 6;

    public static async Task<PlayerInputActionBase> Decide(AbstractAIDecisionMakerFunctions mind, PlayerBase player, BattleInputExecutorBase seat)
    {
        List<int> kinds = [.. Enumerable.Range(0, Dice + 1)];
        RandomGenerator.GetRandomSortList(kinds);
        var trials = new CardTrials(mind, seat);
        foreach (int kind in kinds.TakeWhile(static kind => kind != Dice))
        {
            if (FindCard(player, kind) is not { } card || await trials.FindBestUse(card) is not { } input) continue;
            return kind == Skill ? new UseActiveSkillPIAction(player.playerIndex, input) : new UseCardPIAction(player.playerIndex, input);
        }
        return new RollDicePIAction(player.playerIndex);
    }

    private static AbstractZarnCardBase? FindCard(PlayerBase player, int kind) => kind switch
    {
        Skill => player.activeSkillCard is { IsSkillUsable: true, cardBaseExcel: not null } skill ? skill : null,
        SlotDeck => player.GetSlotDeckFirstCard(),
        _ => player.cardControl.hands.Values.ElementAtOrDefault(kind) is { } card && player.currentMana >= card.GetCost() ? card : null,
    };
}
