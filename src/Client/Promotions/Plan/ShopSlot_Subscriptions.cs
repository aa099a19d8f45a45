using Engine;

namespace ZarnGame.Client;

/// <summary>The plan on the shop's shelf. A press opens its details, also while the player holds it.</summary>
public class ShopSlot_Subscriptions : ShopSlotBase
{
    [Part] private List<SubscribeButtonBase> buttons = [];

    public override void SetData(ShopSlotDBEntity slot, string shopId)
    {
        this.slot = slot;
        this.shopId = shopId;
        foreach (var button in buttons) button.Init(slot);
    }

    public override void OnPressButton()
    {
        if (slot is not { } plan) return;
        // The view may have been rebuilt by the time the popup calls back.
        var position = Transform.Position;
        SubscribeDetailPopup.Open(() => OnPressButtonCallback?.Invoke(plan, position, shopId), plan);
    }
}
