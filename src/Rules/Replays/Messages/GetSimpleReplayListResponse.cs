/*
 * Reply to GetSimpleReplayListRequest, with the list entries in a table keyed by number. The table
 * is null unless the caller passes one, so readers must check it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetSimpleReplayListResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public Dictionary<int, SimpleBattleReplay>? simpleReplayDic;

    public GetSimpleReplayListResponse() { }

    public GetSimpleReplayListResponse(GameOPResultCode result, Dictionary<int, SimpleBattleReplay>? simpleReplayDic = null)
    {
        Result = result;
        this.simpleReplayDic = simpleReplayDic;
    }

    public override int Code => (int)RelayOperationCode.GetSimpleReplayListOperation;
}
