/*
 * Answers a PVEStory_GainPermissionRequest, under the same operation code, with a result and a
 * permission count.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PVEStory_GainPermissionResponse : ResponseBase
{
    [ProtoMember(1)] public GameOPResultCode result;
    [ProtoMember(20)] public int afterPermissionCount;

    public PVEStory_GainPermissionResponse() { }

    public PVEStory_GainPermissionResponse(GameOPResultCode result, int afterPermissionCount = 0)
    {
        this.result = result;
        // Stays 0 when the caller passes only a result, as the parameter is optional.
        this.afterPermissionCount = afterPermissionCount;
    }

    public override int Code => (int)RelayOperationCode.PVEStory_GainPermissionOperation;
}
