namespace ZarnGame;

/// <summary>Starts the discount on diamonds.</summary>
public sealed class Tutorial_TimeLimitShopBonus_CheatGOP() : ShopBonusStepBase(FLAG_NAME, DiamondShop)
{
    public const string FLAG_NAME = "TimeLimitShopBonus";
}
