using Engine;

namespace ZarnGame;

public sealed class IngredientGainTests
{
    [Theory]
    [InlineData(4, true, 10)]
    [InlineData(0, true, 10)]
    [InlineData(14, false, 0)]
    [InlineData(0, false, 0)]
    public void TheDropOfADefeatedBossIsShownApartFromWhatWasBought(int bought, bool isBossDead, int dropped)
    {
        using var host = new HeadlessHost();
        GameWorld.Enter();
        var model = SampleResults.BattleOf(EGameMode.GuildBossFight, 100, 100).dataModel;
        var boss = model.players[1];
        model.unionBossStageID = "RoseR";
        boss.info.isAI = true;
        boss.currentSlot = new MapGridSlot();
        boss.buffCarrier.AddPlayerPassiveBuff(new DeathDropIngredientBuff(new() { intParam = 2 }, 0));
        model.players[0].ownedIngredients[EGuildBossFightIngredientType.RoseR] = bought;
        if (isBossDead) new PlayerDeathDA(1, IsModeOn_deathAsGhost: false).ExcuteOutside(model);

        (bool IsDrop, int Amount)[] lines = [(true, dropped), (false, bought)];
        Assert.Equal(lines.Where(static line => line.Amount > 0), IngredientGain.In(model).Select(static gain => (gain.IsDrop, gain.Amount)));
    }
}
