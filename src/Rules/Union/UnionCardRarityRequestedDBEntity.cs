using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>How many cards of a rarity a player has asked for on a day.</summary>
[ProtoContract]
public class UnionCardRarityRequestedDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int UnionKey { get; set; }
    [ProtoMember(30)] public string AskingPlayerKey { get; set; } = "";
    [ProtoMember(40)] public CardRarityType rarity { get; set; }
    [ProtoMember(50)] public int askedCount { get; set; }
    [ProtoMember(60)] public DateTime lastAskedTime { get; set; }
}
