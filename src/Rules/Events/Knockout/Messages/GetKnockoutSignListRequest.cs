/*
 * Asks for the sign-up list of one tournament run, named by seasonKey, under the operation code
 * its response shares.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetKnockoutSignListRequest : RequestBase
{
    [ProtoMember(10)] public int seasonKey;

    public GetKnockoutSignListRequest() { }

    public GetKnockoutSignListRequest(int seasonKey) => this.seasonKey = seasonKey;

    public override int Code => (int)RelayOperationCode.GetKnockoutSignListOperation;
}
