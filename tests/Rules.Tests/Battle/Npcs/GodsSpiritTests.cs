/*
 * Gives spirits, which are buffs held in a player's buffCarrier, to the players of a small battle
 * and checks what they do at turn starts and ends, on wounds, and when another spirit arrives. A
 * carrier's hook such as OnTurnEnd only returns actions, and the battle changes when these are
 * run. Run carries the actions out. TryOut yields their names in order, and the asserts after it
 * count on lives, mana and uses being as they were before. Expected numbers are worked out from
 * those in the buff's constructor, through Strong where a spirit's own heal or bite is meant.
 */
namespace ZarnGame;

public class GodsSpiritTests : GodsFixture
{
    private static readonly DistanceStruct NoArea = new(EDistanceRule.NoDistance, 0);

    private string EndTurn(int player) => Run(Player(player).buffCarrier.OnTurnEnd(Model));

    /// <summary>
    /// Negative once healing has lifted the player above the Life that they started with, so a heal
    /// of 100 reads as -100.
    /// </summary>
    private int Lost(int player) => Life - Player(player).currentLife;

    /// <summary>
    /// Player 0 holds a spirit of their own and gains nothing on receiving it. Player 1 gets one
    /// from player 0 and is healed at once, then again at the turn end: two heals and 2 * 4 = 8
    /// mana.
    /// </summary>
    [Fact]
    public void AnAngelHealsAtTurnEndsAndAFriendAlsoAtOnce()
    {
        Give(0, new GodAngelBuff(0, 3, NoArea, 200, 4));
        Assert.Equal((0, 0), (Lost(0), Player(0).currentMana));
        Assert.Equal("GodActive ModifyMana ReceiveDamage", TryOut(() => Player(0).buffCarrier.OnTurnEnd(Model)));

        Give(1, new GodAngelBuff(0, 3, NoArea, 200, 4));
        Assert.Equal(-Strong(200), Lost(1));
        Assert.Equal([Strong(200), 4], NumbersTold(Buffs(1).Single()));
        EndTurn(1);
        Assert.Equal((-2 * Strong(200), 8), (Lost(1), Player(1).currentMana));
        // The action must name the holder, player 1, and not player 0, from whom the spirit came.
        Assert.Equal(1, Model.allPastDA.OfType<GodActiveDA>().Last().playerIndex);
    }

    [Fact]
    public void ADemonBitesAtTurnEndsAsHardAsItSays()
    {
        var demon = Give(0, new GodDemonBuff(2, 0, NoArea, 100));
        Assert.Equal(Strong(100), Lost(0));
        Assert.Equal([Strong(100)], NumbersTold(demon));
        // 100 + 40.9 + 60 makes 200.9, and the bite must be that of 200, so the fraction is
        // dropped and not rounded up. The first bite, of 100, came on receiving the demon, hence
        // the sum of two bites below.
        Run([new ModifyBuffDA(0, demon.BuffId, [40.9f], demon), new ModifyBuffDA(0, demon.BuffId, [60], demon)]);
        EndTurn(0);
        Assert.Equal(Strong(100) + Strong(200), Lost(0));
    }

    /// <summary>
    /// Version 2 answers normal damage from missiles and from OtherDemon, but not reflected damage
    /// or heals. Version 3 also answers a reflected wound. Neither answers a wound whose source is
    /// Demon.
    /// </summary>
    [Theory]
    [InlineData(2, EDamageSourceType.Missile, EDamageType.NormalDamage, true)]
    [InlineData(2, EDamageSourceType.OtherDemon, EDamageType.NormalDamage, true)]
    [InlineData(2, EDamageSourceType.Demon, EDamageType.NormalDamage, false)]
    [InlineData(2, EDamageSourceType.UseCard, EDamageType.NormalDamage, false)]
    [InlineData(2, EDamageSourceType.Missile, EDamageType.ReflectDamage, false)]
    [InlineData(2, EDamageSourceType.Missile, EDamageType.Heal, false)]
    [InlineData(3, EDamageSourceType.Missile, EDamageType.ReflectDamage, true)]
    [InlineData(3, EDamageSourceType.Demon, EDamageType.NormalDamage, false)]
    public void AWoundDemonAddsToSomeWounds(int version, EDamageSourceType source, EDamageType type, bool isProvoked)
    {
        Give<GodBuffBase>(0, version == 2 ? new GodDemonBuffV2(2, 2, 100) : new GodDemonBuffV3(2, 2, 100));
        // Merely asking what a wound would do mustn't cost a use. If it did, the count after the
        // one real wound below would be lower than 1.
        TryOut(() => Hurt(0, 10, source, type));
        Run(Hurt(0, 10, source, type));
        Assert.Equal(isProvoked ? 1 : 2, Buffs(0).Single().RoundCount);
        // The demon came from player 2, so a hit with casterIndex 2 is the demon's addition and
        // not the wound that provoked it.
        Assert.Equal(isProvoked, Model.allPastDA.OfType<ReceiveDamageDA>().Any(static hit => hit.damage.casterIndex == 2));

        Run(Hurt(0, 10, source, type));
        Assert.Equal(isProvoked, !Buffs(0).Any());
    }

