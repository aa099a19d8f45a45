/*
 * Normal card rewards; a stop displays the inherited quantity with the RewardNormalCard word type.
 */
namespace ZarnGame;

public abstract class MapSlotEffect_RewardMap_GainNormalCardRewardBase(int amount, int weight)
    : MapSlotEffect_RewardMap_GainCardRewardBase(amount, CardRarityType.normal, weight)
{
    public int amount = amount;

    protected override EWordType? WordType => EWordType.RewardNormalCard;
}
