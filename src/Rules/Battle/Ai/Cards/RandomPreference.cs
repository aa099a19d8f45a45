/*
 * Picks an action by going through randomly ordered kinds until one yields a card with a usable
 * input, or the dice come up and the player rolls.
 */
namespace ZarnGame;

/// <summary>The seven kinds of action, tried in a random order.</summary>
internal static class RandomPreference
{
    public static async Task<PlayerInputActionBase> Decide(AbstractAIDecisionMakerFunctions mind, PlayerBase player, BattleInputExecutorBase seat)
    {
        var preference = new ML_Action(isRandom: true);
        var trials = new CardTrials(mind, seat);
        for (var kind = preference.GetNextIndex(); kind != ML_Action.Dice; kind = preference.GetNextIndex())
        {
            // FindBestUse also returns uses that gain nothing, so a card is passed over only if no
            // input for it is found.
            if (FindCard(player, kind) is not { } card || (await trials.FindBestUse(card)).ListOfActions is not [var input, ..]) continue;
            return kind == ML_Action.Skill ? new UseActiveSkillPIAction(player.playerIndex, input) : new UseCardPIAction(player.playerIndex, input);
        }
        return new RollDicePIAction(player.playerIndex);
    }

    /// <summary>
    /// Other kinds are positions in the hand: kind 2 with two cards there gives null, as does a
    /// card that costs more than the player's mana.
    /// </summary>
    private static AbstractZarnCardBase? FindCard(PlayerBase player, int kind) => kind switch
    {
        ML_Action.Skill => player.activeSkillCard is { IsSkillUsable: true, cardBaseExcel: not null } skill ? skill : null,
        ML_Action.SlotDeck => player.GetSlotDeckFirstCard(),
        _ => player.cardControl.hands.Values.ElementAtOrDefault(kind) is { } card && player.currentMana >= card.GetCost() ? card : null,
    };
}
