namespace ZarnGame;

/// <summary>Draws what kind of thing to do, and takes the first that is possible: a card of the hand, the skill, the slot deck's top or the dice.</summary>
public class AIDecisionMaker_ML_Base : AbstractAIDecisionMakerBaseClass
{
    public override async Task DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        await base.DecideActionFunction(ownPlayer, battleInputClass, callBack);
        callBack?.Invoke(await RandomPreference.Decide(this, ownPlayer, battleInputClass));
    }
}
