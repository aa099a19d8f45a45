/*
 * Describes a target item by id, score and picture; its ingredients are the
 * ShoppingActComponentExcelEntity rows with the same targetId.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>An item that unions make in a shopping event.</summary>
[ProtoContract]
public class ShoppingActTargetExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public int score { get; init; }
    [ProtoMember(20)] public string targetImage { get; init; } = "";

    public override string ID => id;

    /// <summary>
    /// Shares its localization group with the ingredients, so an id mustn't equal the name of an
    /// ingredient type.
    /// </summary>
    public string itemName => Localizer.GetLocalization("ShoppingActivityItemName", id);
}

public sealed class ShoppingActTargetExcelManager : ExcelManager<ShoppingActTargetExcelManager, ShoppingActTargetExcelEntity, string>;
