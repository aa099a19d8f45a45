using System.Text;
using Files;

namespace ZarnGame.Content;

/// <summary>Publishes the content as the folders that clients download from: meta files, tables, texts, maps and asset bundles.</summary>
public sealed class StorageWriter(string root)
{
    /// <summary>The folder of the content that holds what ships with the client.</summary>
    public const string PackagedFolder = "stream";

    /// <summary>Publishes the program's own content.</summary>
    public void Publish() => Publish(GameContent.Compiled, Path.Combine(ContentFolder.Find().Root, PackagedFolder));

    /// <summary>Writes only what has changed. The status and the maintenance text belong to the operator and are written only if missing.</summary>
    /// <param name="packagedFolder">The files that ship with the client: its version and its asset bundles.</param>
    public void Publish(CompiledContent content, string packagedFolder)
    {
        var version = new APKVersion(File.ReadAllText(Path.Combine(packagedFolder, Config.PackagedVersionFile)));
        var device = Config.DeviceFolder(version.GetVersionStrWithoutBuild());
        var shared = Config.SharedFolderOf(version.GetVersionStrWithoutBuild());

        foreach (var (name, bytes) in content.Tables) Write(device + Config.TableFile(name), bytes);
        foreach (var (language, bytes) in content.Languages) Write(device + Config.LanguageFile(language), bytes);
        foreach (var (name, bytes) in content.Maps) Write(shared + Config.MapFile(name), bytes);
        foreach (var file in Directory.EnumerateFiles(Path.Combine(packagedFolder, $"{Config.DeviceType}", Config.BundleFolder)))
            Write($"{device}{Config.BundleFolder}/{Path.GetFileName(file)}", File.ReadAllBytes(file));

        // The lists come after the files that they name.
        Write(device + Config.SERVER_EXCEL_VERSION_FILE_NAME, ListOf(content.Tables));
        Write(shared + Config.SERVER_MAP_VERSION_FILE_NAME, ListOf(content.Maps));
        WriteIfMissing(device + Config.SERVER_STATUS_FILE_NAME, nameof(EServerStatus.Open));
        WriteIfMissing(device + Config.SERVER_MAINTAIN_STR_FILE_NAME, "");

        // Clients of earlier versions read their own folder, and learn there that they must update.
        foreach (var folder in Directory.GetDirectories(PathOf(Config.StorageRoot)).Select(static folder => Path.GetFileName(folder)))
        {
            if (folder != Config.SharedFolder)
                Write(Config.DeviceFolder(folder) + Config.SERVER_APK_VERSION_FILE_NAME, Encoding.UTF8.GetBytes(version.fullStrVersion));
        }
    }

    /// <summary>The file of a storage path.</summary>
    public string PathOf(string storagePath) => Path.Combine(root, storagePath.TrimStart('/'));

    private static byte[] ListOf(Dictionary<string, byte[]> files)
    {
        var list = new ExcelVersion();
        foreach (var (name, bytes) in files) list.AddSingleVersion(name, ObjectExtensions.GetFileMD5Hash(bytes));
        return Encoding.UTF8.GetBytes(list.ToString());
    }

    private void WriteIfMissing(string storagePath, string text)
    {
        if (!File.Exists(PathOf(storagePath))) Write(storagePath, Encoding.UTF8.GetBytes(text));
    }

    private void Write(string storagePath, byte[] bytes)
    {
        var file = PathOf(storagePath);
        if (File.Exists(file) && File.ReadAllBytes(file).AsSpan().SequenceEqual(bytes)) return;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        SafeFile.Write(file, bytes);
    }
}
