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
        ExpectationPointNextMove(model, self.playerIndex, selfMoves, SetSelfPoint, endingSlots, calPrePlayerIndex: -1, []);
        var moverBefore = endingSlots.Count <= FewEndingSlots ? self.playerIndex : -1;
        // Who moves after the player has already lost what the player's stop costs.
        if (moverBefore >= 0) SetSelfPoint(selfPoint - m_gainAtOthers, selfDieChance);
        SetEnemyPoint(0, moverBefore >= 0 ? 0 : m_kills);
        foreach (var other in model.players)
        {
            if (other == self || other.currentSlot == null) continue;
            ExpectationPointNextMove(
                model, other.playerIndex, PossibleMoves(other),
                other.IsAllyOf(self) ? AddAlly : other.BuffsToRead.CheckAbleToControlChar() ? AddEnemy : AddHelplessEnemy,
                endingSlots, moverBefore, selfMoves);
        }

        void AddAlly(float value, float dieChance) => SetSelfPoint(selfPoint + value, selfDieChance + dieChance);

        void AddHelplessEnemy(float value, float dieChance) => AddEnemy(value * HelplessEnemyFactor, dieChance);

        void AddEnemy(float value, float dieChance) => SetEnemyPoint(enemyPoint + value, enemyDieChance + dieChance);
    }

    /// <param name="checkID">The player whose value is computed.</param>
    /// <param name="possibleMoves">The dice results, in ascending order.</param>
    /// <param name="callback">Receives the mean value and the chance to die.</param>
    /// <param name="allEndingSlots">Receives the slots where the player can land, if nobody moves before.</param>
    /// <param name="calPrePlayerIndex">The player who moves first; negative for none.</param>
    public void ExpectationPointNextMove(
        BattleModel model, int checkID, List<int> possibleMoves, Action<float, float> callback,
        HashSet<MapSlotCoordinate> allEndingSlots, int calPrePlayerIndex, List<int> possibleOpponentMoves)
    {
        float value = 0, deaths = 0;
        m_gainAtOthers = m_kills = 0;
        if (calPrePlayerIndex < 0)
        {
            var walks = new ImaginaryWalks(model, checkID, longest: possibleMoves[^1]);
            foreach (var steps in possibleMoves)
            {
                var end = walks.After(steps);
                value += ValueOf(model, end, checkID, ref deaths, share: 1);
                if (end.players[checkID].currentSlot is { } slot) allEndingSlots.Add(slot.GetCoordinate());
            }
            copyTime += possibleMoves.Count;
        }
        else
        {
            var share = 1f / possibleOpponentMoves.Count;
            var values = new float[possibleMoves.Count, possibleOpponentMoves.Count];
            for (var earlier = 0; earlier < possibleOpponentMoves.Count; earlier++)
            {
                var copy = model.CopyLazily();
                ImaginaryModelUpdateAsIfPlayerMove(copy, copy.players[calPrePlayerIndex], possibleOpponentMoves[earlier]);
                var walks = new ImaginaryWalks(copy, checkID, longest: possibleMoves[^1]);
                for (var i = 0; i < possibleMoves.Count; i++)
                    values[i, earlier] = ValueOf(copy, walks.After(possibleMoves[i]), checkID, ref deaths, share) * share;
            }
            // Always in this order, because floats depend on it.
            foreach (var part in values) value += part;
            copyTime += values.Length;
        }
        m_gainAtOthers /= possibleMoves.Count;
        m_kills /= possibleMoves.Count;
        callback(value / possibleMoves.Count + m_gainAtOthers, deaths / possibleMoves.Count);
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
