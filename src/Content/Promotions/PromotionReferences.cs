namespace ZarnGame.Content;

internal sealed class PromotionReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        Dictionary<string, PaymentExcelEntity> products = [];
        check.Each<PaymentExcelEntity>(product =>
        {
            products.TryAdd(product.paymentId, product);
            check.Require(product.IsPeriod == product.DaysForPeriod > 0, "subscriptions, and no other products, have a number of days");
            if (product.IsPeriod) check.Row<SubscriptionMainExcelEntity>(product.paymentId);
        });
        check.Each<ShopPriceExcelEntity>(price =>
        {
            if (price.paymentType is EShopPayment.Diamond or EShopPayment.Money) check.Row<PaymentExcelEntity>(price.stringParam1);
            if (price.paymentType == EShopPayment.Diamond) RequireWorth(price.stringParam1, price.pricePerItem);
        });
        check.Each<GiftPaymentTagExcelEntity>(tag =>
        {
            if (tag.paymentTag == GiftPaymentTag.DirectMappingPayment) check.Row<PaymentExcelEntity>(tag.paymentTagId);
            if (tag.paymentTag == GiftPaymentTag.FixDiamond) RequireWorth(tag.paymentTagId, tag.paymentTagParam);
        });
        check.Each<ShopSlotContentExcelEntity>(slot => check.Row<PaymentExcelEntity>(slot.timeLimitPriceID));
        check.Each<SubscriptionMainExcelEntity>(plan =>
        {
            check.Row<PaymentExcelEntity>(plan.subscriptionId);
            check.Rows<SubscriptionDetailExcelEntity>(plan.enableFunctions);
        });
        check.Each<SubscriptionDetailExcelEntity>(function =>
        {
            if (function.stringParam1 != "") check.Member<FinalRewardType>(function.stringParam1);
            check.Row<PlayerItemExcelEntity>(function.stringParam2);
        });
        check.Each<AccumulatePayExcelEntity>(step => check.Row<RewardContentExcelEntity>(step.RewardID));

        void RequireWorth(string productId, float diamonds)
        {
            if (products.TryGetValue(productId, out var product))
                check.Require(product.cashPaid == diamonds, $"it needs the price that {productId} has in PaymentExcelEntity: {product.cashPaid}");
        }
    }
}
