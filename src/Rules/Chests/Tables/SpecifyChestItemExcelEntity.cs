using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A card that a chest holds in any case.</summary>
[ProtoContract]
public class SpecifyChestItemExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string specifySlotsSetId { get; init; } = "";
    [ProtoMember(30)] public int CardId { get; init; }
    [ProtoMember(40)] public int quantity { get; init; }

    public override string ID => specifySlotsSetId;
}

public sealed class SpecifyChestItemExcelManager : ExcelManager<SpecifyChestItemExcelManager, SpecifyChestItemExcelEntity, string>
{
    private readonly RowGroups<string, SpecifyChestItemExcelEntity> SpecifyChestItems;

    public SpecifyChestItemExcelManager() => SpecifyChestItems = GroupBy(static row => row.specifySlotsSetId);

    /// <summary>The rows of a set in table order; <c>null</c> for an unknown set.</summary>
    public List<SpecifyChestItemExcelEntity>? GetAllSpecifyChestItemByGachaID(string setId) => SpecifyChestItems.Find(setId);
}
