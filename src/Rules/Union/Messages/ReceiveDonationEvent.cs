/*
 * Carries a result and a card as an event, so its code comes from RelayEventCode. The card is null
 * if omitted.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReceiveDonationEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public CardDBEntity? card;

    public ReceiveDonationEvent() { }

    public ReceiveDonationEvent(GameOPResultCode result, CardDBEntity? card = null)
    {
        Result = result;
        this.card = card;
    }

    public override int Code => (int)RelayEventCode.ReceiveDonationEvent;
}
