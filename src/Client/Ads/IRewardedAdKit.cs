namespace ZarnGame.Client;

/// <summary>A mobile ads kit. It sends the game to the background while an ad covers it, and reports the reward before the game returns.</summary>
public interface IRewardedAdKit
{
    void Initialize();

    /// <summary>Starts loading an ad.</summary>
    IRewardedAd Load(string adUnitId);
}

public interface IRewardedAd
{
    bool IsLoaded { get; }

    /// <summary>The user id that the ad network sends to the server with the reward.</summary>
    void SetUserId(string playerKey);

    void Show(Action onRewardEarned, Action onFailedToShow);
}
