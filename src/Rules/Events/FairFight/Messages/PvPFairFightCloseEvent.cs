/*
 * Carries a result code as a fair-fight close event, identified by a relay event code instead of
 * an operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PvPFairFightCloseEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public PvPFairFightCloseEvent() { }

    public PvPFairFightCloseEvent(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayEventCode.PvPFairFightCloseEvent;
}
