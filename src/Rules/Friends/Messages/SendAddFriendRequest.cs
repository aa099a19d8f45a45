/*
 * Invites another player to be friends by ID, the step whose preconditions SendFriendInviteGOP
 * checks on the player data.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendAddFriendRequest : RequestBase
{
    [ProtoMember(10)] public string? player2ID;

    public SendAddFriendRequest() { }

    public SendAddFriendRequest(string? player2ID) => this.player2ID = player2ID;

    public override int Code => (int)RelayOperationCode.SendAddFriendOperation;
}
