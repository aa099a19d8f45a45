namespace ZarnGame;

/// <summary>For testers: ten of every decoration, as often as they like.</summary>
public sealed class Tutorial_GetAllDecos_CheatGOP() : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag: false)
{
    public const string FLAG_NAME = "GetAllDecos";

    protected override void Take(PlayerData playerData) => finalReward = new()
    {
        rewards = HomeLandFacilityExcelManager.Instance.GetList().ConvertAll(static row => Amount(FinalRewardType.Decoration, 10, row.DecoID)),
    };
}
