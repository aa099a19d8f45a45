using ProtoBuf;

namespace ZarnGame;

/// <summary>How a battle starts: at once, or with a choice of blessings.</summary>
[ProtoContract]
public partial class BattleSetting_StartRule
{
    [ProtoMember(10)] public EBattleStartRuleType startRuleType;
    /// <summary>The blessings offered, by player index.</summary>
    [ProtoMember(20)] public Dictionary<int, List<string>> byPlayersParams = [];
    /// <summary>How many of them, from the front, the player may choose among.</summary>
    [ProtoMember(30)] public Dictionary<int, int> byPlayerAllowCount = [];

    public void InitWithNone()
    {
        startRuleType = EBattleStartRuleType.None;
        byPlayersParams = [];
        byPlayerAllowCount = [];
    }

    public void AbsorbWithStartFightData(Dictionary<int, IntervalPaymentManager?> playerPayments, string ruleId) =>
        throw new NotImplementedException();

    public void AbsorbWithStartFightData(Dictionary<int, IntervalPaymentManager?> playerPayments, BattleStartRuleExcelEntity row) =>
        throw new NotImplementedException();

    public static Dictionary<int, List<string>> GenerateRandomList(List<string>? ids, int perPlayerCount, List<int>? playerIndexes) =>
        throw new NotImplementedException();

    /// <summary>The text of replay records.</summary>
    public string ToJsonString() => throw new NotImplementedException();

    public void DeserialzeWithString(string? text) => throw new NotImplementedException();

    public override string ToString() => throw new NotImplementedException();
}
