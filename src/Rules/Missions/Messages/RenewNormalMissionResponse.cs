/*
 * Answers a RenewNormalMissionRequest under the same operation code, with the key of the mission
 * given up, the new mission, the remaining time value and the items taken. Only the result is
 * required.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class RenewNormalMissionResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    /// <summary>
    /// The tag numbers, not the names or the order, identify fields on the wire, so they must stay
    /// as they are.
    /// </summary>
    [ProtoMember(15)] public int oldMissionKey;
    [ProtoMember(20)] public PlayerMissionDBEntity? newMission;
    [ProtoMember(30)] public int newRemainTime;
    [ProtoMember(40)] public FinalRewardData? removeItems;

    public RenewNormalMissionResponse() { }

    public RenewNormalMissionResponse(
        GameOPResultCode result,
        int oldMissionKey = 0,
        PlayerMissionDBEntity? newMission = null,
        int newRemainTime = 0,
        FinalRewardData? removeItems = null)
    {
        Result = result;
        this.oldMissionKey = oldMissionKey;
        this.newMission = newMission;
        this.newRemainTime = newRemainTime;
        this.removeItems = removeItems;
    }

    public override int Code => (int)RelayOperationCode.RenewNormalMissionOperation;
}
