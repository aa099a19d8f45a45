using ProtoBuf;

namespace Morvia.Game.Utilities;

/// <summary>The versions of all asset bundles for one kind of device.</summary>
[ProtoContract]
public class TotalAssetBundleVersion
{
    [ProtoMember(10)] public MorviaDeviceType deviceType { get; set; }
    [ProtoMember(20)] public int totalVersion { get; set; }
    [ProtoMember(30)] public Dictionary<string, SingleBundleVersion> bundleVersions { get; set; } = [];

    public override string ToString() => string.Join(",", bundleVersions.Values);
}
