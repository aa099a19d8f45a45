/*
 * Checks the arithmetic of damage and that hits and mana losses can be undone. The actions are
 * applied to the fixture's model directly, without a battle or a queue, and must remember what
 * they really changed, because undoing relies on that and not on the amount asked for.
 */
namespace ZarnGame;

public class DamageTests() : BoardFixture(0, 1)
{
    [Theory]
    [InlineData(1000, 120f, 110f, 25f, 990)]
    [InlineData(5, 50f, 100f, 0f, 2)]
    [InlineData(7, 50f, 100f, 0f, 4)]
    [InlineData(500, 100f, 100f, 120f, 250)]
    [InlineData(500, 100f, 100f, -50f, 750)]
    [InlineData(500, 0f, 100f, 0f, 0)]
    public void PercentagesMultiplyAndRoundHalvesToEven(int origin, float attack, float baseAttack, float defence, int result)
    {
        // 1000 x 1.2 x 1.1 x 0.75 is 990. Halves go to the even neighbour: 2.5 becomes 2 and 3.5
        // becomes 4. A defence of 120 still lets half of 500 through, and one of -50 adds half.
        var damage = new DamageData { originValue = origin, attackPercentage = attack, baseAttackPercentage = baseAttack, defencePercentage = defence };
        Assert.Equal(result, damage.getFinalValue());
    }

    [Fact]
    public void AHitNeverLeavesLessThanNoLifeAndIsTakenBackExactly()
    {
        ShippedContent.Load();
        Player(1).info = BattlePlayerInfo.GetFakeData(BaseCardExcelManager.Instance.GetCardListByCardType(ECardType.Character)[0]);
        Player(1).currentLife = 300;
        var hit = new ReceiveDamageDA(1, new DamageData(EDamageSourceType.Missile) { originValue = 500 });
        hit.ExcuteOutside(Model);
        // Of the 500, just the 300 that were there are taken. Undoing by 500 would leave more life
        // than before.
        Assert.Equal((0, -300, true), (Player(1).currentLife, hit.realDamage, hit.isDeath));
        Assert.Equal(300, Model.logger.GetIntLog(ELogType.DamageTaken, 1));
        hit.UndoOutside(Model);
        Assert.Equal(300, Player(1).currentLife);
    }

    [Fact]
    public void AReaderOfTheModelsSeesTheManaThatReallyChanged()
    {
        Player(0).currentMana = 4;
        var loss = new ModifyManaDA(0, -10, EModifyManaSourceType.Card, false, true, true);
        loss.ExcuteOutside(Model);
        // 4 mana can't lose 10, so the action reports -4, and undoing gives back 4.
        Assert.Equal((0, -4), (Player(0).currentMana, loss.displayManaValue));
        loss.UndoOutside(Model);
        Assert.Equal(4, Player(0).currentMana);
    }
}
