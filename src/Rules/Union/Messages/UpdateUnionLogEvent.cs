/*
 * Carries union log entries, keyed by an integer, as an event with a result code. The dictionary
 * is null when the sender gives only the code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateUnionLogEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public Dictionary<int, UnionLogData>? log;

    public UpdateUnionLogEvent() { }

    public UpdateUnionLogEvent(GameOPResultCode result, Dictionary<int, UnionLogData>? log = null)
    {
        Result = result;
        this.log = log;
    }

    public override int Code => (int)RelayEventCode.UpdateUnionLogEvent;
}
