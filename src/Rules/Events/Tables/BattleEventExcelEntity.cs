using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A battle event that the lobby announces.</summary>
[ProtoContract]
public class BattleEventExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }

    public override int ID => id;

    public string eventTeaser => Localizer.GetLocalization("BattleEventTeaser", id.ToString());
}

public sealed class BattleEventExcelManager : ExcelManager<BattleEventExcelManager, BattleEventExcelEntity, int>;
