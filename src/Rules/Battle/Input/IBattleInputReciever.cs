/*
 * Defines what a battle panel is told by OskraBattleInputExecutorBase: prompts that wait for a
 * decision, changes to show, and whether an input succeeded. Prompts pass the executor along, so
 * the panel knows which one is asking.
 */
namespace ZarnGame;

/// <summary>A panel that answers for a player; the player's executor forwards the battle's prompts and notifications to it.</summary>
public interface IBattleInputReciever
{
    void OnWaitingActions(BattleInputExecutorBase executor);

    void OnWaitingDirectionInput(BattleInputExecutorBase executor, PlayerBase targetPlayer, List<EDirection> directions);

    /// <summary>
    /// The parts are flags and may be combined, so test single bits: Hand with Mana arrives as
    /// 4098.
    /// </summary>
    void OnRefreshData(BattleInputExecutorBase executor, EUIType parts);

    /// <summary>
    /// Comes without the executor, so the index alone tells whose time it is.
    /// </summary>
    void OnRefreshTurnTime(int playerIndex, float turnTime);

    void OnWaitingBuildWonder(BattleInputExecutorBase executor, SelectBuildWonderDA question);

    void OnWaitingDiscard(BattleInputExecutorBase executor, PlayerBase targetPlayer, SelectDiscardDA question);

    void OnWaitingBuyIngrient(BattleInputExecutorBase executor, SelectBuyIngredientDA question);

    void OnWaitingChooseBless(BattleInputExecutorBase executor, StartGame_BlessSelection_DA question);

    void OnAddHistory();

    void OnUpdateBattleMission(List<InCampaignQuestBase> quests);

    void OnPlayerInputSuccessCallBack(PlayerInputActionBase pia);

    void OnPlayerInputFailCallBack(GameOPResultCode code, PlayerInputActionBase pia);
}
