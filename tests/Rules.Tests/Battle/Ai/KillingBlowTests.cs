/*
 * Checks how computer players weigh killing, gambling and endangering themselves. Small cards with
 * fixed effects stand in for real ones; `Decide` hands them to player 0, runs a quick decision
 * maker and returns its single action, so a `UseCardPIAction` means the card was worth it and a
 * `RollDicePIAction` that it wasn't. Other tests ask `IsSafe` or `OwnTraps` directly. All work on
 * the `Model` of the fixture, so life and traps have to be set before the question.
 */
namespace ZarnGame;

using static EAIUsingCardType;

public class KillingBlowTests : CardFixture
{
    /// <summary>Writes down its effects only, like most cards.</summary>
    private sealed class Doom(string victims) : AbstractZarnCardBase
    {
        /// <summary>
        /// The victims are player indexes separated by spaces, and player 0 is the one who plays
        /// the card. Each takes 2000, which kills at the fixture's usual life.
        /// </summary>
        protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
            [.. victims.Split(' ').Select(victim => new ReceiveDamageDA(int.Parse(victim), Damage(EDamageSourceType.Other, 2000, input)))];
    }

    private PlayerInputActionBase Decide(AbstractZarnCardBase card, AIPlayerData personality) => Decide(new AIDecisionMakerBaseV2Quick(), personality, card);

    private PlayerInputActionBase Decide(AIDecisionMakerBaseQuick mind, AIPlayerData personality, params AbstractZarnCardBase[] cards)
    {
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
        for (var i = 0; i < Model.players.Count; i++) Put(i, i, 0, EDirection.Right);
        foreach (var (index, card) in cards.Index())
        {
            // Ids start at 1 in the order of the cards, so a combination [1, 2] means the first
            // and the second. The costs share 50 mana: one card costs 50, two cost 25 each.
            card.cardBaseExcel = new BaseCardExcelEntity { id = index + 1, targetType = EBattleTargetType.Self };
            card.cardLevelExcel = new CardLevelExcelEntity { cardID = index + 1, cardLevel = 1, manaCost = 50 / cards.Length };
            Player(0).cardControl.AddAdditionalCard_ToHands(card)!.isFromDeck = true;
        }
        var seat = new BattleInputExecutorBase();
        seat.SetData(Player(0), FakeBattleController.For(Model));
        mind.Init(personality);
        List<PlayerInputActionBase> actions = [];
        // The task isn't awaited, because the quick decision makers call back before they return.
        // A decision that rested in between would leave the list empty and fail below.
        mind.DecideActionFunction(Player(0), seat, actions.Add);
        return Assert.Single(actions);
    }

    /// <summary>The card costs more points than it brings, and the player wants to keep their mana.</summary>
    [Theory]
    [InlineData("2", UsingCardWithMaxEfficiency, true)]
    [InlineData("2", UsingCardWithWorstEfficiency, false)]
    [InlineData("0", UsingCardWithMaxEfficiency, false)]
    [InlineData("0 1 2", UsingCardWithMaxEfficiency, false)]
    public void AKillIsWorthAnyCardUnlessNobodyIsLeftToWin(string victims, EAIUsingCardType type, bool plays) => Assert.Equal(plays, Decide(
        new Doom(victims), new() { aiUsingCardType = type, treatManaRatio = 1000, manaPreservedPerTurn = 30 }) is UseCardPIAction);

    /// <summary>Hits the enemy or its own player, as chance will have it.</summary>
    private sealed class Gamble : AbstractZarnCardBase
    {
        public int Draws { get; private set; }

        /// <summary>
        /// Asking for a random value marks the card as one that depends on chance, so a single
        /// trial doesn't settle its worth.
        /// </summary>
        public override int getRandomRequireCount() => 1;

        /// <summary>
        /// Of five draws the first hits enemy 1 and the other four hit the player. Whoever looks at
        /// one draw sees a good card; the average is bad.
        /// </summary>
        protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
            [new ReceiveDamageDA(Draws++ % 5 == 0 ? 1 : 0, Damage(EDamageSourceType.Other, 100, input))];
    }

    [Fact]
    public void OneLuckyDrawMakesNoGambleGood()
    {
        var gamble = new Gamble();
        Assert.IsType<RollDicePIAction>(Decide(gamble, new() { aiUsingCardType = UsingCardWithMaxEfficiency }));
        // Exactly five draws cover one lucky and four unlucky results, the whole cycle of the
        // card.
        Assert.Equal(5, gamble.Draws);
    }

    private sealed class Idle : AbstractZarnCardBase;

    /// <summary>
    /// As part of a combination the gamble must be judged over several draws too, not by the lucky
    /// one that happens to precede the second card.
    /// </summary>
    [Fact]
    public void AGambleIsNoBetterWithASureCardBehindIt() => Assert.IsType<RollDicePIAction>(Decide(
        new AIDecisionMakerBaseQuick(), new() { aiUsingCardType = UsingCardWithMaxEfficiency, AllCombinations = [[1, 2]] }, new Gamble(), new Idle()));

    /// <summary>
    /// Killing everybody is no better than killing oneself alone; what happens to the enemies
    /// doesn't make a card unsafe.
    /// </summary>
    [Theory]
    [InlineData("0", false)]
    [InlineData("0 1 2", false)]
    [InlineData("1 2", true)]
    public void ACardIsntSafeThatKillsItsPlayer(string victims, bool isSafe)
    {
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
        var card = new Doom(victims) { cardBaseExcel = new() { id = 1 }, cardLevelExcel = new() { cardID = 1, cardLevel = 1 } };
        Assert.Equal(isSafe, new AIDecisionMakerBaseV2().IsSafe(Model, card, new()));
    }

