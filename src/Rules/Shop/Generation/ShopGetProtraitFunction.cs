namespace ZarnGame;

/// <summary>Chooses the profile photos of one shop: those that the player lacks, as long as there are any.</summary>
public sealed class ShopGetProtraitFunction(PlayerData playerData)
{
    private readonly ShopRotation<ProfilePhotoExcelEntity> onSale = new(ProfilePhotoExcelManager.Instance.GetSaleingProtrait());

    /// <summary>-1 if no photo is on sale.</summary>
    public int GetProtraitNextId() => (onSale.GetNext(photo => playerData.playerProfilePhoto?.ContainsKey(photo.Id) != true) ?? onSale.GetNext())?.Id ?? -1;
}
