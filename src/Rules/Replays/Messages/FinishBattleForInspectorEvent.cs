/*
 * Event that brings spectators the rating changes at the end of a battle, in a table with text
 * keys that may be null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class FinishBattleForInspectorEvent : EventBase
{
    [ProtoMember(10)] public Dictionary<string, PlayerELOChange>? eloTable;

    public FinishBattleForInspectorEvent() { }

    public FinishBattleForInspectorEvent(Dictionary<string, PlayerELOChange>? eloTable) => this.eloTable = eloTable;

    public override int Code => (int)RelayEventCode.FinishBattleForInspectorEvent;
}
