/*
 * Answers GetFriendsSmallDataRequest under the same operation code, with a result code and a
 * dictionary of small player data.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetFriendsSmallDataResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    /// <summary>
    /// An empty dictionary writes nothing to the wire, so it arrives as null.
    /// </summary>
    [ProtoMember(20)] public Dictionary<string, SmallPlayerData>? friendDic;

    public GetFriendsSmallDataResponse() { }

    public GetFriendsSmallDataResponse(GameOPResultCode result, Dictionary<string, SmallPlayerData>? friendDic = null)
    {
        Result = result;
        this.friendDic = friendDic;
    }

    public override int Code => (int)RelayOperationCode.GetFriendsSmallDataOperation;
}
