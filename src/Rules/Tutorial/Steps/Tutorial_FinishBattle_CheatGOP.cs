namespace ZarnGame;

/// <summary>The first chest, and the diamonds to begin with.</summary>
public sealed class Tutorial_FinishBattle_CheatGOP(bool addSkipFlag) : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag)
{
    public const string FLAG_NAME = "FinishBattle_Skip";

    protected override void Take(PlayerData playerData)
    {
        finalReward = new() { rewards = [Amount(FinalRewardType.Diamond, STARTING_DIAMOND)] };
        ChestType = Definitions.TUTORIAL_FINISH_CHEST_TYPE;
    }
}
