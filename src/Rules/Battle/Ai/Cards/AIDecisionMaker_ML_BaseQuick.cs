namespace ZarnGame;

/// <summary>Makes the same choice as <see cref="AIDecisionMaker_ML_Base"/>, synchronously.</summary>
public class AIDecisionMaker_ML_BaseQuick : AbstractAIDecisionMakerQuickBattleUse
{
    // Rest() never suspends in this class, so the decision is complete on return.
    public override void DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack) =>
        callBack?.Invoke(RandomPreference.Decide(this, ownPlayer, battleInputClass).GetAwaiter().GetResult());
}
