namespace ZarnGame.MiniMaxAI;

/// <summary>Counts each further wonder of a team for less.</summary>
public class OldScoreCalculator(int targetPlayerIndex, AIPlayerData personality) : ScoreCalculator(targetPlayerIndex, personality)
{
    public override float GetWonderValue(BattleModel model, PlayerBase player) => PositionTerms.DecliningWonders(model, player, Personality);
}
