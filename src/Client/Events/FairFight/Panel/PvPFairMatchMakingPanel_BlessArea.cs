/*
 * Shows how many blessings the player can choose from, and sells the next step up. SetData takes
 * the rule and reports whether it has blessings at all; the caller hides the area if not, since
 * the button handlers need that rule. Refresh works out the count from the purchases valid now and
 * finds the next step from it. A purchase goes through a confirmation panel and a request, whose
 * answer runs Refresh again.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Among how many blessings the player chooses in the event's battles, and the button that buys one more.</summary>
[NeedsRect]
public class PvPFairMatchMakingPanel_BlessArea : Component
{
    private const string sCategoryBlessOther = "CategoryBlessOther";

    [Part] private Text txtTitle = null!;
    [Part] private Text txtCount = null!;
    [Part] private ButtonAnimationComponent btnBuy = null!;
    [Part] private Text txtFunction = null!;
    [Part] private Image imgCost = null!;
    [Part] private Text txtCost = null!;

    /// <summary>
    /// Set only when SetData returns true; both button handlers and Refresh read it without a null
    /// check.
    /// </summary>
    [NotCopied] private BattleStartRuleExcelEntity battleStartExcel = null!;
    /// <summary>
    /// Null when no further step exists for the present count.
    /// </summary>
    [NotCopied] private IntervalPaymentExcelEntity? nextPeriodPayment;
    [NotCopied] private EBuyIntervalPaymentType buyType = EBuyIntervalPaymentType.FairBattle;
    [NotCopied] private string otherId = "";

    /// <returns>False if the rule has no blessings.</returns>
    public bool SetData(BattleStartRuleExcelEntity? startRule, EBuyIntervalPaymentType type, string id)
    {
        if (startRule is not { speicalRule: EBattleStartRuleType.BlessSelection }) return false;
        battleStartExcel = startRule;
        buyType = type;
        otherId = id;
        Refresh();
        return true;
    }

    public void OnClick_Buy()
    {
        // Purchases are valid for a time only, so the step on offer is worked out anew before it
        // is sold.
        Refresh();
        // The step is kept in a local, so the request buys the one that was shown even if Refresh
        // replaces the field meanwhile.
        if (nextPeriodPayment is not { } step || Screens.PopupDirectly<BuyingWithTextPanel>() is not { } purchase) return;
        purchase.SetData(battleStartExcel, step, _ => Screens.ClosePopupDirectly<BuyingWithTextPanel>(() =>
            new BuyIntervalPaymentRequestAndResponseHandler(step.id, buyType, otherId, _ =>
            {
                if (this != null) Refresh();
            }).Send()));
    }

    public void OnClick_Info()
    {
        if (Screens.PopupDirectly<BattleBlessInfoPanel>() is { } popup) popup.SetData(battleStartExcel);
    }

    private void Refresh()
    {
        var bought = Player.intervalPaymentManager?.ValidAt(TimeControl.GetNowTime()) ?? new();
        // The maximum never falls below the minimum: parameters 3 and 5 give 3 to 5, a lone 3
        // gives 3 to 3, and none give 0 to 0.
        int min = battleStartExcel.intRuleParams.FirstOrDefault(), max = Math.Max(min, battleStartExcel.intRuleParams.ElementAtOrDefault(1));
        var count = bought.GetCurrentValue(battleStartExcel.periodPaymentId, min, max);
        // The count reached so far selects the step that leads on from it.
        nextPeriodPayment = IntervalPaymentExcelManager.Instance.GetItem(battleStartExcel.periodPaymentId, count);
        txtTitle.Content = battleStartExcel.Name;
        txtCount.Content = Localizer.GetTextOrName(sCategoryBlessOther, "choiceCount", count);

        // Null either at the maximum or if the cost type has no icon. Both disable the button and
        // hide the cost, and the button's text tells the two apart.
        var currency = nextPeriodPayment is null ? null : RewardWidgets.IconOf(nextPeriodPayment.costItemType);
        btnBuy.SetInteractableAndGrey(currency is not null);
        txtFunction.Content = Localizer.GetLocalization(
            sCategoryBlessOther, nextPeriodPayment is null ? "btnAtMaximum" : currency is null ? "btnErrorPrice" : "btnIncreaseValue");
        imgCost.Object.Active = txtCost.Object.Active = currency is not null;
        if (currency is not null)
        {
            imgCost.Sprite = currency;
            txtCost.Content = $"{nextPeriodPayment!.costItemAmount}";
        }
    }
}
