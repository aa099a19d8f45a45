/*
 * Checks the point functions of single battles against a board that the constructor prepares with
 * known life, mana, round and log totals. The functions are called by name, so renaming one breaks
 * a test at run time and not at compile time.
 */
namespace ZarnGame;

public class ScoreFunctionTests : BoardFixture
{
    public ScoreFunctionTests() : base(0, 1)
    {
        GiveHeroes(life: 1000);
        Model.InitLogger();
        var (own, boss) = (Model.players[0], Model.players[1]);
        own.currentLife = own.info.maxLife / 4 + 1;
        own.currentMana = 2500;
        boss.currentLife = boss.info.maxLife - 300;
        Model.turnCount = 9;
        Model.Log(ELogType.CardsUsed, 0, 7);
        Model.Log(ELogType.DamageDealt, 0, -5);
        Model.Log(ELogType.HealDealt, 0, 20);
    }

    /// <summary>
    /// 7 cards * 1.5 = 10.5 gives 10, and the negative factor -10, so fractions are cut towards
    /// zero. The logged damage of -5 counts as 0, also in the sum with healing: (0 + 20) * 2 = 40.
    /// In single precision 0.7 * 2500 rounds to 1750, while double precision would end just below
    /// and give 1749. Players that do not exist score 0.
    /// </summary>
    [Theory]
    [InlineData("CardsUsed", 1.5f, 0, 10)]
    [InlineData("CardsUsed", -1.5f, 0, -10)]
    [InlineData("DamageDealt", 3, 0, 0)]
    [InlineData("DamageAndHeal", 2, 0, 40)]
    [InlineData("LoseLifeOnEnemy", -2, 0, 600)]
    [InlineData("LoseLifeOnEnemy", -2, 2, 0)]
    [InlineData("BloodRatio", 1000, 0, 250)]
    [InlineData("ManaRemain", 0.7f, 0, 1750)]
    [InlineData("ManaRemain", 1, 5, 0)]
    public void PointsAreTruncatedProductsInSinglePrecision(string function, float factor, int player, long points)
    {
        var rule = new SingleBattle_PointExcelEntity { floatParam = factor };
        Assert.Equal(points, typeof(SingleBattlePointCalculateFunction).GetMethod(function)!.Invoke(null, [rule, Model, player]));
    }

    /// <summary>
    /// The board is in round 9, so a rule that starts at round 10 gives nothing yet.
    /// </summary>
    [Theory]
    [InlineData(9, 2500)]
    [InlineData(10, 0)]
    public void LateManaCountsFromItsRound(int round, long points) =>
        Assert.Equal(points, SingleBattlePointCalculateFunction.ManaRemainAfterRound(new() { floatParam = 1, dynamicScoreForThisRule = round }, Model, 0));
}
