namespace ZarnGame;

// Cards that keep a player from walking into what lies ahead.
public sealed partial class CardTrials
{
    /// <summary>The share of their full life that nobody loses on a walk if one card can prevent it.</summary>
    private const float GreatLoss = 0.06f;

    /// <summary>The cheapest card that saves most of the life that the player's next walk will probably cost, if that is much.</summary>
    /// <param name="isAllowed">Whether the action may be taken.</param>
    public async Task<PlayerInputActionBase?> FindEscape(Func<PlayerInputActionBase, bool> isAllowed)
    {
        var player = Start.players[m_ownIndex];
        var loss = player.currentLife - LifeAfterWalk(Start);
        if (loss < GreatLoss * player.info.maxLife) return null;
        foreach (var card in CardCombinations.GetCandidates(player).OrderBy(mind.GetManaCost))
        {
            DecisionProgressData? best = null;
            var most = player.currentLife - loss / 2;
            foreach (var way in await PlayInEveryWay([card]))
            {
                var life = LeastLifeAfterWalk(way);
                if (life > most)
                {
                    best = way;
                    most = life;
                }
                await mind.Rest();
            }
            if (best == null) continue;
            var action = CardPlan.MakeAction(m_ownIndex, card, best.culmulateInput[0]);
            if (isAllowed(action)) return action;
        }
        return null;
    }

    /// <summary>Of all that the cards leave to chance, the worst.</summary>
    private double LeastLifeAfterWalk(DecisionProgressData way) => way.OtherOutcomes.Append(way).Min(one => LifeAfterWalk(one.battleModel));

    /// <summary>The mean over all throws.</summary>
    private double LifeAfterWalk(BattleModel model)
    {
        var throws = AbstractAIDecisionMakerFunctions.PossibleMoves(model.players[m_ownIndex]);
        var walks = new ImaginaryWalks(model, m_ownIndex, longest: throws[^1]);
        mind.copyTime += throws.Count;
        long sum = 0;
        foreach (var steps in throws) sum += walks.After(steps).players[m_ownIndex].currentLife;
        return (double)sum / throws.Count;
    }
}
