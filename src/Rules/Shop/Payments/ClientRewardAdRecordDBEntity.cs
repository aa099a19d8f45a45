/*
 * Describes one advert use as a protobuf message, in which the member numbers identify the fields,
 * so a number must not change or be reused once data has been stored.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One use of a rewarded advert.</summary>
[ProtoContract]
public class ClientRewardAdRecordDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public string tokenType { get; set; } = "";
    [ProtoMember(40)] public ClientRewardAd_CallbackType callbackType { get; set; }
    [ProtoMember(50)] public DateTime recordTime { get; set; }
    [ProtoMember(60)] public int useTime { get; set; }
    [ProtoMember(70)] public int balanceValue { get; set; }
    [ProtoMember(80)] public GameOPResultCode result { get; set; }
}

/// <summary>
/// Protobuf writes the numeric value, so existing numbers must keep their meaning.
/// </summary>
public enum ClientRewardAd_CallbackType
{
    None = 0,
    StartAd = 1,
    GetReward = 2,
}
