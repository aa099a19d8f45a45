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

    /// <param name="playerPayments">By player index; <c>null</c> for a player who never paid.</param>
    public void AbsorbWithStartFightData(Dictionary<int, IntervalPaymentManager?> playerPayments, string ruleId)
    {
        if (BattleStartRuleExcelManager.Instance.GetDataByID(ruleId) is { } row) AbsorbWithStartFightData(playerPayments, row);
        else InitWithNone();
    }

    public void AbsorbWithStartFightData(Dictionary<int, IntervalPaymentManager?> playerPayments, BattleStartRuleExcelEntity row)
    {
        if (row.speicalRule == EBattleStartRuleType.None) InitWithNone();
        if (row.speicalRule != EBattleStartRuleType.BlessSelection) return;

        startRuleType = EBattleStartRuleType.BlessSelection;
        var min = row.intRuleParams.FirstOrDefault();
        var max = row.intRuleParams.Count > 1 ? row.intRuleParams[1] : min;
        byPlayerAllowCount = playerPayments.ToDictionary(
            static player => player.Key, player => player.Value?.GetCurrentValue(row.periodPaymentId, min, max) ?? min);

        List<int> players = [.. playerPayments.Keys];
        byPlayersParams = row.secondRule == EBattleStartSecondRuleType.DuplicateForPlayers
            ? players.SelectMany(player => GenerateRandomList(row.strRuleParams, max, [player])).ToDictionary()
            : GenerateRandomList(row.strRuleParams, max, players);
    }

    /// <summary>Deals the ids out so that no two players get the same one.</summary>
    /// <returns>An empty result if there are too few for all.</returns>
    public static Dictionary<int, List<string>> GenerateRandomList(List<string>? ids, int perPlayerCount, List<int>? playerIndexes)
    {
        var dealt = new Dictionary<int, List<string>>();
        if (ids == null || playerIndexes == null || perPlayerCount <= 0 || ids.Count < perPlayerCount * playerIndexes.Count) return dealt;
        List<string> shuffled = [.. ids];
        RandomGenerator.GetRandomSortList(shuffled);
        foreach (var (place, player) in playerIndexes.Index()) dealt[player] = shuffled.GetRange(place * perPlayerCount, perPlayerCount);
        return dealt;
    }
}
