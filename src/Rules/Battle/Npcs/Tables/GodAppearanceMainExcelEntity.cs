/*
 * Table row giving a set of gods its span of rounds, with the manager that loads such rows.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The rounds during which a set of gods may appear.</summary>
[ProtoContract]
public class GodAppearanceMainExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public int startTurn { get; init; }
    [ProtoMember(203)] public int endTurn { get; init; }

    public override int ID => id;

    /// <summary>
    /// Both ends count: with 5 and 10, rounds 5 and 10 match but 11 doesn't.
    /// </summary>
    public bool IsInRange(int turn) => startTurn <= turn && turn <= endTurn;
}

public sealed class GodAppearanceMainExcelManager : ExcelManager<GodAppearanceMainExcelManager, GodAppearanceMainExcelEntity, int>;
