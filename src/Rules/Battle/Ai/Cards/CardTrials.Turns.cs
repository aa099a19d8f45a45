namespace ZarnGame;

// Whole turns: any card after any other, also after those that are drawn meanwhile.
public sealed partial class CardTrials
{
    /// <summary>How many uses of a card are thought on from, beside those of other cards.</summary>
    private const int WaysToGoOn = 3;

    /// <summary>Adds the best way to play each card after each series of cards that was tried. The most promising series go on first.</summary>
    /// <param name="trials">After about that many uses no further series is begun.</param>
    public async Task ValueTurns(List<DecisionResult> results, int trials)
    {
        var open = new PriorityQueue<DecisionProgressData, float>([(new() { battleModel = Start }, 0)]);
        while (trials > 0 && open.TryDequeue(out var path, out _))
        {
            DrawNextCard(path);
            foreach (var card in CardCombinations.OfOneCard(CardCombinations.GetCandidates(path.battleModel.players[m_ownIndex])))
            {
                var ways = PlayNext(path, card[0]).FindAll(way => AbstractAIDecisionMakerFunctions.IsSensible(way, Now));
                trials -= ways.Count;
                var values = new List<DecisionResult>(ways.Count);
                await mind.Weigh(ways, Now, seat, values.Add);
                // Cards may bring what later ones cost.
                foreach (var (way, value) in ways.Zip(values))
                    value.DecisionCost = Start.players[m_ownIndex].currentMana - way.battleModel.players[m_ownIndex].currentMana;
                if (values.FindAll(AbstractAIDecisionMakerFunctions.IsGain) is { Count: > 0 } gains) results.Add(m_taste.GetBestWay(gains));
                open.EnqueueRange(ways.Zip(values, (way, value) => (way, -PromiseOf(way, value))).OrderBy(static one => one.Item2).Take(WaysToGoOn));
            }
        }
    }

    /// <summary>What is gained by now, and what the rest of the mana may still bring.</summary>
    private float PromiseOf(DecisionProgressData path, DecisionResult result) =>
        result.PointOffset + path.battleModel.players[m_ownIndex].currentMana * PositionTerms.PointsPerMana;

    /// <summary>Puts the card that has just been played back under the draw pile, and the next one into the hand.</summary>
    private void DrawNextCard(DecisionProgressData path)
    {
        if (path.usedCard is not [.., var played]) return;
        var player = path.battleModel.players[m_ownIndex];
        if (played is CharacterActiveSkillCardBase { isFromDeck: true }) player.activeSkillCard.IsSkillUsable = false;
        else if (player.GiveUpCard(played.controlIndex, !played.isFromDeck, ECardEnterDiscardReason.Play, m_model.turnCount) != null && played.isFromDeck)
            player.DrawOneCard_DeckToHands();
    }
}
