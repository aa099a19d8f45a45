/*
 * Shows one profile popup in two modes, told apart by isSelf. OpenOwn fills it from the local
 * player data and then opens it; OpenOther calls Init for the loading state, opens it, and lets
 * the server's answer call SetData or close it. SetData hands the data on to the deck, statistics,
 * level and medal parts. While one's own profile is open, profile changes from
 * ClientDataController refresh the name, introduction and portrait.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A player's profile. One's own can be edited; another player's waits for the server first.</summary>
public class PlayerInfoPanel : UIPopupBase
{
    private const string SlotLevelFeature = "slotCardLevel";

    [Part] public Text playerName = null!;
    [Part] public Text guildName = null!;
    [Part] public LocalizationWithParam arenaLevel = null!;
    [Part] public Text selfIntroduction = null!;
    [Part] public Image portraitImage = null!;
    [Part] public NotFilledImgProgressBarPanel ELOProgressBar = null!;
    [Part] public PlayerDataBar_LvAndExpProgress LvAndExpProgress = null!;
    [Part] public PlayerInfoBattleDeck battleDeck = null!;
    [Part] public PlayerInfoStats stats = null!;
    [Part] public PlayerSlotRelatedLevel slotCardLevel = null!;
    [Part] public AddFriendButton addFriendButton = null!;
    [Part] public SceneObject contentPanel = null!;
    [Part] public SceneObject loadingPanel = null!;
    [Part] public List<SceneObject> thingsNotShowWhenViewingOther = [];

    [NotCopied] public bool isSelf = true;
    [NotCopied] private ClientDataController? data;

    /// <summary>Counts the openings, so that a late answer doesn't fill the popup for somebody else.</summary>
    [NotCopied] private int openings;

    private static PlayerData Own => Player;

    public static void OpenOwn()
    {
        Screens.GetPopup<PlayerInfoPanel>()
            .SetData(Own.playerDBEntity!, Own.playerLastBattleDeck, Own.playerCard, Own.GetSmallData(), isSelf: true, Own.GetNowActiveMedal());
        Screens.PopupDirectly<PlayerInfoPanel>();
    }

    /// <summary>Opens at once in the loading state. A refusal closes the popup and shows its reason.</summary>
    public static void OpenOther(SmallPlayerData player, bool isAIPlayer = false, string? AIPlayerName = "")
    {
        // The popup is reused, so the answer's callback captures this panel and has to check that
        // it still serves the same request.
        var panel = Screens.GetPopup<PlayerInfoPanel>();
        panel.Init();
        // Read after Init, which raises the count. If it was 4, Init makes it 5 and 5 is
        // remembered; opening another profile makes it 6, and the answer for 5 is dropped.
        var opening = panel.openings;
        Screens.PopupDirectly<PlayerInfoPanel>();
        ConnectionController.Instance.SendGetOtherPlayerInfoRequest(player, isAIPlayer, AIPlayerName, answer =>
        {
            if (panel == null || !panel.IsOpen || panel.openings != opening) return;
            // An answer without player data counts as a refusal, and its Result is what the error
            // message shows.
            if (answer.OtherPlayerData is { } other)
            {
                panel.SetData(other, answer.OtherLastBattleDeckDBEntity, answer.OtherOwnCard, player, isSelf: false, answer.OtherOwnMedal);
                return;
            }
            panel.Onclick_Close();
            Screens.ShowErrorMessage(answer.Result);
        });
    }

    public void Init()
    {
        openings++;
        // Until the answer is here the profile counts as another player's, so the edit handlers do
        // nothing and a change of one's own data doesn't write into it.
        isSelf = false;
        contentPanel.Active = false;
        loadingPanel.Active = true;
    }

    public void SetData(
        PlayerDBEntity player, LastBattleDeckDBEntity? lastDeck, Dictionary<int, CardDBEntity>? cards, SmallPlayerData? smallData, bool isSelf,
        Dictionary<string, List<PlayerOwnedMedalDBEntity>>? medals)
    {
        // Filling counts as an opening too: if one's own profile is opened while a request is
        // pending, the late answer no longer matches and can't overwrite it.
        openings++;
        this.isSelf = isSelf;
        contentPanel.Active = true;
        loadingPanel.Active = false;
        foreach (var thing in thingsNotShowWhenViewingOther) thing.Active = isSelf;

        ShowIdentity(player);
        // The key is null for one's own profile, and also where no small data was given.
        addFriendButton.Show(isSelf ? null : smallData?.playerKey);
        guildName.Content = UnionTexts.Read(smallData?.unionDBEntity?.Name);
        new RatingBar(ELOProgressBar, EArenaType.Standard).Show(player.ELO, player.ELO);
        arenaLevel.Init($"{player.ArenaLV}");
        LvAndExpProgress.UpdateContent(player);
        battleDeck.SetData(lastDeck, cards ?? [], isSelf);
        stats.SetData(player, cards ?? []);

        var features = SystemConstraintExcelManager.Instance;
        slotCardLevel.Object.Active = features.IsSystemAvalible(SlotLevelFeature);
        slotCardLevel.SetTextData(player);
        // Inactive strips have to be included because the loop itself switches them off. Otherwise
        // a strip hidden once wouldn't be found again after the medal system has become available.
        foreach (var strip in Object.GetComponentsInChildren<ProfileMedals>(includeInactive: true))
        {
            strip.Object.Active = features.IsSystemAvalible(SystemConstraintExcelManager.MedalSystemConstraintID);
            if (strip.Object.Active) strip.Show(medals ?? [], isSelf);
        }
    }

    /// <summary>
    /// Refreshes only what the three editors can change; deck, statistics and levels stay as
    /// SetData left them.
    /// </summary>
    public void UpdatePlayerData() => ShowIdentity(Own.playerDBEntity!);

    public void Onclick_ChangeName()
    {
        // isSelf is tested first, so on another player's profile the editor isn't even opened. The
        // popup is filled only if opening it returned one.
        if (!isSelf || Screens.PopupDirectly<ChangeNamePanel>() is not { } popup) return;
        popup.SetDataForPlayerName(Own.playerDBEntity!.AccountName, GameDefinitions.Instance.MAX_NAME_LENGTH);
    }

    public void Onclick_ChangeSelfIntroduction()
    {
        if (!isSelf || Screens.PopupDirectly<ChangeSelfIntroductionPanel>() is not { } popup) return;
        popup.SetData(Own.playerDBEntity!.SelfIntroduction, GameDefinitions.Instance.MAX_SELF_INTRDUCTION_LETTERS);
    }

    public void Onclick_ChangePortrait()
    {
        if (isSelf && Screens.PopupDirectly<ChangePortraitPanel>() is { } popup) popup.InitData();
    }

    public void Onclick_Close() => Screens.ClosePopupDirectly<PlayerInfoPanel>();

    public void OnClick_ELO() => ELOProgressBar.Explain(Localizer.GetLocalization("UIPlayerInfo", "TrophyDesc"));

    public void OnClick_AccountLv() => LvAndExpProgress.Explain(Localizer.GetLocalization("UIResourceBar", "EXPDesc"));

    protected override void OnCreated()
    {
        // The controller is kept in a field so that OnDestroyed unsubscribes from the very object
        // subscribed to here.
        data = ClientDataController.Instance;
        data.Changed += OnPlayerChanged;
    }

    protected override void OnDestroyed()
    {
        if (data is not null) data.Changed -= OnPlayerChanged;
    }

    private void OnPlayerChanged(PlayerChange change)
    {
        if (!IsOpen) return;
        // Without the isSelf test, a change of one's own profile would put one's own name and
        // portrait on another player's page.
        if (isSelf && change.HasFlag(PlayerChange.Profile)) UpdatePlayerData();
    }

    private void ShowIdentity(PlayerDBEntity player)
    {
        playerName.Content = player.AccountName;
        // The stored default is only a marker for "nothing written" and is replaced by a localized
        // text; anything else is shown as the player wrote it.
        selfIntroduction.Content = player.SelfIntroduction == GameDefinitions.Instance.DEFAULT_SELF_INTRODUCTION
            ? Localizer.GetLocalization("UIPlayerInfo", "NoIntroduction")
            : player.SelfIntroduction;
        portraitImage.ShowPortrait(player.PortraitID);
    }
}
