/*
 * Shows a fixed list through ShowRewards, which needs no open request, then clicks through the
 * first rewards and skips to the summary.
 */
namespace ZarnGame.Client;

/// <summary>A reveal with a reward of each rarity, and its summary.</summary>
public sealed class ChestRevealScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        List<SingleFinalRewardData> rewards =
        [
            new() { rewardType = FinalRewardType.Money, quantity = 350 },
            Card(CardRarityType.epic, 4), Card(CardRarityType.character, 10), Card(CardRarityType.normal, 24), Card(CardRarityType.rare, 6),
            Card(CardRarityType.legendary, 1),
            new() { rewardType = FinalRewardType.Diamond, quantity = 12 },
        ];
        GetRewardPanel.ShowRewards(new() { rewards = rewards }, chestType: "magic");
        var reveal = GetRewardPanel.Instance;
        // This click only opens the chest; the first reward follows by itself when the shaking
        // ends.
        Step("gold", reveal.Onclick_Chest);
        Step("epic card", reveal.Onclick_Chest);
        Step("hero", reveal.Onclick_Chest);
        Step("summary", reveal.OnClick_Skip);
    }

    /// <summary>
    /// Takes the second card of the rarity's list, so that list must hold at least two.
    /// </summary>
    private static SingleFinalRewardData Card(CardRarityType rarity, int quantity) =>
        new() { rewardType = FinalRewardType.SpecificCard, intParam = BaseCardExcelManager.Instance.ChestCardsOf(rarity, 4)[1], quantity = quantity };
}
