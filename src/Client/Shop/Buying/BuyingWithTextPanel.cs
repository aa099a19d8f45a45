/*
 * Shows a title, a description and a price, and leaves the purchase to a callback. SetData builds
 * the texts from a rule and a payment interval, and passes them on to SetDataBasic, which also
 * serves purchases without a rule. The callback receives the popup itself, so it can read the two
 * public fields and close it.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Confirms a purchase that is told in words, such as the next step of a blessing. The buyer closes it.</summary>
public class BuyingWithTextPanel : UIPopupBase
{
    [Part] private Text txtTitle = null!;
    [Part] private Text txtDesc = null!;
    [Part] private ShopItem_PriceGroup priceGroup = null!;

    [NotCopied] public BattleStartRuleExcelEntity? startRuleExcel;
    [NotCopied] public IntervalPaymentExcelEntity? targetInterval;
    [NotCopied] private Action<BuyingWithTextPanel>? onBuy;

    public void SetData(BattleStartRuleExcelEntity startRuleExcel, IntervalPaymentExcelEntity targetInterval, Action<BuyingWithTextPanel>? onBuy)
    {
        this.startRuleExcel = startRuleExcel;
        this.targetInterval = targetInterval;
        // In the rule's text, {0} stands for the start of the interval and {1} for its end: a step
        // from 2 to 3 fills in 2 and 3.
        var description = string.Format(startRuleExcel.BuyDesc, targetInterval.fromValue, targetInterval.toValue);
        SetDataBasic(startRuleExcel.Name, description, targetInterval.costItemType, targetInterval.costItemAmount, onBuy);
    }

    public void SetDataBasic(string title, string desc, FinalRewardType priceType, int priceValue, Action<BuyingWithTextPanel>? onBuy)
    {
        txtTitle.Content = title;
        txtDesc.Content = desc;
        this.onBuy = onBuy;
        // Kinds other than money and diamonds have no icon, and pass a null sprite.
        priceGroup.Show($"{priceValue}", FinalRewardImageGetter.GetData(priceType).GetNormalSprite());
    }

    public override void OnShow()
    {
        base.OnShow();
        IgnorePressesUntilPause();
    }

    public void OnClick_Buy() => onBuy?.Invoke(this);

    public void OnClick_Close() => Screens.ClosePopup<BuyingWithTextPanel>();
}
