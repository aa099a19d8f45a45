/*
 * Money rewards carry no card rarity, and their slot shows the bare amount.
 */
namespace ZarnGame;

public abstract class MapSlotEffect_RewardMap_GainMoneyRewardBase(int amount, int weight)
    : MapSlotEffect_RewardMapBase(FinalRewardType.Money, amount, weight, CardRarityType.None)
{
    public int amount = amount;

    protected override EWordType? WordType => EWordType.RewardMoney;
}
