/*
 * The Set methods fill the cell in different depths, but each starts with Take, which stores the
 * slot and picks the item to show, and then calls LoadItem, which builds the content from a
 * template. SetData and SetPartialData go on to add the offer and the bonus banner. If the item
 * can't be drawn, Lock empties the cell and puts up the lock window. SetEventUIData has to be
 * called before them, because the event's look is read while window and content are being built.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The cell that shows a slot's first item, with its window, name, price and bonus.</summary>
public class SingleShopItem : ShopSlotBase
{
    private const string CrowdedEventLook = "NewYearEventDeco1";

    [Part] public Transform populateContentObjectPlace = null!;
    [Part] public Text itemNameText = null!;
    public Transform? populateBgObjectPlace;
    public SceneObject? updateReminder;
    public SceneObject? doubleBanner;
    public Text? txtDoubleText;
    public Animator? flashAnim;

    /// <summary>Marks a part of a package that the player has already.</summary>
    public SceneObject? ownedMark;
    public ShopImageColorController? soldOutLook;
    public SKColor newbieBGColor = new(0xFFFFE9A8);
    public SKColor normalColor = SKColors.White;

    [NotCopied] private ShopItemBG_Base? instantiatedBg;
    [NotCopied] private ShopItemContent_Base? instantiatedContent;
    /// <summary>
    /// The item as shown: Take may exchange a chest for its card or its number of cards, while the
    /// slot keeps the real goods. It is null while the cell is locked.
    /// </summary>
    [NotCopied] private ShopSlotItemDBEntity? item;
    [NotCopied] private ShopRightEventUIExcelEntity? eventUIExcel;

    public override void SetEventUIData(ShopRightEventUIExcelEntity? eventUIExcel) => this.eventUIExcel = eventUIExcel;

    public override void SetData(ShopSlotDBEntity slot, string shopId)
    {
        if (!Take(slot, shopId)) return;
        // The window comes before the item, because LoadItem may lock the cell and its lock window
        // must be the last one set.
        SetBG(slot.paymentType, ShopRow?.shopType ?? EShopType.RegularCash);
        // A locked cell stops here, or it would get back the price and banner that Lock has just
        // cleared.
        if (!LoadItem()) return;
        LoadOffer();
        LoadDoubleItems(slot);
        // Comes last, since SetGray reaches only the images that exist when it runs.
        if (soldOutLook != null && !CanBuy(slot)) soldOutLook.SetGray(true);
    }

    /// <summary>For a purchase popup, which has its own background.</summary>
    public void SetPartialData(ShopSlotDBEntity slot, string shopId)
    {
        if (!Take(slot, shopId) || !LoadItem()) return;
        LoadOffer();
        LoadDoubleItems(slot);
    }

    /// <summary>Shows a slot of exactly one item without a price.</summary>
    public void SetPartialDataForEventInfo(ShopSlotDBEntity slot, string shopId)
    {
        // A slot with no item or with several leaves the cell as it was.
        if (slot.itemList.Count != 1 || !Take(slot, shopId)) return;
        // The fixed arguments give the money window whatever the slot really costs.
        SetBG(EShopPayment.Money, EShopType.RegularCash);
        LoadItem();
        CardLooks.Show(ownedMark, slot.itemList[0].IsOwnedBy(Player));
    }

    /// <summary>Like <see cref="SetPartialDataForEventInfo"/>, without a background, and a chest is always shown as itself.</summary>
    public void SetPartialDataForArenaInfo(ShopSlotDBEntity slot, string shopId)
    {
        if (slot.itemList is not [var only] || !Take(slot, shopId)) return;
        // Take may have put a card or a count here in place of a chest, so the slot's own item is
        // put back before LoadItem draws it.
        item = only;
        LoadItem();
    }

    /// <summary>Turns the cell into a placeholder for a slot that opens at that account level.</summary>
    public override void LockItem(int level) => Lock(ShopText.Of("Unlock_description", level));

    public override bool isFortuneChest() => item?.ChestRow?.chestFunctionalType == ChestFunctionalType.Fortune;

    public void SetBoughtEffect()
    {
        // After Lock the item is null, so a locked cell ignores the purchase.
        if (item is null || slot is null) return;
        // The redraw resets the quantity and hides the reminder, so both are set after it. It may
        // also lock the cell, which is why item is tested again below.
        SetPartialData(slot, shopId);
        if (instantiatedContent != null) instantiatedContent.SetQuantityText(0);
        CardLooks.Show(updateReminder, item?.CardRow is { } card && Player.playerCard?.GetValueOrDefault(card.id) is { } owned
            && new NewCardController(owned).CardPieceEnough());
    }

    public void CloseLegendaryParticle()
    {
        if (instantiatedContent != null) instantiatedContent.CloseLegendaryParticle();
    }

    /// <summary>Does nothing for other goods than cards.</summary>
    public void SetCardQuantityText(string text)
    {
        if (instantiatedContent is ShopItemContent_Card card) card.SetQuantityText(text);
    }

    /// <summary>Hides the newcomer bonus until <see cref="FlashAnimStart"/> reveals it.</summary>
    public void SetFakeSlot()
    {
        if (slot is not { IsNewbieBonusRunning: true }) return;
        // The flag is cleared on a copy, because the slot must keep its bonus for FlashAnimStart
        // to show it later.
        var plain = slot.DeepCopy();
        plain.newbieBonusAvalible = false;
        LoadDoubleItems(plain);
    }

    public void FlashAnimStart()
    {
        if (flashAnim == null) return;
        flashAnim.Object.Active = true;
        // The banner is reloaded from the unchanged slot when the animation calls back. The
        // callback is set before the trigger, so it is in place by then.
        flashAnim.GetComponent<AnimCallBack>()!.showAnimCallback = () => LoadDoubleItems(slot);
        flashAnim.SetTrigger("Flash");
    }

    private bool Take(ShopSlotDBEntity slot, string shopId)
    {
        // Tested before anything is stored, so a refused slot leaves the previous one and its item
        // in place.
        if (slot.itemList is not [var first, ..]) return false;
        this.slot = slot;
        this.shopId = shopId;
        item = ShopFakeItemGenerator.CheckToGenerateFakeCardsForChests(first);
        return true;
    }

    /// <summary>An item that can't be shown locks the cell.</summary>
    private bool LoadItem()
    {
        // Removes the price and marks of the former slot; callers add the new ones only after this
        // method succeeds.
        ClearOffer();
        var content = instantiatedContent = ShopItemContent_Base.Replace(
            instantiatedContent, StaticDataGetter.GetSingleShopItemPrefabName(item!.rewardType), populateContentObjectPlace);
        if (content != null)
        {
            content.SetEventUIData(eventUIExcel);
            content.Init(item, slot!, itemNameText);
            // Has to follow Init: ShopItemContent_ResourceAndItem formats the number by the kind
            // of item, which it learns only while Init draws it.
            content.SetQuantityText(item.quantity);
            // The banner of this look reaches further into the cell.
            if (eventUIExcel?.shopEventID == CrowdedEventLook)
            {
                content.Transform.LocalScale = new Vector3(.9f);
                content.Object.Rect.AnchoredPosition = new(0, -10);
            }
            if (content.HasItem) return true;
        }
        // Reached both without a template for the reward type and when the content found no table
        // row for the item.
        Lock(ShopText.Of("No_Item"));
        return false;
    }

    private void Lock(string reason)
    {
        item = null;
        // Dropped along with the item, so the former goods' callback can't be run from a locked
        // cell.
        OnPressButtonCallback = null;
        itemNameText.Content = "";
        // With an empty template name, Replace only destroys the old content and returns null.
        instantiatedContent = ShopItemContent_Base.Replace(instantiatedContent, "", populateContentObjectPlace);
        ClearOffer();
        SetBG("LockBG");
        if (instantiatedBg != null) instantiatedBg.SetDescriptionText(reason);
    }

    private void ClearOffer()
    {
        if (priceGroup != null) priceGroup.CloseAllPriceGroup();
        foreach (var mark in (SceneObject?[])[doubleBanner, updateReminder, discountValue, buyableCountPanel]) CardLooks.Show(mark, false);
    }

    private void SetBG(EShopPayment payment, EShopType shopType)
    {
        // Payments are told apart only in the daily shop. Diamonds in a regular shop get MoneyBG,
        // as does any payment in the daily shop that isn't listed.
        SetBG((shopType, payment) switch
        {
            (EShopType.DailyRefresh, EShopPayment.Diamond) => "DiamondBG",
            (EShopType.DailyRefresh, EShopPayment.Free) => "FreeBG",
            (EShopType.DailyRefresh, EShopPayment.Advertisement) => "AdBG",
            _ => "MoneyBG",
        });
        if (instantiatedBg == null) return;
        // Must precede SetBG, where ShopItemBG_NormalBG already reads the event's row to choose
        // its sprite.
        instantiatedBg.SetEventUIData(eventUIExcel);
        instantiatedBg.SetBG(slot, shopType);
    }

    private void SetBG(string templateName)
    {
        if (instantiatedBg != null) Destroy(instantiatedBg.Object);
        // A cell without this place has no window, hence the null checks wherever the window is
        // used.
        if (populateBgObjectPlace != null)
            instantiatedBg =
                SceneObject.Instantiate(StaticDataGetter.LoadSingleShopItemBG(templateName), populateBgObjectPlace).GetComponent<ShopItemBG_Base>();
    }

    /// <summary>The banner names what the purchase gives on top of the item's quantity.</summary>
    private void LoadDoubleItems(ShopSlotDBEntity? shown)
    {
        // For a null slot the comparison is false, so the banner is hidden before the method
        // returns.
        CardLooks.Show(doubleBanner, shown?.BonusPercentage > 0);
        if (shown is null) return;
        if (instantiatedBg != null) instantiatedBg.SetColor(shown.IsNewbieBonusRunning ? newbieBGColor : normalColor);
        var format = Localizer.GetLocalization("ShopInfoCategory", shown.IsNewbieBonusRunning ? "NewbieDiamondText" : "DoubleDiamondText");
        // The cast makes the product a long, so large quantities don't overflow, and the division
        // drops the fraction: 50 percent of 5 gives 250 / 100 = 2. The quantity is that of the
        // slot's own item, not of the one shown in its place.
        if (txtDoubleText != null) txtDoubleText.Content = string.Format(format, (long)shown.BonusPercentage * shown.itemList[0].quantity / 100);
    }
}
