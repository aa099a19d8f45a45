namespace ZarnGame.Server;

public sealed class ResetPvPFairDataThisRoundHandler : RequestHandler<ResetPvPFairDataThisRoundRequest, ResetPvPFairDataThisRoundResponse>
{
    protected override GameOPResultCode Handle(ResetPvPFairDataThisRoundRequest request, ResetPvPFairDataThisRoundResponse response, Account sender)
    {
        // Otherwise a battle that is going badly could be booked on the next round.
        if (Get<BattleRooms>().RunningBattleOf(sender.Key) != null) return GameOPResultCode.AlreadyInRoomError;

        var result = new ResetPvPFairDataThisRoundGOP().execute(sender.Data);
        return result.IsGeneralSuccsess() ? Get<AdRecordTable>().Admit(sender, AdPlacementType.resetPVPFair, request.adKey) : result;
    }
}
