/*
 * Checks the limit before each decision. If cards are allowed, the base class decides and a
 * wrapped callback records the round of each card or skill use; otherwise the dice are thrown at
 * once. The recorded rounds are what later checks count.
 */
namespace ZarnGame;

/// <summary>The usual opponent with a limit on how often it plays cards.</summary>
public class AIDecisionMaker_LimitedCardUsage : AIDecisionMakerBaseV2
{
    /// <summary>The round of each use.</summary>
    public readonly List<int> useCardsTurnsList = [];
    public EAICardUsageLimit cardUsageLimit;

    public override void Init(AIPlayerData personality)
    {
        base.Init(personality);
        cardUsageLimit = personality.cardUsageLimit;
    }

    /// <summary>
    /// Holds until the next Init, which takes the personality's limit again.
    /// </summary>
    public void SetStrength(EAICardUsageLimit limit) => cardUsageLimit = limit;

    /// <summary>
    /// Under Rank1, a use in round 3 blocks rounds 3 and 4, and round 5 is free again.
    /// </summary>
    public bool CanUseCards(int currentTurn) => cardUsageLimit switch
    {
        EAICardUsageLimit.NotUsingCard => false,
        EAICardUsageLimit.Rank1 => UsesIn(currentTurn) == 0 && UsesIn(Math.Max(currentTurn - 1, 1)) == 0,
        EAICardUsageLimit.Rank2 => UsesIn(currentTurn) == 0,
        EAICardUsageLimit.Rank3 => UsesIn(currentTurn) < 2,
        _ => true,
    };

    private int UsesIn(int turn) => useCardsTurnsList.Count(used => used == turn);

    public void StoreUseCardTurn(PlayerInputActionBase? action, int turn)
    {
        if (action is UseCardPIAction or UseActiveSkillPIAction) useCardsTurnsList.Add(turn);
    }

    public override Task DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        var model = battleInputClass.controller.dataModel;
        if (CanUseCards(model.turnCount))
            return base.DecideActionFunction(ownPlayer, battleInputClass, action =>
            {
                // Recorded before the base class hands the action to PIACombo, so the next check
                // already counts it.
                StoreUseCardTurn(action, model.turnCount);
                callBack?.Invoke(action);
            });

        // Otherwise the rest of a combination would be played in a later round without a new
        // valuation.
        Plan.Clear();
        var dice = new RollDicePIAction(ownPlayer.playerIndex);
        callBack?.Invoke(dice);
        battleInputClass.PIACombo(dice);
        return Task.CompletedTask;
    }
}
