using Engine;

namespace ZarnGame.Client;

/// <summary>Draws what is sold or given in one cell. The item's name is written into a text of the host.</summary>
[NeedsRect]
public abstract class ShopItemContent_Base : Component
{
    public Text? itemNameText;
    [Part] public Text quantityText = null!;

    /// <summary>False if the last item had no table row, so that nothing could be drawn.</summary>
    public bool HasItem { get; private set; }

    /// <summary>Replaces a host's content by a new copy of a template; <c>null</c> if there is no such template.</summary>
    public static ShopItemContent_Base? Replace(ShopItemContent_Base? previous, string templateName, Transform place)
    {
        if (previous != null) Destroy(previous.Object);
        return templateName.Length > 0 && StaticDataGetter.FindAsset<SceneObject>("Prefab/SingleShopItem/SingleShopItem_Content/", templateName) is { } template
            ? SceneObject.Instantiate(template, place).GetComponent<ShopItemContent_Base>()
            : null;
    }

    public virtual void SetEventUIData(ShopRightEventUIExcelEntity? eventUIExcel) { }

    public virtual void Init(ShopSlotItemDBEntity item, ShopSlotDBEntity slot, Text? nameTextFromOut)
    {
        itemNameText = nameTextFromOut;
        Fill(item);
    }

    /// <param name="orderInGroup">Only the first card of a group shows its piece bar.</param>
    public virtual void InitShopEventItem(ShopSlotItemDBEntity item, int orderInGroup, Text? nameTextFromOut)
    {
        itemNameText = nameTextFromOut;
        Fill(item);
    }

    public virtual void InitAsReward(RewardContentExcelEntity content)
    {
        Fill(ShopSlotItemDBEntity.GetShopSlotItemDataByMissionReward(content)!);
        SetQuantityText(content.rewardQuantity);
    }

    public virtual void SetQuantityText(int quantity) => SetQuantityText(Counts.Times(quantity));

    public void SetQuantityText(string text) => quantityText.Content = text;

    public void HideQuantityPanel() => quantityText.Object.Active = false;

    public virtual void CloseLegendaryParticle() { }

    public virtual void HideProgressBarAndLevelCountText() { }

    public virtual void HideLevelCountText() { }

    /// <summary>The look of the login calendar.</summary>
    public virtual void SetBGandTextUI() { }

    /// <returns>The item's name; <c>null</c> if it has no table row.</returns>
    protected abstract string? Show(ShopSlotItemDBEntity item);

    private void Fill(ShopSlotItemDBEntity item)
    {
        var name = Show(item);
        HasItem = name != null;
        if (itemNameText != null) itemNameText.Content = name ?? "";
    }
}
