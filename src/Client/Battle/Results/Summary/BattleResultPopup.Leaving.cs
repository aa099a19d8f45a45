/*
 * Leads from the result to the lobby or the next game. Both buttons pass their final step to
 * ShowArenaLevelUpAlert, which runs it at once, after the airplane, or by way of the alert for a
 * new arena. What is to follow the airplane waits in AfterAirplane until AfterAirPlaneOut takes it
 * out and runs it. In cheat mode LeavePreview plays the chosen case instead and ends by closing
 * the popup.
 */
using Engine;

namespace ZarnGame.Client;

// The way back to the lobby, past the alert for a newly reached arena.
public partial class BattleResultPopup
{
    /// <summary>The rewards hold the item of a newly reached arena.</summary>
    [NotCopied] private bool needShowAirplaneAnim;

    /// <summary>The presentation of a new arena, which the airplane brings; <c>null</c> once it has begun.</summary>
    [NotCopied] private Action? AfterAirplane;

    protected static BattleBridgeController Bridge => BattleBridgeController.Instance;

    /// <summary>Can run twice: Escape on the arena alert comes back to this popup.</summary>
    public virtual void OnClick_BackToMenu()
    {
        if (postBar.cheatMode)
        {
            LeavePreview();
            return;
        }
        // While a presentation is waiting, the press brings it on instead of leaving.
        if (AfterAirplane is not null)
        {
            AfterAirPlaneOut();
            return;
        }
        if (Bridge.TryLeaveCampaign(this)) return;
        // After a spectated battle or a friend fight the main screen isn't asked for at once.
        var keepsScreens = isSpectated || savedGameMode is EGameMode.PvPFreindFight or EGameMode.PvPFreindFairFight;
        Bridge.FinishBattlePreTo();
        ShowArenaLevelUpAlert(() => Bridge.FinishBattle(this, null, showMainImmediately: !keepsScreens));
    }

    public void OnClick_NextGame()
    {
        Bridge.FinishBattlePreTo();
        ShowArenaLevelUpAlert(() => Bridge.FinishBattle(this, Bridge.StartNextGame, showMainImmediately: false));
    }

    public void ShowAirPlaneAnim() => Animator!.SetTrigger("AirPlaneIn");

    public void AfterAirPlaneOut()
    {
        var presentation = AfterAirplane;
        // Cleared before the call, so that a new presentation set during it isn't wiped out and a
        // second call finds nothing to run.
        AfterAirplane = null;
        presentation?.Invoke();
    }

    protected void ShowArenaLevelUpAlert(Action after)
    {
        // A presentation still waiting means that the new arena is already being shown, so it is
        // neither reported nor announced again.
        var isCelebrated = AfterAirplane is not null;
        // The alert needs a rating marked ELO_Normal and an entry under the local player's key
        // that reaches a new arena.
        if (!isCelebrated && finishBattleEvent.Item<BattleConclusion_ELO>() is { } ratings
            && ratings.conclusionParams.Contains(EBattleConclusionParam.ELO_Normal)
            && ratings.eloTable.GetValueOrDefault(Player.playerDBEntity!.PlayerKey) is { ReachesNewArena: true } change)
        {
            // The tracker is told only if the arena is found, but the alert comes either way.
            if (ArenaExcelManager.Instance.GetDataByELO(change.afterElo, EArenaType.Standard) is { } arena)
                InstallTrackerManager.Instance.SendArenaLevelAchievedEvent(arena.arenaLv);
            ShowArenaLevelUpNew(change.originElo, change.afterElo, after);
        }
        else if (needShowAirplaneAnim) FlyAirplane(after);
        else after();
    }

    private void ShowArenaLevelUpNew(int beforeElo, int afterElo, Action after)
    {
        var manager = Screens;
        // Without an alert popup, the airplane alone leads on to the final step.
        if (manager.GetPopupImplementing<IArenaLevelUpAlert>() is not { } alert)
        {
            FlyAirplane(after);
            return;
        }
        alert.Init(beforeElo, afterElo, ShowAirPlaneAnim, after);
        // Must be set before the alert starts its animation, or AfterAirPlaneOut could come and
        // find nothing to run.
        AfterAirplane = alert.AfterAirplaneShowOver;
        manager.PopupDirectly(alert.GetType());
        alert.StartAnim();
    }

    private void FlyAirplane(Action after)
    {
        AfterAirplane = after;
        ShowAirPlaneAnim();
    }

    /// <summary>
    /// Once true it stays true, even if a later call finds no such item.
    /// </summary>
    private void CheckToShowAirplane() => needShowAirplaneAnim |= RewardsOf(finishBattleEvent).Exists(static reward =>
        reward.rewardType == FinalRewardType.PlayerItem && PlayerItemExcelManager.Instance.GetDataByID(reward.stringParam) is { IsReachNewArenaItem: true });

    private void LeavePreview()
    {
        switch (postBar.cheatType)
        {
            case ECheatResultType.NormalArenaUp:
                ShowArenaLevelUpNew(480, 520, Close);
                break;
            case ECheatResultType.TutorialArenaUp:
                ShowArenaLevelUpNew(180, 220, Close);
                break;
            case ECheatResultType.TutorialAirplane:
                FlyAirplane(Close);
                break;
            default:
                Close();
                break;
        }

        // Passed on as the final step, so a preview ends here and never reaches the bridge.
        void Close() => Screens.ClosePopupDirectly(GetType());
    }
}
