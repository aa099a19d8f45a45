using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetListReplayResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public List<SimpleBattleReplay>? replayList;
    [ProtoMember(30)] public GetListReplaySetting? setting;
    [ProtoMember(40)] public List<BattleRecordCardDBEntity>? cardsList;

    /// <summary>With a player's own battles: the others still fight in one that the player has left. Its replay comes later.</summary>
    [ProtoMember(50)] public bool leftBattleGoesOn;

    public GetListReplayResponse() { }

    public GetListReplayResponse(
        GameOPResultCode result,
        List<SimpleBattleReplay>? replayList = null,
        GetListReplaySetting? setting = null,
        List<BattleRecordCardDBEntity>? cardsList = null)
    {
        Result = result;
        this.replayList = replayList;
        this.setting = setting;
        this.cardsList = cardsList;
    }

    public override int Code => (int)RelayOperationCode.GetListReplayOperation;
}
