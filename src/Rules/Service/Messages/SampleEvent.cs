/*
 * Carries one int as an event, so its code comes from RelayEventCode rather than from the
 * operation codes.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SampleEvent : EventBase
{
    [ProtoMember(10)] public int MinusResult;

    public SampleEvent() { }

    public SampleEvent(int minusResult) => MinusResult = minusResult;

    public override int Code => (int)RelayEventCode.SampleEvent;
}
