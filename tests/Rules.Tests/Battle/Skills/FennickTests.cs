/*
 * Tests a kick that sends its target along the track, and a passive that hands out the hero's
 * skill as a card after enough steps.
 */
namespace ZarnGame;

public class FennickTests : SkillFixture
{
    [Fact]
    public void TheTargetFliesOnAndNeverBackToTheKicker()
    {
        Put(1, 3, 0, EDirection.Up);
        Use(Skill<Fennick_ChCard>(100, 2), target: 1);
        Assert.Equal("(2,0) Right", Place(0));
        // From (3,0) the target flies two slots on, while the kicker stops one slot short of where
        // it stood.
        Assert.Equal("(3,2) Up", Place(1));
        Assert.True(Life(1) < 1000);
    }

    [Theory]
    [InlineData(3, "001001")]
    [InlineData(0, "111")]
    public void ACardComesEachTimeTheStepsAreWalked(int steps, string cards)
    {
        // The hero's own rows pair the passive with the skill.
        var row = CharCardLevelExcelManager.Instance.GetDataByIdLevel(1161, 15)!;
        var passive = new Fennick_PassiveBuff(new CardLevelExcelEntity { cardID = row.PassiveSkillID, cardLevel = 15, param1 = steps });
        Player(0).buffCarrier.AddPlayerPassiveBuff(passive);
        foreach (var card in cards)
        {
            var before = Player(0).slotDeck.deck.Count;
            Apply(Player(0).OnPlayerMoveThrough(Model));
            // Each digit is the number of cards that one step must bring: "001001" means one on
            // each third step.
            Assert.Equal(card - '0', Player(0).slotDeck.deck.Count - before);
        }
        Assert.IsType<Fennick_ChCard>(Player(0).slotDeck.deck[0]);
    }
}
