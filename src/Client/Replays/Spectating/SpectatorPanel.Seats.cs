/*
 * Receives the reports of the seats of a spectated battle and turns them into redraws. GameStart
 * blanks the screen, Init seats the players through SetUp, and other refreshes are dropped until
 * that has happened. The callbacks that ask for or answer an input have empty bodies, since a
 * spectator gives none.
 */
namespace ZarnGame.Client;

// What the seats report. A spectator is never asked anything.
public partial class SpectatorPanel
{
    /// <summary>Every seat makes the same call; each refreshes its own cards, and the first also the rest.</summary>
    public void OnRefreshData(BattleInputExecutorBase executor, EUIType parts)
    {
        if (parts == EUIType.GameStart)
        {
            content.Object.Active = IsSeated = false;
            // The fade that SetUp starts rises from here, unless the battle was rebuilt, when
            // SetUp puts it at 1 first.
            content.Alpha = 0;
            return;
        }
        if (parts != EUIType.Init && !IsSeated) return;
        var (battle, index) = ((ClientBattleControllerBase)executor.controller, executor.ownPlayer.playerIndex);
        // SetUp creates the card panels that are indexed below, so the Init of seat 0 has to come
        // before any seat's card refresh.
        if (index == 0 && parts == EUIType.Init) SetUp(battle);
        else if (index == 0) RefreshShared(battle, parts);
        // One shared flag is enough: Hand with Dice redraws this seat's cards, Dice alone does
        // not.
        if ((parts & (EUIType.Hand | EUIType.Skill | EUIType.Info)) != 0) cardPanels[index].Refresh();
    }

    /// <summary>
    /// Ignored unless a screen overrides it, as InspectInputPanel does.
    /// </summary>
    public virtual void OnRefreshTurnTime(int playerIndex, float turnTime) { }

    public void OnAddHistory()
    {
        if (BattleHistoryPopup.Shown is { } history) history.CallUpdateData();
    }

    void IBattleInputReciever.OnWaitingActions(BattleInputExecutorBase executor) { }

    void IBattleInputReciever.OnWaitingDirectionInput(BattleInputExecutorBase executor, PlayerBase targetPlayer, List<EDirection> directions) { }

    void IBattleInputReciever.OnWaitingBuildWonder(BattleInputExecutorBase executor, SelectBuildWonderDA question) { }

    void IBattleInputReciever.OnWaitingDiscard(BattleInputExecutorBase executor, PlayerBase targetPlayer, SelectDiscardDA question) { }

    void IBattleInputReciever.OnWaitingBuyIngrient(BattleInputExecutorBase executor, SelectBuyIngredientDA question) { }

    void IBattleInputReciever.OnWaitingChooseBless(BattleInputExecutorBase executor, StartGame_BlessSelection_DA question) { }

    void IBattleInputReciever.OnUpdateBattleMission(List<InCampaignQuestBase> quests) { }

    void IBattleInputReciever.OnPlayerInputSuccessCallBack(PlayerInputActionBase pia) { }

    void IBattleInputReciever.OnPlayerInputFailCallBack(GameOPResultCode code, PlayerInputActionBase pia) { }
}
