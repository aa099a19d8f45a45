using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What all characters of a player gain in percent at a total of character levels.</summary>
[ProtoContract]
public class CharCardGrowthValueExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int level { get; init; }
    [ProtoMember(202)] public float CumulatedValue { get; init; }

    public override int ID => level;
}
