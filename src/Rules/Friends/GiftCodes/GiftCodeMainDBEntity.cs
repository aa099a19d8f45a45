using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A batch of gift codes, which deliver a mail template.</summary>
[ProtoContract]
public class GiftCodeMainDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string giftEventStr { get; set; } = "";
    [ProtoMember(30)] public DateTime giftEventCreateTime { get; set; }
    [ProtoMember(45)] public string TemplateMailId { get; set; } = "";

    /// <summary>What all codes of the batch begin with.</summary>
    [ProtoMember(50)] public string leadingCodeStr { get; set; } = "";
}
