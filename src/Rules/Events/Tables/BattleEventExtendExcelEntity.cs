/*
 * Keeps the icon name for a battle event's reward in a table of its own, so a lookup by id yields
 * the picture only.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The picture of a battle event's reward.</summary>
[ProtoContract]
public class BattleEventExtendExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public string rewardIconName { get; init; } = "";

    public override int ID => id;
}

public sealed class BattleEventExtendExcelManager : ExcelManager<BattleEventExtendExcelManager, BattleEventExtendExcelEntity, int>;
