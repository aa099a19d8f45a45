/*
 * Sells one lottery ticket for diamonds. check validates the request and keeps the round and its
 * table row in properties, which Apply relies on, so check must succeed on the same object first.
 * Apply then adds the ticket and takes the price.
 */
namespace ZarnGame;

/// <summary>Buys a ticket of the player's current round. The time and the numbers are checked by the server alone.</summary>
public class BuyLotteryTicketGOP(Lottery_Opera? editData) : GameOPBase
{
    public LotteryMainDBEntity? currentLottery { get; private set; }

    public LotteryActivityExcelEntity? lotteryExcel { get; private set; }

    public LotteryTicketDBEntity? buyTicket { get; private set; }

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (editData == null) return GameOPResultCode.ChangeNowUseDeco_NoActionToDo;
        // Other modes succeed here without a lookup, and Apply leaves them without effect.
        if (editData.editMode != ELotteryOpMode.Buy) return GameOPResultCode.Success;
        currentLottery = playerData.currentLottery;
        if (string.IsNullOrEmpty(currentLottery?.lotteryID)) return GameOPResultCode.Lottery_HasNoCurrentLottery;
        // The request names the round it was made for, so one made for an earlier round is
        // refused.
        if (editData.lotteryIndex != currentLottery.key) return GameOPResultCode.Lottery_BuyWrongLottery;
        lotteryExcel = currentLottery.GetExcel();
        if (lotteryExcel == null) return GameOPResultCode.Lottery_CantFindData;
        if (!HasEnoughDiamond(playerData)) return GameOPResultCode.NotEnoughDiamondError;
        if (editData.BuyNumber == null) return GameOPResultCode.Lottery_CantFindData;
        return LotteryTickets.LeftForDraw(playerData, lotteryExcel) > 0 ? GameOPResultCode.Success : GameOPResultCode.Lottery_DailyLimit;
    }

    /// <summary>
    /// Uses the row that check has stored. If the player record or the row is missing, the
    /// comparison with null is false.
    /// </summary>
    public bool HasEnoughDiamond(PlayerData playerData) => playerData.playerDBEntity?.AccountDiamond >= lotteryExcel?.TicketPrice;

    protected override void Apply(PlayerData playerData)
    {
        if (editData!.editMode != ELotteryOpMode.Buy) return;
        AddTickets(playerData);
        DiamondReduce(playerData);
    }

    /// <summary>
    /// Virtual, as is AddTickets, so a subclass can replace the payment or the ticket while check
    /// stays the same.
    /// </summary>
    protected virtual void DiamondReduce(PlayerData playerData) =>
        ApplyFinalRewardGOP.TakePrice(playerData, FinalRewardType.Diamond, lotteryExcel!.TicketPrice);

    protected virtual void AddTickets(PlayerData playerData)
    {
        buyTicket = new(editData!.BuyNumber) { PlayerKey = KeyOf(playerData), DrawIndex = editData.lotteryIndex, BuyDate = TimeControl.GetNowTime() };
        (playerData.currentLotteryTickets ??= []).Add(buyTicket);
    }
}
