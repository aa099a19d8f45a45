namespace ZarnGame;

/// <summary>The same choice as <see cref="AIDecisionMaker_ML_Base"/>'s, made at once.</summary>
public class AIDecisionMaker_ML_BaseQuick : AbstractAIDecisionMakerQuickBattleUse
{
    // Nothing rests here, so the decision has ended when it returns.
    public override void DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack) =>
        callBack?.Invoke(RandomPreference.Decide(this, ownPlayer, battleInputClass).GetAwaiter().GetResult());
}
