/*
 * Connects a player's executor to the panel that shows the battle. Prompts run the base class's
 * handling first and then go to the panel, while refreshes and input results go straight to the
 * panel. Subclasses name their panel's class through attachUIType, and the reciever field holds
 * the instance that gets the calls.
 */
namespace ZarnGame;

/// <summary>An executor that forwards every prompt and notification to its panel, if it has one.</summary>
public class OskraBattleInputExecutorBase : BattleInputExecutorBase
{
    /// <summary>
    /// While this is null, prompts still get the base handling, but refreshes, history, quests and
    /// input results are dropped without an error.
    /// </summary>
    public IBattleInputReciever? reciever;

    /// <summary>The panel's class; <c>null</c> for players who aren't prompted on this screen.</summary>
    public virtual Type? attachUIType => null;

    public override void WaitingAction()
    {
        // The base call comes first, so whatever it sets up is in place when the panel reacts; the
        // other prompts keep this order.
        base.WaitingAction();
        reciever?.OnWaitingActions(this);
    }

    public override void WaitingDirectionInput(PlayerBase targetPlayer, List<EDirection> directions)
    {
        base.WaitingDirectionInput(targetPlayer, directions);
        reciever?.OnWaitingDirectionInput(this, targetPlayer, directions);
    }

    public override void WaitingBuildWonder(PlayerBase targetPlayer, SelectBuildWonderDA question)
    {
        base.WaitingBuildWonder(targetPlayer, question);
        // The panel's method has no parameter for the target player, so he isn't passed on here,
        // nor for buying an ingredient or choosing a bless; direction and discard prompts do pass
        // him.
        reciever?.OnWaitingBuildWonder(this, question);
    }

    public override void WaitingDiscard(PlayerBase targetPlayer, SelectDiscardDA question)
    {
        base.WaitingDiscard(targetPlayer, question);
        reciever?.OnWaitingDiscard(this, targetPlayer, question);
    }

    public override void WaitingBuyIngredient(PlayerBase targetPlayer, SelectBuyIngredientDA question)
    {
        base.WaitingBuyIngredient(targetPlayer, question);
        reciever?.OnWaitingBuyIngrient(this, question);
    }

    public override void WaitingChooseBless(PlayerBase targetPlayer, StartGame_BlessSelection_DA question)
    {
        base.WaitingChooseBless(targetPlayer, question);
        reciever?.OnWaitingChooseBless(this, question);
    }

    /// <summary>
    /// From here on the overrides don't call the base class; the panel is the only one to hear of
    /// these events.
    /// </summary>
    public override void RefreshData(EUIType parts) => reciever?.OnRefreshData(this, parts);

    public override void RefreshTurnTime(int playerIndex, float turnTime) => reciever?.OnRefreshTurnTime(playerIndex, turnTime);

    public override void AddHistory() => reciever?.OnAddHistory();

    public override void UpdateBattleMission(List<InCampaignQuestBase> quests) => reciever?.OnUpdateBattleMission(quests);

    public override void CallBackWhenUsePlayerInputFail(GameOPResultCode code, PlayerInputActionBase pia) =>
        reciever?.OnPlayerInputFailCallBack(code, pia);

    public override void CallBackWhenUsePlayerInputSuccess(PlayerInputActionBase pia) => reciever?.OnPlayerInputSuccessCallBack(pia);
}
