/*
 * Describes which ingredients a target item needs, how many of each and what they score. The
 * manager groups the rows twice, by target and by ingredient type, so that lookups from either
 * side needn't search the whole table. Names come from the localization by ingredient type, not
 * from the row.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>An ingredient of a shopping event's target item.</summary>
[ProtoContract]
public class ShoppingActComponentExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string targetId { get; init; } = "";
    [ProtoMember(20)] public int index { get; init; }
    [ProtoMember(25)] public EGuildBossFightIngredientType ingredientType { get; init; }
    [ProtoMember(30)] public int score { get; init; }
    [ProtoMember(50)] public int neededQuantity { get; init; }
    [ProtoMember(60)] public string itemImage { get; init; } = "";

    /// <summary>
    /// A target has several rows, so the id joins both parts: target "Cake" with index 2 gives
    /// "Cake_2". The pair has to be unique.
    /// </summary>
    public override string ID => $"{targetId}_{index}";

    public string itemName => ShoppingActComponentExcelManager.GetIngredientName(ingredientType);
}

public sealed class ShoppingActComponentExcelManager : ExcelManager<ShoppingActComponentExcelManager, ShoppingActComponentExcelEntity, string>
{
    /// <summary>
    /// Find gives null for an unknown key, which the callers turn into an empty list or null.
    /// </summary>
    private readonly RowGroups<string, ShoppingActComponentExcelEntity> itemTable;
    private readonly RowGroups<EGuildBossFightIngredientType, ShoppingActComponentExcelEntity> ingredientSortedTable;

    public ShoppingActComponentExcelManager()
    {
        itemTable = GroupBy(static row => row.targetId);
        ingredientSortedTable = GroupBy(static row => row.ingredientType);
    }

    /// <summary>The ingredients of a target item by index; empty for an unknown target.</summary>
    public List<ShoppingActComponentExcelEntity> GetComponentList(string targetId) => [.. (itemTable.Find(targetId) ?? []).OrderBy(static row => row.index)];

    /// <summary>
    /// Null if the target is unknown or doesn't use the ingredient. If rows repeat the type, the
    /// first in the group wins, whatever its index.
    /// </summary>
    public ShoppingActComponentExcelEntity? GetComponentByTargetIDAndIngredient(string targetId, EGuildBossFightIngredientType type) =>
        itemTable.Find(targetId)?.Find(row => row.ingredientType == type);

    /// <summary>A row that gives the picture of an ingredient, whatever its target.</summary>
    public ShoppingActComponentExcelEntity? GetLastExcelByIngredientType(EGuildBossFightIngredientType type) => ingredientSortedTable.Find(type)?[^1];

    /// <summary>
    /// The enum member's name is the localization key, so renaming a member loses its text.
    /// </summary>
    public static string GetIngredientName(EGuildBossFightIngredientType type) =>
        Localizer.GetLocalization("ShoppingActivityItemName", type.ToString());
}
