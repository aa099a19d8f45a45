/*
 * Asks for a player's view of one tournament run, named by seasonKey; the answer brings a
 * KnockoutForClientData.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetKnockoutDataRequest : RequestBase
{
    [ProtoMember(10)] public int seasonKey;

    public GetKnockoutDataRequest() { }

    public GetKnockoutDataRequest(int seasonKey) => this.seasonKey = seasonKey;

    public override int Code => (int)RelayOperationCode.GetKnockoutDataOperation;
}
