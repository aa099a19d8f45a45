/*
 * Rates a position by adding up health, wonders, mana, buffs and waiting slot cards for each
 * player. GetScore gives the target player's sum a plus and all others a minus, while the
 * personality weighs several of the terms. Subclasses change the valuation by overriding the
 * wonder or slot card method.
 */
namespace ZarnGame.MiniMaxAI;

/// <summary>Scores a position for one player: their own value minus the others'.</summary>
public class ScoreCalculator(int targetPlayerIndex, AIPlayerData personality) : IScoreCalculator
{
    /// <summary>
    /// Meant to outweigh the other terms: the target player's death costs 10,000,000, and another
    /// player's death gains as much.
    /// </summary>
    private const float DeathScore = -10000000;

    /// <summary>
    /// Created once on first use, so that scoring many positions does not allocate a delegate each
    /// time; it still calls an override.
    /// </summary>
    private Func<AbstractZarnCardBase, float>? m_manaOfSlotCard;

    protected AIPlayerData Personality => personality;

    public float GetScore(BattleModel model)
    {
        float score = 0;
        // Values of 50 for the target player and 30 and 10 for two others give 10.
        foreach (var player in model.players) score += player.playerIndex == targetPlayerIndex ? GetPlayerScore(model, player) : -GetPlayerScore(model, player);
        return score;
    }

    public float GetPlayerScore(BattleModel model, PlayerBase player)
    {
        // Returns before the other terms, so what a dead player still owns does not count.
        if (player.status == EPlayerStatus.Death) return DeathScore;
        return GetHealthValue(player) + GetWonderValue(model, player) + GetManaValue(player) + GetBuffValue(model, player) + GetSlotCardValue(player);
    }

    public float GetHealthValue(PlayerBase player) => PositionTerms.Health(player);

    public float GetManaValue(PlayerBase player) => PositionTerms.Mana(player, personality);

    public float GetBuffValue(BattleModel model, PlayerBase player)
    {
        // Growth scales each buff on its own before the sum: 4 points with a growth of 2 add 8.
        float sum = 0;
        foreach (var buff in player.buffCarrier.buffDictionary.Values)
            sum += buff.GetBuffPointForTreeSearchAI(model, player) * PositionTerms.GrowthOf(buff, player);
        return sum;
    }

    public float GetSlotCardValue(PlayerBase player) => PositionTerms.SlotCards(player, personality, m_manaOfSlotCard ??= GetSingleSlotCardManaValue);

    /// <summary>What a card that waits in the slot deck is worth in mana.</summary>
    public virtual float GetSingleSlotCardManaValue(AbstractZarnCardBase card) => PositionTerms.ManaOf(card);

    /// <summary>Every level counts the same.</summary>
    public virtual float GetWonderValue(BattleModel model, PlayerBase player) => personality.LevelOneWonderPoint
        * model.mapData.runtimeWonderObjects.Values.Where(wonder => wonder.ownRace == player.info.belongRace).Sum(static wonder => wonder.level);
}
