using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>An item in a slot of a player's shop.</summary>
[ProtoContract]
public partial class ShopSlotItemDBEntity
{
    private const string NoItem = "EMPTY";

    private string m_itemId = "";

    [ProtoMember(10)] public int itemKey { get; set; }
    [ProtoMember(15)] public int slotKey { get; set; }
    [ProtoMember(20)] public EShopItemType rewardType { get; set; }
    /// <summary>Which one of its kind: a card's id, a chest's type, a skin …</summary>
    [ProtoMember(30)] public string itemName { get; set; } = "";
    [ProtoMember(40)] public int quantity { get; set; }
    /// <summary>Known on this device alone.</summary>
    public bool isClosed { get; set; }

    /// <summary>The row that it was made from.</summary>
    [ProtoMember(50)]
    public string itemId
    {
        get => string.IsNullOrEmpty(m_itemId) ? m_itemId = NoItem : m_itemId;
        set => m_itemId = value;
    }

    /// <summary>Numbers joined by ":".</summary>
    [ProtoMember(60)] public string ListOfIntInString { get; set; } = "";

    /// <summary>The list parsed as numbers; other pieces are skipped.</summary>
    public List<int> ListOfInt
    {
        get => MorViaFunctions.ReadNumbers(ListOfIntInString);
        set => ListOfIntInString = string.Join(':', value);
    }

    public ShopSlotItemDBEntity() { }

    public ShopSlotItemDBEntity(ShopItemExcelEntity row, PlayerDBEntity? player) =>
        (itemId, rewardType, itemName, quantity) = (row.itemId, row.itemType, row.itemName, row.quantity(player));

    /// <summary>Whether it is something that can be owned only once, and the player has it.</summary>
    public bool IsOwnedBy(PlayerData playerData) => rewardType switch
    {
        EShopItemType.RandomEmoji or EShopItemType.SpecificEmoji => playerData.playerEmoji?.ContainsKey(itemName) == true,
        EShopItemType.RandomProfilePhoto or EShopItemType.SpecificProfilePhoto =>
            TryParseItemName(out int id) && playerData.playerProfilePhoto?.ContainsKey(id) == true,
        EShopItemType.DiceSkin => playerData.ownedDice?.ContainsKey(itemName) == true,
        EShopItemType.CharacterSkin => playerData.ownedCharSkin?.Values.Any(skins => skins.ContainsKey(itemName)) == true,
        EShopItemType.WonderSkin => playerData.ownedWonderSkin.Values.Any(skins => skins.ContainsKey(itemName)),
        _ => false,
    };

    public bool isSame(ShopSlotItemDBEntity data) => rewardType == data.rewardType && itemName == data.itemName && quantity == data.quantity;

    /// <summary>For cards and portraits, whose name is a number.</summary>
    public bool TryParseItemName(out int cardId)
    {
        cardId = 0;
        return rewardType is EShopItemType.Card or EShopItemType.RandomProfilePhoto or EShopItemType.SpecificProfilePhoto
            && int.TryParse(itemName, out cardId);
    }

    public bool TryGetItemCardRarity(out CardRarityType rarity)
    {
        rarity = CardRarityType.None;
        if (rewardType != EShopItemType.Card || !TryParseItemName(out int cardId)) return false;
        if (BaseCardExcelManager.Instance.GetDataByID(cardId) is not { } card) return false;
        rarity = card.rarityType;
        return true;
    }

    public void AbsorbForDB(ShopSlotItemDBEntity other)
    {
        rewardType = other.rewardType;
        itemName = other.itemName;
    }

    public ShopSlotItemDBEntity DeepClone() => new() { rewardType = rewardType, itemName = itemName, quantity = quantity, itemId = itemId };

    public override string ToString() => $"rewardType={rewardType}, itemName={itemName}, quantity={quantity} (slotKey={slotKey})";
}
