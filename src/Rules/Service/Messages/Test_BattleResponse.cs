/*
 * Answers Test_BattleRequest with a result code, the outcome and what came of the battle, such as
 * rating, rewards, chest and shops. Only the result code is required; the rest stays null, 0 or
 * false when it isn't given.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_BattleResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public bool isWin;
    /// <summary>
    /// Protobuf doesn't tell an empty list from a missing one, so a reader has to take null as no
    /// missions.
    /// </summary>
    [ProtoMember(30)] public List<MorviaTuple<EMissionRuleType, string, int>>? missions;
    [ProtoMember(40)] public int afterElo;
    [ProtoMember(50)] public FinalRewardData? final;
    [ProtoMember(60)] public ChestDBEntity? chest;
    [ProtoMember(70)] public EAfterBattleChestStatus chestStatus;
    [ProtoMember(80)] public BattleEventData? newBattleEventData;
    [ProtoMember(90)] public Dictionary<string, ShopMainDBEntity>? shopUpdateTable;

    public Test_BattleResponse() { }

    /// <summary>
    /// Arguments are kept by reference, so a list or table that is changed before sending changes
    /// the answer too.
    /// </summary>
    public Test_BattleResponse(
        GameOPResultCode result,
        bool isWin = false,
        List<MorviaTuple<EMissionRuleType, string, int>>? missions = null,
        int afterElo = 0,
        FinalRewardData? final = null,
        ChestDBEntity? chest = null,
        EAfterBattleChestStatus chestStatus = default,
        BattleEventData? newBattleEventData = null,
        Dictionary<string, ShopMainDBEntity>? shopUpdateTable = null)
    {
        this.result = result;
        this.isWin = isWin;
        this.missions = missions;
        this.afterElo = afterElo;
        this.final = final;
        this.chest = chest;
        this.chestStatus = chestStatus;
        this.newBattleEventData = newBattleEventData;
        this.shopUpdateTable = shopUpdateTable;
    }

    public override int Code => (int)RelayOperationCode.Test_BattleOperation;
}
