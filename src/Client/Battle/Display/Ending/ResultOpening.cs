/*
 * Leads from the stage to the result screen. Show waits for the server's word if the battle needs
 * it, clears popups and bars, and has a blurred picture taken; the picture's callback then brings
 * up the result and switches the stage off. Callers must read IsMissing after Show has ended, and
 * go no further if it is set.
 */
using System.Collections;
using Engine;

namespace ZarnGame;

/// <summary>The way from the stage to the battle's result.</summary>
public sealed class ResultOpening(ClientBattleControllerBase controller, bool hasLeft)
{
    private const int ResultMissing = -3008;

    /// <summary>Seconds until the server is asked no more.</summary>
    private static readonly float[] Patience = [1, 2, 4];

    /// <summary>These stay on the screen.</summary>
    private static readonly string[] Kept = ["BattleHistoryPopup", nameof(GameOverBar)];

    /// <summary>
    /// Without a result screen Show ends at once, and IsMissing stays false.
    /// </summary>
    private readonly IBattleResult? result = controller.GetResult(hasLeft);

    /// <summary>The server hasn't told the result; the player leaves the battle as one who has lost his connection.</summary>
    public bool IsMissing { get; private set; }

    public IEnumerator Show(GameOverDA? end)
    {
        if (result == null) yield break;
        if (controller.WaitForEventAfterBattle)
        {
            // The result is checked before each pause, so an early answer cuts the rest. The
            // pauses add up to at most 1 + 2 + 4 = 7 seconds.
            for (var i = 0; i < Patience.Length && !result.IsConcluded; i++) yield return Wait.Seconds(Patience[i]);
            IsMissing = !result.IsConcluded;
        }
        if (IsMissing)
        {
            controller.LoseConnection(ResultMissing, "WaitForEventAfterBattle");
            yield break;
        }

        var manager = OverlapUIManager.Instance;
        manager.ClosePopupDirectly<BattleOptionPanel>();
        if (controller.GetInputPanel() is { } panel) panel.Hide();
        result.Init(controller, end);
        yield return null;

        // OfType also drops the nulls of screens that aren't loaded.
        List<UIBase> kept = [.. Kept.Select(manager.FindLoaded).OfType<UIBase>()];
        manager.HideAllUIBase<UIBarBase>(kept);
        manager.HideAllUIBase<UICutInBase>(kept);
        var cameras = controller.cameraGroup!;
        var blurs = cameras.AllBlurEffectCam;
        ScreenShotManager.Instance.TakeScreenShot(blurs, [.. Enumerable.Range(0, blurs.Count)], OnBlurred, passToBlackOrTutor: true);

        void OnBlurred()
        {
            // Only a player who is still there, in a battle of fewer than three, gets the bar. The
            // stage then stays until the bar covers it; otherwise it goes at once.
            if (!hasLeft && controller.dataModel.players.Count < 3)
            {
                result.ShowPostBar(HideStage);
                return;
            }
            HideStage();
            result.SkipPostBar();
        }

        // Reached only through OnBlurred, because the picture needs the cameras still on.
        void HideStage()
        {
            cameras.DisableAllCam();
            manager.HideBar<GameOverBar>();
        }
    }
}
