namespace ZarnGame;

/// <summary>Counts the purchase of a product towards the payment rewards, and starts its period if it is a subscription.</summary>
public sealed class PaymentBooking : IPurchaseBooking
{
    public void Book(PlayerData playerData, BuyShopItemGOP purchase)
    {
        if (purchase.slot!.Product is not { } product) return;
        Count(EMissionChainType.CumulatedPayAmount, EMissionChainType.CumulatedPayTime);
        if (product.priceType == PaymentPriceType.ForDiamond) Count(EMissionChainType.CumulatedDiamondPayAmount, EMissionChainType.CumulatedDiamondPayTime);
        if (playerData.FirstPaymentMission is { } first) first.isFinish = true;
        if (product.IsPeriod) StartPeriod(playerData, product);
        else playerData.playerDBEntity!.totalPaymentValue += (int)product.cashPaid;

        void Count(EMissionChainType amount, EMissionChainType times)
        {
            new IncreaseMissionChainProgressGOP(amount, product.cashPaid).execute(playerData);
            new IncreaseMissionChainProgressGOP(times, 1).execute(playerData);
        }
    }

    /// <summary>A period covers whole calendar days, so that client and server book the same one and it holds exactly that many daily gifts.</summary>
    private static void StartPeriod(PlayerData playerData, PaymentExcelEntity product)
    {
        var (container, today) = (playerData.subscriptionContainer ??= new(), TimeControl.GetNowTime().Date);
        var number = container.GetAllSubscription().Count + 1;
        container.AddOneSubscription(new SubscriptionDBEntity
        {
            key = number,
            playerKey = playerData.playerDBEntity!.PlayerKey,
            isEnable = true,
            paymentId = product.paymentId,
            billingType = InAppBillingType.AlwaysSuccess,
            StartTime = today,
            expireTime = today.AddDays(product.DaysForPeriod).AddTicks(-1),
            refreshTime = today,
            AutoRenewing = false,
            OrderId = $"{number}",
        });
    }
}
