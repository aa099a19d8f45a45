/*
 * Records a refresh paid for by an advertisement as a protobuf message; RefreshShopItemGOP creates
 * it with the player's key, the time and the ShopRefresh type.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A refresh that an advertisement paid for.</summary>
[ProtoContract]
public class RefreshWithAdRecordDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public AdRefreshType refreshType { get; set; }
    [ProtoMember(50)] public DateTime recordTime { get; set; }
    [ProtoMember(60)] public int useTime { get; set; }
}

public enum AdRefreshType
{
    None = 0,
    ShopRefresh = 1,
    Gacha = 2,
}
