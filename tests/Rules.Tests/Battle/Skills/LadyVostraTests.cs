/*
 * Tests skills that drain life or rob cards, and passives that reward lost life or improve heals.
 * Drains are compared as a pair of hit and heal, summed from the actions by Drained. Several tests
 * set life anew between uses, because the share taken depends on it.
 */
namespace ZarnGame;

public class LadyVostraTests : SkillFixture
{
    /// <summary>What the target is hit for, and what she is healed by.</summary>
    private static (int hit, int heal) Drained(List<DisplayActionBase> actions)
    {
        // A heal is also a ReceiveDamageDA, told apart by its damage type.
        List<DamageData> records = [.. actions.OfType<ReceiveDamageDA>().Select(static drain => drain.damage)];
        int Sum(EDamageType type) => records.Where(record => record.damageType == type).Sum(static record => record.originValue);
        return (Sum(EDamageType.NormalDamage), Sum(EDamageType.Heal));
    }

    [Fact]
    public void SheTakesAShareOfLifeUnlessASecretStopsHer()
    {
        Player(0).currentLife = 300;
        Player(1).currentLife = 900;
        Give(1, new AntiRobberyBuff());
        // The secret stops one drain and is gone, so the same skill works right after.
        Assert.Equal((0, 0), Drained(Use(Skill<LadyVostra_ChCard>(10), target: 1)));
        // The share is 10 percent of her own 300, not of the target's 900.
        Assert.Equal((30, 30), Drained(Use(Skill<LadyVostra_ChCard>(10), target: 1)));
        Player(1).currentLife = 900;
        // Here the target's life counts: 20 percent of 900 is 180, capped at 150.
        Assert.Equal((150, 150), Drained(Use(Skill<LadyVostra_PirateCaptain_ChCard>(20, 150), target: 1)));
        // 12 percent of 1000 stays below the cap.
        Assert.Equal((120, 120), Drained(Use(Skill<LadyVostra_PirateCaptain_ChCard>(12, 150), target: 2)));
    }

    [Fact]
    public void ThePirateRobsWhatThereIs()
    {
        for (var i = 0; i < 2; i++)
            Apply([new GainOneCardDA(1, GameDefinitions.Instance.CARD_ID_Missile, 1, ECardGetType.Skill, -1, canGetMoreCards: true, closeAnimation: false)]);
        Use(Skill<LadyVostra_PirateCaptain_V2_ChCard>(20, 150, 3), target: 1);
        // She may take three cards, but the target has two.
        Assert.Equal((2, 0), (Player(0).slotDeck.deck.Count, Player(1).slotDeck.deck.Count));
    }

    [Fact]
    public void ADashDrainsWhoeverStandsOnItsWay()
    {
        Put(1, 1, 0, EDirection.Right);
        Put(2, 3, 1, EDirection.Up);
        var dash = new DistanceStruct(EDistanceRule.Front_NoSelf, 5);
        // Even a teammate in the way is drained.
        Player(1).info.belongRace = 0;
        Assert.Equal((50, 50), Drained(Use(Skill<LadyVostra_ChCard_Simplize>(dash, 3, 50))));
        Assert.Equal("(3,0) Up", Place(0));
        // With a drain of 0 she still passes player 2 and moves three slots.
        Assert.Equal((0, 0), Drained(Use(Skill<LadyVostra_ChCard_Simplize>(dash, 3, 0), x: 3)));
        Assert.StartsWith("(3,3)", Place(0));
    }

    [Fact]
    public void LostLifeBecomesCardsOneForEachHit()
    {
        int card = GameDefinitions.Instance.CARD_ID_Missile, share = Player(0).info.maxLife / 10;
        Passive<LadyVostra_PirateCaptain_PassiveBuff>(0, 10, card);
        var cards = new List<int>();
        foreach (var part in (double[])[0.5, 2, 0.1, 0.1])
        {
            // Life is set back each time so that no hit kills her.
            Player(0).currentLife = 5 * share;
            Apply([new ReceiveDamageDA(0, new DamageData { originValue = (int)(part * share), canBeAmplifie = false })]);
            cards.Add(Player(0).slotDeck.deck.Count);
        }
        // Shares add up to 0.5, then 2.5, which pays one card and keeps 1.5. The next 0.1 pays the
        // second and leaves 0.6, too little for a third.
        Assert.Equal([0, 1, 2, 2], cards);
    }

    [Fact]
    public void HealsDoHerMoreGood()
    {
        Passive<LadyVostra_PassiveBuff>(0, 25);
        Assert.Equal(125, Player(0).GetAllRatio(EDamageSourceType.Other).healPercentage);
    }
}
