using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The mana that a player gains per turn during a span of rounds.</summary>
[ProtoContract]
public class ManaExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public int startTurn { get; init; }
    [ProtoMember(203)] public int endTurn { get; init; }
    [ProtoMember(204)] public int manaGained { get; init; }

    public override int ID => id;
}
