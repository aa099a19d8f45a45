/*
 * Answers a CompleteNormalMissionRequest under the same operation code, with the result, the
 * rewards and a mission record in renewMission. Everything but the result is optional and stays 0
 * or null when left out.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CompleteNormalMissionResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public int missionKey;
    [ProtoMember(30)] public FinalRewardData? directRewards;
    /// <summary>
    /// An empty list leaves nothing on the wire and arrives as null, so readers have to treat both
    /// alike.
    /// </summary>
    [ProtoMember(40)] public List<ChestDBEntity>? chestRewards;
    [ProtoMember(50)] public PlayerMissionDBEntity? renewMission;

    public CompleteNormalMissionResponse() { }

    public CompleteNormalMissionResponse(
        GameOPResultCode result,
        int missionKey = 0,
        FinalRewardData? directRewards = null,
        List<ChestDBEntity>? chestRewards = null,
        PlayerMissionDBEntity? renewMission = null)
    {
        Result = result;
        this.missionKey = missionKey;
        this.directRewards = directRewards;
        this.chestRewards = chestRewards;
        this.renewMission = renewMission;
    }

    public override int Code => (int)RelayOperationCode.CompleteNormalMissionOperation;
}