    /// <summary>Kills its player in one of three trials.</summary>
    private sealed class Roulette : AbstractZarnCardBase
    {
        private int m_trials;

        public override int getRandomRequireCount() => 1;

        /// <summary>
        /// The trials 1 and 2 do nothing and the third kills, so a verdict reached after fewer than
        /// three would be wrong.
        /// </summary>
        protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
            ++m_trials % 3 == 0 ? [new ReceiveDamageDA(0, Damage(EDamageSourceType.Other, 2000, input))] : [];
    }

    [Fact]
    public void AGambleIsntSafeBecauseItWentWellOnce()
    {
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
        var card = new Roulette { cardBaseExcel = new() { id = 1 }, cardLevelExcel = new() { cardID = 1, cardLevel = 1 } };
        Assert.False(new AIDecisionMakerBaseV2().IsSafe(Model, card, new()));
    }

    /// <summary>In the second case they would live, but perhaps not after what the enemies do meanwhile.</summary>
    [Theory]
    [InlineData(0.02, false)]
    [InlineData(0.5, false)]
    [InlineData(0.65, true)]
    public void AFireOnOnesOwnWayIsntSafeForTheWeak(double shareOfLife, bool isSafe)
    {
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
        // Life is set as a share of the maximum, so the cases don't depend on how much life the
        // hero has.
        Player(0).currentLife = (int)(shareOfLife * Player(0).info.maxLife);
        var fire = CardOn<TrapFireCard>(new(EDistanceRule.RectangleDistance, 0), 40, 2);
        Assert.Equal(isSafe, new AIDecisionMakerBaseV2().IsSafe(Model, fire, new() { targetSlot = new(3, 0) }));
    }

    /// <summary>Hits an enemy, and leaves a fire on the player's own way.</summary>
    private sealed class Grave : AbstractZarnCardBase
    {
        protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [
            new ReceiveDamageDA(1, Damage(EDamageSourceType.Other, 100, input)),
            new CreateNPCAtPosDA(new(3, 0), new TrapFireNPC(Damage(EDamageSourceType.TrapFire, 40, input), default, 3), input.casterIndex, level: 1),
        ];
    }

    /// <summary>
    /// These are the shares of life from the test above, now put through a whole decision: hitting
    /// the enemy doesn't make up for the fire at half life.
    /// </summary>
    [Theory]
    [InlineData(0.5, false)]
    [InlineData(0.65, true)]
    public void NobodyDigsTheirOwnGrave(double shareOfLife, bool plays)
    {
        Player(0).currentLife = (int)(shareOfLife * Player(0).info.maxLife);
        Assert.Equal(plays, Decide(new Grave(), new() { aiUsingCardType = UsingCardWithMaxEfficiency }) is UseCardPIAction);
    }

    /// <summary>Nothing here could kill alone. Bombs also hit who stops beside them, and peels who only passes.</summary>
    [Theory]
    [InlineData("2", "", "", 0, 19)]
    [InlineData("2", "3", "", 1, 86)]
    [InlineData("", "2 3", "", 2, 125)]
    [InlineData("", "", "2 3", 5, 197)]
    public void OwnTrapsCountTogether(string fires, string bombs, string peels, int deadly, int lostLife)
    {
        Put(0, 0, 0, EDirection.Right);
        // Each trap deals 100. One hit leaves the player 50 above 60% of their life, two leave
        // them 50 below it. So the single fire gives `Deadly` 0, while the pairs give more.
        Player(0).currentLife = (int)(0.6f * Player(0).info.maxLife) + 150;
        // An empty string means no traps of this kind. Without the option it would yield one empty
        // entry, on which `int.Parse` throws.
        foreach (var x in fires.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Lay(new TrapFireNPC(OwnDamage, default, 3), int.Parse(x));
        foreach (var x in bombs.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            Lay(new BasicBombNPC(OwnDamage, new(EDistanceRule.Cross, 1), 3), int.Parse(x));
        foreach (var x in peels.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Lay(new BananaNPC(OwnDamage), int.Parse(x));
        var danger = OwnTraps.Find(Model, Player(0));
        // The cast cuts off the fraction, so 19 stands for anything from 19 up to just below 20.
        Assert.Equal((deadly, lostLife), (danger.Deadly, (int)danger.LostLife));
    }

    /// <summary>
    /// Each access creates new data, so no two traps share an object. The caster is player 0, which
    /// makes the traps their own.
    /// </summary>
    private static DamageData OwnDamage => new(EDamageSourceType.Other) { originValue = 100, casterIndex = 0 };

    /// <summary>
    /// The effect is applied to the model at once, so the trap is in place for the search that
    /// follows.
    /// </summary>
    private void Lay(NPCBase trap, int x) => new CreateNPCAtPosDA(new(x, 0), trap, 0, level: 1).ExcuteOutside(Model);

    [Fact]
    public void InAPartyEveryEnemyCounts()
    {
        // With 5000 life the 2000 damage kills nobody, so the card has to earn its mana by points.
        // It hits player 2 and not the first enemy, whose loss would otherwise be the only one to
        // count.
        GiveHeroes(life: 5000);
        Assert.IsType<UseCardPIAction>(Decide(new Doom("2"), new() { aiUsingCardType = UsingCardWithMaxEfficiency, treatManaRatio = 1 }));
    }
}
