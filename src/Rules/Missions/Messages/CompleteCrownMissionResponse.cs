/*
 * Reports the result of completing a mission, together with the renewed mission record and the
 * rewards. Direct rewards and chests travel in separate members, and either may be null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CompleteCrownMissionResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public int missionKey;
    /// <summary>
    /// Number 25 lies between its neighbours, but only its uniqueness within the class matters to
    /// the format.
    /// </summary>
    [ProtoMember(25)] public PlayerMissionDBEntity? renewMission;
    [ProtoMember(30)] public FinalRewardData? directRewards;
    [ProtoMember(40)] public List<ChestDBEntity>? chestRewards;

    public CompleteCrownMissionResponse() { }

    public CompleteCrownMissionResponse(
        GameOPResultCode result,
        int missionKey = 0,
        PlayerMissionDBEntity? renewMission = null,
        FinalRewardData? directRewards = null,
        List<ChestDBEntity>? chestRewards = null)
    {
        // A reply built from the result alone has key 0 and no mission or rewards, so read Result
        // first.
        Result = result;
        this.missionKey = missionKey;
        this.renewMission = renewMission;
        this.directRewards = directRewards;
        this.chestRewards = chestRewards;
    }

    public override int Code => (int)RelayOperationCode.CompleteCrownMissionOperation;
}
