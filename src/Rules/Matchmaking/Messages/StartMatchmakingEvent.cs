/*
 * Carries a result code and the room's setting under its own event code. The setting is null if
 * the sender gives only a result code, so check it first.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>A match was found and its room is ready.</summary>
[ProtoContract]
public sealed class StartMatchmakingEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public ZezBattleRoomSetting? roomSetting;

    public StartMatchmakingEvent() { }

    public StartMatchmakingEvent(GameOPResultCode resultCode, ZezBattleRoomSetting? roomSetting = null)
    {
        this.resultCode = resultCode;
        this.roomSetting = roomSetting;
    }

    public override int Code => (int)RelayEventCode.StartMatchmakingEvent;
}
