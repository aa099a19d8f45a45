/*
 * Sends a player's yes or no to a friend invitation, naming the other player by ID.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReplyFriendInviteRequest : RequestBase
{
    [ProtoMember(10)] public string? player2ID;
    /// <summary>
    /// True means accept, as with the flag of ReplyFriendInviteGOP.
    /// </summary>
    [ProtoMember(20)] public bool AccectOrRefuse;

    public ReplyFriendInviteRequest() { }

    public ReplyFriendInviteRequest(string? player2ID, bool accectOrRefuse = false)
    {
        this.player2ID = player2ID;
        AccectOrRefuse = accectOrRefuse;
    }

    public override int Code => (int)RelayOperationCode.ReplyFriendInviteOperation;
}
