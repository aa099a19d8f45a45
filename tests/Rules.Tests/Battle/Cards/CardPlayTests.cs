/*
 * Plays random battles and, at some of their pauses, tries the cards that may be played at that
 * moment. AtPauses runs the battles, picks the cards, aims them and collects faults, while a test
 * passes in what to do with a card. It hands over the battle's live model, so a test has to work
 * on copies or it would change the rest of the battle. Two tests compare object graphs before and
 * after, leaving out the members in NotUndone.
 */
namespace ZarnGame;

/// <summary>Plays every card and skill in the middle of random battles, on copies of them.</summary>
public class CardPlayTests
{
    /// <summary>What undoing may leave different: marks, logs and counters that the next use sets anew.</summary>
    private static readonly string[] NotUndone =
    [
        nameof(NPCBase.hasRemoved), "nextNPCID", "m_walks", "m_searches", "counter", "logger", nameof(BattleModel.allPastDA), nameof(BattleModel.pastDAQueue),
        "lastDA", "mTurnTimeData", nameof(BattleModel.modelState),
        "used_Handcard_count", "used_SlotDeckCard_count", "used_missile_count",
    ];

    /// <summary>Calls the action with every card that may be played now, aimed somewhere.</summary>
    private static void AtPauses(int seeds, Action<BattleModel, AbstractZarnCardBase, UsingCardInput> act)
    {
        ShippedContent.Load();
        var faults = new SortedDictionary<string, string>(StringComparer.Ordinal);
        // Leaves out rows whose function has no card class, character cards, and cards without any
        // level row.
        var cards = BaseCardExcelManager.Instance.GetList().FindAll(static row =>
            CardDataParser.Instance.GetCardClassByName(row.cardFunctionID) is not (null or CharacterCard)
            && CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(row.id) != null);
        for (var seed = 0; seed < seeds; seed++)
        {
            // Seeded like the battle, so a fault reported for a seed can be repeated.
            var random = new SeededRandom(seed);
            RandomBattle.Play(seed, new RandomSetup { FavoursForks = true }.Make, battle =>
            {
                // About one pause in eight is used, as trying the whole list of cards at each
                // would take long.
                if (battle.dataModel.modelState != EBattleModelState.AcceptInputAction || random.Next(8) != 0) return;
                foreach (var row in cards)
                {
                    var model = battle.dataModel;
                    var card = model.GetCardDataByID(row.id, 1);
                    // A new skill card has to be made usable, or checkUsing could refuse it and
                    // the skill would go untested.
                    if (card is CharacterActiveSkillCardBase skill) skill.IsSkillUsable = true;
                    var input = RandomSeat.Aim(new UsingCardInput { cardId = row.id }, model, model.currentPlayerIndex, random);
                    input.randomValues = [random.NextDouble(), random.NextDouble(), random.NextDouble(), random.NextDouble()];
                    if (!card.checkUsing(FakeBattleController.For(model), input).IsGeneralSuccsess()) continue;
                    // A fault doesn't stop the run. The first one for each card function is kept,
                    // so one run reports them all together.
                    try { act(model, card, input); }
                    catch (Exception fault) { faults.TryAdd(row.cardFunctionID, $"{row.cardFunctionID} in battle {seed}: {fault}"); }
                }
            });
        }
        Assert.True(faults.Count == 0, string.Join("\n\n", faults.Values));
    }

    [Fact]
    public void AMagnetIsValuedOnAForkBeforeItsRandomValuesAreDrawn()
    {
        BattleModel? firstTurn = null;
        RandomBattle.Play(seed: 0, new RandomSetup(Board: 201, Players: 2).Make, battle =>
        {
            // Keeps a copy of the first pause; the battle then plays on without affecting it.
            if (battle.dataModel.modelState == EBattleModelState.AcceptInputAction) firstTurn ??= battle.dataModel.CopyForAI();
        });
        var model = firstTurn!;
        var caster = model.currentPlayerIndex;
        // A slot with more than two neighbours is a fork. The caster is put there, so that the way
        // to him is a matter of chance.
        var fork = model.mapData.GetAllSlots().First(static slot => slot.neighborSlot.Count() > 2);
        new TeleportToPosDA(caster, fork.x, fork.y, EDirection.Right, isSkill: false, shouldShowDest: false, "", showSecondEffect: false, false)
            .ExcuteOutside(model);
        var id = BaseCardExcelManager.Instance.GetList().First(static row => row.cardFunctionID == nameof(MagnetCard)).id;

        // The input has no random values, as when an AI weighs a card before playing it. With two
        // players, 1 - caster is the enemy.
        model.GetCardDataByID(id, 1).PreExecuteAtModel(model, new UsingCardInput { cardId = id, casterIndex = caster, targetPlayerIndex = 1 - caster });

        Assert.Same(fork, model.players[1 - caster].currentSlot);
    }

    [Fact]
    public void TakingACardBackRestoresTheBattle() => AtPauses(6, (model, card, input) =>
    {
        // Both sides of the comparison are copies, so what copying itself changes can't show up as
        // a difference.
        var (before, played) = (model.CopyForAI(), model.CopyForAI());
        var actions = card.useThisCard(played, input);
        foreach (var action in actions) action.ExcuteOutside(played);
        // Undone from last to first, because a later action may rest on what an earlier one has
        // changed.
        foreach (var action in Enumerable.Reverse(actions)) action.UndoOutside(played);
        Assert.Null(GraphDifference.Find(before, played, NotUndone));
    });

    [Fact]
    public void AnAiValuesEveryCardWithoutTouchingTheBattle() => AtPauses(6, (model, card, input) =>
    {
        var before = model.CopyForAI();
        // They are drawn when a card is played.
        input.randomValues = [];
        // A choice is valued on a copy of its own, so one can't influence the next. What the
        // comparison would find is a write that reaches the live model.
        foreach (var choice in card.GetAllPossibleInput(model, input)) card.PreExecuteAtModel(model.CopyForAI(), choice);
        Assert.Null(GraphDifference.Find(before, model.CopyForAI(), NotUndone));
    });
}
