/*
 * Asks to buy a ticket for the shopping activity with the given key, optionally with the data of
 * an ad.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class BuyUnionActivityTicketRequest : RequestBase
{
    [ProtoMember(20)] public int shopActivityKey;
    [ProtoMember(30)] public int adKey;
    [ProtoMember(40)] public bool isRewarded;

    public BuyUnionActivityTicketRequest() { }

    public BuyUnionActivityTicketRequest(int shopActivityKey, int adKey = 0, bool isRewarded = false)
    {
        this.shopActivityKey = shopActivityKey;
        this.adKey = adKey;
        this.isRewarded = isRewarded;
    }

    /// <summary>
    /// The response has the same code, which pairs the two.
    /// </summary>
    public override int Code => (int)RelayOperationCode.BuyUnionActivityTicketOperation;
}
