using ProtoBuf;

namespace ZarnGame;

/// <summary>
/// One run of the knockout tournament. Slots 2g and 2g + 1 meet in match g of tier 1; the winners of two neighbours
/// meet in the tier above.
/// </summary>
[ProtoContract]
[ProtoInclude(1001, typeof(KnockoutForClientData))]
public partial class KnockoutDataBase
{
    [ProtoMember(10)] public KnockoutSeasonDBEntity? seasonData;
    /// <summary>The phases in their order.</summary>
    [ProtoMember(20)] public SortedDictionary<int, KnockoutTimeDBEntity> timeRuleList = [];
    [ProtoMember(30)] public SortedDictionary<int, KnockoutParticipateDBEntity> participateTable = [];
    /// <summary>By tier, then by place in it.</summary>
    [ProtoMember(40)] public SortedDictionary<int, SortedDictionary<int, KnockoutFightDBEntity>> fightTable = [];
    [ProtoMember(50)] public KnockoutFightDBEntity? lastChampionFight;
    [ProtoMember(55)] public BattleRecordCardDBEntity? championCharacterCard;
    [ProtoMember(60)] public List<BattleRecordCardDBEntity> championCards = [];

    /// <summary>The games of each match in order; fetched on demand.</summary>
    public Dictionary<int, SortedDictionary<int, KnockoutFightDetailDBEntity>> fightDetailTable = [];

    private Dictionary<string, KnockoutParticipateDBEntity>? playerKeyToParticipateData;

    /// <param name="force">The slots have changed.</param>
    public Dictionary<string, KnockoutParticipateDBEntity> RefreshPlayerKeyToParticipateData(bool force = false)
    {
        if (playerKeyToParticipateData != null && !force) return playerKeyToParticipateData;
        playerKeyToParticipateData = [];
        foreach (var slot in participateTable.Values) playerKeyToParticipateData[slot.playerKey] = slot;
        return playerKeyToParticipateData;
    }

    public KnockoutParticipateDBEntity? GetParticipateDataByKey(string playerKey) =>
        RefreshPlayerKeyToParticipateData().GetValueOrDefault(playerKey);

    /// <summary>The phase that runs at that time.</summary>
    public KnockoutTimeDBEntity? GetTimeRule(DateTime now) => timeRuleList.Values.FirstOrDefault(phase => phase.IncludeInTime(now));

    public KnockoutTimeDBEntity? GetTimeRule(EKnockoutFunction function, int functionIndex) =>
        timeRuleList.Values.FirstOrDefault(phase => phase.FunctionRule == function && phase.FunctionIndex == functionIndex);

    public KnockoutTimeDBEntity? GetTimeRule(int generalSequence) => timeRuleList.GetValueOrDefault(generalSequence);

    public KnockoutTimeDBEntity? GetNextTimeRule(DateTime now) =>
        timeRuleList.Values.Where(phase => now < phase.startTime).MinBy(static phase => phase.startTime);

    public KnockoutTimeDBEntity? GetCurOrNextTimeRule(DateTime now) => GetTimeRule(now) ?? GetNextTimeRule(now);

    /// <summary>The table row of the phase that plays a tier.</summary>
    public KnockoutTimeExcelEntity? GetTierExcel(int tier) => GetTimeRule(EKnockoutFunction.Fight, tier)?.GetExcel(RuleId);

    /// <summary>When a tier's matches may be queued for and must end. The tier must exist.</summary>
    public (DateTime Start, KnockoutFightTimeExcelEntity Windows) GetFightTime(int tier) =>
        (GetTimeRule(EKnockoutFunction.Fight, tier)!.startTime, KnockoutFightTimeExcelManager.Instance.GetDataByID(GetTierExcel(tier)!.FightRuleId)!);

    public EKnockoutFightStatus GetFightStatus(int tier, DateTime now)
    {
        var (start, windows) = GetFightTime(tier);
        return windows.GetStatus(now - start);
    }

    public string GetTitle(KnockoutTimeDBEntity? phase) => phase?.GetExcel(RuleId)?.GetTitle() ?? "";

    private string RuleId => seasonData?.GetExcel()?.RuleId ?? "";
}
