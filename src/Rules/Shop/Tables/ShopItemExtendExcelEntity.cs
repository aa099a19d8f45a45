/*
 * Holds the name and image for an item type within a range of quantities. The row only carries the
 * bounds; whoever picks a row has to compare the quantity with them.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How a quantity of a resource is shown.</summary>
[ProtoContract]
public class ShopItemExtendExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public EShopItemType itemType { get; init; }
    [ProtoMember(15)] public string strParam { get; init; } = "";
    [ProtoMember(20)] public int MinQuantity { get; init; }
    [ProtoMember(30)] public int MaxQuantity { get; init; }
    [ProtoMember(40)] public string itemName { get; init; } = "";
    [ProtoMember(50)] public string itemImageName { get; init; } = "";

    public override string ID => id;

    /// <summary>
    /// Looks up the text by itemName and not by id, so several rows can share one text. If there is
    /// none, itemName itself is shown.
    /// </summary>
    public string itemLocalizedName => ShopItemExcelEntity.NameOf(itemName);

    public override string ToString() =>
        $"Id = {id}; Type = {itemType}; minQ = {MinQuantity}; maxQ={MaxQuantity}; Name={itemName}; imageName = {itemImageName}";
}
