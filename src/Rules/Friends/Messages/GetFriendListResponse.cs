/*
 * Answers a GetFriendListRequest with a result and the friends by string key. The dictionary is
 * null when only a result is given, so test it before use.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetFriendListResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public Dictionary<string, SmallPlayerData>? friendDic;

    public GetFriendListResponse() { }

    public GetFriendListResponse(GameOPResultCode result, Dictionary<string, SmallPlayerData>? friendDic = null)
    {
        Result = result;
        this.friendDic = friendDic;
    }

    public override int Code => (int)RelayOperationCode.GetFriendListOperation;
}
