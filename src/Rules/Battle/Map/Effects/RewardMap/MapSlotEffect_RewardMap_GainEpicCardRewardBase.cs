/*
 * Epic card rewards; a stop displays the inherited quantity with the RewardEpicCard word type.
 */
namespace ZarnGame;

public abstract class MapSlotEffect_RewardMap_GainEpicCardRewardBase(int amount, int weight)
    : MapSlotEffect_RewardMap_GainCardRewardBase(amount, CardRarityType.epic, weight)
{
    public int amount = amount;

    protected override EWordType? WordType => EWordType.RewardEpicCard;
}
