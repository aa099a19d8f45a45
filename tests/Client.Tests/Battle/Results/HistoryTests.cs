/*
 * Checks the sentences that the battle history tells about what happened in a battle. Most tests
 * start a seeded battle for two with BeginBattle, build display actions by hand and let
 * BattleHistoryPage.Read gather them into rows. Entry then fills a history item from a row, and
 * its text is compared. Where the outcome matters, such as life lost, the action has to run
 * against the model with ExcuteOutside before it is read.
 */
using System.Text.RegularExpressions;

namespace ZarnGame;

public sealed class HistoryTests : InterfaceFixture
{
    /// <summary>
    /// The tests expect these ids to be told by card name: 1 as Toy Bomb, 213 as Hot Coals and
    /// 1151002 as Loyal Pets.
    /// </summary>
    private const int ToyBomb = 1;
    private const int HotCoals = 213;
    private const int LoyalPets = 1151002;

    [Fact]
    public void ABlastDoesntNameThePlayerItIsCreditedToWhoMayBeFarAway()
    {
        // The action does have a caster, so the exact comparison fails as soon as a player's name
        // gets into the sentence.
        var entry = Entry(new() { DAname = nameof(TriggerNPCDA), caster = SamplePlayers.At(0), triggerNPC = new BasicBombNPC(cardId: 1, cardLevel: 1) });
        Assert.Equal("Toy Bomb blows up", entry.describe_text.Content);
    }

    /// <summary>A passive heal comes between the card and what it puts on the board.</summary>
    [Fact]
    public void WhatACardPutsDownIsToldByTheCardAlone()
    {
        var battle = BeginBattle();
        var card = battle.dataModel.players[0].GetPlayerCardByID(ToyBomb)!;
        var slot = battle.dataModel.mapData.GetAllSlots()[0].GetCoordinate();
        ReceiveDamageDA heal = new(0, DamageData.Heal(EDamageSourceType.CharacterSkill, 85, casterIndex: 0));
        heal.ExcuteOutside(battle.dataModel);
        CreateNPCAtPosDA bomb = new(slot, new BasicBombNPC(ToyBomb, cardLevel: 1), ownerIndex: 0, level: 1);
        // The card, the heal and the bomb have to end up in one row; Single fails if the heal
        // splits them.
        var row = Assert.Single(BattleHistoryPage.Read(battle, 0, [new PlayCardDA(new() { casterIndex = 0, targetSlot = slot }, card), heal, bomb]));
        Assert.Contains("plays Toy Bomb", Entry(row).describe_text.Content);
    }

    [Fact]
    public void ATrapIsToldByTheNameOfItsCard()
    {
        var battle = BeginBattle();
        // The damage data is blank, so it is cardId 213 that ties this trap to Hot Coals.
        var fire = new TrapFireNPC(new DamageData(), default, 2) { cardId = HotCoals };
        var row = Assert.Single(BattleHistoryPage.Read(battle, 0, [new TriggerNPCDA(0, fire, isPositive: true)]));
        Assert.Contains("Hot Coals", Entry(row).describe_text.Content);
    }

    [Fact]
    public void ALastHitTakesNoMoreThanTheLifeThatWasLeft()
    {
        var battle = BeginBattle();
        var (caster, victim) = (battle.dataModel.players[0], battle.dataModel.players[1]);
        victim.currentLife = 43;
        // Without buffs nothing that the victim starts with can change the hit or add to its row.
        victim.buffCarrier.buffDictionary.Clear();
        ReceiveDamageDA hit = new(victim.playerIndex, new(EDamageSourceType.Missile) { originValue = 309, casterIndex = caster.playerIndex });
        // Only running the hit sets it against the victim's life: 309 points meet 43, so 43 is
        // what has to be told.
        hit.ExcuteOutside(battle.dataModel);
        var row = Assert.Single(BattleHistoryPage.Read(battle, caster.playerIndex, [hit]));
        Assert.EndsWith("loses 43 life", Entry(row).describe_text.Content);
    }

