using System.Numerics;

namespace ZarnGame.Client;

/// <summary>What the resource bar needs of the account and of the screens around it. The lobby answers once somebody has logged in.</summary>
public interface IResourceScreens
{
    PlayerDBEntity Player { get; }

    /// <summary>The shop shows its tickets just now.</summary>
    bool IsTicketShopOpen { get; }

    /// <summary>Seconds from the first to the last icon of a flight.</summary>
    float FlightGapTime { get; }

    void Fly(RewardFlight flight);

    /// <summary>Shows the place of this reward's counter, for a flight that begins in the same frame.</summary>
    /// <param name="bar">The bar that holds it, if any.</param>
    Vector3 Open(RewardPlace place, out BorrowedBar? bar);

    /// <summary>The last icon has arrived there.</summary>
    void Close(RewardPlace place);

    /// <summary>The first icon has arrived there.</summary>
    void Receive(RewardPlace place, int quantity);

    /// <summary>The portrait bar shows level and experience as they are.</summary>
    void RefreshLevel();

    void ShowLevelUp(int level);
}
