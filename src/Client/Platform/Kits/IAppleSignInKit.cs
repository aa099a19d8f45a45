namespace ZarnGame.Client;

/// <summary>Sign-ins call back with <c>null</c> when they fail.</summary>
public interface IAppleSignInKit
{
    void IsAuthorized(string user, Action<bool> onResult);

    void QuickLogin(Action<AppleCredential?> onResult);

    void LoginWithNameAndEmail(Action<AppleCredential?> onResult);
}

public sealed record AppleCredential(string User, string IdentityToken);
