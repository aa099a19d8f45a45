using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>A short countdown before the player is taken back into a battle that is still running.</summary>
public class ResumingGamePanel : UIPopupBase
{
    private const int CountdownSeconds = 1;

    [Part] public Text txt = null!;

    [NotCopied] private Routine? countdown;
    private int roomID;

    public override bool isImportant => true;

    public override bool AutoHideByBlackBackground => false;

    /// <summary>Shows the popup in a moment and resumes the room when the countdown ends.</summary>
    public void SetRoomID(int roomId)
    {
        roomID = roomId;
        Run(ShowSoon());
    }

    public void SetText(string text) => txt.Content = text;

    public void SendResumeGameRequstInSeconds(int seconds) => Run(CountDown(seconds));

    /// <summary>Closes the popup without resuming.</summary>
    public void StopCountDownRunning()
    {
        if (countdown is not { IsRunning: true }) return;
        countdown.Stop();
        Screens.DeleteUiPanel(GetType());
    }

    public override void OnShow() => ShowSeconds(CountdownSeconds);

    public override void OnPress_SmartphonePrev() { }

    internal static void StopIfRunning()
    {
        var screens = Screens;
        if (screens.IsPanelExist<ResumingGamePanel>()) screens.GetPopup<ResumingGamePanel>().StopCountDownRunning();
    }

    private void Run(IEnumerator steps)
    {
        StopRoutine(countdown);
        countdown = StartRoutine(steps);
    }

    private IEnumerator ShowSoon()
    {
        yield return Wait.Seconds(0.05f);
        var isShown = false;
        Screens.PopupDirectly<ResumingGamePanel>(() => isShown = true);
        yield return Wait.Until(() => isShown);
        yield return CountDown(CountdownSeconds);
    }

    private IEnumerator CountDown(int seconds)
    {
        // The request before may have used up the bar's patience.
        Screens.ShowBar<TransparentBar>();
        for (; seconds >= 1; seconds--)
        {
            ShowSeconds(seconds);
            yield return Wait.Seconds(1);
        }
        Screens.DeleteUiPanel(GetType());
        new GetResumeBattleRoomRequestAndResonseHandler(roomID, ClientBattleControllerBase.OwnKey) { BlocksInput = true }.Send();
    }

    private void ShowSeconds(int seconds) => SetText(Localizer.GetTextOrName("UIResumingGame", "Content", seconds));
}
