namespace ZarnGame;

/// <summary>
/// Chooses like the usual opponent, but doesn't sit on its mana with a hand that doesn't suit it: in a turn without a card it plays the cheapest that does
/// no harm, for the one that is drawn in its place.
/// </summary>
public abstract class SpendingDecisionMaker : AIDecisionMakerBaseV2
{
    /// <summary>With more mana than this, any card is worth playing.</summary>
    private const int PlentyOfMana = 60;

    protected override async Task<PlayerInputActionBase?> ActWithoutGain(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass)
    {
        var controller = battleInputClass.controller;
        if (ownPlayer.currentMana <= PlentyOfMana || controller.dataModel.HasPlayedCardThisTurn) return null;
        var trials = new CardTrials(this, battleInputClass);
        // An attack that hits nobody looks silly, so it comes last.
        foreach (var card in CardCombinations.GetCandidates(ownPlayer).Where(static card => card.isFromDeck)
            .OrderBy(static card => card.cardBaseExcel!.CardDisplayType == ECardDisplayType.Attack).ThenBy(GetManaCost))
        {
            if (await trials.FindBestUse(card) is not { } use) continue;
            var action = new UseCardPIAction(ownPlayer.playerIndex, use);
            if (action.CheckAction(controller).IsGeneralSuccsess() && IsSafe(action, controller) && SparesOwnTraps(action, controller.dataModel))
                return action;
        }
        return null;
    }

    /// <summary>An attack that finds no enemy in reach would be aimed at the player's own bombs.</summary>
    private bool SparesOwnTraps(UseCardPIAction action, BattleModel model)
    {
        var after = Copy(model);
        action.targetCard!.PreExecuteAtModel(after, action.useCardInput);
        return OwnTraps.Count(after) >= OwnTraps.Count(model);
    }

    /// <summary>Whether a card that wasn't chosen for its gain does its own player no harm.</summary>
    protected bool IsSafe(PlayerInputActionBase action, BattleController controller) => action switch
    {
        UseCardPIAction { targetCard: { } card } use => IsSafe(controller.dataModel, card, use.useCardInput),
        UseActiveSkillPIAction { targetCard: { } skill } use => IsSafe(controller.dataModel, skill, use.useCardInput),
        _ => true,
    };
}
