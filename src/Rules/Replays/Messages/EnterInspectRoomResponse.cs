/*
 * Reply to EnterInspectRoomRequest with what a spectator needs to catch up: the room setting, the
 * actions so far and the seconds left in the turn. With only a result given, the setting is null
 * and the time 0.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EnterInspectRoomResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ZezBattleRoomSetting? roomSetting;
    [ProtoMember(30)] public List<PlayerInputActionBase>? pastPIA;
    [ProtoMember(40)] public float turnRemainSeconds;

    public EnterInspectRoomResponse() { }

    public EnterInspectRoomResponse(
        GameOPResultCode result,
        ZezBattleRoomSetting? roomSetting = null,
        IEnumerable<PlayerInputActionBase>? pastPIA = null,
        float turnRemainSeconds = 0)
    {
        Result = result;
        this.roomSetting = roomSetting;
        // Copies the sequence into a new list, and null into an empty one.
        this.pastPIA = [.. pastPIA ?? []];
        this.turnRemainSeconds = turnRemainSeconds;
    }

    public override int Code => (int)RelayOperationCode.EnterInspectRoomOperation;
}
