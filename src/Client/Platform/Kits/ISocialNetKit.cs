using Engine;

namespace ZarnGame.Client;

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

    /// <param name="onResult">Some platforms never call it.</param>
    void ShareLink(string address, Action<SocialNetShare> onResult);
}

/// <param name="HasFailed">The player cancelled, or the network reported an error.</param>
public sealed record SocialNetShare(bool HasFailed, string PostId = "");

public sealed record SocialNetToken(string UserId, string TokenString);

public sealed record SocialNetAnswer(IReadOnlyDictionary<string, string> Values, Texture? Texture = null);
