using Engine;

namespace ZarnGame.Client;

/// <summary>A wide box for a slot of several items, with its title and the time that it is still on sale.</summary>
public class ShopSlot_Packages : ShopSlotBase
{
    [Part] public Text slotName = null!;
    [Part] public Text slotInfo = null!;
    [Part] public Transform specific_Content_Parent = null!;
    public Image? slotBG;
    public Image? slotIcon;
    public ShopSlotTimeCounter? timeCounter;
    public ShopImageColorController? soldOutLook;
    public SceneObject? redHint;

    [NotCopied] private SceneObject? content;

    public override void SetData(ShopSlotDBEntity slot, string shopId)
    {
        if (slot.itemList.Count == 0) return;
        this.slot = slot;
        this.shopId = shopId;
        slotName.Content = slot.slotTitle;
        slotInfo.Content = slot.slotInfo;
        if (slotBG != null && BackgroundOf(slot, shopId) is { } background) slotBG.Sprite = background;
        CardLooks.Show(slotIcon, ShopText.IsSet(slot.slotContentIcon));
        if (slotIcon != null && slotIcon.Object.Active) AsyncDataGetter.LoadSprite(slot.slotContentIcon, RewardWidgets.Into(slotIcon));
        LoadContent(slot);
        LoadOffer();
        if (soldOutLook != null) soldOutLook.SetGray(!slot.AbleToBuy);
        // Packages in their last hour move to the front, and a discount changes the price.
        if (timeCounter != null) timeCounter.SetData(slot, shopId, static () => ClientDataController.Instance.NotifyChanged(PlayerChange.Shops));
        UpdateRedHint();
    }

    public override bool isFortuneChest() => slot?.excel?.groupId == "RegularChestGroup02";

    /// <summary>Shown until the player has opened the package's details once.</summary>
    public virtual void UpdateRedHint() => CardLooks.Show(redHint, slot is { AbleToBuy: true }
        && shopId != GameDefinitions.Instance.SHOP_FAKE_MAIN_REGULAR_CHEST && !Player.hasClickShopSlotInfoButtonSet.Contains(slot.slotKey));

    public virtual void OnPressInfoBtn()
    {
        OnPressButton();
        if (slot is null or { slotKey: 0 }) return;
        ConnectionController.Instance.SendVisitShopSlotInfoRequest(slot.slotKey, shopId, _ =>
        {
            if (this != null) UpdateRedHint();
        });
    }

    /// <summary>A package without a content template of its own shows its items side by side.</summary>
    private void LoadContent(ShopSlotDBEntity shown)
    {
        string? name = ShopRow?.shopType switch
        {
            EShopType.ArenaUp => nameof(ArenaLvUpContent),
            EShopType.Gacha or EShopType.MultiplayerGacha => nameof(GachaSlotContent),
            _ when isFortuneChest() => nameof(FortuneChestContent),
            EShopType.Gift when shown.IsSpecificCardGift => nameof(SpecificCardContent),
            _ => ShopText.IsSet(shown.excel?.slotContentPrefab) ? shown.excel!.slotContentPrefab : shown.giftExcel?.slotContentPrefab,
        };
        var template = StaticDataGetter.LoadShopSlotContentPrefab(ShopText.IsSet(name) ? name! : nameof(PackageItemsContent));
        if (content != null) Destroy(content);
        content = SceneObject.Instantiate(template, specific_Content_Parent);
        content.GetComponent<PackageContentBase>()!.Init(shown);
    }
}
