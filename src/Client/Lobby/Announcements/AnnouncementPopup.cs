/*
 * Lists the announcements that run now and shows the selected one. OnShow passes the rows to
 * DisplayExcels, which fills the tabs and selects the first; each tab calls OnClick_LoadContent
 * when clicked. That method stores the row in currentExcel, which the link button reads later, and
 * binds the button to the battle screen or to the row's address.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The running rows of the announcement table, one tab each.</summary>
public class AnnouncementPopup : UIPopupBase
{
    [Part] public AnnouncementTabPanel annTabPrefab = null!;
    [Part] public SceneObject contentPanel = null!;
    [Part] public SceneObject noDataObj = null!;
    [Part] public Text titleText = null!;
    [Part] public Text contextText = null!;
    [Part] public Image bannerImage = null!;
    [Part] public ButtonAnimationComponent btnLink = null!;
    [Part] private Text linkText = null!;

    [NotCopied] private readonly List<AnnouncementTabPanel> tabPanels = [];
    /// <summary>
    /// The row on display, or null until a tab has been loaded.
    /// </summary>
    [NotCopied] private AnnouncementExcelEntity? currentExcel;

    public override void OnShow()
    {
        base.OnShow();
        DisplayExcels(AnnouncementExcelManager.Instance.GetOngoingAnnouncementList(TimeControl.GetNowTime()));
    }

    public void DisplayExcels(IReadOnlyList<AnnouncementExcelEntity> rows)
    {
        tabPanels.Fill(annTabPrefab, rows, (tab, row) => tab.SetData(row, OnClick_LoadContent));
        contentPanel.Active = rows.Count > 0;
        noDataObj.Active = rows.Count == 0;
        // With no rows there is no first tab to load; the content panel is hidden and the notice
        // for no data is shown.
        if (rows.Count > 0) OnClick_LoadContent(tabPanels[0]);
    }

    public void OnClick_LoadContent(AnnouncementTabPanel tab)
    {
        // Goes over all tabs, so the one selected before is also reset.
        foreach (var other in tabPanels) other.SetTabSprite(other == tab);
        var row = currentExcel = tab.excel;
        titleText.Content = row.title;
        contextText.Content = row.context;
        bannerImage.Sprite = StaticDataGetter.LoadAnnouncementImage(row.bannerImage);

        var isBattle = row.buttonFunctionType == EButtonFunctionType.Battle;
        // For None the button is hidden, though it still gets a handler and a text below. Every
        // type other than Battle and None opens the address.
        btnLink.Object.Active = row.buttonFunctionType != EButtonFunctionType.None;
        btnLink.SetInteractable(isBattle ? OnClick_Battle : OnClick_OpenURL, interactable: true, showInteractable: true);
        linkText.Content = Localizer.GetLocalization("UIAnnouncement", isBattle ? "ToBattle" : "OpenPage");
    }

    public void OnClick_OpenURL()
    {
        // A row without an address does nothing when clicked.
        if (currentExcel is not { buttonFunctionParam: { Length: > 0 } address }) return;
        var player = Player.playerDBEntity!;
        // The values are escaped so that they cannot break up the address: an account name A&B
        // becomes A%26B. Braces are escaped too, so an inserted value is never taken for one of
        // the later placeholders.
        Object.World.Device.OpenAddress(address
            .Replace("{invitationCode}", Uri.EscapeDataString(player.invitationCode), StringComparison.Ordinal)
            .Replace("{PlayerKey}", Uri.EscapeDataString(player.PlayerKey), StringComparison.Ordinal)
            .Replace("{AccountName}", Uri.EscapeDataString(player.AccountName), StringComparison.Ordinal));
    }

    public void OnClick_Battle()
    {
        var panel = Screens.GetPanel<DoubleNewMatchMakingPanel>();
        // The mode is set before the panel appears; the panel is shown by the callback given to
        // the closing popup.
        panel.SetPanelMode(DoubleNewMatchMakingPanel.MatchMakingPanelMode.Normal);
        Screens.ClosePopupDirectly<AnnouncementPopup>(static () => Screens.ShowPanel<DoubleNewMatchMakingPanel>());
    }

    public void OnClick_ClosePopup() => Screens.ClosePopup<AnnouncementPopup>();

    /// <summary>
    /// Ties the lobby button "announcement" to this popup.
    /// </summary>
    private sealed class Feature : LobbyFeature
    {
        public override string ButtonId => "announcement";

        public override void OnClick() => Screens.Popup<AnnouncementPopup>();
    }
}
