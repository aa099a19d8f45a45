namespace ZarnGame;

/// <summary>A crown mission pays its chest twice.</summary>
public class Subscription_DoubleCrownChestRewardGOP() : Subscription_BaseGOP("DoubleCrownChestReward")
{
    public static bool IsHeldBy(PlayerData playerData) => new Subscription_DoubleCrownChestRewardGOP().check(playerData).IsGeneralSuccsess();
}
