using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A gift from a member to the whole union.</summary>
[ProtoContract]
public class UnionOwnedSharedGiftDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int UnionKey { get; set; }
    [ProtoMember(30)] public string ProviderPlayerKey { get; set; } = "";
    [ProtoMember(35)] public string SharedGiftID { get; set; } = "";
    [ProtoMember(60)] public DateTime ProvideTime { get; set; }

    /// <summary>Nobody can take their share any more.</summary>
    public bool IsExpired => TimeControl.GetNowTime() > ProvideTime.AddHours(GameDefinitions.Instance.UNION_SHARED_GIFT_EXPIRETIME_SPAN_IN_HOUR);
}
