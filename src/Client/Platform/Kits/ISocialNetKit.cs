using Engine;

namespace ZarnGame;

/// <summary>The social network. Like all kits, it calls back on the main thread.</summary>
public interface ISocialNetKit
{
    bool IsInitialized { get; }

    /// <summary><c>null</c> while nobody is logged in.</summary>
    SocialNetToken? CurrentToken { get; }

    /// <summary>Initialises the kit if necessary, and reports the app as active.</summary>
    void Activate();

    /// <param name="onResult">Gets <c>null</c> if the player cancels or the login fails.</param>
    void LogIn(IReadOnlyList<string> permissions, Action<SocialNetToken?> onResult);

    void LogOut();

    /// <summary>A GET request to the network's graph interface.</summary>
    void Query(string query, Action<SocialNetAnswer> onAnswer);
}

public sealed record SocialNetToken(string UserId, string TokenString);

public sealed record SocialNetAnswer(IReadOnlyDictionary<string, string> Values, Texture? Texture = null);
