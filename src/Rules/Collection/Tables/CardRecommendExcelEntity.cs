using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A card that goes well with a character.</summary>
[ProtoContract]
public class CardRecommendExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public int characterId { get; init; }
    [ProtoMember(203)] public int cardId { get; init; }

    public override int ID => id;
}
