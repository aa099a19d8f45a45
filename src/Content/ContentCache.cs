using System.Security.Cryptography;
using System.Text;
using Files;
using ProtoBuf;

namespace ZarnGame.Content;

/// <summary>
/// Keeps the compiled content between starts. The file's name is a hash of every content file and of the rules that
/// read them, so a change of either compiles anew.
/// </summary>
public static class ContentCache
{
    /// <summary>Several versions of the game may take turns on one machine.</summary>
    private const int KeptFiles = 10;

    public static CompiledContent Load(ContentFolder content, string cacheFolder)
    {
        if (Read(BakedFile(content)) is { } baked) return baked;
        var path = Path.Combine(cacheFolder, HashOf(content) + ".bytes");
        if (Read(path) is { } cached) return cached;
        var compiled = ContentCompiler.Compile(content);
        TryWrite(path, compiled);
        return compiled;
    }

    /// <summary>Compiles the content of a packaged game. From then on its text files are not looked at any more.</summary>
    public static void Bake(ContentFolder content)
    {
        var compiled = ContentCompiler.Compile(content);
        Directory.CreateDirectory(Path.GetDirectoryName(BakedFile(content))!);
        using var file = File.Create(BakedFile(content));
        Serializer.Serialize(file, compiled);
    }

    private static string BakedFile(ContentFolder content) => Path.Combine(content.Root, "baked", "content.bytes");

    private static CompiledContent? Read(string path)
    {
        if (!File.Exists(path)) return null;
        try
        {
            using var file = File.OpenRead(path);
            var content = Serializer.Deserialize<CompiledContent>(file);
            // A power cut can leave a truncated or empty file.
            return content.Tables.Count > 0 && content.Languages.Count > 0 && content.Maps.Count > 0 && content.TutorialData.Length > 0 ? content : null;
        }
        catch (Exception fault) when (fault is IOException or ProtoException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>The game also runs where it may not write; it then compiles at every start.</summary>
    private static void TryWrite(string path, CompiledContent compiled)
    {
        try
        {
            var folder = Path.GetDirectoryName(path)!;
            Directory.CreateDirectory(folder);
            SafeFile.Write(path, stream => Serializer.Serialize(stream, compiled));
            // While the machine's date is too early, the new file looks like the oldest.
            var others = Directory.GetFiles(folder, "*.bytes").Where(file => file != path);
            foreach (var old in others.OrderByDescending(File.GetLastWriteTimeUtc).Skip(KeptFiles - 1)) File.Delete(old);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            MorviaLogger.m_warnLogger($"The compiled content was not kept: {fault.Message}");
        }
    }

    private static string HashOf(ContentFolder content)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(typeof(CompiledContent).Module.ModuleVersionId.ToByteArray());
        hash.AppendData(typeof(GameDefinitions).Module.ModuleVersionId.ToByteArray());
        foreach (var folder in (string[])["tables", "texts", "maps", "tutorial"])
            foreach (var file in content.Files(folder, "*"))
            {
                var bytes = File.ReadAllBytes(file);
                hash.AppendData(Encoding.UTF8.GetBytes($"{content.Name(file)}\n{bytes.Length}\n"));
                hash.AppendData(bytes);
            }
        return Convert.ToHexStringLower(hash.GetHashAndReset())[..32];
    }
}
