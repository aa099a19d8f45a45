using Engine;

namespace ZarnGame;

public class ShopItemContent_Emoji : ShopItemContent_Picture
{
    protected override string? Show(ShopSlotItemDBEntity item)
    {
        if (MotionEmojiExcelManager.Instance.GetDataByID(item.itemName) is not { } emoji) return null;
        string name = Localizer.GetLocalization("EmojiNameCategory", emoji.emojiID);
        return Show(name.Length > 0 ? name : item.rewardType.GetDisplayString(), "Sprite/EmojiIcon/", emoji.emojiName);
    }
}
