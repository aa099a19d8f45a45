namespace ZarnGame;

/// <summary>For testers: one of every item for the backpack.</summary>
public sealed class Tutorial_GetAllItems_CheatGOP(bool addSkipFlag) : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag)
{
    public const string FLAG_NAME = "GetAllItems";

    protected override void Take(PlayerData playerData) => finalReward = new()
    {
        rewards = PlayerItemExcelManager.Instance.GetList().ConvertAll(static row => Amount(FinalRewardType.PlayerItem, 1, row.itemID)),
    };
}
