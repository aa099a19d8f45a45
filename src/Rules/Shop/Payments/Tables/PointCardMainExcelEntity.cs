/*
 * Pairs a row type whose only data is an integer key with the manager that finds rows by that key.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>Kept for the list of tables alone.</summary>
[ProtoContract]
public class PointCardMainExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }

    public override int ID => id;
}

public sealed class PointCardMainExcelManager : ExcelManager<PointCardMainExcelManager, PointCardMainExcelEntity, int>;
