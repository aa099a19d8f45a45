namespace ZarnGame;

/// <summary>Chooses the emojis of one shop: those that the player lacks, each once.</summary>
public sealed class ShopGetEmojiFunction(PlayerData playerData, ShopMainDBEntity shop)
{
    private readonly ShopRotation<MotionEmojiExcelEntity> onSale = new(MotionEmojiExcelManager.Instance.GetSaleingEmojis());

    /// <summary>Empty if there is none left. The shop then offers something else in that place.</summary>
    public string GetEmojiId() => onSale.GetNext(emoji =>
        playerData.playerEmoji?.ContainsKey(emoji.emojiID) != true && !shop.Sells(EShopItemType.RandomEmoji, emoji.emojiID))?.emojiID ?? "";
}
