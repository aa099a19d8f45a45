/*
 * Claims one payment reward per id. The check looks up the reward's row and compares the player's
 * progress with it, and Apply stores a receipt under the same id, which makes a later check
 * refuse. Apply and ClaimedRewardId use the row that check has loaded, so check must come first.
 */
namespace ZarnGame;

/// <summary>Takes the reward for having paid so much or so often. What it is comes with the server's answer.</summary>
public class ReceiveAccumulatePayRewardGOP(int receiveExcelID) : GameOPBase, IRewardClaim
{
    public AccumulatePayExcelEntity? payExcelEntity { get; private set; }

    /// <summary>Made by a success.</summary>
    public ReceiveAccumulatePayRewardDBEntity? newReceiveRecord { get; private set; }

    public string ClaimedRewardId => payExcelEntity!.RewardID;

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.playerReceiveAccumulatePayRecord?.ContainsKey(receiveExcelID) == true) return GameOPResultCode.AccumulatePay_AlreadyReceiveThatID;
        payExcelEntity = AccumulatePayExcelManager.Instance.GetDataByID(receiveExcelID);
        if (payExcelEntity == null) return GameOPResultCode.AccumulatePay_DataNotExist;

        var chains = playerData.missionChain ?? [];
        // Both chains that count payments of any kind must exist, even for a reward that counts
        // diamond payments.
        if (!chains.ContainsKey(EMissionChainType.CumulatedPayAmount) || !chains.ContainsKey(EMissionChainType.CumulatedPayTime))
            return GameOPResultCode.AccumulatePay_NoMissionChain;
        // Reaching the requirement exactly is enough: 100 of 100 succeeds. A missing counting
        // chain gives null, which makes the comparison false and ends as too little progress.
        return payExcelEntity.RequireProgress <= chains.GetValueOrDefault(payExcelEntity.CountingChain)?.NowProgress
            ? GameOPResultCode.Success
            : GameOPResultCode.AccumulatePay_NoEnoughProgress;
    }

    protected override void Apply(PlayerData playerData)
    {
        // The record table is created here if the player has none yet.
        newReceiveRecord = new ReceiveAccumulatePayRewardDBEntity
        {
            excelId = receiveExcelID,
            idInStr = payExcelEntity!.GetExcelStr(),
            PlayerKey = KeyOf(playerData),
            receiveRewardTime = TimeControl.GetNowTime(),
        };
        (playerData.playerReceiveAccumulatePayRecord ??= [])[receiveExcelID] = newReceiveRecord;
    }
}
