/*
 * Fills the left side with wonders, dice or the panel of other choosers. The page methods first
 * offer themselves to Defer, which keeps the call for OnShow while the panel is not shown. Once it
 * is, OpenSidePage resets the filter, swaps the content and remembers the page, and the page
 * method then fills in its own content. A chosen dice skin is marked at once, sent to the server,
 * and marked again from the player's data when the callback runs.
 */
using Engine;

namespace ZarnGame.Client;

// The pages of wonders and dice, and the page of other choosers.
public partial class NewCardDeckPanel
{
    public const int DICE_AMOUNT_PER_PAGE = 6;
    /// <summary>
    /// Matched by position with wonderInAllPanels, so the first panel shows MissileBase. Zip stops
    /// at the shorter list: a type added here stays unseen without a panel for it.
    /// </summary>
    private static readonly IReadOnlyList<EWonderType> ShownWonders = [EWonderType.MissileBase, EWonderType.FinancialCenter, EWonderType.TacticCenter];

    [Part] public CardDeckOtherPanel otherSubPanel = null!;
    [Part] private CollectionTab wonderTab = null!;
    [Part] private CollectionTab diceTab = null!;
    [Part] private CollectionTab otherTab = null!;
    [Part] private SceneObject wonderList = null!;
    [Part] private List<WonderInAllPanel> wonderInAllPanels = [];
    [Part] private SceneObject diceList = null!;
    [Part] private List<DiceSkinSelector> diceSkinInAllPanel = [];
    private int nowDicePage;

    public void ShowWonderPage(int page)
    {
        if (Defer(() => ShowWonderPage(page))) return;
        OpenSidePage(PageType.Wonder, wonderTab, wonderList, TextOf("WonderCaption"));
        foreach (var (entry, type) in wonderInAllPanels.Zip(ShownWonders)) entry.Init(WonderExcelManager.Instance.GetDataByID($"{type}")!);
        Play(wonderList.GetComponent<Animator>(), "Shift");
    }

    public void ShowDicePage(int page)
    {
        if (Defer(() => ShowDicePage(page))) return;
        OpenSidePage(PageType.Dice, diceTab, diceList, TextOf("DiceCaption"));
        var allSortedDiceSkins = CustomDiceExcelManager.Instance.GetShowableDices(playerData).OrderBy(skin => skin.ShowSequence).ToList();
        nowDicePage = CardDeckController.WrapPage(page, allSortedDiceSkins.Count, DICE_AMOUNT_PER_PAGE);
        ShowPageNumber(nowDicePage, allSortedDiceSkins.Count, DICE_AMOUNT_PER_PAGE);

        // With 8 skins, page 1 skips 6 and takes 2, so tiles 0 and 1 are filled and the others
        // hidden. nowDicePage is already wrapped and is the same number that ShowPageNumber got.
        var skins = allSortedDiceSkins.Skip(nowDicePage * DICE_AMOUNT_PER_PAGE).Take(DICE_AMOUNT_PER_PAGE).ToList();
        foreach (var (index, tile) in diceSkinInAllPanel.Index())
        {
            tile.Object.Active = index < skins.Count;
            if (skins.ElementAtOrDefault(index) is { } skin)
                tile.Init(skin, skin.DiceID == playerData.GetNowActiveDiceModelID(), IsOwned(skin), CallBackChooseOneDice);
        }
        // Only the owned skins of this page are reported as seen; those on other pages wait until
        // their page is shown.
        new UpdateNewDiceSkinHintRequestAndResponseHandler([.. skins.Where(IsOwned).Select(skin => skin.DiceID)], _ => OnHintsSeen()).Send();
        TutorialRuntimeManager.StaticRecheckTutorial();

        // Default dice need no record. Without an ownedDice table they are the only ones that
        // count as owned.
        bool IsOwned(CustomDiceExcelEntity skin) => skin.IsDefaultDice || playerData.ownedDice?.ContainsKey(skin.DiceID) == true;
    }

    public void ShowEmojiPage(int page)
    {
        if (Defer(() => ShowEmojiPage(page))) return;
        ShowOtherPage(page);
        otherSubPanel.OnClick_Emoji();
        // Must follow ShowOtherPage, which remembers Homeland.
        rememberPage = PageType.Emoji;
    }

    public void ShowHomelandPage()
    {
        // Before the page has come in, or the cards' tip comes first.
        tutorailPanelState = 1;
        if (Defer(ShowHomelandPage)) return;
        ShowOtherPage(0);
        otherSubPanel.OnClick_Homeland();
    }

    public void ShowOtherPage(int page)
    {
        if (Defer(() => ShowOtherPage(page))) return;
        OpenSidePage(PageType.Homeland, otherTab, otherSubPanel.Object, "");
        // The deck side stays out of view beside this page; EnterState turns rightPart on again.
        rightPart.Active = isCardPage = false;
        otherSubPanel.InitData();
        LocalData.tempFlagTable[CardPageTempFlag] = "false";
    }

    private void OpenSidePage(PageType page, CollectionTab tab, SceneObject content, string caption)
    {
        ResetFilter();
        ShowDeckList(EDeckType.Normal);
        OpenThisLeftPanel(content, caption);
        ClickTab(tab);
        rememberPage = page;
        bottomBar.Open = page == PageType.Dice ? "heroes" : "cards";
    }

    /// <summary>
    /// The mark moves before the server answers. If the player's data still names the old skin when
    /// the callback runs, as after a refusal, the mark goes back to it.
    /// </summary>
    private void CallBackChooseOneDice(string chooseDiceID)
    {
        MarkActiveDice(chooseDiceID);
        // Also after a success: a reconnect may have shown the page again meanwhile.
        new ChangePlayerDiceSkinRequestAndResponseHandler(chooseDiceID, _ =>
        {
            if (this != null) MarkActiveDice(playerData.GetNowActiveDiceModelID());
        }).Send();
    }

    private void MarkActiveDice(string diceID)
    {
        foreach (var tile in diceSkinInAllPanel) tile.AutoSetActive(diceID);
    }
}
