/*
 * Joins the graduation money, five fixed card entries and ten cards of the hero from
 * DrawRewardHero into one finalReward, without applying it.
 */
namespace ZarnGame;

/// <summary>The gift for choosing a name.</summary>
public sealed class Tutorial_FinishChangeName_CheatGOP(bool addSkipFlag) : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag)
{
    public const string FLAG_NAME = "FinishChangeName";

    protected override void Take(PlayerData playerData) =>
        finalReward = new() { rewards = [.. GraduationMoney(), Cards(7, 1), Cards(4, 1), Cards(24, 1), Cards(12, 1), DrawRewardHero(), Cards(1111, 10)] };
}
