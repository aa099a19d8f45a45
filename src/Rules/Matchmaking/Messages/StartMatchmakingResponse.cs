/*
 * Answers a StartMatchmakingRequest under the same operation code, with the result, the input
 * data, a room id and a PVE permission.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class StartMatchmakingResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ZezMM_PlayerInputData? mmInputData;
    [ProtoMember(30)] public int inRoomId;
    [ProtoMember(40)] public bool shouldUpdatePVEPermission;
    [ProtoMember(50)] public int newPVEPermission;

    public StartMatchmakingResponse() { }

    /// <summary>
    /// With only a result given, inRoomId and newPVEPermission are 0; shouldUpdatePVEPermission is
    /// what tells an unset permission from a real 0.
    /// </summary>
    public StartMatchmakingResponse(
        GameOPResultCode result,
        ZezMM_PlayerInputData? mmInputData = null,
        int inRoomId = 0,
        bool shouldUpdatePVEPermission = false,
        int newPVEPermission = 0)
    {
        Result = result;
        this.mmInputData = mmInputData;
        this.inRoomId = inRoomId;
        this.shouldUpdatePVEPermission = shouldUpdatePVEPermission;
        this.newPVEPermission = newPVEPermission;
    }

    public override int Code => (int)RelayOperationCode.StartMatchmakingOperation;
}
