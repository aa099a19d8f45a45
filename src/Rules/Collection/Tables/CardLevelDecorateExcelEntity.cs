/*
 * Holds the names of frames, word colour and back light for each card level; the manager adds
 * nothing to the lookups it inherits.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The look of a card's frame at a card level.</summary>
[ProtoContract]
public class CardLevelDecorateExcelEntity : DataWithID<int>
{
    /// <summary>
    /// protobuf-net finds fields by these numbers, so changing one makes data written earlier
    /// unreadable for that field.
    /// </summary>
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(20)] public string cardFrame { get; init; } = "";
    [ProtoMember(21)] public string cardFrameSmall { get; init; } = "";
    [ProtoMember(30)] public string cardPointFrame { get; init; } = "";
    [ProtoMember(40)] public string cardBarFrame { get; init; } = "";
    [ProtoMember(42)] public string cardBarFrameBattle { get; init; } = "";
    [ProtoMember(45)] public string wordColor { get; init; } = "";
    [ProtoMember(50)] public string cardBackLight { get; init; } = "";

    public override int ID => id;
}

public sealed class CardLevelDecorateExcelManager : ExcelManager<CardLevelDecorateExcelManager, CardLevelDecorateExcelEntity, int>;
