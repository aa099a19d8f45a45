using ZarnGame.MiniMaxAI;

namespace ZarnGame;

/// <summary>Looks ahead with the older worth of wonders; training compares the two.</summary>
public class AIDecisionMakerMiniMaxTree_OldScore : AIDecisionMakerMiniMaxTree
{
    protected override IScoreCalculator MakeScore(int playerIndex) => new OldScoreCalculator(playerIndex, AIPlayer);
}
