namespace Engine;

/// <summary>
/// What the machine offers a game beside picture, sound and keys. This one lives in memory and in a temporary
/// folder of its own: headless worlds have it. The window's world has a <see cref="DesktopDevice"/>.
/// </summary>
public class Device : IDisposable
{
    private readonly Lazy<DirectoryInfo> temporaryFolder = new(static () => Directory.CreateTempSubdirectory("headless-device-"));
    private readonly string? givenFolder;

    public Preferences Preferences { get; protected init; } = new(file: null);

    /// <summary>Passwords and sign-in keys.</summary>
    public CredentialStore Credentials { get; protected init; } = new(file: null, keyFile: null);

    /// <summary>Random, made once for each data folder.</summary>
    public string Id { get; init; } = Guid.NewGuid().ToString("N");

    /// <summary>Where the program may keep files. Unless one is given, a temporary folder is created on first use.</summary>
    public string DataFolder { get => givenFolder ?? temporaryFolder.Value.FullName; init => givenFolder = value; }

    /// <summary>The program's version, as players see it.</summary>
    public string Version { get; init; } = "0.0";

    /// <summary>The player's language and country, such as "zh-TW" or "en".</summary>
    public virtual string Language { get; set; } = "en";

    public virtual string Clipboard { get; set; } = "";

    /// <summary>The last address that was opened.</summary>
    public Uri? OpenedAddress { get; private set; }

    /// <summary>Quit was called; the program ends after this frame.</summary>
    public bool WantsToQuit { get; private set; }

    /// <summary>Writes what has changed in the preferences and the credentials.</summary>
    /// <inheritdoc cref="Preferences.Save"/>
    public void Save(bool canWait = true)
    {
        Preferences.Save(canWait);
        Credentials.Save(canWait);
    }

    /// <summary>Opens a web page in the player's browser. Anything but http and https is refused.</summary>
    public bool OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || (uri.Scheme != Uri.UriSchemeHttp && uri.Scheme != Uri.UriSchemeHttps))
        {
            Log.Warning($"Only http and https addresses are opened, not '{address}'");
            return false;
        }
        OpenedAddress = uri;
        return Browse(uri);
    }

    /// <summary>A desktop has no share sheet: the text goes to the clipboard.</summary>
    public void Share(string text) => Clipboard = text;

    public void Quit() => WantsToQuit = true;

    /// <summary>Deletes the temporary data folder; a given one stays.</summary>
    public void Dispose()
    {
        if (temporaryFolder.IsValueCreated && Directory.Exists(temporaryFolder.Value.FullName)) temporaryFolder.Value.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }

    protected virtual bool Browse(Uri address) => true;
}
