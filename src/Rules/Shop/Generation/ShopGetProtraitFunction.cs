namespace ZarnGame;

/// <summary>Chooses the profile photos of one shop: those that the player lacks, each once.</summary>
public sealed class ShopGetProtraitFunction(PlayerData playerData, ShopMainDBEntity shop)
{
    private readonly ShopRotation<ProfilePhotoExcelEntity> onSale = new(ProfilePhotoExcelManager.Instance.GetSaleingProtrait());

    /// <summary>-1 if there is none left. The shop then offers something else in that place.</summary>
    public int GetProtraitNextId() => onSale.GetNext(photo =>
        playerData.playerProfilePhoto?.ContainsKey(photo.Id) != true && !shop.Sells(EShopItemType.RandomProfilePhoto, $"{photo.Id}"))?.Id ?? -1;
}
