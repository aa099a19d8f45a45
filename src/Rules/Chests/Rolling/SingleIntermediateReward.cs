namespace ZarnGame;

/// <summary>One entry of a chest that is being rolled.</summary>
/// <param name="param1">The card's id; 0 for a currency.</param>
public sealed record SingleIntermediateReward(IntermediateRewardType rewardType, int quantity, int param1 = 0)
{
    /// <summary>The cards that the player may choose or change to instead.</summary>
    public List<int> additionalCardId { get; } = [];
}
