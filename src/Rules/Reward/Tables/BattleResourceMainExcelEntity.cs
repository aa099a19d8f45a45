using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>Unused; exists only so that the list of tables is complete.</summary>
[ProtoContract]
public class BattleResourceMainExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }

    public override int ID => id;
}

public sealed class BattleResourceMainExcelManager : ExcelManager<BattleResourceMainExcelManager, BattleResourceMainExcelEntity, int>;
