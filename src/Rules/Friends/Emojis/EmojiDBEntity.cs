using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>An emoji that a player has or could have.</summary>
[ProtoContract]
public class EmojiDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(25)] public string EmojiID { get; set; } = "";
    [ProtoMember(30)] public bool isGet { get; set; }
}
