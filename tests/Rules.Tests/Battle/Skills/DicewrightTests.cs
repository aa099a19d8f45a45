/*
 * Tests skills that copy or draw cards, and passives that fix dice or double found cards. Own
 * fills a player's deck, a skill runs with scripted rolls, and Gained reads the card ids from the
 * resulting actions in order. What a player has gained lies in slotDeck, apart from the deck in
 * cardControl.
 */
namespace ZarnGame;

public class DicewrightTests : SkillFixture
{
    private static readonly int Missile = GameDefinitions.Instance.CARD_ID_Missile;

    /// <summary>
    /// Keys start at 0 on each call while the deck is appended to, so call it once per player. Both
    /// collections share the card object.
    /// </summary>
    private void Own(int index, params int[] cards)
    {
        foreach (var (i, id) in cards.Index())
        {
            var card = Model.GetCardDataByID(id, 1);
            Player(index).cardControl.allCards[i] = card;
            Player(index).cardControl.deck.Add(card);
        }
    }

    private static IEnumerable<int> Gained(List<DisplayActionBase> actions) => actions.OfType<GainOneCardDA>().Select(static gain => gain.gainCardId);

    [Fact]
    public void CopiesGoRoundTheTargetsCardsAndOwnersCardsBecomePlainOnes()
    {
        Own(1, 1, 18, 2003);
        var actions = Use(Skill<Dicewright_ChCard>(5), target: 1, random: 0.5);
        // The roll of 0.5 starts at the second of three cards and the copying wraps round after
        // the third; 2003 arrives as 21.
        Assert.Equal([18, 21, 1, 18, 21], Gained(actions));
        Assert.Equal(
            [ControlPanelType.DicewrightActiveStart, ControlPanelType.DicewrightActiveEnd],
            actions.OfType<PanelControlDA>().Select(static panel => panel.controlType));
        // The target keeps its three cards, as they are copied and not taken.
        Assert.Equal((5, 3), (Player(0).slotDeck.deck.Count, Player(1).cardControl.deck.Count));
    }

    [Fact]
    public void ASecretOrAnEmptyDeckGivesNothing()
    {
        Assert.Empty(Gained(Use(Skill<Dicewright_ChCard>(2), target: 1, random: 0.5)));
        Own(1, 1);
        Give(1, new AntiRobberyBuff());
        // The secret is used up by this attempt, which is why the next one succeeds with the same
        // deck.
        Assert.Empty(Gained(Use(Skill<Dicewright_ChCard>(2), target: 1, random: 0.5)));
        Assert.Single(Gained(Use(Skill<Dicewright_ChCard>(1), target: 1, random: 0.5)));
    }

    [Fact]
    public void TheDetectiveDrawsUntilACheapCardComes()
    {
        Own(0, 1, 18, 2);
        foreach (var (card, cost) in Player(0).cardControl.deck.Zip([5, 4, 2]))
            card.cardLevelExcel = new CardLevelExcelEntity { cardID = card.cardBaseExcel!.id, cardLevel = 1, manaCost = cost };
        // Costs 5 and 4 are above the limit of 3, so drawing goes on until the card that costs 2.
        Assert.Equal([1, 18, 2], Gained(Use(Skill<Dicewright_SuperDetective_V2_ChCard>(0, 3, 5), random: [0, 0.4, 0.9, 0, 0])));
        // With at most two draws it ends before the cheap card is reached.
        Assert.Equal([1, 18], Gained(Use(Skill<Dicewright_SuperDetective_V2_ChCard>(0, 3, 2), random: [0, 0.4, 0.9, 0, 0])));
    }

    [Fact]
    public void AGiftIsTheSkillOfALegendaryHero()
    {
        Use(Skill<Dicewright_V2_ChCard>(), random: 0.999);
        Assert.IsAssignableFrom<CharacterActiveSkillCardBase>(Player(0).slotDeck.deck.Single());
    }

    [Fact]
    public void AHunchFixesTheDiceOnce()
    {
        Passive<Dicewright_V2_PassiveBuff>(0);
        Model.storedRandomValues = [0.999];
        Apply(Player(0).CreateTurnStartDA(Model));
        Model.storedRandomValues = [0];
        Apply(Player(0).CreateTurnStartDA(Model));
        // The first roll gave a six; the second turn start, with a roll of 0, neither replaces it
        // nor adds another.
        Assert.Equal(6, Player(0).diceBuffQueue.Single().diceValue);
    }

    [Fact]
    public void OnlyCardsFromSlotsComeTwice()
    {
        Passive<Dicewright_SuperDetective_PassiveBuff>(0);
        Player(0).info.playerAccountLevel = 1;
        void Gain(ECardGetType type) => Apply([new GainOneCardDA(0, Missile, 1, type, -1, canGetMoreCards: true, closeAnimation: false)]);
        Gain(ECardGetType.Skill);
        Assert.Single(Player(0).slotDeck.deck);
        Gain(ECardGetType.Block);
        // One card from the skill and two from the block make three.
        Assert.Equal(3, Player(0).slotDeck.deck.Count);
    }
}
