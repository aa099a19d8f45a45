namespace ZarnGame;

/// <summary>Chooses the emojis of one shop: those that the player lacks, as long as there are any.</summary>
public sealed class ShopGetEmojiFunction(PlayerData playerData)
{
    private readonly ShopRotation<MotionEmojiExcelEntity> onSale = new(MotionEmojiExcelManager.Instance.GetSaleingEmojis());

    /// <summary>Empty if no emoji is on sale.</summary>
    public string GetEmojiId() => (onSale.GetNext(emoji => playerData.playerEmoji?.ContainsKey(emoji.emojiID) != true) ?? onSale.GetNext())?.emojiID ?? "";
}
