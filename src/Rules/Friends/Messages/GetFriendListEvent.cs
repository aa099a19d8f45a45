/*
 * Event that brings a friend list, keyed by string, along with a result. Its code is named
 * SendFriendListEvent, unlike the class, so search for both.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetFriendListEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public Dictionary<string, SmallPlayerData>? friendDic;

    public GetFriendListEvent() { }

    public GetFriendListEvent(GameOPResultCode result, Dictionary<string, SmallPlayerData>? friendDic = null)
    {
        Result = result;
        this.friendDic = friendDic;
    }

    public override int Code => (int)RelayEventCode.SendFriendListEvent;
}
