namespace ZarnGame.Client;

/// <summary>An ads service with one placement for all features. An implementation brings its own game id.</summary>
public interface IAdsService
{
    event Action? PlacementReady;

    /// <summary>Raised with the name of the result.</summary>
    event Action<string>? ShowFinished;

    event Action<string>? Failed;

    void Initialize(bool testMode);

    void Show(string placement);
}
