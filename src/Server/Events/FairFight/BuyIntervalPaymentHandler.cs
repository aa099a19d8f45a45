/*
 * Sells one purchase step for the running fair fight by checking the step, the payments the
 * account already holds and the price, and only then recording and charging. The refusals come
 * before the record is created, so a refused request leaves no payment behind.
 */
namespace ZarnGame.Server;

/// <summary>Sells one more blessing to choose from in the current fair fight.</summary>
public sealed class BuyIntervalPaymentHandler : RequestHandler<BuyIntervalPaymentRequest, BuyIntervalPaymentResponse>
{
    protected override GameOPResultCode Handle(BuyIntervalPaymentRequest request, BuyIntervalPaymentResponse response, Account sender)
    {
        if (Get<FairFightEvents>().Current() is not { } occurrence || Now > occurrence.finishBattleTime) return GameOPResultCode.PvPFairFight_EventClose;

        var rule = BattleStartRuleExcelManager.Instance.GetDataByID(occurrence.GetDetailExcel()?.battleStartId ?? "");
        // The rule must carry at least two numbers, the bounds passed to CanbeBought, and the step
        // must belong to the payment that this occurrence's rule names.
        if (request.paymentType != EBuyIntervalPaymentType.FairBattle || rule is not { intRuleParams: [int min, int max, ..] }
            || IntervalPaymentExcelManager.Instance.GetDataByID(request.intervalPaymentId) is not { } step || step.paymentId != rule.periodPaymentId)
            return GameOPResultCode.IntervalPayment_CannotBuyWithThisFromValue;

        var bought = sender.Data.intervalPaymentManager ??= new();
        var result = bought.ValidAt(Now).CanbeBought(step, min, max);
        // The price is checked here because the record is added before the charge at the end.
        if (result.IsGeneralSuccsess()) result = step.Price.rewards[0].CheckEnough(sender.Data);
        if (!result.IsGeneralSuccsess()) return result;

        var record = response.intervalePayment = IntervalPaymentDBEntity.CreateFairData(step, occurrence);
        record.Key = (int)Get<CounterTable>().Next("interval-payments");
        record.PlayerKey = sender.Key;
        bought.AddItem(record);
        return new ApplyFinalRewardGOP(step.Price).execute(sender.Data);
    }
}
