using Engine;

namespace ZarnGame.Client;

/// <param name="normalImage">Empty for a kind that has no price icon.</param>
public sealed record FinalRewardImageData(FinalRewardType rewardType, string normalImage)
{
    public bool isError => normalImage.Length == 0;

    public Sprite? GetNormalSprite() => isError ? null : StaticDataGetter.LoadShopPriceImg(normalImage);
}

/// <summary>The icons of prices that are given as a kind of reward.</summary>
public static class FinalRewardImageGetter
{
    public static FinalRewardImageData GetData(FinalRewardType rewardType) => new(rewardType, rewardType switch
    {
        FinalRewardType.Money => "IconCashNew",
        FinalRewardType.Diamond => "IconDiamondNew",
        _ => "",
    });
}
