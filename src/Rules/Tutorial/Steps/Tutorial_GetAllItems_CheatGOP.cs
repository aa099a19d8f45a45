namespace ZarnGame;

/// <summary>For testers: items for the backpack.</summary>
public sealed class Tutorial_GetAllItems_CheatGOP(bool addSkipFlag) : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag)
{
    public const string FLAG_NAME = "GetAllItems";

    protected override void Take(PlayerData playerData) =>
        finalReward = new() { rewards = [Amount(FinalRewardType.PlayerItem, 1, "DoubleChest"), Amount(FinalRewardType.PlayerItem, 1, "GoldPickaxe")] };
}
