/*
 * Checks the cards that put a spirit on a player, the secret that answers them and the card that
 * calls a god from the board. At builds the input with player 0 as the caster, Use asks a card for
 * its actions without running them, and Effects tries them out and takes them back, so it leaves
 * no trace for the next step. Run or PreExecuteAtModel is what really changes the battle. Player 1
 * serves as the ally and player 2 as the enemy.
 */
namespace ZarnGame;

public class GodsCardTests : GodsFixture
{
    /// <summary>
    /// The slot is read from the target's present position, so the input has to be built after any
    /// move.
    /// </summary>
    private UsingCardInput At(int target, double random = 0) => new()
    {
        casterIndex = 0, targetPlayerIndex = target, targetSlot = Player(target).currentSlot!.GetCoordinate(), randomValues = [random],
    };

    private List<DisplayActionBase> Use(AbstractZarnCardBase card, int target, double random = 0) => card.useThisCard(Model, At(target, random));

    /// <summary>The actions behind those that every card has.</summary>
    private string Effects(AbstractZarnCardBase card, int target) => string.Join(' ', TryOut(() => Use(card, target)).Split(' ').Skip(1));

    public static TheoryData<AbstractZarnCardBase, int, string, string> Cards()
    {
        // The rows are made before the fixture's constructor has run, and Card needs the tables.
        ShippedContent.Load();
        // These are appended to the buff's name, hence the leading space.
        const string Strike = " GodActive ReceiveDamage", Heal = " GodActive ModifyMana ReceiveDamage";
        return new()
        {
            { Card<GodAngelCard>(3, 200, 4), 1, "AddBuff" + Heal, nameof(GodAngelBuff) },
            { Card<GodFortuneCard>(3, 20, 30), 1, "AddBuff", nameof(GodFortuneBuff) },
            { Card<GodFortune_AccumulateCard>(3, 20), 1, "AddBuff", nameof(GodFortune_AccumulateBuff) },
            { Card<GodWealthCard>(3, 0, 30, 1), 1, "AddBuff", nameof(GodWealthBuff) },
            { Card<GodFairyCard>(3, 7), 1, "AddBuff", nameof(GodFairyBuff) },
            { Card<GodValkyrieCard>(3, 20, 5), 1, "Performance AddBuff", nameof(GodValkyrieBuff) },
            { Card<GodGuardianAngelCard>(3, 20, 200, 1), 1, "Performance AddBuff" + Strike, nameof(GodGuardianAngelBuff) },
            { Card<GodPoorCard>(3, 20), 2, "AddBuff", nameof(GodPoorBuff) },
            { Card<GodWeakCard>(3, 20), 2, "AddBuff", nameof(GodWeakBuff) },
            { Card<GodSuperDemonCard>(3, 200, 20, 1), 2, "Performance AddBuff" + Strike, nameof(GodSuperDemonBuff) },
            { Card<GodDemonCard>(0, 200, 50), 2, "AddBuff" + Strike, nameof(GodDemonBuff) },
            { Card<GodDemonCardV2>(3, 200), 2, "AddBuff", nameof(GodDemonBuffV2) },
            { Card<GodDemonCardV3>(3, 200, 50), 2, "AddBuff", nameof(GodDemonBuffV3) },
        };
    }

    /// <summary>
    /// The rows hold live card objects, so listing them is left until the test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Cards), DisableDiscoveryEnumeration = true)]
    public void ACardGivesItsSpiritAndTheAIForeseesIt(AbstractZarnCardBase card, int target, string effects, string forecast)
    {
        Assert.Equal(effects, Effects(card, target));
        // Effects has undone its own buff, so the single spirit found below can only come from
        // this forecast.
        card.PreExecuteAtModel(Model, At(target));
        var spirit = Assert.Single(Buffs(target));
        Assert.Equal((forecast, 0), (spirit.name, spirit.casterIndex));
        // A brace left in the text would mean a placeholder without a value.
        Assert.DoesNotContain("{", spirit.GetRealDesc(Player(target), Model));
    }

    [Fact]
    public void TheCardsRatiosScaleLifeAndNothingElse()
    {
        // 101 x 150% x 50% = 75.75 gives a strike of 75, with the fraction cut off.
        var demon = Card<GodDemonCard>(0, 101, 50);
        demon.AttackRatio = 150;
        demon.CardEffectRatio = 50;
        Run(Use(demon, 2));
        // The angel's life follows the effect ratio only: 101 x 50% = 50.5 gives 50. Its 4 mana
        // stays 4 under either ratio.
        var angel = Card<GodAngelCard>(3, 101, 4);
        angel.AttackRatio = 150;
        angel.CardEffectRatio = 50;
        Run(Use(angel, 1));
        // allPastDA keeps executed actions in order, so the demon's strike comes before the
        // angel's.
        Assert.Equal([75, 50], Model.allPastDA.OfType<ReceiveDamageDA>().Select(static strike => strike.damage.originValue));
        Assert.Equal(4, Player(1).currentMana);
    }

