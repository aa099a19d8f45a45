/*
 * Answers a version check with a verdict and, if the sender passes them, the server's version, the
 * bundle versions and table data keyed by name. It shares its operation code with
 * VersionCheckRequest.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class VersionCheckResponse : ResponseBase
{
    [ProtoMember(10)] public VersionCheckResultCode Result;
    [ProtoMember(20)] public string? ServerVersionText;
    [ProtoMember(30)] public TotalAssetBundleVersion? assetBundleVersion;
    /// <summary>
    /// Starts empty because protobuf writes nothing for an empty dictionary; without the
    /// initializer a reader would find null.
    /// </summary>
    [ProtoMember(40)] public Dictionary<string, byte[]> allExcelData = [];

    // Not sent.
    public Version? ServerVersion;

    public VersionCheckResponse() { }

    public VersionCheckResponse(
        VersionCheckResultCode result,
        string? serverVersionText = null,
        TotalAssetBundleVersion? assetBundleVersion = null,
        Dictionary<string, byte[]>? allExcelData = null)
    {
        Result = result;
        ServerVersionText = serverVersionText;
        this.assetBundleVersion = assetBundleVersion;
        this.allExcelData = allExcelData ?? [];
    }

    public override int Code => (int)RelayOperationCode.VersionCheckOperation;
}

public enum VersionCheckResultCode
{
    /// <summary>
    /// Zero is also the default of the Result field, so a response built without arguments reads as
    /// Succeed.
    /// </summary>
    Succeed = 0,
    MajorIncorrect = 1,
    MinorIncorrect = 2,
    NotChecked = 3,
}
