using ProtoBuf;

namespace Morvia.Game.Utilities;

/// <summary>The version of one asset bundle.</summary>
[ProtoContract]
public class SingleBundleVersion
{
    [ProtoMember(10)] public string bundleName { get; set; } = "";
    [ProtoMember(20)] public int version { get; set; }
    [ProtoMember(30)] public uint crcCode { get; set; }
    [ProtoMember(40)] public string lastChangeTime { get; set; } = "";

    public override string ToString() => $"{bundleName}&{version}";
}
