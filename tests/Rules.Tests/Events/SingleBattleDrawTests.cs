/*
 * Creates a run from made-up point rules and checks what its constructor draws and copies. Both
 * rules of group "a" have the same scores, so the thresholds do not depend on which one is drawn,
 * and group "none" has no rule and is left out.
 */
namespace ZarnGame;

public class SingleBattleDrawTests
{
    [Fact]
    public void ARunDrawsOneRuleOfEachGroupAndAsksForTheirPoints()
    {
        Tables.Use<SingleBattle_PointExcelEntity>(
            new() { Id = "a1", GroupId = "a", dynamicScoreForThisRule = 100, fixScoreForThisRule = 7 },
            new() { Id = "a2", GroupId = "a", dynamicScoreForThisRule = 100, fixScoreForThisRule = 7 },
            new() { Id = "b1", GroupId = "b", dynamicScoreForThisRule = 51 });
        var run = new SingleBattleMainDBEntity(new SingleBattleMainExcelEntity
        {
            singleBattleId = "event", startDate = new DateTime(2026, 1, 1), endDate = new DateTime(2026, 1, 9),
            pointRuleGroupList = ["a", "none", "b"], pointRatioList = [0.5f, 1], mapIdList = [4], enemyAIIdList = ["boss"],
        });
        Assert.Equal(["a", "b"], run.pointRuleDic.Keys);
        // The fixed 7 is added unscaled to the dynamic 100 + 51 = 151: half is 75.5, cut to 75,
        // and the full ratio gives 151. The third threshold has no ratio of its own and equals the
        // second.
        Assert.Equal([7 + 75, 7 + 151, 7 + 151], run.ThresholdList);
        Assert.Equal((4, "boss", new DateTime(2026, 1, 9)), (run.mapID, run.enemyAIID, run.finishTime));
    }
}
