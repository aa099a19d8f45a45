/*
 * Sends each reward as a flight of icons to the counter or button that stands for it. Money,
 * diamonds and souls go to this panel's own entries through Gain. For other types PlaceOf chooses
 * a place or null, and FlyTo opens it, starts the flight and reports the first arrival through
 * Receive and the last through Close. Balances are only read here, so the account must hold the
 * reward before the icons arrive if the number is to include it.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Rewards fly from where they were earned to where they are kept.</summary>
public partial class NewPlayerDataBarPanel
{
    public void UpdatePlayerInfo(FinalRewardData? finalReward, bool hasoriginPos = false, Vector3 worldPos = default)
    {
        // A null reward or a null list flies nothing.
        foreach (var reward in finalReward?.rewards ?? []) UpdatePlayerInfo(reward, hasoriginPos, worldPos);
    }

    /// <param name="hasoriginPos">It was earned at <paramref name="worldPos"/>, else where the player has just pressed.</param>
    public void UpdatePlayerInfo(SingleFinalRewardData singleReward, bool hasoriginPos = false, Vector3 worldPos = default)
    {
        // Read once and handed on, so that the callbacks of a flight report to the same screens
        // that started it.
        var screens = ResourceScreens;
        var from = StartOf(hasoriginPos, worldPos);
        switch (singleReward.rewardType)
        {
            case FinalRewardType.Money:
                // The balance is passed as a function because Gain reads it on arrival. With a
                // quantity below 1 nothing flies, and the number just rolls to the present
                // balance.
                Money.Gain(screens, singleReward, from, static player => player.AccountMoney);
                break;
            case FinalRewardType.Diamond:
                Diamonds.Gain(screens, singleReward, from, static player => player.AccountDiamond);
                break;
            case FinalRewardType.Soul:
                Souls.Gain(screens, singleReward, from, static player => player.AccountSoul);
                break;
            default:
                // A reward without a place is passed over silently: no flight, no Receive and no
                // Close.
                if (PlaceOf(singleReward, screens) is { } place) FlyTo(place, singleReward, from, screens);
                break;
        }
    }

    /// <summary>
    /// Open is a constructor argument, so it runs before the initializer reads bar and before Fly
    /// starts. The target position is therefore taken after the place has been shown.
    /// </summary>
    private static void FlyTo(RewardPlace place, SingleFinalRewardData reward, Vector3 from, IResourceScreens screens) =>
        screens.Fly(new RewardFlight(reward, from, screens.Open(place, out var bar))
        {
            Bar = bar,
            Picture = PictureOf(reward),
            Trail = TrailOf(reward),
            WhenReached = () => screens.Receive(place, reward.quantity),
            WhenOver = () => screens.Close(place),
        });

    /// <summary><c>null</c> for rewards that have no table row or aren't shown to players.</summary>
    private static RewardPlace? PlaceOf(SingleFinalRewardData reward, IResourceScreens screens)
    {
        var id = reward.stringParam;
        var settings = GameDefinitions.Instance;
        // A guard that fails falls through to null. For example, MULTI_PVP_REWARD_ITEM flies to
        // ShopTickets while the ticket shop is open and to BackpackButton while it is closed, but
        // nowhere if the backpack system is unavailable or the item has no row.
        return reward.rewardType switch
        {
            FinalRewardType.Experience when settings.SHOW_ACCOUNT_EXP => RewardPlace.Experience,
            FinalRewardType.ProfilePhoto when PhotoOf(reward) is not null => RewardPlace.Portrait,
            FinalRewardType.Medal when MedalExcelManager.Instance.GetDataByID(id) is not null => RewardPlace.Portrait,
            FinalRewardType.Emoji when MotionEmojiExcelManager.Instance.GetDataByID(id) is { useFlying: true } => RewardPlace.HeroButton,
            FinalRewardType.CharacterSkin when CharacterModelExcelManager.Instance.GetDataByID(id) is not null => RewardPlace.HeroButton,
            FinalRewardType.DiceSkin when CustomDiceExcelManager.Instance.GetDataByID(id) is not null => RewardPlace.HeroButton,
            FinalRewardType.GachaTicket => screens.IsTicketShopOpen ? RewardPlace.ShopTickets : RewardPlace.ShopButton,
            FinalRewardType.PlayerItem when SystemConstraintExcelManager.Instance.IsSystemAvalible(SystemConstraintExcelManager.backpackID)
                && ItemOf(reward) is not null =>
                id == settings.MULTI_PVP_REWARD_ITEM && screens.IsTicketShopOpen ? RewardPlace.ShopTickets : RewardPlace.BackpackButton,
            _ => null,
        };
    }

    /// <summary>
    /// Types without a case, such as Experience, give null, so their flight carries no picture of
    /// its own.
    /// </summary>
    private static Sprite? PictureOf(SingleFinalRewardData reward) => reward.rewardType switch
    {
        FinalRewardType.Emoji => Find("Sprite/EmojiIcon/", MotionEmojiExcelManager.Instance.GetDataByID(reward.stringParam)?.emojiName),
        FinalRewardType.ProfilePhoto => Find("Sprite/PortraitForPlayerProfile/", PhotoOf(reward)?.ImageFileName),
        FinalRewardType.PlayerItem => Find("Sprite/Consumable/", ItemOf(reward)?.GainItemImage),
        FinalRewardType.CharacterSkin => Find("Sprite/roleToken/", CharacterModelExcelManager.Instance.GetDataByID(reward.stringParam)?.smallTokenImageName),
        FinalRewardType.DiceSkin => Find("Sprite/DiceSkinIcon/", CustomDiceExcelManager.Instance.GetDataByID(reward.stringParam)?.DiceIconImage),
        FinalRewardType.Medal => MedalPicture(reward.stringParam),
        FinalRewardType.GachaTicket => Find("Sprite/Consumable/", "IconGacha2"),
        _ => null,
    };

    /// <summary><c>null</c> if it has to be loaded first: a flight doesn't wait for its picture.</summary>
    private static Sprite? MedalPicture(string id)
    {
        Sprite? picture = null;
        // The callback writes to the local variable, so the return sees only a picture delivered
        // during this call. One that comes later is written to a variable that is no longer read.
        if (MedalExcelManager.Instance.GetDataByID(id) is { } medal) AsyncDataGetter.Load_Medal_Icon_WithAsync(medal.UIImage, loaded => picture = loaded);
        return picture;
    }

    /// <summary>
    /// Player items take the trail that their row names, while gacha tickets share a fixed one.
    /// </summary>
    private static Material? TrailOf(SingleFinalRewardData reward) => reward.rewardType switch
    {
        FinalRewardType.PlayerItem when ItemOf(reward) is { GainItemTail: not "" } item =>
            StaticDataGetter.FindAsset<Material>("Materials/GainItemTail/", item.GainItemTail),
        FinalRewardType.GachaTicket => StaticDataGetter.FindAsset<Material>("Materials/GainItemTail/", "IconPickaxe2_Tail"),
        _ => null,
    };

    /// <summary>
    /// Accepting null lets the callers use ?. on a missing row: no row and no image name both end
    /// as null without an asset lookup.
    /// </summary>
    private static Sprite? Find(string folder, string? name) => string.IsNullOrEmpty(name) ? null : StaticDataGetter.FindAsset<Sprite>(folder, name);

    private static PlayerItemExcelEntity? ItemOf(SingleFinalRewardData reward) => PlayerItemExcelManager.Instance.GetDataByID(reward.stringParam);

    /// <summary>
    /// The id comes as text here, unlike in the photo table; text that is no number is looked up as
    /// 0.
    /// </summary>
    private static ProfilePhotoExcelEntity? PhotoOf(SingleFinalRewardData reward) =>
        ProfilePhotoExcelManager.Instance.GetDataByID(int.TryParse(reward.stringParam, out var id) ? id : 0);
}
