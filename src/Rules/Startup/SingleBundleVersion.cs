/*
 * Holds what identifies one state of an asset bundle. Protobuf carries all four values, but the
 * text form has only two: ToString writes "name&version" and getFromString reads it back, leaving
 * crcCode and lastChangeTime as they were.
 */
using System.Globalization;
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

    public SingleBundleVersion() { }

    public SingleBundleVersion(string bundleName, int version, string lastChangeTime) =>
        (this.bundleName, this.version, this.lastChangeTime) = (bundleName, version, lastChangeTime);

    /// <exception cref="FormatException">The line is not "name&amp;version".</exception>
    public bool getFromString(string line)
    {
        // Anything after a second '&' is ignored: "ui&12&x" gives the name "ui" and version 12.
        // The properties are set only once the number has parsed, so a rejected line leaves the
        // object unchanged.
        if (line.Split('&') is not [var name, var number, ..] || !int.TryParse(number, CultureInfo.InvariantCulture, out int parsed))
            throw new FormatException($"'{line}' is no name with a version");
        bundleName = name;
        version = parsed;
        return true;
    }

    public override string ToString() => $"{bundleName}&{version}";
}
