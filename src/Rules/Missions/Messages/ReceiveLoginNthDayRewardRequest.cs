/*
 * Carries no fields of its own: the operation code alone says what is asked.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReceiveLoginNthDayRewardRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.ReceiveLoginNthDayRewardOperation;
}
