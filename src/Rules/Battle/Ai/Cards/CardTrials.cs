namespace ZarnGame;

/// <summary>Plays combinations of cards on copies of the battle, with every possible input, and scores the resulting positions.</summary>
public sealed partial class CardTrials(AbstractAIDecisionMakerFunctions mind, BattleInputExecutorBase seat)
{
    private const int OtherDraws = 4;

    private readonly DecisionTaste m_taste = new(mind.AIPlayer);
    private readonly BattleModel m_model = seat.controller.dataModel;
    private readonly int m_ownIndex = seat.ownPlayer.playerIndex;
    private ModelPoint? m_now;
    private BattleModel? m_start;

    /// <summary>The position that is thought about. The battle itself may go on while the trials rest.</summary>
    private BattleModel Start => m_start ??= m_model.CopyAsSeenBy(m_ownIndex);

    /// <summary>The score of the current position.</summary>
    private ModelPoint Now
    {
        get
        {
            if (m_now != null) return m_now;
            mind.GetNowPointForSelfAndEnemy(Start);
            return m_now = new(mind.selfPoint, mind.enemyPoint, mind.selfDieChance, mind.enemyDieChance)
            {
                OwnTraps = OwnTraps.Find(m_model, m_model.getCurrentPlayer()!),
                OwnLife = m_model.players[m_ownIndex].currentLife,
                EnemyLife = AbstractAIDecisionMakerFunctions.LifeOfEnemies(m_model, m_ownIndex),
            };
        }
    }

    public async Task ValueCardsAndPairs(List<DecisionResult> results, List<List<AbstractZarnCardBase>> cards)
    {
        await ValueCombinations(results, cards);
        await CombineDecisionToGetBestCombo(results);
    }

    /// <summary>Adds one result for each combination, an empty one where nothing is gained.</summary>
    public async Task ValueCombinations(List<DecisionResult> results, List<List<AbstractZarnCardBase>> combinations)
    {
        foreach (var combination in combinations)
        {
            var result = new DecisionResult();
            results.Add(result);
            await GetMaxValueDecisionFromCombination(result, combination);
        }
    }

    private async Task GetMaxValueDecisionFromCombination(DecisionResult result, List<AbstractZarnCardBase> combination)
    {
        var positive = new List<DecisionResult>();
        await mind.GetPositiveDecisions(await PlayInEveryWay(combination), Now, seat, positive);
        if (positive.Count > 0) result.AbsorbData(m_taste.GetBestWay(positive));
    }

    /// <summary>The best way to use a card, whether it gains anything or not.</summary>
    public async Task<DecisionResult> FindBestUse(AbstractZarnCardBase card)
    {
        var all = new List<DecisionResult>();
        await mind.Weigh(await PlayInEveryWay([card]), Now, seat, all.Add);
        return m_taste.GetBestWay(all);
    }

    private async Task<List<DecisionProgressData>> PlayInEveryWay(List<AbstractZarnCardBase> combination)
    {
        var finished = new List<DecisionProgressData>();
        var open = new Queue<DecisionProgressData>([new() { battleModel = Start }]);
        while (open.TryDequeue(out var path))
        {
            if (path.nextCheckIndex == combination.Count)
            {
                finished.Add(path);
                continue;
            }
            PlayNext(path, combination[path.nextCheckIndex]).ForEach(open.Enqueue);
            await mind.Rest();
        }
        return finished;
    }

    /// <summary>The position after each way to play the card.</summary>
    private List<DecisionProgressData> PlayNext(DecisionProgressData path, AbstractZarnCardBase card) => FindInputs(path.battleModel, card).ConvertAll(input =>
    {
        var model = CopyOf(path.battleModel);
        card.PreExecuteAtModel(model, input);
        List<AbstractZarnCardBase> cards = [.. path.usedCard, card];
        List<UsingCardInput> inputs = [.. path.culmulateInput, input];
        return new DecisionProgressData
        {
            battleModel = model, nextCheckIndex = path.nextCheckIndex + 1, culmulateInput = inputs, usedCard = cards,
            OtherOutcomes = PlayWithOtherDraws(cards, inputs),
        };
    });

    /// <summary>Plays the same cards again with other draws if they leave something to chance. One lucky draw would make any gamble look good.</summary>
    private List<DecisionProgressData> PlayWithOtherDraws(List<AbstractZarnCardBase> cards, List<UsingCardInput> inputs)
    {
        var outcomes = new List<DecisionProgressData>();
        if (!cards.Exists(static card => card.getRandomRequireCount() > 0)) return outcomes;
        for (var i = 0; i < OtherDraws; i++)
        {
            var model = CopyOf(Start);
            if (PlayAll(cards, inputs, model)) outcomes.Add(new() { battleModel = model, usedCard = cards });
        }
        return outcomes;
    }

