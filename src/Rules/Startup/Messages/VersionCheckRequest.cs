/*
 * Reports the client's version and device type to be checked. Only VersionText is stored and sent;
 * the Version property converts from and to it on each access.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class VersionCheckRequest : RequestBase
{
    [ProtoMember(10)] public string? VersionText;
    [ProtoMember(20)] public MorviaDeviceType DeviceType;

    public VersionCheckRequest() { }

    public VersionCheckRequest(Version version, MorviaDeviceType deviceType) => (Version, DeviceType) = (version, deviceType);

    public override int Code => (int)RelayOperationCode.VersionCheckOperation;
    public override bool HandleEventWhenNotFullLogin => true;
    public override bool HandleRequestInServant => true;

    /// <summary>All zero if the text is missing or is not a version.</summary>
    public Version Version
    {
        get => Version.TryParse(VersionText, out var version) ? version : new Version(0, 0, 0, 0);
        set => VersionText = value.ToString();
    }
}
