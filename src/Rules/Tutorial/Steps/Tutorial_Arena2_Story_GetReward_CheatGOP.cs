/*
 * Offers one copy of the card that GameDefinitions names. The step only fills finalReward; the
 * player's cards don't change here.
 */
namespace ZarnGame;

/// <summary>The card for the arena's story battle.</summary>
public sealed class Tutorial_Arena2_Story_GetReward_CheatGOP(bool addSkipFlag) : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag)
{
    public const string FLAG_NAME = "Arena2_Story_GetReward";

    protected override void Take(PlayerData playerData) =>
        finalReward = new() { rewards = [Cards(Definitions.ARENA2_STORY_REWARD_CARD_ID, 1)] };
}
