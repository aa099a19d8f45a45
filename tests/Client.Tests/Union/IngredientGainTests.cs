/*
 * Checks which ingredient gains are listed after a union boss fight, with what the dead boss
 * dropped kept apart from what the player had bought.
 */
using Engine;
using Morvia.Game.Entity;

namespace ZarnGame;

public sealed class IngredientGainTests
{
    [Theory]
    [InlineData(4, true)]
    [InlineData(0, true)]
    [InlineData(14, false)]
    [InlineData(0, false)]
    public void TheDropOfADefeatedBossIsShownApartFromWhatWasBought(int bought, bool isBossDead)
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
        // The boss is player 1, and its death is carried out directly on the model, without a
        // battle being played.
        if (isBossDead) new PlayerDeathDA(1, IsModeOn_deathAsGhost: false).ExcuteOutside(model);

        var dropped = isBossDead ? 2 * UnionBossFightExcelManager.StageOf(model)!.neededQuantity : 0;
        (bool IsDrop, int Amount)[] lines = [(true, dropped), (false, bought)];
        // A gain of zero gets no line, and the drop comes first: with 4 bought and the boss dead,
        // two lines are expected; with 0 and the boss alive, none.
        Assert.Equal(lines.Where(static line => line.Amount > 0), IngredientGain.In(model).Select(static gain => (gain.IsDrop, gain.Amount)));
    }
}
