/*
 * Tests a skill that sets off a wonder from a distance and a passive that brings a card at low
 * life.
 */
namespace ZarnGame;

public class DunmoorTests : SkillFixture
{
    private void Build(int index, EWonderType type, int level, int team)
    {
        var wonder = new WonderSundry { index = index, level = level, ownRace = team };
        wonder.SetWonder(type, null);
        Model.mapData.runtimeSundryObjects[index] = Model.mapData.runtimeWonderObjects[index] = wonder;
    }

    [Fact]
    public void AWonderOfHisTeamActsFromAfar()
    {
        Build(1, EWonderType.FinancialCenter, 1, team: 1);
        Build(2, EWonderType.FinancialCenter, 1, team: 0);
        Build(3, EWonderType.Empty, 0, team: 0);
        var skill = Skill<Dunmoor_ChCard>();
        skill.cardBaseExcel = new BaseCardExcelEntity { id = 1, targetType = EBattleTargetType.AllyWonders };
        // Wonder 1 belongs to the other team and wonder 3 is empty, which leaves wonder 2 as the
        // one choice.
        var choice = Assert.Single(skill.GetAllPossibleInput(Model, new UsingCardInput()));
        Assert.Equal(2, choice.otherParam1);
        var actions = Use(skill, param: choice.otherParam1);
        // Mana starts at 50, so more than that shows that the wonder paid out, though he never
        // stood on it.
        Assert.True(Player(0).currentMana > 50);
        Assert.Empty(actions.OfType<SelectBuildWonderDA>());
    }

    [Theory]
    [InlineData(300, 1)]
    [InlineData(301, 0)]
    public void LowLifeBringsHimACardATurn(int life, int cards)
    {
        // With the maximum fixed at 1000, the limit of 30 percent is exactly 300, and 300 itself
        // still counts.
        Player(0).info.forceMaxLife = 1000;
        Player(0).currentLife = life;
        Passive<Dunmoor_PassiveBuff>(0, 30, 54);
        Apply(Player(0).buffCarrier.OnTurnStart(Model));
        Assert.Equal(cards, Player(0).slotDeck.deck.Count);
    }
}