    [Fact]
    public void AWonderThatHasBeenRebuiltIsStillToldAsWhatItWas()
    {
        var battle = BeginBattle();
        var wonder = battle.dataModel.mapData.runtimeWonderObjects.Values.First();
        wonder.wonderType = EWonderType.MissileBase;
        wonder.level = 1;
        // The action is created while the wonder is a Missile Base of level 1. The same object is
        // changed right afterwards, so the row is right only if the action noted type and level
        // when it was constructed.
        TriggerWonderDA acts = new(casterIndex: 1, receiverIndex: 0, wonder);
        wonder.wonderType = EWonderType.FinancialCenter;
        wonder.level = 2;
        var row = Assert.Single(BattleHistoryPage.Read(battle, turnPlayer: 1, [acts]));
        Assert.Equal(1, row.triggerWonder!.level);
        Assert.Equal("Missile Base goes into action", Entry(row).describe_text.Content);
    }

    /// <summary>
    /// Pairs the expected text with a function that makes the actions, because the model exists
    /// only once the test has begun its battle. In the text "; " parts two rows and ", " parts two
    /// lines of one row. The wonder starts at level 2 with the first player, so level 3 is told as
    /// raised, level 1 as lowered and owner 1 as a change of hands.
    /// </summary>
    public static TheoryData<string, Func<BattleModel, List<DisplayActionBase>>> Events => new()
    {
        { "Player 1 raises Missile Base to level 3", static model => [Change(model, EWonderType.MissileBase, level: 3)] },
        { "Player 1 lowers Missile Base to level 1", static model => [Change(model, EWonderType.MissileBase, level: 1)] },
        { "Missile Base changes hands", static model => [Change(model, EWonderType.MissileBase, level: 2, owner: 1)] },
        { "Player 1 rebuilds: Financial Center", static model => [Change(model, EWonderType.FinancialCenter, level: 2)] },
        { "Missile Base is torn down", static model => [Change(model, EWonderType.Empty, level: 0, owner: -1)] },
        {
            "Player 1 rebuilds: Financial Center; Player 2 is turned around",
            static model => [Change(model, EWonderType.FinancialCenter, level: 2), new SetDirectionDA(1, EDirection.Up, isSkill: true, isClockwise: true)]
        },
        { "Player 1 plays Toy Bomb (Lv 1), Player 1 gains Hot Coals; Player 1 gains Toy Bomb", static model => [Play(model), Gain(HotCoals), Gain(ToyBomb)] },
        { "Player 1 plays Toy Bomb (Lv 1)", static model => [Play(model), Gain(HotCoals, giver: -1)] },
        { "Player 1 plays Toy Bomb (Lv 1), Player 2 loses 80 life; Player 2: Loyal Pets goes off, Player 1 loses 40 life", HitThePets },
    };

    /// <summary>
    /// Delegates can't be serialized, so the cases are listed when the test runs and not at
    /// discovery.
    /// </summary>
    [Theory, MemberData(nameof(Events), DisableDiscoveryEnumeration = true)]
    public void EachEventIsToldOnceAndOfTheRightPlayer(string told, Func<BattleModel, List<DisplayActionBase>> happen)
    {
        var battle = BeginBattle();
        // This has to come before the actions are made, since HitThePets adds the buffs that its
        // case needs.
        foreach (var player in battle.dataModel.players) player.buffCarrier.buffDictionary.Clear();
        var actions = happen(battle.dataModel);
        // The played card is only read, not run; its consequences are in the list as actions of
        // their own.
        foreach (var action in actions.Where(static action => action is not PlayCardDA)) action.ExcuteOutside(battle.dataModel);
        var rows = BattleHistoryPage.Read(battle, turnPlayer: 0, actions).Select(row => Entry(row).describe_text.Content.Replace("\n", ", "));
        // Colours and other markup in angle brackets are cut out, so only the words and their
        // order count.
        Assert.Equal(told, Regex.Replace(string.Join("; ", rows), "<[^>]*>", ""));
    }

    /// <summary>What a card does after a reaction to its hit, such as a thief's healing.</summary>
    [Fact]
    public void ACardsOwnHealingIsntToldAsTheRivalsPets()
    {
        var battle = BeginBattle();
        ReceiveDamageDA heal = new(0, DamageData.Heal(EDamageSourceType.TakeMoney, 30, casterIndex: 0));
        // The heal follows the pets' counter-hit, which is the place where it could be taken for a
        // part of their reaction.
        List<DisplayActionBase> actions = [.. HitThePets(battle.dataModel), heal];
        // Skips the played card, which HitThePets puts first.
        foreach (var action in actions.Skip(1)) action.ExcuteOutside(battle.dataModel);
        var rows = BattleHistoryPage.Read(battle, turnPlayer: 0, actions);
        // Three rows are due: the card, the pets without a card, and the card again for its
        // healing.
        Assert.Equal([ToyBomb, null, ToyBomb], rows.Select(static row => row.use_card?.cardBaseExcel?.id));
        Assert.Null(rows[^1].triggerBuff);
    }

