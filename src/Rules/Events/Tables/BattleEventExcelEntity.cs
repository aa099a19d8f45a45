using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A battle event that the lobby announces.</summary>
[ProtoContract]
public class BattleEventExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    /// <summary>The row of the additional reward table that battles pay by during the event.</summary>
    [ProtoMember(202)] public string rewardId { get; init; } = "";

    public override int ID => id;

    public string eventTeaser => Localizer.GetLocalization("BattleEventTeaser", id.ToString());
}

public sealed class BattleEventExcelManager : ExcelManager<BattleEventExcelManager, BattleEventExcelEntity, int>;
