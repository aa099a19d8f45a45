namespace ZarnGame.Client;

/// <summary>A gap on a shelf.</summary>
public class ShopSlot_Empty : ShopSlotBase
{
    public override void SetData(ShopSlotDBEntity slot, string shopId) { }
}
