namespace ZarnGame.Client;

/// <summary>What the connection needs of the program's start-up. See <see cref="ConnectionController.LoginFlow"/>.</summary>
public interface ILoginFlow
{
    bool IsLoginPanelShown { get; }

    bool IsLoadingPanelShown { get; }

    void ShowLoginPanel();

    void HideLoginPanel(Action onHidden);

    /// <summary>Shows the loading panel for a second and then calls back.</summary>
    void ShowLoadingPanel(Action onFinished);

    void HideLoadingPanel();

    /// <summary>Runs the whole start-up again.</summary>
    void Restart();

    /// <summary>Fetches the server's meta files again. The callback gets true if the client is outdated or the server is in maintenance.</summary>
    void RecheckMetaFiles(Action<bool> onResult);

    /// <summary>Fills in what only the start-up knows: push token, deep link, public address and client version.</summary>
    void CompleteLoginData(LoginData loginData);

    /// <summary>The stored social-network token was refused.</summary>
    void RetrySocialLogin();

    /// <summary>Logs out of the social network kit. False if it had no login.</summary>
    bool LogOutOfSocialNet();

    /// <summary>What follows a login: the lobby, the choice of a name, or the first battle.</summary>
    Action? GetAfterLoginAction(out bool showLoadingPanel);
}
