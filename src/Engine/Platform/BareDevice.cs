namespace Engine;

/// <summary>Knows the player's settings and language, and writes nothing: for telling why the game can't start.</summary>
public sealed class BareDevice : Device
{
    /// <inheritdoc cref="DesktopDevice(string, string?)"/>
    public BareDevice(string program, string? dataFolder)
    {
        if ((dataFolder ?? DesktopDevice.DefaultFolder(program)) is { } folder) Preferences = new Preferences(DesktopDevice.PreferencesIn(folder));
        Language = DesktopDevice.SystemLanguage();
    }
}
