/*
 * Declares a row that carries nothing but its integer key, and the manager that looks such rows up
 * by it.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>Kept for the list of tables alone.</summary>
[ProtoContract]
public class PointCardCumulatedPayExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }

    public override int ID => id;
}

public sealed class PointCardCumulatedPayExcelManager : ExcelManager<PointCardCumulatedPayExcelManager, PointCardCumulatedPayExcelEntity, int>;
