using Engine;

namespace ZarnGame.Client;

/// <summary>A level-up button with its price, the subscription's discount and the experience that it brings.</summary>
[NeedsRect]
public class LevelUpOffer : Component
{
    [Part] public ButtonAnimationComponent cardLevelUpBtn = null!;
    [Part] public Text toLevelTextOnButton = null!;

    /// <summary>The price with its icon; hidden when the level is free.</summary>
    [Part] public SceneObject resourceArea = null!;
    [Part] public Image currencyImage = null!;
    [Part] public Text cardLevelUpMoney = null!;

    /// <summary>Holds the discount and the crossed-out price.</summary>
    [Part] public SceneObject subscriptionArea = null!;
    [Part] public Text discountValueText = null!;
    [Part] public Text cardLevelUpOrigin_subscription = null!;

    [Part] public SceneObject gainExpPanel = null!;
    [Part] public LocalizationWithParam gainExpText = null!;

    /// <summary>The pieces towards the offered level, where the popup's own bar doesn't show them.</summary>
    public PieceProgressBarPanel? cardBar_Quick;

    /// <summary>The button is grey unless the player can pay, but still takes clicks, so that the popup can say why.</summary>
    public void Show(NewCardController card, int toLevel, string caption, bool showsDiscount)
    {
        var offer = new LevelUpCardGOP(card.cardExcel.id, toLevel - card.cardInfo.CardLevel);
        var isPossible = offer.check(Player).IsGeneralSuccsess();
        var costsSoul = offer is { cumulatedRequireMoney_ori: 0, cumulatedRequireSoul_ori: > 0 };
        var (price, fullPrice) = costsSoul
            ? (offer.cumulatedRequireSoul, offer.cumulatedRequireSoul_ori)
            : (offer.cumulatedRequireMoney, offer.cumulatedRequireMoney_ori);

        cardLevelUpBtn.SetInteractable(interactable: true, showInteractable: isPossible);
        toLevelTextOnButton.Content = card.IsMaxLevel() ? Localizer.GetLocalization("UICardInfo", "LevelMax") : caption;
        resourceArea.Active = price > 0;
        currencyImage.Sprite = StaticDataGetter.LoadRewardIconSmall(costsSoul ? "soul" : "money");
        cardLevelUpMoney.Content = $"{price}";

        subscriptionArea.Active = showsDiscount && price != fullPrice;
        discountValueText.Content = $"-{AttributeTextHandler.Format((1 - card.discountForLevelUp) * 100)}%";
        cardLevelUpOrigin_subscription.Content = $"{fullPrice}";

        gainExpPanel.Active = offer.totalAccquireEXP != 0 && GameDefinitions.Instance.SHOW_ACCOUNT_EXP;
        gainExpText.Init($"{offer.totalAccquireEXP}");

        if (cardBar_Quick == null) return;
        card.cardInfo.GetProgressBarUseParamsToDesireLv(toLevel, out _, out var pieces, out var needed);
        cardBar_Quick.UpdateBar(pieces, needed, isPossible);
    }
}
