namespace ZarnGame;

// The expected value of a position after the next throw, averaged over all dice results.
public abstract partial class AbstractAIDecisionMakerFunctions
{
    /// <summary>If the own player can land on at most this many slots, the enemy's move is tried after each of them.</summary>
    private const int FewEndingSlots = 2;
    private const float HelplessEnemyFactor = 1.1f;

    /// <summary>What the walks of the last expectation do to others, on average: the points, which its value includes.</summary>
    private float m_gainAtOthers;
    /// <summary>Likewise, the enemies killed.</summary>
    private float m_kills;

    public static List<int> PossibleMoves(PlayerBase player)
    {
        if (player.diceBuffQueue.TryPeek(out var diceBuff)) return [diceBuff.StepsOf(player)];
        var dice = player.BuffsToRead.GetTotalDiceCount();
        return [.. Enumerable.Range(dice, dice * (GameDefinitions.Instance.BATTLE_DICE_MAXVALUE - 1) + 1)];
    }

    public void SetSelfPoint(float value, float dieChance)
    {
        selfPoint = value;
        selfDieChance = dieChance;
    }

    public void SetEnemyPoint(float value, float dieChance)
    {
        enemyPoint = value;
        enemyDieChance = dieChance;
    }

    /// <summary>Scores the model for both sides, each the sum of its players: the current player and their allies, and everybody else.</summary>
    public void GetNowPointForSelfAndEnemy(BattleModel model)
    {
        var self = model.getCurrentPlayer()!;
        var selfMoves = PossibleMoves(self);
        var endingSlots = new HashSet<MapSlotCoordinate>();
        var lastEnd = ExpectationPointNextMove([model], self.playerIndex, selfMoves, SetSelfPoint, endingSlots);
        List<BattleModel> starts = [model];
        if (endingSlots.Count <= FewEndingSlots)
        {
            starts = selfMoves.Count == 1 ? [lastEnd] : selfMoves.ConvertAll(steps => AfterWalk(model, self.playerIndex, steps));
            // Who moves after the player has already lost what the player's stop costs.
            SetSelfPoint(selfPoint - m_gainAtOthers, selfDieChance);
            m_kills = 0;
        }
        SetEnemyPoint(0, m_kills);
        foreach (var other in model.players)
        {
            if (other == self || other.currentSlot == null) continue;
            ExpectationPointNextMove(
                starts, other.playerIndex, PossibleMoves(other),
                other.IsAllyOf(self) ? AddAlly : other.BuffsToRead.CheckAbleToControlChar() ? AddEnemy : AddHelplessEnemy);
        }

        void AddAlly(float value, float dieChance) => SetSelfPoint(selfPoint + value, selfDieChance + dieChance);

        void AddHelplessEnemy(float value, float dieChance) => AddEnemy(value * HelplessEnemyFactor, dieChance);

        void AddEnemy(float value, float dieChance) => SetEnemyPoint(enemyPoint + value, enemyDieChance + dieChance);
    }

    /// <param name="starts">The positions from which the player may walk, all equally likely.</param>
    /// <param name="checkID">The player whose value is computed.</param>
    /// <param name="possibleMoves">The dice results, in ascending order.</param>
    /// <param name="callback">Receives the mean value and the chance to die.</param>
    /// <param name="allEndingSlots">Receives the slots where the player can land.</param>
    /// <returns>The position after the last walk.</returns>
    public BattleModel ExpectationPointNextMove(
        List<BattleModel> starts, int checkID, List<int> possibleMoves, Action<float, float> callback, HashSet<MapSlotCoordinate>? allEndingSlots = null)
    {
        float value = 0, deaths = 0;
        m_gainAtOthers = m_kills = 0;
        var share = 1f / starts.Count;
        var end = starts[0];
        var values = new float[possibleMoves.Count * starts.Count];
        for (var start = 0; start < starts.Count; start++)
        {
            var walks = new ImaginaryWalks(starts[start], checkID, longest: possibleMoves[^1]);
            for (var i = 0; i < possibleMoves.Count; i++)
            {
                end = walks.After(possibleMoves[i]);
                values[i * starts.Count + start] = ValueOf(starts[start], end, checkID, ref deaths, share) * share;
                if (end.players[checkID].currentSlot is { } slot) allEndingSlots?.Add(slot.GetCoordinate());
            }
        }
        // Always in this order, because floats depend on it.
        foreach (var part in values) value += part;
        copyTime += values.Length;
        m_gainAtOthers /= possibleMoves.Count;
        m_kills /= possibleMoves.Count;
        callback(value / possibleMoves.Count + m_gainAtOthers, deaths / possibleMoves.Count);
        return end;
    }