    [Fact]
    public void LuckyCharmsAddUpUntilGoodFortuneComes()
    {
        // The second charm doesn't replace the first; both are held side by side.
        for (var i = 0; i < 2; i++) Run(Use(Card<GodFortune_AccumulateCard>(3, 20), 0));
        Assert.Equal(2, Buffs(0).Count());
        // While the charms are held no input is proposed for the fortune card, yet using it
        // directly works and replaces both charms with one spirit.
        Assert.Empty(Card<GodFortuneCard>(3, 20, 30).GetAllPossibleInput(Model, At(1)));
        Run(Use(Card<GodFortuneCard>(3, 20, 30), 0));
        Assert.IsType<GodFortuneBuff>(Assert.Single(Buffs(0)));
    }

    [Fact]
    public void AHeldDemonIsStrengthenedAndASecretAnswersItsCaster()
    {
        Run(Use(Card<GodDemonCard>(0, 200, 50), 2));
        // A second demon changes the buff already held. The trial is taken back, so the loop
        // starts with the first demon unchanged.
        Assert.Equal("ModifyBuff", Effects(Card<GodDemonCard>(0, 200, 50), 2));

        foreach (var (card, answered) in new (AbstractZarnCardBase, int)[] { (Card<GodDemonCardV2>(3, 200), 0), (Card<GodPoorCard>(3, 20), int.MinValue) })
        {
            // The secret is used up by each answer, so it has to be given again for the next card.
            Give(2, new AllayGodBuff());
            var actions = Use(card, 2);
            // The V2 demon's answer is aimed at its caster, player 0, while the poor spirit's
            // carries int.MinValue, which is no player's index.
            Assert.Equal(answered, actions.OfType<ReflectDamageDA>().Single().reflectTargetIndex);
            Run(actions);
            // Only the earlier demon remains: the secret is spent and the new spirit never
            // arrived.
            Assert.IsType<GodDemonBuff>(Assert.Single(Buffs(2)));
        }
    }

    [Fact]
    public void APlayerWaitsWithOneSecretAgainstGods()
    {
        var card = Card<AllayGodCard>();
        GameOPResultCode Check() => card.checkUsing(FakeBattleController.For(Model), At(0));
        Assert.Equal(GameOPResultCode.Success, Check());
        // This trial is undone. Only the next line leaves the secret in the model, and from then
        // on both the check and the proposals refuse a second one.
        Assert.Equal("AddBuff", Effects(card, 0));
        card.PreExecuteAtModel(Model, At(0));
        Assert.IsType<AllayGodBuff>(Assert.Single(Buffs(0)));
        Assert.Equal(GameOPResultCode.BattleCard_AlreadyHaveSecret, Check());
        Assert.Empty(card.GetAllPossibleInput(Model, At(0)));
    }

    [Fact]
    public void TheNearestFittingGodIsCalled()
    {
        var call = Card<CallUpGodCard>();
        GameOPResultCode Check(int target) => call.checkUsing(FakeBattleController.For(Model), At(target));
        Place(new GodDemonNPC(Card<GodDemonCard>(0, 200), 3, 0), 3, 2);
        // A demon suits the enemy but not the ally, so for player 1 the board counts as having no
        // god to invite.
        Assert.Equal((GameOPResultCode.BattleCard_CallUpGod_NoGodToInvite, GameOPResultCode.Success), (Check(1), Check(2)));
        Assert.Empty(call.GetAllPossibleInput(Model, At(1)));

        // Two angels are equally far from player 1, a third is farther.
        Place(new GodAngelNPC(Card<GodAngelCard>(1, 200), 3, 0), 2, 0);
        Place(new GodAngelNPC(Card<GodAngelCard>(2, 200), 3, 0), 3, 1);
        Place(new GodAngelNPC(Card<GodAngelCard>(3, 200), 3, 0), 0, 3);
        // The names match a god being triggered by a stop. The trial puts the angel back for the
        // real call below.
        Assert.Equal("NPCRemove CutIn TriggerNPC AddBuff Performance", Effects(call, 1));
        // Two angels are one step from player 1 on (3,0), so 0.6 x 2 = 1.2 picks the second, which
        // was made with 2 rounds.
        Run(Use(call, 1, random: 0.6));
        // The round count tells which angel came. The caster is player 1, who received it, not
        // player 0, who played the card.
        Assert.Equal((2, 1), (Buffs(1).Single().RoundCount, Buffs(1).Single().casterIndex));
        Run(Use(call, 2));
        Assert.IsType<GodDemonBuff>(Buffs(2).Single());
        // Four gods were placed and two were called, which leaves the angels with 1 and 3 rounds.
        Assert.Equal(2, call.GetGodNPCBaseList(Model, At(1)).Count);
    }

    private void Place(GodNPCBase god, int x, int y) => new CreateNPCAtPosDA(new(x, y), god, -1, 1).ExcuteOutside(Model);
}
