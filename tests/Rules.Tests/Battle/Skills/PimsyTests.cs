/*
 * Tests an explosion around a target, the choices it offers an AI, and a passive that heals after
 * a number of cards.
 */
namespace ZarnGame;

public class PimsyTests : SkillFixture
{
    private static readonly DistanceStruct Around = new(EDistanceRule.RectangleDistance, 1);

    [Fact]
    public void TheExplosionSparesItsTargetsSide()
    {
        Use(Skill<Pimsy_ChCard>(Around, 100), target: 1);
        // All three share a slot, so the hero is caught in his own explosion while the target and
        // its teammate are spared.
        Assert.True(Life(0) < 1000 && (Life(1), Life(2)) == (1000, 1000));
    }

    [Fact]
    public void AnAiNeedsAnEnemyNear()
    {
        var (skill, input) = (Skill<Pimsy_ChCard>(Around, 100), new UsingCardInput());
        Assert.Single(skill.GetAllPossibleInput(Model, input));
        foreach (var enemy in (int[])[1, 2]) Put(enemy, 3, 3, EDirection.Left);
        Assert.Empty(skill.GetAllPossibleInput(Model, input));
    }

    [Theory]
    [InlineData(3, "001001")]
    [InlineData(1, "11")]
    public void EveryFewCardsHeal(int cards, string heals)
    {
        Passive<Pimsy_PassiveBuff>(0, cards, 50);
        foreach (var heal in heals)
        {
            // Life is set back before each card, so a heal shows up in the very step that caused
            // it.
            Player(0).currentLife = 500;
            Apply(Player(0).buffCarrier.OnUseCard(new(), Model, isFromDeck: true));
            Assert.Equal(heal == '1', Life(0) > 500);
        }
    }
}
