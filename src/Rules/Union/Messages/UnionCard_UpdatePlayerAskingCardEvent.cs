/*
 * Carries an asking-card record as an event, numbered from RelayEventCode and not from the
 * operation codes. The record may be null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionCard_UpdatePlayerAskingCardEvent : EventBase
{
    [ProtoMember(10)] public UnionAskingCardDBEntity? askingRecord;

    public UnionCard_UpdatePlayerAskingCardEvent() { }

    public UnionCard_UpdatePlayerAskingCardEvent(UnionAskingCardDBEntity? askingRecord) => this.askingRecord = askingRecord;

    public override int Code => (int)RelayEventCode.UnionCard_UpdatePlayerAskingCardEvent;
}
