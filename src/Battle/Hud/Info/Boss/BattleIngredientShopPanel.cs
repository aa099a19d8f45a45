using Engine;

namespace ZarnGame.Battle;

/// <summary>Offers an ingredient for mana. The caller closes it.</summary>
public class BattleIngredientShopPanel : UIPopupBase
{
    private const string s_IntroCategory = "UIGuildShoppingEvent";
    private const string s_IntroID = "BuyIngredientPopup_Content";

    [Part] public ButtonAnimationComponent buyButton = null!;
    [Part] public SceneObject notEnoughManaText = null!;
    [Part] public Text introText = null!;
    [Part] public TurnTimerObject turnTimeObject = null!;
    [Part] private Image ingredientImage = null!;
    private Action<EGuildBossFightIngredientType, int, int, bool>? onClickCallback;
    [NotCopied] private SelectBuyIngredientDA offer = null!;

    public override bool AutoHideByBlackBackground => false;

    /// <param name="answer">Receives the ingredient, the amount, the price in mana and whether it is bought.</param>
    public void SetData(SelectBuyIngredientDA offer, Action<EGuildBossFightIngredientType, int, int, bool>? answer)
    {
        this.offer = offer;
        onClickCallback = answer;
        introText.Content = string.Format(
            Localizer.GetLocalization(s_IntroCategory, s_IntroID), offer.requireMana, offer.accquireAmount,
            ShoppingActComponentExcelManager.GetIngredientName(offer.ingredientName));
        if (StaticDataGetter.FindIngredientIcon(offer.ingredientName) is { } icon) ingredientImage.Sprite = icon;
        buyButton.SetInteractableAndGrey(offer.manaEnogh);
        notEnoughManaText.Active = !offer.manaEnogh;
    }

    /// <summary>It comes up in the middle of the board, where players click while their hero walks.</summary>
    public override void OnShow()
    {
        base.OnShow();
        IgnorePressesUntilPause();
    }

    public void OnClick_BuyButton() => Answer(isBought: true);

    public void OnClick_Cancel() => Answer(isBought: false);

    public override void OnPress_SmartphonePrev() => OnClick_Cancel();

    /// <summary>Only the first answer counts: the buttons still take clicks while the popup closes.</summary>
    private void Answer(bool isBought)
    {
        var answer = onClickCallback;
        onClickCallback = null;
        answer?.Invoke(offer.ingredientName, offer.accquireAmount, offer.requireMana, isBought);
    }
}
