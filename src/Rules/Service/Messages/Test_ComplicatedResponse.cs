/*
 * Answers Test_ComplicatedRequest with the total reward, the player afterwards, the new chests and
 * a record for each day.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_ComplicatedResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public FinalRewardData? totalFinalReward;
    [ProtoMember(30)] public PlayerDBEntity? afterPlayerDBEntity;
    /// <summary>
    /// Sorted, so a reader goes through the chests by ascending key, whatever order they were added
    /// in.
    /// </summary>
    [ProtoMember(40)] public SortedDictionary<int, ChestDBEntity>? newPlayerChests;
    [ProtoMember(50)] public List<Test_ComplicatedResponseRecord>? RecordEachDay;

    public Test_ComplicatedResponse() { }

    /// <summary>
    /// Only the result code is required, so an answer can consist of it alone, with the other
    /// members null.
    /// </summary>
    public Test_ComplicatedResponse(
        GameOPResultCode result,
        FinalRewardData? totalFinalReward = null,
        PlayerDBEntity? afterPlayerDBEntity = null,
        SortedDictionary<int, ChestDBEntity>? newPlayerChests = null,
        List<Test_ComplicatedResponseRecord>? recordEachDay = null)
    {
        this.result = result;
        this.totalFinalReward = totalFinalReward;
        this.afterPlayerDBEntity = afterPlayerDBEntity;
        this.newPlayerChests = newPlayerChests;
        RecordEachDay = recordEachDay;
    }

    public override int Code => (int)RelayOperationCode.Test_ComplicatedOperation;
}
