/*
 * Character card rewards; amount repeats the inherited quantity, which the slot text and display
 * use.
 */
namespace ZarnGame;

public abstract class MapSlotEffect_RewardMap_GainCharCardRewardBase(int amount, int weight)
    : MapSlotEffect_RewardMap_GainCardRewardBase(amount, CardRarityType.character, weight)
{
    public int amount = amount;

    protected override EWordType? WordType => EWordType.RewardCharCard;
}
