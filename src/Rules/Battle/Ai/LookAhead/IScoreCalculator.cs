/*
 * Rates a position as one number, by which a search compares its lines.
 */
namespace ZarnGame.MiniMaxAI;

public interface IScoreCalculator
{
    float GetScore(BattleModel model);
}
