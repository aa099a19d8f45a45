using Engine;

namespace ZarnGame.Client;

/// <summary>Covers the screen during a search: a roulette of heroes that stops on the opponent's, a timer, tips and the cancel button.</summary>
public partial class MatchIsMakingPanel : UIPopupBase, IMatchWaitingPopup
{
    [Part] private ButtonAnimationComponent cancelBtn = null!;
    [Part] private BlurredBackdrop backdrop = null!;
    [Part] private Text titleText = null!;
    [Part] private Text timeText = null!;
    [Part] private Text tipText = null!;
    [Part] private SpinnerPanel spinnerPanel = null!;
    [NotCopied] private bool matching;
    [NotCopied] private float matchTimer;
    [NotCopied] private int shownSeconds = -1;

    public override bool AutoHideByBlackBackground => false;

    /// <summary>Nobody is searched for: the rival is a friend, or the tournament has named them. They may take any time to get ready.</summary>
    private static bool KnowsRival => Screens.currentPanel is DoubleNewMatchMakingPanel { IsFriendFight: true } or Knockout_FightPanel;

    public void StartSendMatch()
    {
        matchTimer = 0;
        if (!IsOpen) backdrop.TakePicture();
    }

    public void SendMatchSuccess() => matchTimer = 0;

    public void SendMatchFail() => AudioManager.Instance.PlayMainMusic();

    public void EnableCancelMatchButton() => cancelBtn.Object.Active = true;

    public void DisableCancelMatchButton() => cancelBtn.Object.Active = false;

    public override void OnShow()
    {
        base.OnShow();
        DisplayerHandler.Instance.FinishFlights();
        matching = true;
        matchTimer = 0;
        timeText.Object.Active = true;
        ShowTitle(KnowsRival ? "WaitingForRival" : "Searching");
        HideOpponents();
        spinnerPanel.Spin();
        OnClick_NextTip();
        AudioManager.Instance.PlayMatchMusic();
    }

    /// <summary>Like the button, it cancels only between the server's answer and the match.</summary>
    public override void OnPress_SmartphonePrev()
    {
        if (cancelBtn.Object.Active) CancelMatching();
    }

    public void CancelMatching()
    {
        matching = false;
        DisableCancelMatchButton();
        ConnectionController.Instance.SendCancelMatchRequest();
        AudioManager.Instance.PlayMainMusic();
    }

    public void OnClick_NextTip() => tipText.Content = WaitingTips.DrawOtherThan(tipText.Content);

    protected override void OnLateFrame()
    {
        if (!matching || !IsOpen) return;
        var seconds = (int)(matchTimer += Clock.FrameTime);
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        timeText.Content = $"{seconds / 60:00}:{seconds % 60:00}";
        if (seconds > GameDefinitions.Instance.CLIENT_MAX_MATCHING_TIME && !KnowsRival) CancelMatching();
    }

    private void ShowTitle(string id) => titleText.Content = Localizer.GetLocalization("UIMatchMaking", id);
}