    /// <summary>Changes a Missile Base of level 2 that belongs to the first player.</summary>
    private static ReconstructWonderDA Change(BattleModel model, EWonderType type, int level, int owner = 0)
    {
        // Whatever the seeded map holds, the first wonder is brought to a known state, so that the
        // told change depends on the arguments alone. The action is returned without having run.
        var wonder = model.mapData.runtimeWonderObjects.Values.First();
        wonder.SetWonder(EWonderType.MissileBase, skinId: null);
        wonder.ownRace = 0;
        wonder.level = 2;
        return new(0, wonder.index, owner, type, level, "");
    }

    /// <summary>
    /// The first player must own a Toy Bomb in the battle that BeginBattle makes, as a missing card
    /// isn't checked for here.
    /// </summary>
    private static PlayCardDA Play(BattleModel model) => new(new() { casterIndex = 0 }, model.players[0].GetPlayerCardByID(ToyBomb)!);

    /// <summary>
    /// The card goes to the first player. With giver 1 the gain is told, with -1 the expected text
    /// leaves it out.
    /// </summary>
    private static GainOneCardDA Gain(int card, int giver = 1) =>
        new(0, card, cardLevel: 1, ECardGetType.DicewrightActiveSkill, targetIndex: giver, canGetMoreCards: false, closeAnimation: true);

    /// <summary>
    /// The list holds only the card and its hit. The pets strike back while the hit runs: param1 of
    /// 50 turns 80 lost life into 40 for the first player.
    /// </summary>
    private static List<DisplayActionBase> HitThePets(BattleModel model)
    {
        model.players[0].buffCarrier.AddPlayerPassiveBuff(new GodDemonBuff(1, 3, default, 0));
        model.players[1].buffCarrier.AddPlayerPassiveBuff(new Pipkin_PassiveBuff(new() { cardID = LoyalPets, param1 = 50 }));
        return [Play(model), new ReceiveDamageDA(1, new(EDamageSourceType.Missile) { originValue = 80, casterIndex = 0, canBeAmplifie = false })];
    }

    /// <summary>Also those that groups of actions hold: wolves, guards, missiles of wonders.</summary>
    [Fact]
    public void EveryHitAndHealIsToldWithItsCause()
    {
        for (var seed = 0; seed < 60; seed++)
        {
            var battle = RandomBattle.Play(seed, new RandomSetup(Players: 2).Make, static _ => { });
            var past = battle.dataModel.allPastDA;
            // Compares by reference, so an action counts as a part only if it is the very object
            // that another action holds.
            HashSet<DisplayActionBase> parts = new(past.SelectMany(static action => action.subActions), ReferenceEqualityComparer.Instance);
            // Parts are held back from Read, which has to find them inside their groups by itself.
            var told = BattleHistoryPage.Read(battle, turnPlayer: 0, past.Where(action => !parts.Contains(action))).FindAll(static row => row.damage != null);
            Assert.DoesNotContain(told, static row => row.DAname == "");
            // Hits that took or gave nothing and those with the source UseCard are left out; the
            // damage of the others must turn up in some row.
            Assert.Empty(past.OfType<ReceiveDamageDA>().Where(static hit => hit is { realDamage: not 0, damage.damageSource: not EDamageSourceType.UseCard })
                .Select(static hit => hit.finalDamage).Except(told.Select(static row => row.damage)));
        }
    }

    private static HeadlessBattleController BeginBattle()
    {
        var battle = new HeadlessBattleController();
        // The setup is made inside the seeded call as well, so that players, cards and map are the
        // same in each run.
        RandomGenerator.RunWith(new SeededRandom(1), () => battle.StartWithoutAnswers(new RandomSetup(Players: 2).Make()));
        return battle;
    }

    private SingleHistroyItem Entry(BattleHistory row)
    {
        // The text is read from an instance of the item's template, so it is what SetData really
        // shows.
        var entry = StaticDataGetter.Templates.Instantiate(nameof(SingleHistroyItem), Manager.Transform)!.GetComponent<SingleHistroyItem>()!;
        entry.SetData(row);
        return entry;
    }
}
