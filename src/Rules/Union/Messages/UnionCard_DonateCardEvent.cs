/*
 * Announces a donation with the donor's data and the request it went to. It has no result code,
 * and either object may be null, so test both.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionCard_DonateCardEvent : EventBase
{
    [ProtoMember(10)] public SmallPlayerData? donatorSmallData;
    [ProtoMember(20)] public UnionAskingCardDBEntity? askCard;

    public UnionCard_DonateCardEvent() { }

    public UnionCard_DonateCardEvent(SmallPlayerData? donatorSmallData, UnionAskingCardDBEntity? askCard = null)
    {
        this.donatorSmallData = donatorSmallData;
        this.askCard = askCard;
    }

    public override int Code => (int)RelayEventCode.UnionCard_DonateCardEvent;
}
