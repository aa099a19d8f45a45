using System.Net;
using Morvia.Game.Entity;

namespace ZarnGame;

public enum StorageFault
{
    None,
    Missing,
    Unreachable,
    Stalled,
}

/// <summary>A game's real storage, which notes every request and can fail those whose path contains a text.</summary>
internal sealed class WatchedStorage(TestGame game) : InProcessStorage(game.Storage)
{
    public static readonly string Device = Config.DeviceFolder(GameContent.Version.GetVersionStrWithoutBuild());
    public static readonly string Shared = Config.SharedFolderOf(GameContent.Version.GetVersionStrWithoutBuild());

    public List<string> Requested { get; } = [];

    public (string Path, StorageFault Kind) Fault { get; set; } = ("", StorageFault.None);

    public string PathOf(string storagePath) => new StorageWriter(game.Storage.Root).PathOf(storagePath);

    /// <summary>Publishes other bytes for a table or a map, with their hash in its version list.</summary>
    public void Publish(string name, byte[] bytes, bool isMap = false)
    {
        File.WriteAllBytes(PathOf(isMap ? Shared + Config.MapFile(name) : Device + Config.TableFile(name)), bytes);
        var listFile = PathOf(isMap ? Shared + "MapVersion.dat" : Device + "ExcelVersion.dat");
        // Of two entries with one name the first counts.
        File.WriteAllText(listFile, $"{name}:{ObjectExtensions.GetFileMD5Hash(bytes)};{File.ReadAllText(listFile)}");
    }

    /// <summary>Publishes the shipped parameter table with these rows added.</summary>
    public void PublishSettings(params (string Name, string Value)[] settings) =>
        Publish(nameof(ParamExcelEntity), GameContent.Tables.WithSettings(settings).TableBytes(nameof(ParamExcelEntity))!);

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var path = request.RequestUri!.AbsolutePath;
        Requested.Add(path);
        return (path.Contains(Fault.Path) ? Fault.Kind : StorageFault.None) switch
        {
            StorageFault.Missing => Task.FromResult(new HttpResponseMessage(HttpStatusCode.NotFound)),
            StorageFault.Unreachable => Task.FromException<HttpResponseMessage>(new HttpRequestException("unreachable")),
            StorageFault.Stalled => new TaskCompletionSource<HttpResponseMessage>().Task,
            _ => base.SendAsync(request, cancellationToken),
        };
    }
}
