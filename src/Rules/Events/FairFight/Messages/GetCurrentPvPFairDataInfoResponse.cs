/*
 * Answers both kinds of fair-fight data request with one contract. Each constructor fills its own
 * subset of the fields, and requestType tells the receiver which subset to expect.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetCurrentPvPFairDataInfoResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public GetPvPFairDataRequestType requestType;
    [ProtoMember(50)] public PvPFairFightEventMainDBEntity? currentMain;
    [ProtoMember(100)] public ELeaderBoardTarget leaderboardTarget;
    [ProtoMember(110)] public FinalRewardData? finalReward;
    [ProtoMember(120)] public List<ChestDBEntity>? chests;
    [ProtoMember(130)] public PvPFairFightPlayerLeaderboardDBEntity? leaderboardDB;

    public GetCurrentPvPFairDataInfoResponse() { }

    /// <summary>
    /// Leaves requestType at its default 0, GetCurrentPvPFairData, which already fits this reply.
    /// </summary>
    public GetCurrentPvPFairDataInfoResponse(GameOPResultCode resultCode, PvPFairFightEventMainDBEntity? currentMain) =>
        (this.resultCode, this.currentMain) = (resultCode, currentMain);

    public GetCurrentPvPFairDataInfoResponse(
        GameOPResultCode resultCode, FinalRewardData? finalReward, List<ChestDBEntity>? chests, PvPFairFightPlayerLeaderboardDBEntity? leaderboardDB)
    {
        this.resultCode = resultCode;
        this.finalReward = finalReward;
        this.chests = chests;
        this.leaderboardDB = leaderboardDB;
        // Must be set here, since the default 0 would mark a reward reply as current data.
        requestType = GetPvPFairDataRequestType.GiveFairFightReward;
    }

    public override int Code => (int)RelayOperationCode.GetCurrentPvPFairDataInfoOperation;
}
