namespace ZarnGame;

/// <summary>For offers that a battle creates: the rule only removes them when their time is up.</summary>
public class NewArena_ShopRule_ClientCheck : ShopRuleBase
{
    public override EShopResultType Check(PlayerData playerData, ShopProcessData data, RefreshResourceType resource) =>
        data.beforeResult is { isInShowedTime: false } ? EShopResultType.DeleteExist : EShopResultType.DoNothing;
}
