/*
 * Answers a GetLeaderBoardRequest with the listed rows, a separate own row and, depending on the
 * kind of board, the single battle or fair fight event behind them. Both constructors leave the
 * list and the own row non-null, so a reply that holds just a result code can be read like a full
 * one.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetLeaderBoardResponse : ResponseBase
{
    [ProtoMember(1)] public GameOPResultCode resultCode;
    [ProtoMember(5)] public SingleBattleMainDBEntity? singleBattle;
    [ProtoMember(6)] public ELeaderBoardTarget leaderBoardTarget;
    [ProtoMember(10)] public List<LeaderBoard_ToClient_SingleData> list = [];
    [ProtoMember(20, IsRequired = true)] public LeaderBoard_ToClient_SingleData myData = new();
    [ProtoMember(30)] public int totalTreeCount;
    [ProtoMember(100)] public PvPFairFightEventMainDBEntity? fairfightDB;

    public GetLeaderBoardResponse() { }

    public GetLeaderBoardResponse(
        GameOPResultCode resultCode,
        SingleBattleMainDBEntity? singleBattle = null,
        ELeaderBoardTarget leaderBoardTarget = default,
        List<LeaderBoard_ToClient_SingleData>? list = null,
        LeaderBoard_ToClient_SingleData? myData = null,
        int totalTreeCount = 0,
        PvPFairFightEventMainDBEntity? fairfightDB = null)
    {
        this.resultCode = resultCode;
        this.singleBattle = singleBattle;
        this.leaderBoardTarget = leaderBoardTarget;
        // Without this, a caller that passes no list would overwrite the initializer's empty one
        // with null.
        this.list = list ?? [];
        // With no own row given, the client gets an empty one, with ranks and score 0.
        this.myData = myData ?? new();
        this.totalTreeCount = totalTreeCount;
        this.fairfightDB = fairfightDB;
    }

    public override int Code => (int)RelayOperationCode.GetLeaderBoardOperation;
}
