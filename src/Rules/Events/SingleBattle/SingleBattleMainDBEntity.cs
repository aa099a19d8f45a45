/*
 * Holds a run's dates, drawn content and thresholds, and answers questions about its phase.
 * GetState and the phase properties go through Phases, which combines the stored dates with the
 * times in the event's row and keeps the result. The id and both dates must therefore be set
 * before the first such question. Table lookups, by contrast, use the stored ids afresh on each
 * call.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One run of the scored single-battle event.</summary>
[ProtoContract]
public partial class SingleBattleMainDBEntity
{
    /// <summary>
    /// Not a protobuf member, so it is worked out again after loading. Once set, it doesn't follow
    /// later changes to startTime or finishTime.
    /// </summary>
    private EventPhases? phases;

    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public string singleBattleId { get; set; } = "";
    [ProtoMember(20)] public DateTime startTime { get; set; }
    [ProtoMember(30), EndTime] public DateTime finishTime { get; set; }
    /// <summary>
    /// The number of loops since the event's first start; 0 for an event that doesn't loop.
    /// </summary>
    [ProtoMember(35)] public int sequnceValue { get; set; }
    /// <summary>The drawn rule of each group, in the order in which they are scored.</summary>
    [ProtoMember(40)] public Dictionary<string, SingleBattlePointRuleDBEntity> pointRuleDic { get; set; } = [];
    [ProtoMember(50)] public string enemyAIID { get; set; } = "";
    [ProtoMember(60)] public int mapID { get; set; }
    [ProtoMember(70)] public List<SingleBattleStartingBuffDBEntity> startBuffs { get; set; } = [];
    [ProtoMember(80)] public PlayerOrder_SingleBattle playersTurnOrder { get; set; }
    /// <summary>
    /// This and the next two are computed when the run's details are drawn and then stored, so
    /// later edits to the rule table don't move the goals of an existing run.
    /// </summary>
    [ProtoMember(90)] public long firstThreshold { get; set; }
    [ProtoMember(91)] public long secondThreshold { get; set; }
    [ProtoMember(92)] public long thirdThreshold { get; set; }
    [ProtoMember(110)] public string leaderboardId { get; set; } = "";

    /// <summary>What each reward asks for.</summary>
    public List<long> ThresholdList => [firstThreshold, secondThreshold, thirdThreshold];

    public DateTime EndOfOpeningTime => Phases.EndOfOpening;

    public DateTime EndOfCloseTime => Phases.EndOfClosing;

    public DateTime EndOfRewardTime => Phases.EndOfReward;

    public bool canStartBattle => Phases.CanStartBattle;

    public bool canReceiveReward => Phases.CanReceiveReward;

    /// <summary>Cached on first use.</summary>
    private EventPhases Phases
    {
        get
        {
            if (phases is { } known) return known;
            var row = GetExcel();
            // Without a row the three times fall back to default instead of failing, and that
            // result is cached as well.
            phases = EventPhases.Of(startTime, finishTime, row?.openTime ?? default, row?.closeTime ?? default, row?.rewardTime ?? default);
            return phases.Value;
        }
    }

    public ESingleBattleState GetState(DateTime dt) => Phases.StateAt(dt);

    /// <summary>
    /// True in the opening, closing and reward phases; any other state counts as outside the run.
    /// </summary>
    public bool isIncludeInTime(DateTime dt) =>
        GetState(dt) is ESingleBattleState.OpeningTime or ESingleBattleState.ClosingTime or ESingleBattleState.RewardTime;

    public SingleBattleMainExcelEntity? GetExcel() => SingleBattleMainExcelManager.Instance.GetDataByID(singleBattleId);

    public LeaderboardExcelEntity? GetLeaderboardExcel() => LeaderboardExcelManager.Instance.GetDataByID(leaderboardId);

    /// <summary>
    /// Gives an empty list if the table has no ranges for leaderboardId, so callers can loop
    /// without a null check.
    /// </summary>
    public IList<LeaderboardRangeExcelEntity> GetLeaderboardRangeExcel() => LeaderboardRangeExcelManager.Instance.GetExcelList(leaderboardId)?.Values ?? [];

    /// <summary>
    /// Collects the cards from the stored ban buffs on each call, merging duplicates. Whether a
    /// buff is a ban is looked up in the table, since the stored record holds only its id.
    /// </summary>
    public HashSet<int> GetBannedCardList() =>
        [.. startBuffs.Where(static buff => IsBan(SpecialGeneralBuffExcelManager.Instance.GetDataByID(buff.specialGeneralBuffId)))
            .SelectMany(static buff => buff.intParamList)];

    /// <summary>
    /// Accepts null for a missing row: the null class doesn't match the ban class name, so such a
    /// buff bans nothing.
    /// </summary>
    private static bool IsBan(SpecialGeneralBuffExcelEntity? buff) => buff?.buffClass == GameDefinitions.Instance.BAN_BUFF_CLASS_NAME;
}

/// <summary>
/// Stored as a number in playersTurnOrder, so existing values must keep their meaning.
/// </summary>
public enum PlayerOrder_SingleBattle
{
    PlayerFirst = 0,
    PlayerSecond = 1,
    /// <summary>Drawn at random.</summary>
    WhatEver = 2,
}
