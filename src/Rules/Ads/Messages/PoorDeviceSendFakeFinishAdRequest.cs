/*
 * Carries no fields of its own; the operation code alone states the request.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PoorDeviceSendFakeFinishAdRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.PoorDeviceSendFakeFinishAdOperation;
}
