using System.Text;
using ProtoBuf;

namespace Morvia.Game.Utilities;

/// <summary>The versions of all asset bundles for one kind of device.</summary>
[ProtoContract]
public class TotalAssetBundleVersion
{
    [ProtoMember(10)] public MorviaDeviceType deviceType { get; set; }
    [ProtoMember(20)] public int totalVersion { get; set; }
    [ProtoMember(30)] public Dictionary<string, SingleBundleVersion> bundleVersions { get; set; } = [];

    public TotalAssetBundleVersion() { }

    public TotalAssetBundleVersion(int totalVersion) => this.totalVersion = totalVersion;

    /// <summary>Writes "device&amp;total" and a line for each bundle, in UTF-16, and closes the stream.</summary>
    public static void storeToStream(Stream stream, TotalAssetBundleVersion list)
    {
        using var writer = new StreamWriter(stream, Encoding.Unicode) { NewLine = "\n" };
        writer.WriteLine($"{list.deviceType}&{list.totalVersion}");
        foreach (var bundle in list.bundleVersions.Values) writer.WriteLine(bundle.ToString());
    }

    /// <summary>Reads up to the first line that is wrong, and closes the stream.</summary>
    public static TotalAssetBundleVersion loadStringFile(Stream stream)
    {
        using var reader = new StreamReader(stream);
        var list = new TotalAssetBundleVersion();
        try
        {
            var head = Parse(reader.ReadLine() ?? "");
            list.deviceType = Enum.Parse<MorviaDeviceType>(head.bundleName);
            list.totalVersion = head.version;
            while (reader.ReadLine() is { } line)
            {
                var bundle = Parse(line);
                list.bundleVersions.Add(bundle.bundleName, bundle);
            }
        }
        catch (Exception fault) when (fault is FormatException or ArgumentException)
        {
            // What was read so far is the result.
        }
        return list;

        static SingleBundleVersion Parse(string line)
        {
            var bundle = new SingleBundleVersion();
            bundle.getFromString(line);
            return bundle;
        }
    }

    public override string ToString() => string.Join(",", bundleVersions.Values);
}
