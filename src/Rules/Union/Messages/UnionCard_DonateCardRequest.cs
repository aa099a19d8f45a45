/*
 * Donates to the request with the given key; the card itself is not named, nor is an amount.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionCard_DonateCardRequest : RequestBase
{
    [ProtoMember(10)] public int askCardKey;

    public UnionCard_DonateCardRequest() { }

    public UnionCard_DonateCardRequest(int askCardKey) => this.askCardKey = askCardKey;

    public override int Code => (int)RelayOperationCode.UnionCard_DonateCardOperation;
}
