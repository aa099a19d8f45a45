using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The weight of a rarity among a chest's cards.</summary>
[ProtoContract]
public class ChestSlotExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string chestType { get; init; } = "";
    [ProtoMember(20)] public int slotIndex { get; init; }
    [ProtoMember(30)] public CardRarityType cardRarityType { get; init; }
    [ProtoMember(40)] public int chance { get; init; }

    public override string ID => $"{chestType}{slotIndex}";
}

public sealed class ChestSlotExcelManager : ExcelManager<ChestSlotExcelManager, ChestSlotExcelEntity, string>
{
    private readonly RowLevels<string, ChestSlotExcelEntity> chestTable;

    public ChestSlotExcelManager() => chestTable = LevelsOf(static row => row.chestType, static row => row.slotIndex);

    /// <summary>A chest type's rows by slot index; <c>null</c> if it has none.</summary>
    public SortedList<int, ChestSlotExcelEntity>? getChestSlotChance(string chestId) => chestTable.Find(chestId);
}
