/*
 * Answers ReplyFriendInviteRequest with a result code and a dictionary of friends.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReplyFriendInviteResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    /// <summary>
    /// ReplyFriendInviteGOP drops the pending invitation but doesn't touch friendStatus, so a new
    /// friend has to arrive through server data such as this.
    /// </summary>
    [ProtoMember(30)] public Dictionary<string, SmallPlayerData>? friendStatus;

    public ReplyFriendInviteResponse() { }

    public ReplyFriendInviteResponse(GameOPResultCode result, Dictionary<string, SmallPlayerData>? friendStatus = null)
    {
        Result = result;
        this.friendStatus = friendStatus;
    }

    public override int Code => (int)RelayOperationCode.ReplyFriendInviteOperation;
}
