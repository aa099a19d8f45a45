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

    public override string ID => $"{targetId}_{index}";
}

public sealed class ShoppingActComponentExcelManager : ExcelManager<ShoppingActComponentExcelManager, ShoppingActComponentExcelEntity, string>
{
    /// <summary>The ingredients of a target item, in their order.</summary>
    public List<ShoppingActComponentExcelEntity> GetComponentList(string targetId) =>
        [.. GetList().Where(row => row.targetId == targetId).OrderBy(static row => row.index)];

    public static string GetIngredientName(EGuildBossFightIngredientType type) =>
        Localizer.GetLocalization("ShoppingActivityItemName", type.ToString());
}
