namespace ZarnGame;

/// <summary>Decides synchronously, for headless battles.</summary>
public abstract class AbstractAIDecisionMakerQuickBattleUse : AbstractAIDecisionMakerFunctions
{
    /// <summary>Receives a log line for each option considered.</summary>
    public Action<string>? Log;

    public virtual void DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack) { }
}
