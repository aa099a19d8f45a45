/*
 * Puts 200 money, 200 soul, 10 diamonds and ten cards of the drawn hero into finalReward, for
 * whoever runs the step to apply.
 */
namespace ZarnGame;

/// <summary>The reward for winning all tutorial fights.</summary>
public sealed class Tutorial_MixTutorial_GetReward_CheatGOP(bool addSkipFlag) : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag)
{
    public const string FLAG_NAME = "MixTutorial_GetReward";

    protected override void Take(PlayerData playerData) =>
        finalReward = new() { rewards = [.. GraduationMoney(), DrawRewardHero()] };
}
