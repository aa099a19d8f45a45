using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Icons on their way from where something was earned to where it is kept, in places of the world.</summary>
public sealed record RewardFlight(SingleFinalRewardData Reward, Vector3 From, Vector3 To)
{
    /// <summary>Lies above the current popup while the icons are on their way.</summary>
    public BorrowedBar? Bar { get; init; }

    /// <summary><c>null</c> for the default icon of the reward's type.</summary>
    public Sprite? Picture { get; init; }

    public Material? Trail { get; init; }

    /// <summary>The first icon has arrived.</summary>
    public Action? WhenReached { get; init; }

    /// <summary>The last one has.</summary>
    public Action? WhenOver { get; init; }
}
