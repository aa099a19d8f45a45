/*
 * Puts a picture and a caption into a row, given directly or worked out from a reward.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>A row with a picture and a text; it can show a reward.</summary>
[NeedsRect]
public class ImageAndTextObject : Component
{
    [Part] public Image image = null!;
    [Part] public Text text = null!;

    public void SetData(Sprite? sprite, string words)
    {
        image.Sprite = sprite;
        text.Content = words;
    }

    public void SetData(RewardContentExcelEntity? reward)
    {
        // Without a reward the row keeps what it showed before.
        if (reward is null) return;
        SetData(PictureOf(reward), Counts.Times(reward.rewardQuantity));
    }

    /// <summary>
    /// For money, diamond and soul the enum member's name is also the icon's name, as in "diamond",
    /// so renaming a member changes which icon is loaded. A chest whose ID isn't in the table falls
    /// through to null, like the other types, and the row then gets no sprite.
    /// </summary>
    private static Sprite? PictureOf(RewardContentExcelEntity reward) => reward.rewardType switch
    {
        RewardType.money or RewardType.diamond or RewardType.soul => StaticDataGetter.LoadRewardIconBig($"{reward.rewardType}"),
        RewardType.chest when ChestMainExcelManager.Instance.GetDataByID(reward.chestType) is { } chest =>
            StaticDataGetter.LoadUIChestSprite(chest.closeImageName),
        _ => null,
    };
}
