/*
 * Triggers the invitation reward operation and adds no fields of its own.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendInvitationMailRewardRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.SendInvitationCodeReward;
}
