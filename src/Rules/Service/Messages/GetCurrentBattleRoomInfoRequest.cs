/*
 * Asks for the state of one battle room by its id, which the constructor stores without checking.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetCurrentBattleRoomInfoRequest : RequestBase
{
    [ProtoMember(10)] public int RoomID;

    public GetCurrentBattleRoomInfoRequest() { }

    public GetCurrentBattleRoomInfoRequest(int roomID) => RoomID = roomID;

    public override int Code => (int)RelayOperationCode.GetCurrentBattleRoomInfoOperation;
}