    /// <summary>
    /// The demons start with 2 and 3 uses. The first fairy leaves 1 and 2, the poor spirit costs
    /// them nothing, and the second fairy takes the last use of version 2, which removes it.
    /// </summary>
    [Fact]
    public void EachGoodSpiritCostsAWoundDemonAUse()
    {
        Give(0, new GodDemonBuffV2(2, 2, 100));
        Give(0, new GodDemonBuffV3(2, 3, 100));
        Assert.Equal(
            "AddBuff BuffTurnCountDown BuffTurnCountDown",
            TryOut(() => Player(0).buffCarrier.AddBuff(new GodFairyBuff(0, 2, 5), Model, 0, shouldExclusive: true)));
        Give(0, new GodFairyBuff(0, 2, 5));
        Give(0, new GodPoorBuff(0, 2, 5));
        Assert.Equal([1, 2, 2, 2], Buffs(0).Select(static buff => buff.RoundCount));
        Give(0, new GodFairyBuff(0, 2, 5));
        Assert.DoesNotContain(Buffs(0), static buff => buff is GodDemonBuffV2);
    }

    /// <summary>Hooks run before the actions that they return.</summary>
    [Fact]
    public void UsesThatAreOnTheirWayAreSpent()
    {
        // The demon has two uses, and three wounds are asked about before any returned action
        // runs. It must therefore count a use within the hook itself: the first wound yields a
        // countdown, the second the removal, and the third nothing. If it waited for the countdown
        // to run, all three would provoke it.
        Give(0, new GodDemonBuffV2(2, 2, 100));
        var damage = new DamageData(EDamageSourceType.Missile) { originValue = 10 };
        List<DisplayActionBase> Wound() => Player(0).buffCarrier.OnTakeDamage(damage, Model)!;
        Assert.Equal("GodActive ReceiveDamage BuffTurnCountDown GodActive ReceiveDamage RemoveBuff", TryOut(() => [.. Wound(), .. Wound(), .. Wound()]));
    }

    [Fact]
    public void TheGrandDemonTakesTheFirstFoundCard()
    {
        // A card goes in at the front of the deck, so the poor card, inserted last, is lost first
        // and the fairy card is left. Once the deck is empty the demon still bites, but no
        // LoseCard follows.
        Give(0, new GodDemonPlusBuff(2, 3, 100));
        Player(0).InsertOneCardIntoSlotDeck(Card<GodFairyCard>());
        Player(0).InsertOneCardIntoSlotDeck(Card<GodPoorCard>());
        Assert.Equal("GodActive ReceiveDamage LoseCard", TryOut(() => Player(0).buffCarrier.OnTurnEnd(Model)));
        EndTurn(0);
        Assert.IsType<GodFairyCard>(Player(0).GetSlotDeckFirstCard());
        EndTurn(0);
        Assert.Equal("GodActive ReceiveDamage", EndTurn(0));
    }

    [Fact]
    public void GreatSpiritsRemoveTheNewestOfTheOtherSide()
    {
        Give(0, new GodFairyBuff(0, 2, 5));
        Give(0, new GodPoorBuff(0, 2, 5));
        Give(0, new GodValkyrieBuff(0, 2, 5, 5));
        Give(0, new GodFortuneBuff(0, 2, 5, 5));
        Assert.Equal(
            "AddBuff RemoveBuff RemoveBuff GodActive ReceiveDamage",
            TryOut(() => Player(0).buffCarrier.AddBuff(new GodSuperDemonBuff(2, 3, 100, 20, 2), Model, 2, shouldExclusive: true)));
        // Three good spirits are there and two must go: the newest ones, Valkyrie and Fortune. The
        // fairy is older and stays, and so does the poor spirit, which is on the demon's side.
        Give(0, new GodSuperDemonBuff(2, 3, 100, 20, 2));
        Assert.Equal([EGodType.Fairy, EGodType.Poor, EGodType.SuperDemon], Gods());

        // The other way round, the angel drives out both bad spirits, Poor and SuperDemon, and
        // leaves the fairy alone.
        Give(0, new GodGuardianAngelBuff(0, 3, 300, 20, 3));
        Assert.Equal([EGodType.Fairy, EGodType.GuardianAngel], Gods());

        IEnumerable<EGodType> Gods() => Buffs(0).Cast<GodBuffBase>().Select(static god => god.godKey);
    }

