namespace ZarnGame;

/// <summary>Lowers the gold and soul costs of card level-ups.</summary>
public class Subscription_DiscountForLevelUpCardGOP() : Subscription_BaseGOP("DiscountForLevelUpCard")
{
    public float discountValue => detailExcel?.floatParam1 ?? 0.8f;

    /// <summary>The factor on the player's level-up costs: 1 without the privilege.</summary>
    public static float FactorFor(PlayerData playerData)
    {
        var privilege = new Subscription_DiscountForLevelUpCardGOP();
        return privilege.check(playerData).IsGeneralSuccsess() ? privilege.discountValue : 1;
    }
}
