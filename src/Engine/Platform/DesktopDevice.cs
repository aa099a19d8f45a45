/*
 * Backs a Device with the user's real machine: files in a data folder, SDL's clipboard and
 * browser, and the system's language. The constructor settles the data folder first, because the
 * paths of the id, the preferences and the credentials are built from it. BareDevice borrows the
 * static helpers for folder, preferences path and language, without making the folder or an id.
 */
using System.Reflection;
using Files;
using static SDL.SDL3;

namespace Engine;

/// <summary>The player's own machine.</summary>
public sealed class DesktopDevice : Device
{
    /// <summary>Each player on a machine can have a data folder; <c>null</c> means this user's default one.</summary>
    public DesktopDevice(string program, string? dataFolder = null)
    {
        DataFolder = FindDataFolder(program, dataFolder);
        try
        {
            Directory.CreateDirectory(DataFolder);
            Id = ReadOrMakeId(Path.Combine(DataFolder, "device-id"));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            throw PlatformException.OfDataFolder(fault);
        }
        Preferences = new Preferences(PreferencesIn(DataFolder));
        // The key is stored apart from the secrets, so that a copied data folder reveals nothing.
        Credentials = UserFolder(Environment.SpecialFolder.ApplicationData, program) is { } own
            ? new CredentialStore(Path.Combine(DataFolder, "credentials.json"), Path.Combine(own, "user.key"))
            : new CredentialStore(file: null, keyFile: null);
        Version = Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "0.0";
        Language = SystemLanguage();
    }

    public override string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    /// <summary>The full path of the named folder, or of this user's default one.</summary>
    public static string FindDataFolder(string program, string? named) => Path.GetFullPath(named
        ?? DefaultFolder(program)
        ?? throw new PlatformException("This user has no home folder, so a data folder must be named").InChinese("這個使用者沒有個人資料夾，必須另外指定資料夾。"));

    internal static string? DefaultFolder(string program) => UserFolder(Environment.SpecialFolder.LocalApplicationData, program);

    internal static string PreferencesIn(string dataFolder) => Path.Combine(dataFolder, "preferences.json");

    /// <summary>
    /// OpenAddress calls this after checking the scheme and setting OpenedAddress, which therefore
    /// stays set even when false is returned.
    /// </summary>
    protected override bool Browse(Uri address)
    {
        if (SDL_OpenURL(address.AbsoluteUri)) return true;
        Log.Warning($"No browser opened {address}: {SDL_GetError()}");
        return false;
    }

    /// <summary>
    /// DoNotVerify yields the path even if the folder doesn't exist yet; an empty path means the
    /// system knows none. The null then makes FindDataFolder throw, but only makes the constructor
    /// keep credentials in memory.
    /// </summary>
    private static string? UserFolder(Environment.SpecialFolder kind, string program)
    {
        var folder = Environment.GetFolderPath(kind, Environment.SpecialFolderOption.DoNotVerify);
        return folder == "" ? null : Path.Combine(folder, program);
    }

    private static string ReadOrMakeId(string file)
    {
        // A file that holds no GUID is treated like a missing one: the device gets a new id and
        // the file is overwritten.
        if (File.Exists(file) && Guid.TryParse(SafeFile.ReadText(file), out var known)) return known.ToString("N");
        var made = Guid.NewGuid().ToString("N");
        // On a server it is the account's key.
        SafeFile.Write(file, made, secret: true);
        return made;
    }

    internal static unsafe string SystemLanguage()
    {
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null) return "en";
        // With an empty list both pointers are null, which Utf8 turns into "", so the result is
        // "en".
        var first = count > 0 ? *locales[0] : default;
        var language = Utf8(first.language) is { Length: > 0 } known ? known : "en";
        var country = Utf8(first.country);
        // The strings share the list's allocation, so they must be copied before this.
        SDL_free(locales);
        return country == "" ? language : $"{language}-{country}";
    }

    private static unsafe string Utf8(byte* text) => System.Runtime.InteropServices.Marshal.PtrToStringUTF8((nint)text) ?? "";
}
