namespace ZarnGame.Client;

/// <summary>Cards of which only the rarity is known. Only rewards have them.</summary>
public class ShopItemContent_UnknownCard : ShopItemContent_Picture
{
    public override void InitAsReward(RewardContentExcelEntity content)
    {
        picture.Sprite = StaticDataGetter.LoadRewardIconBig($"{content.cardType}");
        SetQuantityText(Counts.Times(content.rewardQuantity));
    }

    protected override string? Show(ShopSlotItemDBEntity item) => null;
}
