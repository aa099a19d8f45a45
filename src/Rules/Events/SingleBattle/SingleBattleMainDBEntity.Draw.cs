/*
 * Builds a run from a row of the event table. The constructor sets the ids, dates and sequence
 * number, then calls CreateDetailOfEvent for everything that is drawn. There DrawRules stores the
 * rules and returns their point sums, from which the three reward thresholds follow. DrawBuffs
 * works through its buffs with one shared set of banned cards, so their order matters.
 */
namespace Morvia.Game.EntityData;

// Each run draws its rules, buffs, board and enemy anew.
public partial class SingleBattleMainDBEntity
{
    /// <summary>
    /// Used by protobuf, which fills the properties itself; nothing is drawn.
    /// </summary>
    public SingleBattleMainDBEntity() { }

    /// <summary>The run of this time.</summary>
    public SingleBattleMainDBEntity(SingleBattleMainExcelEntity row)
    {
        singleBattleId = row.singleBattleId;
        leaderboardId = row.LeadboardId;
        startTime = row.GetPrevStartTime();
        // A looping event finishes one loopingTime after its previous end, any other at the fixed
        // endDate.
        finishTime = row.isLooping ? row.GetPrevEndTime() + row.loopingTime : row.endDate;
        // Counts the loops since the first start. Rounding absorbs small shifts: with a loop of 7
        // days, a start 14 days or 13.9 days after startDate gives 2 either way.
        sequnceValue = row.isLooping ? (int)Math.Round((startTime - row.startDate) / row.loopingTime) : 0;
        CreateDetailOfEvent(row);
    }

    public void CreateDetailOfEvent(SingleBattleMainExcelEntity row)
    {
        // Has to come before the thresholds, which are computed from these two sums.
        var (growing, granted) = DrawRules(row);
        DrawBuffs(row);
        // An empty list leaves mapID unchanged, which is 0 on a new run; the enemy is handled the
        // same way.
        if (row.mapIdList.Count > 0) mapID = RandomGenerator.GetRandomOneElementFromList(row.mapIdList);
        if (row.enemyAIIdList.Count > 0) enemyAIID = RandomGenerator.GetRandomOneElementFromList(row.enemyAIIdList)!;
        playersTurnOrder = row.playersTurnOrder;
        firstThreshold = Threshold(0);
        secondThreshold = Threshold(1);
        thirdThreshold = Threshold(2);

        // Only the growing part is multiplied by the step's ratio, and the fraction is dropped.
        // With granted 100, growing 1000 and ratio 0.5 the threshold is 100 + 500 = 600.
        long Threshold(int step) => granted + (long)(row.GetPointRatio(step) * (float)growing);
    }

    /// <returns>The points that the drawn rules require: the part that grows with the reward step, and the fixed part.</returns>
    private (long Growing, long Granted) DrawRules(SingleBattleMainExcelEntity row)
    {
        long growing = 0, granted = 0;
        if (row.pointRuleGroupList.Count > 0) pointRuleDic = [];
        foreach (var group in row.pointRuleGroupList)
        {
            // A group from which no rule can be drawn adds neither a rule nor points.
            if (SingleBattle_PointExcelManager.Instance.GetRandomRuleIDSpecificGroup(group) is not { } id) continue;
            var rule = SingleBattle_PointExcelManager.Instance.GetDataByID(id)!;
            pointRuleDic.TryAdd(group, new SingleBattlePointRuleDBEntity { groupName = group, ruleName = id });
            growing += rule.dynamicScoreForThisRule;
            granted += rule.fixScoreForThisRule;
        }
        return (growing, granted);
    }

    /// <summary>Bans are drawn first, so that no other buff refers to a banned card.</summary>
    private void DrawBuffs(SingleBattleMainExcelEntity row)
    {
        // Groups that yield no buff, and buffs without a table row, drop out here.
        var drawn = row.startBuffList
            .Select(static group => SpeicalBuffGroupExcelManager.Instance.GetRandomBuff_FromGroup(group))
            .Select(static choice => choice == null ? null : SpecialGeneralBuffExcelManager.Instance.GetDataByID(choice.buffId))
            .OfType<SpecialGeneralBuffExcelEntity>()
            .ToList();
        var banned = new HashSet<int>();
        startBuffs = [];
        // True sorts above false, so bans come first; the sort is stable, so the others keep their
        // order from the row.
        foreach (var buff in drawn.OrderByDescending(IsBan))
        {
            var record = buff.ProduceStartGameBuffData(this, OwnerOfBuff_SingleBattle.Player, banned, IsBan(buff), out bool success);
            if (success) startBuffs.Add(record);
        }
    }
}
