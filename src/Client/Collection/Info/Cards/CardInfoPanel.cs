/*
 * Shows one battle card on two pages, info and expert, which share the bound card. PreInit hands
 * the card to Bind, and CreateBehavior supplies the UICardInfo that writes texts and numbers into
 * the parts declared here. OnCreated pairs the tabs with their pages, and SwitchPanel picks
 * between those same pages.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The info popup of a battle card: what it does at each level, its level-up and its expert rewards.</summary>
public class CardInfoPanel : CardInfoPopupBase
{
    [Part] public CardInfoDisplayInDeckPanel cardInfoDisplay = null!;
    [Part] public Text titleText = null!;
    [Part] public RarityTag rarityTag = null!;
    [Part] public LocalizationWithParam CardTypeLocalization = null!;
    [Part] public IconPanel cardIconPanel = null!;

    [Part] public TabButtonInUnion infoTab = null!;
    [Part] public TabButtonInUnion expertTab = null!;
    [Part] public CardInfoPanel_InfoPanel infoPanel = null!;
    [Part] public CardInfoPanel_ExpertPanel expertPanel = null!;

    public enum CardPage
    {
        Info = 0,
        Expert = 1,
    }

    protected override InfoPage DefaultPage => infoPanel;

    /// <summary>Call it before showing the popup, or use <see cref="CardInfoPopups"/>.</summary>
    public void PreInit(NewCardController card, CardDeckPanelState state) => Bind(card, state);

    public void SwitchPanel(CardPage page) => Open(page == CardPage.Expert ? expertPanel : infoPanel);

    public void UpdateExpertPanelPage()
    {
        // Ladder and red hint are refreshed together from the same CardId, so the tab's hint can't
        // disagree with the page behind it.
        CheckNeedToShowExpertTabIfTabActive(expertTab);
        expertPanel.Init(CardId);
        expertTab.UpdateRedHint(CardUtility.CardHasUnReceivedExpertPointReward(CardId));
    }

    protected override UICardInfoBase CreateBehavior() => new UICardInfo(this);

    protected override void UpdateRewardPages() => UpdateExpertPanelPage();

    /// <summary>
    /// Missing pieces and a too low account level have their own messages. Whatever reason is left
    /// counts as a lack of resources: with the shop open the player is asked to go there, otherwise
    /// a passing message says so.
    /// </summary>
    protected override void ExplainRefusal(GameOPResultCode reason)
    {
        var screens = Screens;
        if (reason == GameOPResultCode.LevelUpCardErrorNoPiece) screens.ShowLifeTimeMessage(Localizer.GetLocalization("UICardInfo", "NotEnoughPiece"));
        else if (reason == GameOPResultCode.LevelUpCardErrorAccountLvNotEnough) screens.ShowErrorMessage(reason);
        else if (screens.IsShopOpen) PopupTwoButton();
        else screens.ShowLifeTimeMessage(Localizer.GetLocalization(OverlapUIManager.CategoryErrorDisplay, "NoResource_Title"));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AddPage(infoTab, infoPanel);
        AddPage(expertTab, expertPanel);
    }

    private void PopupTwoButton()
    {
        // Without a question panel there is nothing to fill in, so the refusal ends silently.
        if (Screens.PopupDirectly<TwoButtonPopUpPanel>() is not { } question) return;
        question.SetCanHideByBlackBackground(true);
        question.SetText(Localizer.GetLocalization("UICardInfo", "GoToShop"));
        question.ButtonRightDel = GoToShop;
    }

    /// <summary>One number of a card before a level-up, and its change.</summary>
    /// <param name="Title">The parameter's name.</param>
    public readonly record struct LevelUpAttribute(string Title, float OriginValue, float Offset);
}
