namespace ZarnGame.MiniMaxAI;

/// <summary>Scores a position for one player: their own value minus the others'.</summary>
public class ScoreCalculator(int targetPlayerIndex, AIPlayerData personality) : IScoreCalculator
{
    private const float DeathScore = -10000000;

    protected AIPlayerData Personality => personality;

    public float GetScore(BattleModel model)
    {
        float score = 0;
        foreach (var player in model.players)
            score += player.playerIndex == targetPlayerIndex ? GetPlayerScore(model, player) : -GetPlayerScore(model, player);
        return score;
    }

    public float GetPlayerScore(BattleModel model, PlayerBase player)
    {
        if (player.status == EPlayerStatus.Death) return DeathScore;
        float buffs = 0;
        foreach (var buff in player.buffCarrier.buffDictionary.Values) buffs += buff.GetBuffPointForTreeSearchAI(model, player);
        return PositionTerms.Health(player) + GetWonderValue(model, player) + PositionTerms.Mana(player, personality) + buffs
            + PositionTerms.SlotCards(player, personality);
    }

    /// <summary>Every level counts the same.</summary>
    public virtual float GetWonderValue(BattleModel model, PlayerBase player) => personality.LevelOneWonderPoint
        * model.mapData.runtimeWonderObjects.Values.Where(wonder => wonder.ownRace == player.info.belongRace).Sum(static wonder => wonder.level);
}