    [Fact]
    public void WealthCopiesTheFirstFoundCardAndRaisesGains()
    {
        Player(0).InsertOneCardIntoSlotDeck(Card<GodFairyCard>());
        Player(0).InsertOneCardIntoSlotDeck(Card<GodPoorCard>());
        Player(0).InsertOneCardIntoSlotDeck(Card<GodWealthCard>());
        // The wealth card lies at the front but is passed over, so the poor card behind it is the
        // one copied. Two copies of level 5 go to the front, while the cards that were there keep
        // level 4.
        Give(0, new GodWealthBuff(0, 3, 50, 5, 2));
        Assert.Equal(
            "GodPoorCard 5, GodPoorCard 5, GodWealthCard 4, GodPoorCard 4, GodFairyCard 4",
            string.Join(", ", Player(0).slotDeck.deck.Select(static card => $"{card.GetType().Name} {card.cardLevelExcel!.cardLevel}")));

        // A gain of 7 raised by 50 percent is 10.5, of which 10 counts. The loss of 3 isn't
        // raised, so 7 mana remain.
        Run([new ModifyManaDA(0, 7, EModifyManaSourceType.Card, false, false, true), new ModifyManaDA(0, -3, EModifyManaSourceType.Card, false, false, true)]);
        Assert.Equal(10 - 3, Player(0).currentMana);
    }

    [Fact]
    public void SpiritsChangeWhatTheirHolderDealsAndTakes()
    {
        Assert.Equal((100, 0), Strength());
        Give(0, new GodFortune_AccumulateBuff(0, 3, 20));
        Give(0, new GodFortune_AccumulateBuff(0, 3, 20));
        var valkyrie = Give(0, new GodValkyrieBuff(0, 3, 10, 5));
        // Percentages add up, and two spirits of the same kind both count: 100 + 20 + 20 + 10 =
        // 150.
        Assert.Equal((150, 0), Strength());
        Assert.Equal("ModifyBuff", TryOut(() => Player(0).buffCarrier.OnTurnStart(Model)));
        // The valkyrie grows by its second number at each turn start, from 10 to 15. With the weak
        // spirit, attack is then 100 + 40 + 15 - 25 = 130, and the poor spirit takes 30 from
        // defence.
        Run(Player(0).buffCarrier.OnTurnStart(Model));
        Assert.Equal([15, 5], NumbersTold(valkyrie));
        Give(0, new GodWeakBuff(0, 3, 25));
        Give(0, new GodPoorBuff(0, 3, 30));
        Assert.Equal((130, -30), Strength());

        (float, float) Strength() =>
            Player(0).GetAllRatio(EDamageSourceType.Other) is var ratio ? (ratio.attackPercentage, ratio.defencePercentage) : default;
    }

    [Fact]
    public void FortuneRaisesAHealOnce()
    {
        Run(Hurt(0, 100, EDamageSourceType.Other, EDamageType.Heal));
        Assert.Equal(-100, Lost(0));
        // A heal of 100 becomes 120, by the 20 percent of the last number. Were the bonus applied
        // twice it would be 144, and the total wouldn't be 220.
        Give(0, new GodFortuneBuff(0, 3, 30, 20));
        Run(Hurt(0, 100, EDamageSourceType.Other, EDamageType.Heal));
        Assert.Equal(-220, Lost(0));
    }

    [Fact]
    public void ASpiritActsAtAsManyTurnEndsAsItHasRounds()
    {
        Give(0, new GodAngelBuff(0, 2, NoArea, 200, 4));
        var carrier = Player(0).buffCarrier;
        // Both hooks are asked before Run carries anything out, so a spirit whose countdown
        // returns its removal is still held when OnTurnEnd is asked. With 2 rounds it acts at two
        // of the three turn ends, which gives 2 * 4 mana.
        for (var turn = 0; turn < 3; turn++) Run([.. carrier.GodBuffTurnCountDown(Model, 0) ?? [], .. carrier.OnTurnEnd(Model) ?? []]);
        Assert.Equal(8, Player(0).currentMana);
    }
}
