using Engine;

namespace ZarnGame;

public sealed class IngredientGainTests
{
    [Theory]
    [InlineData(14, true, 10, 4)]
    [InlineData(10, true, 10, 0)]
    [InlineData(14, false, 0, 14)]
    [InlineData(0, false, 0, 0)]
    public void TheDropOfADefeatedBossIsShownApartFromWhatWasBought(int owned, bool isBossDead, int dropped, int bought)
    {
        using var host = new HeadlessHost();
        GameWorld.Enter();
        var model = SampleResults.BattleOf(EGameMode.GuildBossFight, 100, 100).dataModel;
        var boss = model.players[1];
        model.unionBossStageID = "RoseR";
        boss.info.isAI = true;
        boss.status = isBossDead ? EPlayerStatus.Death : model.players[0].status;
        boss.buffCarrier.buffDictionary[-1] = new DeathDropIngredientBuff(new() { intParam = 2 }, 0);
        model.players[0].ownedIngredients[EGuildBossFightIngredientType.RoseR] = owned;

        (bool IsDrop, int Amount)[] lines = [(true, dropped), (false, bought)];
        Assert.Equal(lines.Where(static line => line.Amount > 0), IngredientGain.In(model).Select(static gain => (gain.IsDrop, gain.Amount)));
    }
}