    /// <summary>Most trials touch little of the battle.</summary>
    private BattleModel CopyOf(BattleModel model)
    {
        mind.copyTime++;
        return model.CopyLazily();
    }

    private List<UsingCardInput> FindInputs(BattleModel model, AbstractZarnCardBase card)
    {
        var inputs = new List<UsingCardInput>();
        // Earlier cards of the combination may have moved the caster.
        if (model.players[m_ownIndex] is not { currentSlot: { } standing } caster || card.IsUsedUp(model)) return inputs;
        var targetType = card.GetTargetType();
        var aimsAtWonder = targetType.IsWonder();
        List<MapGridSlot> slots = aimsAtWonder
            ? [standing]
            : MapDistanceComputer.GetAllowPosition(model.mapData, standing.GetCoordinate(), caster.currentDirection, card.GetDistance());
        foreach (var slot in slots)
            foreach (var target in TargetsOn(slot, targetType, model))
            {
                var input = new UsingCardInput
                {
                    controlIndex = IndexOf(card, caster), casterIndex = m_ownIndex, isFromDeck = card.isFromDeck, cardId = card.cardBaseExcel!.id,
                    targetSlot = slot.GetCoordinate(), targetPlayerIndex = target,
                };
                if (aimsAtWonder || MapTargetCompter.isViableTarget(model, input, targetType).IsGeneralSuccsess())
                    inputs.AddRange(card.GetAllPossibleInput(model, input));
            }
        return inputs;
    }

    /// <summary>Everybody on the slot for a card that aims at players; otherwise the first of them, or -1.</summary>
    private static IEnumerable<int> TargetsOn(MapGridSlot slot, EBattleTargetType targetType, BattleModel model) => targetType.IsPlayer()
        ? slot.GetPlayersOnSlot(model).Select(static player => player.playerIndex)
        : [slot.GetPlayerOnSlot(model)?.playerIndex ?? -1];

    /// <summary>A skill has no hand index, so its input carries the index of any of the player's cards.</summary>
    private static int IndexOf(AbstractZarnCardBase card, PlayerBase caster) =>
        CharacterActiveSkillCardBase.IsActiveSkillAndUsedFromDeck(card) ? caster.cardControl.allCards.Keys.FirstOrDefault() : card.controlIndex;

    /// <summary>Adds a result for each pair of decisions that both gain something on their own.</summary>
    private async Task CombineDecisionToGetBestCombo(List<DecisionResult> results) =>
        await mind.GetPositiveDecisions(await GetResultForCombineUsage(GenerateComboProgressData(results)), Now, seat, results);

    private List<DecisionProgressData> GenerateComboProgressData(List<DecisionResult> results)
    {
        var useful = results.FindAll(static result => result.PointOffset != 0);
        return
        [
            .. from first in useful
               from second in useful
               where first != second
               select new DecisionProgressData
               {
                   battleModel = Start, culmulateInput = [.. first.ListOfActions, .. second.ListOfActions],
                   usedCard = [.. first.usedCard, .. second.usedCard],
               },
        ];
    }

    /// <returns>The pairs that can be paid and whose second card still does something after the first.</returns>
    private async Task<List<DecisionProgressData>> GetResultForCombineUsage(List<DecisionProgressData> pairs)
    {
        var finished = new List<DecisionProgressData>();
        foreach (var pair in pairs)
        {
            if (!HasEnoughManaToExecuteCombo(pair.usedCard, Start.getCurrentPlayer()!.currentMana)) continue;
            var model = CopyOf(Start);
            if (PlayAll(pair.usedCard, pair.culmulateInput, model))
                finished.Add(new()
                {
                    battleModel = model, culmulateInput = pair.culmulateInput, usedCard = pair.usedCard,
                    OtherOutcomes = PlayWithOtherDraws(pair.usedCard, pair.culmulateInput),
                });
            await mind.Rest();
        }
        return finished;
    }

    private bool HasEnoughManaToExecuteCombo(List<AbstractZarnCardBase> cards, int mana) => cards.Sum(mind.GetManaCost) <= mana;

    private static bool PlayAll(List<AbstractZarnCardBase> cards, List<UsingCardInput> inputs, BattleModel model)
    {
        foreach (var (card, input) in cards.Zip(inputs))
        {
            if (!card.checkUsing(FakeBattleController.For(model), input).IsGeneralSuccsess() || card.WouldDoNothing(model, input)) return false;
            card.PreExecuteAtModel(model, input);
        }
        return true;
    }
}
