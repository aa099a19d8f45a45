using ZarnGame.MiniMaxAI;

namespace ZarnGame;

/// <summary>Looks ahead with the older valuation of wonders, so that training can compare the two.</summary>
public class AIDecisionMakerMiniMaxTree_OldScore : AIDecisionMakerMiniMaxTree
{
    protected override IScoreCalculator MakeScore(int playerIndex) => new OldScoreCalculator(playerIndex, AIPlayer);
}
