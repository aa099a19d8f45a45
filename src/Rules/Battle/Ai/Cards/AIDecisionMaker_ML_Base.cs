namespace ZarnGame;

/// <summary>Picks the first possible action in a random order: a hand card, the skill, the slot deck's top card or the dice.</summary>
public class AIDecisionMaker_ML_Base : AbstractAIDecisionMakerBaseClass
{
    public override async Task DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        await base.DecideActionFunction(ownPlayer, battleInputClass, callBack);
        callBack?.Invoke(await RandomPreference.Decide(this, ownPlayer, battleInputClass));
    }
}
