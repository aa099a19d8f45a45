/*
 * Answers a CompleteDailyFreeMissionRequest under the same operation code. A result alone is
 * enough to build it: the mission key then stays 0 and both reward fields stay null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CompleteDailyFreeMissionResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public int missionKey;
    [ProtoMember(30)] public FinalRewardData? directRewards;
    /// <summary>
    /// Protobuf has no mark for an empty list, so one sent empty arrives as null.
    /// </summary>
    [ProtoMember(40)] public List<ChestDBEntity>? chestRewards;

    public CompleteDailyFreeMissionResponse() { }

    public CompleteDailyFreeMissionResponse(
        GameOPResultCode result,
        int missionKey = 0,
        FinalRewardData? directRewards = null,
        List<ChestDBEntity>? chestRewards = null)
    {
        Result = result;
        this.missionKey = missionKey;
        this.directRewards = directRewards;
        this.chestRewards = chestRewards;
    }

    public override int Code => (int)RelayOperationCode.CompleteDailyFreeMissionOperation;
}
