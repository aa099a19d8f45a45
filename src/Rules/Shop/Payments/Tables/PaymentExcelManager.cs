namespace Morvia.Game.Entity;

/// <summary>The gift queries count ranks among the gift products by ascending price, and return <c>null</c> if there is none.</summary>
public sealed class PaymentExcelManager : ExcelManager<PaymentExcelManager, PaymentExcelEntity, string>
{
    private readonly RowIndex<PaymentExcelEntity, List<PaymentExcelEntity>> giftPaymentList;
    private readonly RowGroups<PaymentPriceType, PaymentExcelEntity> byTypeTable;

    public PaymentExcelManager() => (giftPaymentList, byTypeTable) = (IndexRows(InitGiftPaymentList), GroupBy(static row => row.priceType));

    /// <summary>Of several rows with the same kind and sequence, the last one counts.</summary>
    public PaymentExcelEntity? GetData(PaymentPriceType eType, int sequence) => byTypeTable.Find(eType)?.FindLast(row => row.sequence == sequence);

    public PaymentExcelEntity? GetLowestPaymentExcel() => giftPaymentList.Value.FirstOrDefault();

    /// <summary>The dearest one that is worth at most so many diamonds.</summary>
    public PaymentExcelEntity? GetGiftUpTo(int diamonds) => giftPaymentList.Value.FindLast(gift => gift.cashPaid <= diamonds);

    public PaymentExcelEntity? GetPlusNRankPaymentExcel(PaymentExcelEntity? inputPayment, int rank) =>
        GetPlusNRankPlusLimitRankPaymentExcel(inputPayment, rank, upperLimitRank: 0);

    /// <param name="upperLimitRank">Above 0 it caps the rank, and the price at that of the gift product with this sequence number.</param>
    public PaymentExcelEntity? GetPlusNRankPlusLimitRankPaymentExcel(PaymentExcelEntity? inputPayment, int rank, int upperLimitRank)
    {
        if (inputPayment == null || giftPaymentList.Value is not { Count: > 0 } gifts) return null;
        var index = Math.Min(gifts.Count(gift => gift.cashPaid < inputPayment.cashPaid), gifts.Count - 1) + rank;
        var found = gifts[Math.Clamp(upperLimitRank > 0 ? Math.Min(index, upperLimitRank) : index, 0, gifts.Count - 1)];
        return upperLimitRank > 0 && GetData(PaymentPriceType.ForGift, upperLimitRank) is { } limit && limit.cashPaid < found.cashPaid ? limit : found;
    }

    public PaymentExcelEntity? GetPaymentLargerThanGivenDiamonds(PaymentExcelEntity? minPayment, float diamonds) => giftPaymentList.Value.Find(gift =>
        gift.cashPaid >= minPayment?.cashPaid
        && GiftItemPriceExcelManager.Instance.TransformPaymentToDiamonds(EShopPayment.Cash, gift.paymentId, 0) >= diamonds);

    private static List<PaymentExcelEntity> InitGiftPaymentList(IEnumerable<PaymentExcelEntity> rows) =>
        [.. rows.Where(static row => row.priceType == PaymentPriceType.ForGift).OrderBy(static row => row.cashPaid)];
}
