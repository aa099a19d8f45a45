/*
 * Gives the single-picture rewards a common Init, which asks the subclass for a sprite through
 * PictureOf and for the visibility of the count through IsCounted. Subclasses mostly look the item
 * up in its table by the reward's text parameter and return null if the row is missing.
 * RewardWidgets chooses the template and then calls Init. The medal alone extends Init, because
 * its picture loads later.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A reward that is one picture, with or without its count. The template's picture stays if the item has no table row.</summary>
public abstract class Reward_UI_Picture : Reward_UI_Base
{
    [Part] public Image rewardImage = null!;
    [Part] public Text rewardText = null!;

    public override void Init(SingleFinalRewardData singleFinalRewardData)
    {
        if (PictureOf(singleFinalRewardData) is { } picture) rewardImage.Sprite = picture;
        // An uncounted reward gets an empty text, which also removes any text that the template
        // holds.
        rewardText.Content = IsCounted(singleFinalRewardData) ? CountOf(singleFinalRewardData) : "";
    }

    protected abstract Sprite? PictureOf(SingleFinalRewardData reward);

    /// <summary>
    /// Uncounted by default; kinds whose amount matters override this.
    /// </summary>
    protected virtual bool IsCounted(SingleFinalRewardData reward) => false;
}

/// <summary>
/// A currency. RewardWidgets picks this template only for types to which IconOf gives an icon, so a
/// new currency has to be added there.
/// </summary>
public class Reward_UI_Resource : Reward_UI_Picture
{
    protected override Sprite? PictureOf(SingleFinalRewardData reward) => RewardWidgets.IconOf(reward.rewardType);

    protected override bool IsCounted(SingleFinalRewardData reward) => true;
}

/// <summary>A random card; the reward's text parameter names its rarity.</summary>
public class Reward_UI_UnknownCard : Reward_UI_Picture
{
    protected override Sprite? PictureOf(SingleFinalRewardData reward) => StaticDataGetter.LoadRewardIconBig(reward.stringParam);

    protected override bool IsCounted(SingleFinalRewardData reward) => true;
}

/// <summary>
/// A closed chest, drawn with the same sprite as in SingleRewardPopup.
/// </summary>
public class Reward_UI_Chest : Reward_UI_Picture
{
    protected override Sprite? PictureOf(SingleFinalRewardData reward) =>
        ChestMainExcelManager.Instance.GetDataByID(reward.stringParam) is { } type ? StaticDataGetter.LoadUIChestSprite(type.closeImageName) : null;

    /// <summary>
    /// One chest shows no number and three show the count. A chest type without a row shows none,
    /// whatever the quantity.
    /// </summary>
    protected override bool IsCounted(SingleFinalRewardData reward) =>
        reward.quantity > 1 && ChestMainExcelManager.Instance.GetDataByID(reward.stringParam) is not null;
}

/// <summary>
/// Falls back to the general emoji icon when the id has no row, so PictureOf does not use null for
/// a missing emoji.
/// </summary>
public class Reward_UI_Emoji : Reward_UI_Picture
{
    protected override Sprite? PictureOf(SingleFinalRewardData reward) =>
        MotionEmojiExcelManager.Instance.GetDataByID(reward.stringParam) is { } emoji
            ? StaticDataGetter.LoadEmojiIcon(emoji.emojiName)
            : StaticDataGetter.LoadRewardIconBig(nameof(RewardType.emoji));
}

public class Reward_UI_ProfilePhoto : Reward_UI_Picture
{
    /// <summary>
    /// The id may come as text or as a number: "12" is parsed to 12, while text that is not a whole
    /// number makes intParam the id.
    /// </summary>
    protected override Sprite? PictureOf(SingleFinalRewardData reward) =>
        ProfilePhotoExcelManager.Instance.GetDataByID(int.TryParse(reward.stringParam, out var id) ? id : reward.intParam) is { } photo
            ? StaticDataGetter.LoadUIPortraitForPlayerProfile(photo.ImageFileName)
            : null;
}

public class Reward_UI_DiceSkin : Reward_UI_Picture
{
    protected override Sprite? PictureOf(SingleFinalRewardData reward) =>
        CustomDiceExcelManager.Instance.GetDataByID(reward.stringParam) is { } dice ? StaticDataGetter.LoadDiceSkinIcon(dice.DiceIconImage) : null;
}

public class Reward_UI_CharSkin : Reward_UI_Picture
{
    /// <summary>
    /// The row serves only as a check that the skin exists; the token is loaded by the id itself.
    /// </summary>
    protected override Sprite? PictureOf(SingleFinalRewardData reward) =>
        CharacterModelExcelManager.Instance.GetDataByID(reward.stringParam) is not null ? StaticDataGetter.LoadRoleToken(0, reward.stringParam) : null;
}

public class Reward_UI_WonderSkin : Reward_UI_Picture
{
    protected override Sprite? PictureOf(SingleFinalRewardData reward) =>
        WonderSkinExcelManager.Instance.GetDataByID(reward.stringParam) is { } skin
            ? StaticDataGetter.LoadSpriteInAtlas("Sprite/WonderSkinIcon/", skin.iconImage)
            : null;
}

public class Reward_UI_PlayerItem : Reward_UI_Picture
{
    protected override Sprite? PictureOf(SingleFinalRewardData reward) =>
        PlayerItemExcelManager.Instance.GetDataByID(reward.stringParam) is { } item ? StaticDataGetter.LoadConsumableImg(item.itemImage) : null;

    protected override bool IsCounted(SingleFinalRewardData reward) => true;
}

/// <summary>Shows a plain medal until the medal's own picture has loaded.</summary>
public class Reward_UI_Medal : Reward_UI_Picture
{
    public override void Init(SingleFinalRewardData singleFinalRewardData)
    {
        // The base call comes first, so that the plain medal is in place before loading starts and
        // cannot overwrite the medal's own picture.
        base.Init(singleFinalRewardData);
        if (MedalExcelManager.Instance.GetDataByID(singleFinalRewardData.stringParam) is { } medal)
            AsyncDataGetter.Load_Medal_Icon_WithAsync(medal.UIImage, RewardWidgets.Into(rewardImage));
    }

    protected override Sprite? PictureOf(SingleFinalRewardData reward) => StaticDataGetter.LoadRewardIconBig(nameof(RewardType.Medal));

    /// <summary>
    /// A single medal goes without a number; two or more show it.
    /// </summary>
    protected override bool IsCounted(SingleFinalRewardData reward) => reward.quantity > 1;
}

/// <summary>A place in a row of rewards that holds none.</summary>
public class Reward_UI_Empty : Reward_UI_Base
{
    public override void Init(SingleFinalRewardData singleFinalRewardData) { }
}
