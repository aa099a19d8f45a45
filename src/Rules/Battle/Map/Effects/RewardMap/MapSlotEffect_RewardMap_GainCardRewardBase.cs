/*
 * Common base of the card rewards, whose slot text comes from Counts.Times, not the bare number.
 */
namespace ZarnGame;

public abstract class MapSlotEffect_RewardMap_GainCardRewardBase(int amount, CardRarityType cardRarity, int weight)
    : MapSlotEffect_RewardMapBase(FinalRewardType.SpecificCard, amount, weight, cardRarity)
{
    public override string GetStringInGrid() => Counts.Times(quantity);
}
