/*
 * Asks for an ad serial number, naming the ad type, which may be null; the response shares its
 * operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetAdSerialNumberRequest : RequestBase
{
    [ProtoMember(10)] public string? adType;

    public GetAdSerialNumberRequest() { }

    public GetAdSerialNumberRequest(string? adType) => this.adType = adType;

    public override int Code => (int)RelayOperationCode.GetAdSerialNumberOperation;
}
