/*
 * Tests how secret cards feed an attack buff, how buffs on the caster strengthen a hit, how ice
 * traps cover the ring, and how lost life becomes cards. The passive tests call the buff hooks
 * themselves and apply the actions those return; without Apply the model would not change.
 */
namespace ZarnGame;

public class VyxTests : SkillFixture
{
    /// <summary>She plays a card of that kind from her hand.</summary>
    private void Play(ECardFuncType kind, bool isCastByBless = false)
    {
        // The key in hands must equal the controlIndex passed below, by which the played card is
        // found.
        Player(0).cardControl.hands[7] = new EmptyCard { cardBaseExcel = new() { cardFuncType = kind } };
        Apply(Player(0).buffCarrier.OnUseCard(new() { controlIndex = 7, isCastByBless = isCastByBless }, Model, isFromDeck: true));
    }

    /// <summary>
    /// SingleOrDefault throws on a second VyxAttackBuff, so reading the bonus also checks that the
    /// gains gather in one buff; without a buff it is 0.
    /// </summary>
    private float Bonus => Buffs(0).OfType<VyxAttackBuff>().SingleOrDefault()?.ATK_Value ?? 0;

    /// <summary>
    /// With step 3 and most 10 the fourth card would make 12 and is held at 10. With 5 and 4 the
    /// first card gives its full step, and the limit shows from the second on.
    /// </summary>
    [Theory]
    [InlineData(3, 10, "3 6 9 10 10")]
    [InlineData(5, 4, "5 4 4")]
    public void EachSecretCardAddsToHerAttackUpToTheMost(int step, int most, string course)
    {
        Passive<Vyx_PassiveBuff>(0, step, most);
        // Neither a normal card nor a secret one cast by bless counts, so the bonus is still 0
        // before the course begins.
        Play(ECardFuncType.Normal);
        Play(ECardFuncType.Secret, isCastByBless: true);
        Assert.Equal(0, Bonus);

        var values = new List<float>();
        foreach (var _ in course.Split(' '))
        {
            Play(ECardFuncType.Secret);
            values.Add(Bonus);
        }
        Assert.Equal(course, string.Join(' ', values));
        Assert.Equal(100 + Bonus, Player(0).GetAllRatio(EDamageSourceType.Other).attackPercentage);
    }

    [Fact]
    public void HerSecretsAddToTheHitAndStay()
    {
        Give(0, new HelmetBuff(50));
        Give(0, new AwakeBuff());
        Give(0, new ReflectDamageBuff(50));
        Give(0, new FreezeBuff(1));
        // Three of the four buffs count: 100 + 3 × 25 = 175. None is used up by the hit.
        Assert.Equal(["1 NormalDamage 175"], Strikes(Use(Skill<Vyx_ChCard>(100, 25), target: 1)));
        Assert.Equal(4, Buffs(0).Count());
    }

    [Theory]
    [InlineData(false, 900)]
    [InlineData(true, 1000)]
    public void TheSnowGirlsIceSpreadsWhateverSecretAnswers(bool isAwake, int mostLife)
    {
        ShippedContent.Load();
        Put(1, 3, 3, EDirection.Left);
        new CreateNPCAtPosDA(new(2, 0), new TrapFreezeNPC(1, 2, new DamageData { originValue = 10 }), 0, 1).ExcuteOutside(Model);
        if (isAwake) Give(1, new AwakeBuff());
        Use(Skill<Vyx_SnowGirl_V3_ChCard>(200, 2, 1, 65, 20), target: 1, random: [.. Enumerable.Repeat(0.99, 20)]);

        var traps = Model.mapData.GetAllSlots().Where(slot => slot.slotNPC is TrapFreezeNPC).ToList();
        // 12 slots, of which two have players; the old trap is stronger.
        Assert.Equal(10, traps.Count);
        var old = (TrapFreezeNPC)Model.mapData.getSlot(2, 0)!.slotNPC!;
        // The old trap's damage of 10 grows by the skill's 65 to 75.
        Assert.Equal((3, 75), (old.aliveTurns, old.damageData.originValue));
        // For the awake target the limit of 1000 says little about life; the missing FreezeBuff is
        // what tells the cases apart.
        Assert.Equal((true, isAwake ? 0 : 1), (Life(1) <= mostLife, Buffs(1).OfType<FreezeBuff>().Count()));
    }

    [Fact]
    public void TheSnowGirlsLostLifeTurnsIntoCards()
    {
        Player(0).info.forceMaxLife = 100;
        var passive = Passive<Vyx_SnowGirl_PassiveBuff>(0, 30, 11, 2, 31);
        Model.turnCount = 1;
        Apply(Player(0).buffCarrier.OnTurnStart(Model));
        Assert.Equal([31, 31], Cards());
        var counts = new List<int>();
        foreach (var value in new[] { 20, 20, 70, 5 })
        {
            // With amplification and defence off, the life lost is exactly the value given. With a
            // step of 30, the sums are 20, then 40, which gives a card and leaves 10, then 80,
            // which gives only one card though it holds two steps.
            Apply(passive.OnTakeDamage(Player(0), new DamageData { originValue = value, canBeAmplifie = false, canBeDefense = false }, Model));
            counts.Add(Cards().Count(card => card == 11));
        }
        // 10 are left after the second, 50 after the third, of which the next damage makes one more card.
        Assert.Equal([0, 1, 2, 3], counts);
    }

    private IEnumerable<int> Cards() => Player(0).slotDeck.deck.Select(card => card.cardBaseExcel!.id);
}
