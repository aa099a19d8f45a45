using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>One accepted input of a battle, sent to every player and watcher in order.</summary>
[ProtoContract]
public sealed class BattlePlayerInputEvent : EventBase
{
    [ProtoMember(10)] public PlayerInputActionBase? pia;

    public BattlePlayerInputEvent() { }

    public BattlePlayerInputEvent(PlayerInputActionBase? pia) => this.pia = pia;

    public override int Code => (int)RelayEventCode.BattlePlayerInputEvent;
}
