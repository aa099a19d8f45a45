using Engine;

namespace ZarnGame.Client;

/// <summary>A tab of the shop. It gathers the slots of the tab's shops, and reports to the server what the player has seen of them.</summary>
[NeedsRect]
public class ShopMainBtn : Component
{
    private const float SeenAfterSeconds = 1.5f;
    private const float LeastHeight = 64;
    private const float MostHeight = 84;

    [Part] private Text shopTitle = null!;
    [Part] private Image btnBg = null!;
    [Part] private SceneObject openLook = null!;
    [Part] private Transform importantParticalTrans = null!;
    [Part] private SceneObject redHint = null!;

    [NotCopied] private readonly HashSet<int> pendingSlotKeys = [];
    [NotCopied] private Action<ShopMainBtn>? OnClickAction;
    [NotCopied] private float countDown;

    public ShopMainGroupExcelEntity shopMainGroupExcel { get; private set; } = null!;

    /// <summary>In display order.</summary>
    public List<ShopSlotDBEntity> sortedSlots { get; private set; } = [];

    public void Init(ShopMainGroupExcelEntity tab, Action<ShopMainBtn> onClick)
    {
        shopMainGroupExcel = tab;
        OnClickAction = onClick;
        Object.Name = tab.shopMainGroupId;
        shopTitle.Content = tab.shopMainGroupTitle;
        btnBg.Sprite = StaticDataGetter.LoadShopMainGroupButton(tab.buttonImage);
        if (ShopText.IsSet(tab.particalPrefabName))
            SceneObject.Instantiate(StaticDataGetter.LoadShopMainGroupButtonParticalPrefab(tab.particalPrefabName), importantParticalTrans);
    }

    /// <summary>Among packages, those in their last hour come first and the sold-out ones last.</summary>
    public void SetShops(IEnumerable<ShopMainDBEntity> shops)
    {
        var isPackages = shopMainGroupExcel.shopMainGroupId == "Packages";
        var slots = shops.SelectMany(static shop => shop.slotTable.Values, static (shop, slot) => (Shop: shop, Slot: slot)).ToList();
        slots.ForEach(static entry => entry.Slot.shopMainId = entry.Shop.shopId);
        sortedSlots = [.. slots.OrderBy(entry => (Rank(entry.Shop, entry.Slot), entry.Shop.sequnce, entry.Slot.sequence)).Select(static entry => entry.Slot)];
        UpdateRedHint();

        int Rank(ShopMainDBEntity shop, ShopSlotDBEntity slot) => isPackages ? (shop.isNearEndTime ? 0 : 1) + (slot.AbleToBuy ? 0 : 1) : 0;
    }

    /// <summary>Shrinks the tab so that all tabs can be seen without scrolling.</summary>
    public void FitHeight(float room) => Object.Rect.Size = Object.Rect.Size with { Y = Math.Clamp(MathF.Floor(room), LeastHeight, MostHeight) };

    public void SetBtnActive(bool isOpen) => openLook.Active = isOpen;

    public void OnClick_ShowRightContent()
    {
        OnClickAction?.Invoke(this);
        ConnectionController.Instance.SendVisitShopMainRequest(shopMainGroupExcel.ID, isForce: 0);
    }

    public void UpdateRedHint() => redHint.Active = sortedSlots.Exists(RedHintJudge.HasGift) || shopMainGroupExcel.slotUIType switch
    {
        EShopShowSlotsType.Packages or EShopShowSlotsType.SelfReceiveReward or EShopShowSlotsType.Gacha =>
            sortedSlots.Exists(RedHintJudge.ShopSlotPackageShowRedHint),
        _ => shopMainGroupExcel.shopMainGroupId == ShopPanel.DailyTab && sortedSlots.Exists(static slot => !slot.HasSeen),
    };

    /// <summary>Slots that have come into view are reported when no new ones have for a moment.</summary>
    public void NowSeeSlotsAction(IEnumerable<ShopSlotDBEntity> slots)
    {
        foreach (var slot in slots.Where(static slot => slot is { HasSeen: false, slotKey: not 0 }))
        {
            if (pendingSlotKeys.Add(slot.slotKey)) countDown = SeenAfterSeconds;
        }
    }

    /// <summary>Sends what is pending now. The panel also calls it when it hides.</summary>
    public void ReportSeenSlots()
    {
        if (pendingSlotKeys.Count == 0) return;
        ConnectionController.Instance.SendVisistShopSlotsRequest([.. pendingSlotKeys], _ =>
        {
            if (this != null) UpdateRedHint();
            ClientDataController.Instance.NotifyChanged(PlayerChange.Flags);
        });
        pendingSlotKeys.Clear();
    }

    protected override void OnFrame()
    {
        if (pendingSlotKeys.Count > 0 && (countDown -= Object.World.Clock.FrameTime) <= 0) ReportSeenSlots();
    }
}
