/*
 * Carries a whole log entry and no separate key: the entry to be replaced can be told by the
 * LogKey inside it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReplaceUnionLogEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public UnionLogData? log;

    public ReplaceUnionLogEvent() { }

    public ReplaceUnionLogEvent(GameOPResultCode result, UnionLogData? log = null)
    {
        Result = result;
        this.log = log;
    }

    public override int Code => (int)RelayEventCode.ReplaceUnionLogEvent;
}
