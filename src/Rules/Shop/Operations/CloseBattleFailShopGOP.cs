namespace ZarnGame;

/// <summary>Dismisses the offer that was made after a lost battle.</summary>
public class CloseBattleFailShopGOP(string shopId) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) =>
        playerData.playerDBEntity == null ? GameOPResultCode.CantFindPlayerError : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData)
    {
        // Any other shop would come back with fresh limits.
        if (playerData.shopRefreshTable?.GetValueOrDefault(shopId) is not { shopType: EShopType.BattleFail } offer) return;
        offer.isClosed = true;
        playerData.shopRefreshTable.Remove(shopId);
    }
}
