namespace ZarnGame.Client;

/// <summary>Access to a ladder of rewards.</summary>
public class ShopItemContent_MissionChain : ShopItemContent_Picture
{
    protected override string? Show(ShopSlotItemDBEntity item) => Show(item.rewardType.GetDisplayString(), "Sprite/Matchmaking/", "LargeTrophy");
}
