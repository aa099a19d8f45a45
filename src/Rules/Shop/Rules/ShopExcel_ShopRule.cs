namespace ZarnGame;

/// <summary>The shop exists only while it has a slot for the player.</summary>
public class ShopExcel_ShopRule : HalvekBasic_ShopRule
{
    protected override bool CheckSlotContentLegal(string shopId, PlayerData playerData) => GetSlotList(shopId, playerData).Count > 0;
}
