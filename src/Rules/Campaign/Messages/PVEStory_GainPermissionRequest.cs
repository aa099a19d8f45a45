/*
 * Sends the outcome of an ad to the relay: how it was handled, an optional token and key, and
 * whether it was rewarded. Its Code is the same as that of PVEStory_GainPermissionResponse, which
 * pairs the two.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PVEStory_GainPermissionRequest : RequestBase
{
    [ProtoMember(1)] public EAdHandleResultType adHandleType;
    [ProtoMember(2)] public string? adToken;
    [ProtoMember(3)] public int adKey;
    [ProtoMember(4)] public bool isRewarded;

    public PVEStory_GainPermissionRequest() { }

    public PVEStory_GainPermissionRequest(EAdHandleResultType adHandleType, string? adToken = null, int adKey = 0, bool isRewarded = false)
    {
        this.adHandleType = adHandleType;
        this.adToken = adToken;
        this.adKey = adKey;
        this.isRewarded = isRewarded;
    }

    public override int Code => (int)RelayOperationCode.PVEStory_GainPermissionOperation;
}
