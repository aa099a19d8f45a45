using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What all cards of a player gain in percent at a total of card levels.</summary>
[ProtoContract]
public class CardGrowthValueExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int level { get; init; }
    [ProtoMember(202)] public float CumulatedValue { get; init; }

    public override int ID => level;
}
