using Engine;

namespace ZarnGame.Game;

/// <summary>A headless player's machine that keeps its settings in files, as a real one does. A new one on the same folder reads them again.</summary>
public sealed class StoredDevice : Device
{
    public StoredDevice(string folder)
    {
        DataFolder = folder;
        Preferences = new Preferences(Path.Combine(folder, "preferences.json"));
        Credentials = new CredentialStore(Path.Combine(folder, "credentials.json"), Path.Combine(folder, "user.key"));
    }
}
