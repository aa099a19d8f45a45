/*
 * Tells which log entry is to go, by key alone. If the key is omitted, it is 0, which looks like
 * any other number.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class RemoveUnionLogEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public int logKey;

    public RemoveUnionLogEvent() { }

    public RemoveUnionLogEvent(GameOPResultCode result, int logKey = 0)
    {
        Result = result;
        this.logKey = logKey;
    }

    public override int Code => (int)RelayEventCode.RemoveUnionLogEvent;
}
