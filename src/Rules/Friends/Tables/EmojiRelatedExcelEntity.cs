/*
 * Assigns an emoji ID to a character type and an emoji type. The manager adds no lookups of its
 * own and only fixes the row and key types of ExcelManager.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>To which character and mood an emoji belongs.</summary>
[ProtoContract]
public class EmojiRelatedExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string emojiID { get; init; } = "";
    [ProtoMember(20)] public string CharacterType { get; init; } = "";
    [ProtoMember(30)] public string emojiType { get; init; } = "";

    public override string ID => emojiID;
}

public sealed class EmojiRelatedExcelManager : ExcelManager<EmojiRelatedExcelManager, EmojiRelatedExcelEntity, string>;
