/*
 * Asks for a normal mission to be exchanged. Unless isUsingDiamond is set, the request is for a
 * free renewal, which RenewNormalMissionGOP judges separately from a paid one.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class RenewNormalMissionRequest : RequestBase
{
    [ProtoMember(10)] public int missionKey;
    [ProtoMember(20)] public bool isUsingDiamond;

    public RenewNormalMissionRequest() { }

    public RenewNormalMissionRequest(int missionKey, bool isUsingDiamond = false)
    {
        this.missionKey = missionKey;
        this.isUsingDiamond = isUsingDiamond;
    }

    public override int Code => (int)RelayOperationCode.RenewNormalMissionOperation;
}
