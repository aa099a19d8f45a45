namespace ZarnGame;

/// <summary>Decides at once, for battles that nobody watches.</summary>
public abstract class AbstractAIDecisionMakerQuickBattleUse : AbstractAIDecisionMakerFunctions
{
    /// <summary>Gets a line about each thing that it considers.</summary>
    public Action<string>? Log;

    public virtual void DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack) { }
}
