/*
 * Writes a battle card's face, texts and attribute rows into the parts of CardInfoPanel. The card
 * is taken from the panel when this object is constructed, so the panel must be bound first. The
 * rows have to be set before the level-up gains, which are added to them by position.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Fills <see cref="CardInfoPanel"/> for one battle card.</summary>
public class UICardInfo(CardInfoPanel cardInfoPanel) : UICardInfoBase(cardInfoPanel.cardController)
{
    private List<SingleAttributePanel> Rows => cardInfoPanel.infoPanel.infoAttributes;

    public override void SetBasicCardInfo(CardDeckPanelState state, int showLevel)
    {
        SetCardInfo(cardInfoPanel.cardController, showLevel);
        cardInfoPanel.cardInfoDisplay.ShowProgress(state == CardDeckPanelState.Normal);
        cardInfoPanel.titleText.Content = baseCardExcel.cardName;

        var tags = baseCardExcel.cardTags.Select(tag => Localizer.GetTextOrName("CardFilter", tag));
        cardInfoPanel.CardTypeLocalization.Init(baseCardExcel.cardTags.Count > 0 ? Punctuation.List(tags) : Localizer.GetLocalization("UICardInfo", "NoTags"));
        cardInfoPanel.rarityTag.Show(baseCardExcel.rarityType);
        // The description comes from a throwaway record holding just the id and the shown level,
        // so it can describe a level other than the player's.
        cardInfoPanel.infoPanel.desc.Content = new CardDBEntity { CardID = baseCardExcel.id, CardLevel = showLevel }.GetDescNew(isComplicated: true);
    }

    public override void SetStaticParamsInfo() => cardInfoPanel.cardIconPanel.SetIcon(baseCardExcel);

    public override void SetCenterPanelTexts(int showLevel)
    {
        var levels = CardLevelExcelManager.Instance;
        // Without level data the rows keep what they showed before.
        if (levels.GetDataBy_CardID_WithLvOrLeastLv(baseCardExcel.id, showLevel) is not { } shown) return;
        // Life is decided with the next level in view, as GetUpAttributes does, so that at the
        // card's own level rows and gains line up.
        var withLife = CardAttributes.ListsLife(cardInfo, shown, levels.GetDataBy_CardID_Level(baseCardExcel.id, cardInfo.CardLevel + 1));
        SetRows(Rows, CardAttributes.OfCard(baseCardExcel, shown, withLife));
    }

    public override void SetLevelUpParamInfo(bool show)
    {
        if (show) SetGains(Rows, GetUpAttributes(cardInfo, 1));
    }

    /// <summary>The piece bar is that of the card's own level; the face shows the level asked for.</summary>
    private void SetCardInfo(NewCardController card, int showLevel) =>
        cardInfoPanel.cardInfoDisplay.SetUpValueAndProgressBar(card, showLevel).Forget();
}
