namespace ZarnGame;

// Filters the tried card uses down to those that gain something.
public abstract partial class AbstractAIDecisionMakerFunctions
{
    /// <summary>
    /// The share of their life that a player may risk in their own traps for a card that isn't chosen for its gain, beyond what an enemy risks there.
    /// </summary>
    private const float MostLifeForATrap = 0.05f;
    private const int DrawsOfAGamble = 5;

    /// <summary>Adds a result for each path that gains something.</summary>
    internal Task GetPositiveDecisions(
        List<DecisionProgressData> paths, ModelPoint now, BattleInputExecutorBase battleInputClass, List<DecisionResult> results) =>
        Weigh(paths.FindAll(path => IsSensible(path, now)), now, battleInputClass, result =>
        {
            if (IsGain(result)) results.Add(result);
        });

    /// <summary>Whether it gains points, or chances to kill or survive, over the position as it is.</summary>
    internal static bool IsGain(DecisionResult result) =>
        (result.OwnRisk <= 0 || result.IsLastBlow) && (result.PointOffset > 0 || result.DieChanceOffset > 0 || result.Kills > 0);

    /// <summary>A blow that leaves nobody of the own side wins nothing, whoever else it hits, and nobody digs their own grave.</summary>
    internal static bool IsSensible(DecisionProgressData path, ModelPoint now)
    {
        return IsSensible(path) && path.OtherOutcomes.TrueForAll(IsSensible);

        bool IsSensible(DecisionProgressData after) =>
            IsSurvived(after.battleModel) && (IsWon(after.battleModel) || after.Danger.Deadly <= now.OwnTraps.Deadly);
    }

    /// <summary>Whether the player is no likelier to die by their own doing if they use the card, or ends the battle with it.</summary>
    public bool IsSafe(BattleModel model, AbstractZarnCardBase card, UsingCardInput input)
    {
        // What falls anywhere has to be safe wherever it falls.
        var draws = card.getRandomRequireCount() > 0 ? DrawsOfAGamble : 1;
        for (var i = 0; i < draws; i++)
            if (!IsSafeThisTime(model, card, input)) return false;
        return true;
    }

    private bool IsSafeThisTime(BattleModel model, AbstractZarnCardBase card, UsingCardInput input)
    {
        GetNowPointForSelfAndEnemy(model);
        var riskNow = selfDieChance;
        var after = model.CopyAsSeenBy(input.casterIndex);
        card.PreExecuteAtModel(after, input);
        if (!IsSurvived(after)) return false;
        if (IsWon(after)) return true;
        OwnTraps.Danger dangerNow = OwnTrapsOf(model), danger = OwnTrapsOf(after);
        if (danger.Deadly > dangerNow.Deadly) return false;
        var player = model.getCurrentPlayer()!;
        var costToEnemies = OwnTraps.CostToEnemies(after, player) - OwnTraps.CostToEnemies(model, player);
        if (danger.LostLife - dangerNow.LostLife - costToEnemies > MostLifeForATrap * player.currentLife) return false;
        GetNowPointForSelfAndEnemy(after);
        return selfDieChance <= riskNow;
    }

    private static OwnTraps.Danger OwnTrapsOf(BattleModel model) => OwnTraps.Find(model, model.getCurrentPlayer()!);

    private static bool IsWon(BattleModel model) => model.getEnemyPlayer(model.currentPlayerIndex).TrueForAll(static enemy => enemy.currentLife <= 0);

    private static bool IsSurvived(BattleModel model)
    {
        var self = model.getCurrentPlayer()!;
        return model.players.Exists(player => player.currentSlot != null && player.currentLife > 0 && (player == self || player.IsAllyOf(self)));
    }

    internal async Task Weigh(List<DecisionProgressData> paths, ModelPoint now, BattleInputExecutorBase battleInputClass, Action<DecisionResult> take)
    {
        foreach (var path in paths)
        {
            take(WeighAllOutcomes(path, now, battleInputClass.ownPlayer.playerIndex));
            await Rest();
        }
    }

