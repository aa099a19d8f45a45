/*
 * Signals by its code alone, as it declares no members.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SCAckEvent : EventBase
{
    public override int Code => 1102;
}