    private float ValueOf(BattleModel start, BattleModel end, int playerIndex, ref float deaths, float share)
    {
        var dies = false;
        var walker = end.players[playerIndex];
        var value = GetNowValue(end, walker, ref dies);
        if (dies) deaths += share;
        if (walker.currentSlot?.SlotEffect is MapSlotEffect_Wonder || HurtsOthers(start, end, walker)) AddGainAtOthers(start, end, walker, share);
        return value;
    }

    /// <summary>By a car that runs into them, or a bomb that goes off beside them.</summary>
    private static bool HurtsOthers(BattleModel start, BattleModel end, PlayerBase walker)
    {
        foreach (var other in end.players)
            if (other != walker && other.currentLife != start.players[other.playerIndex].currentLife) return true;
        return false;
    }

    /// <summary>A wonder also acts for all its owners, whoever stops there.</summary>
    private void AddGainAtOthers(BattleModel start, BattleModel end, PlayerBase walker, float share)
    {
        foreach (var other in end.players)
        {
            var before = start.players[other.playerIndex];
            if (other == walker || before.currentSlot == null) continue;
            bool dies = false, wasDead = false;
            var change = GetNowValue(end, other, ref dies) - GetNowValue(start, before, ref wasDead);
            m_gainAtOthers += (other.IsAllyOf(walker) ? change : -change) * share;
            if (dies && !wasDead && !other.IsAllyOf(walker)) m_kills += share;
        }
    }

    private static BattleModel AfterWalk(BattleModel model, int playerIndex, int steps)
    {
        var end = model.CopyLazily();
        ImaginaryWalk.Move(end, end.players[playerIndex], steps);
        return end;
    }

    public static void ImaginaryModelUpdateAsIfPlayerMove(BattleModel model, PlayerBase player, int steps) => ImaginaryWalk.Move(model, player, steps);

    public static void ImaginaryModelUpdateAsIfPlayerStay(BattleModel model, PlayerBase player) => ImaginaryWalk.Stay(model, player);

    /// <summary>Every facing with the highest value for self.</summary>
    public void ChooseMaxValueDirectionForSelf(BattleModel model, List<EDirection> choices, List<EDirection> finalChoice) =>
        ChooseDirections(model, choices, finalChoice, static copy => copy.getCurrentPlayer()!, () => selfPoint);

    /// <summary>Every facing with the lowest value for the enemy.</summary>
    public void ChooseMinValueDirectionForEnemy(BattleModel model, List<EDirection> choices, List<EDirection> finalChoice) =>
        ChooseDirections(model, choices, finalChoice, static copy => copy.GetNextPlayer(copy.currentPlayerIndex), () => -enemyPoint);

    private void ChooseDirections(
        BattleModel model, List<EDirection> choices, List<EDirection> finalChoice, Func<BattleModel, PlayerBase> walker, Func<float> worth)
    {
        var best = float.MinValue;
        foreach (var direction in choices)
        {
            var copy = Copy(model);
            walker(copy).currentDirection = direction;
            GetNowPointForSelfAndEnemy(copy);
            var value = worth();
            if (value < best) continue;
            if (value > best) finalChoice.Clear();
            best = value;
            finalChoice.Add(direction);
        }
    }
}
