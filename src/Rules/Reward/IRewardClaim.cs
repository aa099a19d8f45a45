namespace ZarnGame;

/// <summary>An operation that marks a reward as taken. The server grants it, and the client gets it with the answer.</summary>
public interface IRewardClaim
{
    /// <summary>A row of <see cref="RewardContentExcelEntity"/>; known after a successful check.</summary>
    string ClaimedRewardId { get; }
}
