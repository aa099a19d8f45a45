/*
 * Values ordered pairs of hand cards in which the first changes the position to the second's
 * advantage. ValuePreparedCards plays each affordable first card on a copy of Start,
 * FindPreparedInputs picks the aims of the second that profit from it, and AddWay collects the
 * pairs that can be played. AddBestWay then adds at most one result for each ordered pair. Start
 * must stay unchanged, being the yardstick for what the first card altered, so cards are played
 * only on copies.
 */
namespace ZarnGame;

// Pairs in which the first card makes the second worth playing, or possible at all.
public sealed partial class CardTrials
{
    private const string DefenceTag = "defence";

    /// <summary>
    /// Adds the best way to play each pair whose first card brings the mana for the second, lays a bomb that the second sets off, lays a trap on which the
    /// second makes an enemy stop, brings an enemy into the second's reach, or shields the player from the second.
    /// </summary>
    private async Task ValuePreparedCards(List<DecisionResult> results)
    {
        var player = Start.players[m_ownIndex];
        var hand = CardCombinations.OfOneCard(CardCombinations.GetCandidates(player, onlyAffordable: false)).ConvertAll(static one => one[0]);
        var pushes = new List<ForcedStop>();
        foreach (var card in hand.Where(ForcedStop.MayForce))
        {
            // Each input needs its own copy because ForcedStop.Of plays the card on it. The stops
            // depend on Start alone, so one search serves all pairs.
            foreach (var input in FindInputs(Start, card)) pushes.AddRange(ForcedStop.Of(card, input, Start, CopyOf(Start)));
            await mind.Rest();
        }
        foreach (var first in hand)
        {
            if (mind.GetManaCost(first) > player.currentMana) continue;
            var ways = new Dictionary<AbstractZarnCardBase, List<DecisionProgressData>>();
            foreach (var input in FindInputs(Start, first))
            {
                var after = CopyOf(Start);
                first.PreExecuteAtModel(after, input);
                foreach (var second in hand)
                    if (second != first)
                        foreach (var aim in FindPreparedInputs(first, input, after, second, pushes)) AddWay(ways, first, input, after, second, aim);
                await mind.Rest();
            }
            foreach (var (second, paths) in ways) await AddBestWay(results, first, second, paths);
        }
    }

    /// <summary>
    /// The first test that fits decides, and later ones aren't tried. With 300 mana in Start and
    /// 450 after the first card, a second that costs 400 gets every input, while one that costs 500
    /// gets none. The last test measures the harm on Start, since the first card's protection could
    /// hide it afterwards.
    /// </summary>
    private List<UsingCardInput> FindPreparedInputs(
        AbstractZarnCardBase first, UsingCardInput input, BattleModel after, AbstractZarnCardBase second, List<ForcedStop> pushes)
    {
        var cost = mind.GetManaCost(second);
        if (cost > after.players[m_ownIndex].currentMana) return [];
        if (cost > Start.players[m_ownIndex].currentMana) return FindInputs(after, second);
        var ontoTraps = pushes.FindAll(push => push.Card == second && push.IsAtNewTrap(Start, after));
        if (ontoTraps.Count > 0) return ontoTraps.ConvertAll(static push => push.Input);
        if (IsBombAtEnemy(after, input.targetSlot)) return FindInputs(after, second).FindAll(aim => aim.targetSlot == input.targetSlot);
        if (second.cardBaseExcel!.DealsDamage && second.GetDistance().rule != EDistanceRule.FullMap && HasMovedAnybody(after))
            return FindInputs(after, second).FindAll(aim => after.getEnemyPlayer(m_ownIndex).Exists(enemy => Hurts(enemy, after, second, aim)));
        return first.cardBaseExcel!.cardTags.Contains(DefenceTag) && second.GetTargetType() == EBattleTargetType.Self
            ? FindInputs(after, second).FindAll(aim => Hurts(Start.players[m_ownIndex], Start, second, aim))
            : [];
    }

    /// <summary>
    /// The caster's own move counts too, as it can also bring an enemy into reach.
    /// </summary>
    private bool HasMovedAnybody(BattleModel after) =>
        after.players.Exists(player => player.currentSlot != null && player.Place != Start.players[player.playerIndex].Place);

    /// <summary>
    /// The slot must hold no NPC in Start, so that only a bomb laid by the first card counts.
    /// </summary>
    private bool IsBombAtEnemy(BattleModel after, MapSlotCoordinate place) =>
        after.mapData.getSlot(place)?.slotNPC is BasicBombNPC { hasRemoved: false } bomb && Start.mapData.getSlot(place)?.slotNPC == null
        && after.getEnemyPlayer(m_ownIndex).Exists(enemy => enemy.currentSlot != null
            && MapDistanceComputer.isViablePosition(after.mapData, place, EDirection.Middle, bomb.distanceStruct, enemy.Place));

    /// <summary>
    /// The player must come from the given model, because their life there is compared with that in
    /// the trial.
    /// </summary>
    private bool Hurts(PlayerBase player, BattleModel model, AbstractZarnCardBase card, UsingCardInput input)
    {
        var trial = CopyOf(model);
        card.PreExecuteAtModel(trial, input);
        return trial.players[player.playerIndex].currentLife < player.currentLife;
    }

    private void AddWay(
        Dictionary<AbstractZarnCardBase, List<DecisionProgressData>> ways, AbstractZarnCardBase first, UsingCardInput input, BattleModel after,
        AbstractZarnCardBase second, UsingCardInput aim)
    {
        if (!second.checkUsing(FakeBattleController.For(after), aim).IsGeneralSuccsess()) return;
        var end = CopyOf(after);
        second.PreExecuteAtModel(end, aim);
        List<AbstractZarnCardBase> cards = [first, second];
        List<UsingCardInput> inputs = [input, aim];
        if (!ways.TryGetValue(second, out var paths)) ways.Add(second, paths = []);
        // The other draws replay both cards from Start, because the first may be the one that
        // leaves something to chance.
        paths.Add(new() { battleModel = end, culmulateInput = inputs, usedCard = cards, OtherOutcomes = PlayWithOtherDraws(cards, inputs) });
    }

    /// <summary>
    /// If the pair's cost is 500 with 300 mana in Start, the first card's cost, say 100, replaces
    /// it; otherwise CardPlan.Begin would reject the pair.
    /// </summary>
    private async Task AddBestWay(
        List<DecisionResult> results, AbstractZarnCardBase first, AbstractZarnCardBase second, List<DecisionProgressData> paths)
    {
        var positive = new List<DecisionResult>();
        await mind.GetPositiveDecisions(paths, Now, seat, positive);
        if (positive.Count == 0) return;
        var best = m_taste.GetBestWay(positive);
        // The first card may bring what the second costs.
        if (best.DecisionCost > Start.players[m_ownIndex].currentMana) best.DecisionCost = mind.GetManaCost(first);
        results.Add(best);
    }
}
