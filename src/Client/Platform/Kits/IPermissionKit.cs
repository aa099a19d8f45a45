namespace ZarnGame.Client;

/// <summary>The system's permissions. Without this kit all count as granted.</summary>
public interface IPermissionKit
{
    bool IsGranted(string permission);

    void Request(string permission);

    /// <summary>False once the player has told the system not to ask again.</summary>
    bool ShouldShowRationale(string permission);

    void OpenApplicationSettings();

    /// <summary>The system's own alert dialog.</summary>
    void ShowDialog(string title, string message, (string Text, Action OnPress) positive, (string Text, Action OnPress) negative);
}
