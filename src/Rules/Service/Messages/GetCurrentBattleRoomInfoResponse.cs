/*
 * Returns a snapshot of one battle room: its setting, the player actions so far, the stored finish
 * events, and the room and server states as text. On failure the result code can stand alone.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetCurrentBattleRoomInfoResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public BattleSetting? battleSetting;
    [ProtoMember(30)] public List<PlayerInputActionBase>? pastPIA;
    [ProtoMember(40)] public Dictionary<string, FinishBattleEvent>? storedFinishBattleEvent;
    [ProtoMember(50)] public string? roomState;
    [ProtoMember(60)] public string? serverState;

    public GetCurrentBattleRoomInfoResponse() { }

    public GetCurrentBattleRoomInfoResponse(
        GameOPResultCode result,
        BattleSetting? battleSetting = null,
        IEnumerable<PlayerInputActionBase>? pastPIA = null,
        Dictionary<string, FinishBattleEvent>? storedFinishBattleEvent = null,
        string? roomState = null,
        string? serverState = null)
    {
        Result = result;
        this.battleSetting = battleSetting;
        // Copying into a new list means that actions added to the source later don't appear in
        // this response, though the action objects are shared. Null becomes an empty list.
        this.pastPIA = [.. pastPIA ?? []];
        this.storedFinishBattleEvent = storedFinishBattleEvent;
        this.roomState = roomState;
        this.serverState = serverState;
    }

    public override int Code => (int)RelayOperationCode.GetCurrentBattleRoomInfoOperation;
}
