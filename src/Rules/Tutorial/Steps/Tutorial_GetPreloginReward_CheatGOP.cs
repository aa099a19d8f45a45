namespace ZarnGame;

/// <summary>Marks the reward for early players as seen.</summary>
public sealed class Tutorial_GetPreloginReward_CheatGOP(bool addSkipFlag) : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag)
{
    public const string FLAG_NAME = "GetPreloginReward";
}