    /// <summary>The mean of all outcomes, less its standard error: among many gambles the best-looking one is mostly the luckiest.</summary>
    private DecisionResult WeighAllOutcomes(DecisionProgressData path, ModelPoint now, int ownIndex)
    {
        var result = Weigh(path, now, ownIndex);
        if (path.OtherOutcomes.Count == 0) return result;
        List<DecisionResult> all = [result, .. path.OtherOutcomes.Select(other => Weigh(other, now, ownIndex))];
        var mean = all.Average(static one => one.PointOffset);
        var variance = all.Average(one => (one.PointOffset - mean) * (one.PointOffset - mean));
        result.PointOffset = mean - MathF.Sqrt(variance / (all.Count - 1));
        result.DieChanceOffset = all.Average(static one => one.DieChanceOffset);
        result.OwnRisk = all.Average(static one => one.OwnRisk);
        result.Kills = all.Min(static one => one.Kills);
        result.IsLastBlow = all.TrueForAll(static one => one.IsLastBlow);
        return result;
    }

    private DecisionResult Weigh(DecisionProgressData path, ModelPoint now, int ownIndex)
    {
        GetNowPointForSelfAndEnemy(path.battleModel);
        float self = selfPoint - now.selfPoint, enemy = enemyPoint - now.enemyPoint;
        float gain = Math.Max(self, 0) + Math.Max(-enemy, 0), loss = Math.Min(self, 0) + Math.Min(-enemy, 0);
        var cost = path.usedCard.Sum(GetManaCost);
        var adjuster = path.usedCard.Count == 0 ? 1 : GetActiveSkillPointAdjuster(path.usedCard[^1], path.battleModel, AIPlayer.aiUsingCardType);
        return new DecisionResult
        {
            PointOffset = (gain * AIPlayer.AggresiveRatio + loss * AIPlayer.DefensiveRatio) / adjuster
                - (path.Danger.LostLife - now.OwnTraps.LostLife) * GameDefinitions.Instance.VALUE_HEALTH_RATIO
                + GetWorthOfTrade(path.battleModel, now, ownIndex, cost),
            DieChanceOffset = (enemyDieChance - now.enemyDieChance) * AIPlayer.AggresiveRatio
                + (now.selfDieChance - selfDieChance) * AIPlayer.DefensiveRatio,
            OwnRisk = selfDieChance - now.selfDieChance,
            IsLastBlow = IsWon(path.battleModel),
            Kills = path.battleModel.getEnemyPlayer(ownIndex).Count(static enemy => enemy.currentLife <= 0),
            DecisionCost = cost,
            manaPreserve = GetManaPreserve(ownIndex + path.battleModel.turnCount + 2),
            ListOfActions = path.culmulateInput,
            usedCard = path.usedCard,
        };
    }

    /// <summary>
    /// Who has more life can afford to lose as much as the enemy does, and who has less can't: the greater the lead, the more of that loss counts back.
    /// Character changes nothing about an even trade, and it has to be worth its mana.
    /// </summary>
    private float GetWorthOfTrade(BattleModel after, ModelPoint now, int ownIndex, int cost)
    {
        if (!new DecisionTaste(AIPlayer).SeesPlans) return 0;
        var traded = Math.Min(now.OwnLife - after.players[ownIndex].currentLife, now.EnemyLife - LifeOfEnemies(after, ownIndex));
        if (traded <= 0) return 0;
        var lead = now.OwnLife > now.EnemyLife ? 1 - (float)now.EnemyLife / now.OwnLife : (float)now.OwnLife / now.EnemyLife - 1;
        return traded * GameDefinitions.Instance.VALUE_HEALTH_RATIO * ((lead + 1) * AIPlayer.DefensiveRatio - AIPlayer.AggresiveRatio)
            - cost * PositionTerms.PointsPerMana;
    }

    internal static int LifeOfEnemies(BattleModel model, int ownIndex)
    {
        var most = 0;
        foreach (var enemy in model.getEnemyPlayer(ownIndex)) most = Math.Max(most, enemy.currentLife);
        return most;
    }
}
