/*
 * Rare card rewards; a stop displays the inherited quantity with the RewardRareCard word type.
 */
namespace ZarnGame;

public abstract class MapSlotEffect_RewardMap_GainRareCardRewardBase(int amount, int weight)
    : MapSlotEffect_RewardMap_GainCardRewardBase(amount, CardRarityType.rare, weight)
{
    public int amount = amount;

    protected override EWordType? WordType => EWordType.RewardRareCard;
}
