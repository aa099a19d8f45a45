/*
 * Show runs as one routine: it waits for the finish event if the controller needs it, copies the
 * event's facts into the controller, sets up the popup, clears the screen and has the stage
 * captured. The rest happens in the callback OnBlurred, which brings up the result. A caller has
 * to look at IsMissing after Show, because a missing event ends the routine before there is a
 * popup.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Leads from the stage to the battle's result: waits for the server's conclusion, blurs the stage and opens the popup.</summary>
public sealed class ResultOpening(ClientBattleControllerBase controller, bool hasLeft)
{
    /// <summary>Seconds to wait for the finish event.</summary>
    private const float Patience = 7;

    /// <summary>Bars that stay on the screen.</summary>
    private static readonly string[] Kept = [nameof(BattleHistoryPopup), nameof(GameOverBar)];

    /// <summary>The finish event didn't come, which counts as a lost connection.</summary>
    public bool IsMissing { get; private set; }

    private bool NeedsConclusion => controller.WaitForEventAfterBattle;

    public IEnumerator Show(GameOverDA? end)
    {
        var deadline = Clock.GameTime + Patience;
        // Begun at game time 100, the wait is given up at 107.
        if (NeedsConclusion) yield return Wait.Until(() => controller.finishBattleEvent is not null || Clock.GameTime >= deadline);
        // Asks for the event and not for the time, so one that arrives just at the deadline still
        // counts.
        IsMissing = NeedsConclusion && controller.finishBattleEvent is null;
        if (IsMissing)
        {
            controller.LoseConnection(GameOPResultCode.Disconnect_WaitForEventAfterBattle);
            yield break;
        }
        // Comes before Init, which is handed the controller with the replay's times already in it.
        NoteConclusion(controller.finishBattleEvent);
        var result = BattleResultPopup.Of(controller);
        result.finishBattleEvent = controller.finishBattleEvent;
        result.isRecconnectControllerCalled = controller.HasEndedMeanwhile;
        controller.IsOverOnScreen = true;

        var manager = Screens;
        manager.ClearPopUp();
        if (controller.GetInputPanel() is { } panel) panel.Hide();
        result.Init(controller, end);
        yield return null;

        // OfType drops the names for which no loaded bar was found.
        List<UIBase> kept = [.. Kept.Select(manager.FindLoaded).OfType<UIBase>()];
        manager.HideAllUIBase<UIBarBase>(kept);
        manager.HideAllUIBase<UICutInBase>(kept);
        var cameras = controller.cameraGroup!;
        var blurs = cameras.AllBlurEffectCam;
        result.blackPanelNumberOfBlurs = blurs.Count;
        ScreenShotManager.Instance.TakeScreenShot(blurs, [.. Enumerable.Range(0, blurs.Count)], OnBlurred, passToBlackOrTutor: true);

        void OnBlurred()
        {
            manager.HideBar<GameOverBar>();
            // With the post bar, the cameras go off only when it calls back; without it, they go
            // off at once.
            if (!hasLeft && result.postBar.SHOW_POST_BATTLE_BAR) result.ShowPostBar(cameras.DisableAllCam);
            else
            {
                cameras.DisableAllCam();
                result.ShowWithoutPostBar();
            }
        }
    }

    private void NoteConclusion(FinishBattleEvent? finish)
    {
        if (finish.Item<BattleConclusion_Replay>() is { } replay)
        {
            controller.battleRecordKey = replay.replayRecordKey;
            // A resumed controller has only seen the battle's last part.
            if (replay.finishTime > replay.startTime)
            {
                // The times are taken as a pair; if the finish isn't later than the start, the
                // controller keeps its own.
                controller.startTime = replay.startTime;
                controller.finishTime = replay.finishTime;
            }
        }
        // A player without a rating change in the event keeps the afterELO he had.
        foreach (var info in controller.battleSetting.playerInfoList)
        {
            if (finish.EloChangeOf(info.playerAccountId) is { } change) info.afterELO = change.afterElo;
        }
    }
}
