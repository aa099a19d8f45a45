using Engine;

namespace ZarnGame.Client;

/// <summary>A calendar of gifts with one button, which takes the gift that is due.</summary>
public abstract class LoginRewardPanelBase : UIPopupBase
{
    [Part] public SingleDayObjectInLoginRewardPanel singleDayObjectPrefab = null!;
    [Part] public ButtonAnimationComponent getRewardButton = null!;
    [Part] public Text buttonText = null!;

    /// <summary>The day that can be taken now, if any.</summary>
    [NotCopied] public SingleDayObjectInLoginRewardPanel? toReceiveObject;
    [NotCopied] protected readonly List<SingleDayObjectInLoginRewardPanel> dayObjects = [];
    [NotCopied] private DateTime shownOn;
    [NotCopied] private PlayerData? shownPlayer;

    public override void OnShow()
    {
        base.OnShow();
        Init();
    }

    public void Init()
    {
        shownOn = MainPanel.Today;
        shownPlayer = Player;
        toReceiveObject = null;
        buttonText.Content = ShowDays();
        getRewardButton.SetInteractableAndGrey(toReceiveObject != null);
        if (toReceiveObject != null) toReceiveObject.dueFrame.Active = true;
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly(GetType());

    /// <summary>
    /// The next gift is due at midnight. The server counts the new day when the player is loaded: here, or by the reconnect if the link is down.
    /// </summary>
    protected override void OnFrameWhileShown()
    {
        if (Player != shownPlayer && Player.playerDBEntity is not null) Init();
        if (MainPanel.Today == shownOn) return;
        shownOn = MainPanel.Today;
        GetAllDataRequestAndResponseHandler.Reload();
    }

    /// <summary>Fills the days and sets <see cref="toReceiveObject"/>.</summary>
    /// <returns>The button's caption.</returns>
    protected abstract string ShowDays();

    protected void ReceiveResponseCallBack(FinalRewardData? rewards)
    {
        if (this == null) return;
        var origin = toReceiveObject != null ? toReceiveObject.Transform : Transform;
        ConnectionController.Instance.UpdatePlayerStat(rewards, hasOriginPos: true, origin.Position);
        Init();
    }
}
