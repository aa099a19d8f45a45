/*
 * Answers a GetSingleBattleInfoRequest with up to two runs, the current one and one with a reward,
 * together with the player's board reward progress, rank and score.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetSingleBattleInfoResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public string? mainId;
    [ProtoMember(310)] public SingleBattleMainDBEntity? SingleBattle_Current;
    [ProtoMember(320)] public SingleBattleMainDBEntity? SingleBattle_WithReward;
    [ProtoMember(330)] public SingleBattleLeaderboardRewardDBEntity? newLeaderBoardData;
    [ProtoMember(420)] public int rank;
    [ProtoMember(430)] public long score;

    public GetSingleBattleInfoResponse() { }

    /// <summary>
    /// Only the result code is required. Whatever is left out stays null or 0, so a rank or score
    /// of 0 may mean that none was given, and both runs need a null check before use.
    /// </summary>
    public GetSingleBattleInfoResponse(
        GameOPResultCode resultCode,
        string? mainId = null,
        SingleBattleMainDBEntity? singleBattleCurrent = null,
        SingleBattleMainDBEntity? singleBattleWithReward = null,
        SingleBattleLeaderboardRewardDBEntity? newLeaderBoardData = null,
        int rank = 0,
        long score = 0)
    {
        this.resultCode = resultCode;
        this.mainId = mainId;
        SingleBattle_Current = singleBattleCurrent;
        SingleBattle_WithReward = singleBattleWithReward;
        this.newLeaderBoardData = newLeaderBoardData;
        this.rank = rank;
        this.score = score;
    }

    public override int Code => (int)RelayOperationCode.GetSingleBattleInfoOperation;
}
