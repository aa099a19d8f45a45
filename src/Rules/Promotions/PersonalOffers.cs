namespace ZarnGame;

/// <summary>Picks the gift shops that fit what a player has paid so far.</summary>
public static class PersonalOffers
{
    private const int ShopsPerBand = 2;

    /// <summary>Cheapest first; empty for a player who has never paid.</summary>
    public static List<ShopMainDBEntity> For(PlayerData playerData)
    {
        var (paid, settings) = (playerData.missionChain?.GetValueOrDefault(EMissionChainType.CumulatedPayAmount)?.NowProgress ?? 0, GameDefinitions.Instance);
        if (paid <= 0) return [];
        var band = paid < settings.LOGIN_PROMOTE_POPUP_GAP_1 ? ..ShopsPerBand
            : paid < settings.LOGIN_PROMOTE_POPUP_GAP_2 ? ShopsPerBand..(2 * ShopsPerBand)
            : (2 * ShopsPerBand)..;
        return [.. (playerData.shopRefreshTable ?? []).Values.Where(static shop => PriceOf(shop) != null).OrderBy(PriceOf).Take(band)];
    }

    /// <summary>Each showing makes the pause before the next one longer.</summary>
    public static bool IsPauseOver(PlayerData playerData)
    {
        var settings = GameDefinitions.Instance;
        if (playerData.playerFlag?.GetValueOrDefault(settings.only_for_you_flag_key) is not { } flag) return true;
        var pause = settings.only_for_you_base_duration_sec + (double)LastShowing(playerData) * settings.only_for_you_additional_duration_sec;
        return (TimeControl.GetNowTime() - flag.lastUpdateTime).TotalSeconds >= pause;
    }

    /// <summary>Showings are numbered from 0; -1 if there was none.</summary>
    public static int LastShowing(PlayerData playerData) =>
        playerData.playerFlag?.GetValueOrDefault(GameDefinitions.Instance.only_for_you_flag_key) is not { } flag ? -1
        : int.TryParse(flag.flagValue, out int number) ? number : 0;

    private static float? PriceOf(ShopMainDBEntity shop) =>
        GiftSlotExcelManager.Instance.GetSlotExcelTable(shop.ShopMainExcel?.giftExcelId ?? "").Values.FirstOrDefault()?.paymentTagExcel
            is { paymentTag: GiftPaymentTag.DirectMappingPayment } tag
            ? PaymentExcelManager.Instance.GetDataByID(tag.paymentTagId)?.cashPaid
            : null;
}
