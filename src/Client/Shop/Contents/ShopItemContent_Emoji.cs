using Engine;

namespace ZarnGame;

public class ShopItemContent_Emoji : ShopItemContent_Picture
{
    protected override string? Show(ShopSlotItemDBEntity item)
    {
        if (MotionEmojiExcelManager.Instance.GetDataByID(item.itemName) is not { } emoji) return null;
        return Show(emoji.GetDisplayName(), "Sprite/EmojiIcon/", emoji.emojiName);
    }
}
