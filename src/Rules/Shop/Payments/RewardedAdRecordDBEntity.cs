/*
 * Follows one rewarded advertisement from the client's and the server's callbacks to its use.
 * SetServerCallback fills in what the network reported, while the verification status and the
 * consumed and rewarded flags are left for the caller to set.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One advertisement that a player watches for something. Its key pays for the feature.</summary>
[ProtoContract]
public class RewardedAdRecordDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    /// <summary>
    /// Without a ProtoMember number this isn't serialized, and the same goes for AdNetwork,
    /// TransactionId and AdUnitId. A deserialized record has their defaults.
    /// </summary>
    public int SerialNumber { get; set; }
    public string AdNetwork { get; set; } = "";
    public string TransactionId { get; set; } = "";
    [ProtoMember(50)] public string RewardItem { get; set; } = "";
    [ProtoMember(60)] public int RewardAmount { get; set; }
    public string AdUnitId { get; set; } = "";
    [ProtoMember(80)] public DateTime ClientCallbackTime { get; set; }
    [ProtoMember(81)] public DateTime ServerCallbackTime { get; set; }
    [ProtoMember(82)] public DateTime ServerTimeStamp { get; set; }
    [ProtoMember(90)] public RewardedAdVerifyStatus Status { get; set; }
    [ProtoMember(100)] public bool Consumed { get; set; }
    [ProtoMember(105)] public bool isRewarded { get; set; }
    [ProtoMember(110)] public DateTime ConsumedTime { get; set; }

    /// <summary>Copies what the ad network has reported. The caller must have verified the report's signature.</summary>
    public void SetServerCallback(AdKitCallbackData data, DateTime time)
    {
        SerialNumber = data.SerialNumber;
        AdNetwork = data.AdNetwork;
        TransactionId = data.TransactionId ?? "";
        AdUnitId = data.AdUnit ?? "";
        // This is the time that the caller passes in, whereas ServerTimeStamp comes from the
        // report itself.
        ServerCallbackTime = time;
        ServerTimeStamp = data.TimeStamp;
        RewardItem = data.RewardItem ?? "";
        RewardAmount = data.RewardAmount;
    }

    public override string ToString() => $"AdRecord = {RewardItem}/{key}";
}

/// <summary>
/// Unverified is zero and therefore the status of a new record until someone sets another.
/// </summary>
public enum RewardedAdVerifyStatus
{
    Failed = -1,
    Unverified = 0,
    Verified = 1,
}
