/*
 * Carries the conclusion of a battle. ResumeBattleRoomData can also hold this event, for a player
 * who rejoins later.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class FinishBattleEvent : EventBase
{
    [ProtoMember(1)] public BattleConclusionContainer? container;

    public FinishBattleEvent() { }

    public FinishBattleEvent(BattleConclusionContainer? container) => this.container = container;

    public override int Code => (int)RelayEventCode.FinishBattleEvent;
}
