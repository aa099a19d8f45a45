/*
 * Turns a gift's reward ids into sprites and fills copies of one pattern image with them.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The icons of the first three rewards of a union gift.</summary>
[NeedsRect]
public class SharedGiftIcons : Component
{
    private const int Places = 3;

    [Part] private Image pattern = null!;

    [NotCopied] private readonly List<Image> icons = [];

    public void AssignIcon(UnionSharedGiftExcelEntity gift)
    {
        // Rewards without a row or sprite drop out before the first three are taken, so they use
        // up no place: if the second of five has none, the first, third and fourth are shown.
        var sprites = gift.rewardList.Select(RewardContentExcelManager.Instance.GetDataByID).Select(IconOf).OfType<Sprite>();
        icons.Fill(pattern, [.. sprites.Take(Places)], static (icon, sprite) => icon.Sprite = sprite);
    }

    /// <summary>
    /// Player items have a picture of their own; other kinds share one icon, loaded by the name of
    /// the kind.
    /// </summary>
    private static Sprite? IconOf(RewardContentExcelEntity? reward) => reward?.rewardType switch
    {
        null => null,
        RewardType.playerItem =>
            PlayerItemExcelManager.Instance.GetDataByID(reward.stringParam) is { } item ? StaticDataGetter.LoadConsumableImg(item.itemImage) : null,
        var kind => StaticDataGetter.LoadRewardIconSmall($"{kind}"),
    };
}
