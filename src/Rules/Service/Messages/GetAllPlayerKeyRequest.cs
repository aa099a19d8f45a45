/*
 * Asks for the list of player keys, with a flag that says whether maker data is wanted as well.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetAllPlayerKeyRequest : RequestBase
{
    [ProtoMember(10)] public bool shouldGetIsMakerData;

    public GetAllPlayerKeyRequest() { }

    public GetAllPlayerKeyRequest(bool shouldGetIsMakerData) => this.shouldGetIsMakerData = shouldGetIsMakerData;

    public override int Code => (int)RelayOperationCode.GetAllPlayerKeyOperation;
}
