using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>A new player's first screen: it proposes a name, and leads on to the first battle or to the lobby.</summary>
public class NewPlayerEnterNameV2Panel : UIPanelBase
{
    private const float FlashSeconds = 10;

    [Part] public NameEntry NamePanel = null!;
    [Part] public Toggle toggle_SkipBattle = null!;
    [Part] public SceneObject clickHand = null!;
    public List<SceneObject> flashEffs = [];
    public bool isSkipBattle;

    [Part] private readonly SceneObject skipRow = null!;
    [Part] private readonly SceneObject invitationButton = null!;
    [Part] private readonly CanvasGroup form = null!;
    [NotCopied] private Routine? co_showhand;
    [NotCopied] private double nextFlashTime;

    private static GameDefinitions Settings => GameDefinitions.Instance;

    private static bool HasFirstBattle => Player.playerDBEntity?.tutorialType == AfterLoginAction.GuidedTutorialType;

    /// <summary>The name is on its way, or accepted. It can't be changed any more.</summary>
    private bool IsSendingRequest
    {
        get => !form.Interactable;
        set
        {
            form.Interactable = !value;
            if (value) NamePanel.inputField.Unfocus();
        }
    }

    public override void OnShow()
    {
        AINameGenerator.Instance.Init(Localizer.LanguageName);
        IsSendingRequest = false;
        clickHand.Active = false;
        skipRow.Active = HasFirstBattle && Settings.CAN_SKIP_TUTORIAL_BATTLE;
        invitationButton.Active = SystemConstraintExcelManager.Instance.IsSystemAvalible(InvitationFeature.Id);
        toggle_SkipBattle.IsOn = isSkipBattle = false;
        NamePanel.Init(ProposeName());
        Screens.HideAllUIBase<UIBarBase>();
        StopAllRoutines();
        co_showhand = StartRoutine(ShowHandLater());
        FlashNext();
    }

    public void OnClick_RollRandomName()
    {
        NamePanel.inputField.Propose(ProposeName());
        HideHand();
    }

    public void OnClick_EnterInvitationCode() => FriendEnterInvitationCodePopup.Open("");

    public void OnTroggle_SkipBattle(bool isOn) => isSkipBattle = isOn;

    public void Onclick_YesButton()
    {
        HideHand();
        if (IsSendingRequest) return;
        var name = NamePanel.inputField.Value.Trim();
        // A name that the client itself refuses gets no answer.
        IsSendingRequest = new PlayerChangeNameGOP(name).check(Player).IsGeneralSuccsess();
        var skipsFirstBattle = HasFirstBattle && isSkipBattle;
        ConnectionController.Instance.SendChangePlayerNameRequest(
            name, isTutorial: true, response => FirstChangeNameCallBack(response, skipsFirstBattle), skipsFirstBattle);
    }

    /// <summary>Takes one of the starting decks and goes to the lobby.</summary>
    public void ClientPreSetStartCard_Deck(int selectedIndex)
    {
        new SelectStartCardAndDeckRequestAndResponseHandler(selectedIndex).Send();
        new SetPlayerFlagRequestAndResponseHandler(Settings.FIRST_CHANGE_NAME_FLAG, "true").Send();
        new SetPlayerFlagRequestAndResponseHandler(Settings.SKIP_BATTLE_TUTORIAL_FLAG, "true").Send();
        IsSendingRequest = true;
        isSkipBattle = true;
        GoOn(skipsFirstBattle: true);
    }

    /// <summary>The first battle was broken off, and the name is chosen already.</summary>
    public override void OnComeback() => Screens.HidePanel<NewPlayerEnterNameV2Panel>();

    public override void OnPress_SmartphonePrev() => QuitQuestion.Ask();

    protected override void OnFrame()
    {
        if (!IsShow) return;
        if (Clock.RealTime >= nextFlashTime) FlashNext();
        if (NamePanel.inputField.IsFocused) HideHand();
    }

    protected override void ForgetCaller() => StopAllRoutines();

    /// <summary>The generator knows neither the length limit nor the names that the server refuses.</summary>
    private static string ProposeName() => Enumerable.Range(0, 20).Select(static _ => AINameGenerator.Instance.GetRandomName())
        .FirstOrDefault(static name => name.Length <= Settings.MAX_NAME_LENGTH && new PlayerChangeNameGOP(name).check(Player).IsGeneralSuccsess(), "");

    private void SetTutorialState(int state) => tutorailPanelState = state;

    private void FirstChangeNameCallBack(ChangePlayerNameResponse response, bool skipsFirstBattle)
    {
        IsSendingRequest = response.Result.IsGeneralSuccsess();
        if (!IsSendingRequest) return;
        GoOn(skipsFirstBattle);
        InstallTrackerManager.Instance.SendSelectSkipTutorial(skipsFirstBattle);
    }

    private static void GoOn(bool skipsFirstBattle)
    {
        if (HasFirstBattle && !skipsFirstBattle)
        {
            AfterLoginAction.StartFirstBattle(Player.playerDeck!.Keys.Min());
            return;
        }
        if (skipsFirstBattle) ClientDataController.Instance.clientLocalData.tempFlagTable["Dot"] = "1";
        Screens.HidePanel<NewPlayerEnterNameV2Panel>(static () => AfterLoginAction.LoadMainPanelAction(ConnectionController.Instance));
    }

    private void HideHand()
    {
        StopRoutine(co_showhand);
        clickHand.Active = false;
    }

    private IEnumerator ShowHandLater()
    {
        yield return Wait.Seconds(Settings.SHOW_HAND_TO_INPUTFIELD_WAIT_TIME);
        clickHand.Active = true;
    }

    private void FlashNext()
    {
        var shown = flashEffs[RandomGenerator.nextInt(0, flashEffs.Count)];
        foreach (var flash in flashEffs) flash.Active = flash == shown;
        nextFlashTime = Clock.RealTime + FlashSeconds;
    }
}
