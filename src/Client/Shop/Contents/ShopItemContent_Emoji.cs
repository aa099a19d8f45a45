/*
 * Finds the emoji by the item's name, hides the inherited picture and starts the emoji's object
 * instead; an unknown name returns null before anything is changed.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The emoji itself takes the picture's place, and plays again and again.</summary>
public class ShopItemContent_Emoji : ShopItemContent_Picture
{
    [Part] private SingleEmojiObject instantiatedEmoji = null!;

    protected override string? Show(ShopSlotItemDBEntity item)
    {
        if (MotionEmojiExcelManager.Instance.GetDataByID(item.itemName) is not { } emoji) return null;
        picture.Object.Active = false;
        instantiatedEmoji.InitialAtChat(emoji.emojiID);
        // Added only if absent, so showing another emoji in the same content doesn't stack a
        // second one.
        if (instantiatedEmoji.GetComponent<SingleEmojiLoopingAnim>() is null) instantiatedEmoji.Object.AddComponent<SingleEmojiLoopingAnim>();
        return emoji.GetDisplayName();
    }
}
