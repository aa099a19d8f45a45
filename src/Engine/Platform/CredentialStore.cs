using System.Security.Cryptography;
using System.Text;
using Files;

namespace Engine;

/// <summary>
/// Keeps secrets for this user of the machine: encrypted, with a key that only the user can read. Each secret is
/// bound to its name, so that one can't be put in another's place.
/// </summary>
public sealed class CredentialStore
{
    private const int KeySize = 32, NonceSize = 12, TagSize = 16;

    private readonly string? keyFile;
    private readonly Preferences locked;
    private byte[]? key;

    /// <summary>Without files the secrets last as long as the program.</summary>
    public CredentialStore(string? file, string? keyFile)
    {
        this.keyFile = keyFile;
        locked = new Preferences(file, secret: true);
    }

    private byte[] Key => key ??= ReadOrMakeKey();

    /// <summary><c>null</c> if it was never set, was removed, or belongs to another user.</summary>
    public string? Get(string name)
    {
        if (!locked.Has(name)) return null;
        try
        {
            var bytes = Convert.FromBase64String(locked.GetText(name));
            if (bytes.Length < NonceSize + TagSize) throw new FormatException("too short");
            var open = new byte[bytes.Length - NonceSize - TagSize];
            using var cipher = new AesGcm(Key, TagSize);
            cipher.Decrypt(bytes.AsSpan(0, NonceSize), bytes.AsSpan(NonceSize + TagSize), bytes.AsSpan(NonceSize, TagSize), open, Encoding.UTF8.GetBytes(name));
            return Encoding.UTF8.GetString(open);
        }
        catch (Exception fault) when (fault is CryptographicException or FormatException)
        {
            Log.Warning($"The stored credential '{name}' can't be opened by this user");
            return null;
        }
    }

    public void Set(string name, string secret)
    {
        var open = Encoding.UTF8.GetBytes(secret);
        var bytes = new byte[NonceSize + TagSize + open.Length];
        RandomNumberGenerator.Fill(bytes.AsSpan(0, NonceSize));
        using var cipher = new AesGcm(Key, TagSize);
        cipher.Encrypt(bytes.AsSpan(0, NonceSize), open, bytes.AsSpan(NonceSize + TagSize), bytes.AsSpan(NonceSize, TagSize), Encoding.UTF8.GetBytes(name));
        locked.SetText(name, Convert.ToBase64String(bytes));
        locked.Save();
    }

    public void Remove(string name)
    {
        locked.Remove(name);
        locked.Save();
    }

    /// <inheritdoc cref="Preferences.Save"/>
    public void Save(bool canWait = true) => locked.Save(canWait);

    private byte[] ReadOrMakeKey()
    {
        var made = RandomNumberGenerator.GetBytes(KeySize);
        if (keyFile is null) return made;
        try
        {
            if (ReadKey() is { } known) return known;
            Directory.CreateDirectory(Path.GetDirectoryName(keyFile)!);
            if (SafeFile.TryCreate(keyFile, Encoding.UTF8.GetBytes(Convert.ToBase64String(made)), secret: true)) return made;
            // Another process of this user created the key first, and both must use the same one.
            return ReadKey() ?? made;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Credentials last only until the program ends: {fault.Message}");
            return made;
        }
    }

    private byte[]? ReadKey()
    {
        if (!File.Exists(keyFile)) return null;
        var read = new byte[KeySize];
        if (Convert.TryFromBase64String(SafeFile.ReadText(keyFile), read, out var size) && size == KeySize) return read;
        Log.Warning($"{keyFile} is broken: a new key is made, and what the old one locked is lost");
        File.Delete(keyFile);
        return null;
    }
}
