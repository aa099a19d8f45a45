using Engine;

namespace ZarnGame.Client;

// Logins that a platform kit vouches for.
public partial class LoginNewVWendlePanel
{
    /// <summary>A social login starts as soon as its kit is initialised.</summary>
    [NotCopied] private bool askPerm;

    /// <summary>The token in use came from the kit just now, so asking the kit again would only repeat a refusal.</summary>
    [NotCopied] private bool isTokenFresh;

    private static ISocialNetKit? SocialKit => PlatformKits.Current.SocialNet;

    private static IAppleSignInKit? appleAuthManager => PlatformKits.Current.Apple;

    public void OnClick_SocialNetLogin() => AwaitSocialKit();

    public void SNLogin()
    {
        StopRoutine(loggingIn);
        if (SocialKit is { } kit && !isTokenFresh) kit.LogIn(GameDefinitions.Instance.SN_REQUIRE_PERMISSIONS, AuthCallback);
        else AuthCallback(null);
    }

    public void OnClick_AppleLogin()
    {
        if (appleAuthManager is not { } kit) return;
        var stored = new AppleCredential(Settings.storePlayerID, Settings.storePlayerPassword);
        if (stored.IdentityToken == "") QuickSignIn();
        else kit.IsAuthorized(stored.User, isAuthorized => Use(isAuthorized ? stored : null, QuickSignIn));

        void QuickSignIn() => kit.QuickLogin(credential => Use(credential, FullSignIn));

        void FullSignIn() => kit.LoginWithNameAndEmail(credential => Use(credential, ShowLoginPanel));

        void Use(AppleCredential? credential, Action otherwise)
        {
            if (credential is null) otherwise();
            else StoreAndLogIn(LoginType.AppleSignIn, credential.User, credential.IdentityToken);
        }
    }

    protected override void OnCreated() => PlatformKits.Try(static () => SocialKit?.Activate());

    protected override void OnFrame()
    {
        if (!askPerm || SocialKit is { IsInitialized: false }) return;
        askPerm = false;
        SNLogin();
    }

    private void AwaitSocialKit()
    {
        askPerm = true;
        isTokenFresh = false;
    }

    private void AuthCallback(SocialNetToken? aToken)
    {
        isTokenFresh = aToken is not null;
        if (aToken is not null)
        {
            StoreAndLogIn(LoginType.SocialNet, aToken.TokenString, AccountPassword);
            return;
        }
        loginType = LoginType.None;
        SaveLoginDataToPlayerPref();
        Connection.CloseConnection();
        OfferChoice("SocialNetLoginFail");
    }
}
