/*
 * Fills the purchase window of a gacha slot with its machine, the chance of each rarity and a list
 * of items split into tabs. Fill does the whole setup and ends on the first page; after that a tab
 * click only calls ShowPage, which refills the same rows from pages. SetTabs therefore has to run
 * before ShowPage. The panel also holds the card colours that other gacha screens read through
 * CardColors.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows what a gacha can give and how likely each thing is, and confirms the purchase.</summary>
public class BuyingGachaInfoPanel : BuyingSlotPanelBase
{
    [Part] public RewardDecoSetup cardTypeRewardDecoColor = null!;
    [Part] private Text itemName = null!;
    [Part] private Text itemDesc = null!;
    [Part] private GachaMachineView machine = null!;
    [Part] private List<Tab> tabs = [];
    [Part] private Graphic titleBg = null!;
    [Part] private ScrollView itemList = null!;
    [Part] private GachaItemInfo_PrefabSetting gachaDetailPre = null!;
    [Part] private GachaRarityItem gachaRarityPre = null!;
    [Part] private ShopItem_PriceGroup priceGroup = null!;
    [Part] private ShopSlotTimeCounter timeCounter = null!;

    [NotCopied] private readonly List<GachaItemInfo_PrefabSetting> gachaInfoList = [];
    [NotCopied] private readonly List<GachaRarityItem> rarityList = [];
    /// <summary>
    /// The position is the tab's index, so there are never more pages than tabs.
    /// </summary>
    [NotCopied] private List<(GachaTypeDataExcelEntity Kind, List<GachaItemExcelEntity> Items)> pages = [];

    /// <summary>The colours of card rarities on all gacha screens.</summary>
    public static RewardDecoSetup CardColors => Screens.GetPopup<BuyingGachaInfoPanel>().cardTypeRewardDecoColor;

    public override bool AutoCloseWhenBuyFinishUnderThisPopup => true;

    public void OnClick_Tab(int index) => ShowPage(index, playSound: true);

    protected override bool Fill(ShopSlotDBEntity shown)
    {
        // The first item's name is the gacha's id. An empty slot or an unknown gacha returns false
        // before any widget is touched.
        if (shown.itemList is not [var first, ..] || GachaMainExcelManager.Instance.GetDataByID(first.itemName) is not { } gacha) return false;
        // In a multiplayer shop the title carries the player's FFA level, or 0 while there is no
        // FFA data, instead of the gacha's name.
        itemName.Content = Player.GetShopByShopId(shopId)?.shopType == EShopType.MultiplayerGacha
            ? Localizer.GetTextOrName("MultiplayerShop", "GachaInfoTitle", Player.ffaPlayerData is null ? 0 : EArenaType.FFA.PlayerLevel())
            : gacha.GachaName;
        itemDesc.Content = $"{shown.slotTitle}\n{gacha.GachaDesc}";
        machine.Show(gacha);
        SetRarityTextAndProbability(gacha);
        SetTabs(gacha);
        ShowPage(0, playSound: false);
        priceGroup.Init(shown);
        timeCounter.SetData(shown, shopId, RefreshInfoPanel);
        return true;
    }

    private void SetRarityTextAndProbability(GachaMainExcelEntity gacha)
    {
        // Decorations and pieces whose rarity has no row are dropped here, which is why the fill
        // below can use RarityRow without a check. Cards need no such row, as they take their name
        // from the localization. The sort is stable, so each kind keeps the table's order.
        var shares = GachaSystem.Instance.GetDecoGachaProbabiltyTable(gacha, Player)
            .Where(static entry => entry.Key.Kind == FinalRewardType.SpecificCard || RarityRow(entry.Key.Rarity) is not null)
            .OrderBy(static entry => entry.Key.Kind);
        rarityList.Fill(gachaRarityPre, [.. shares], (row, entry) =>
        {
            var ((rarity, kind), share) = entry;
            if (kind != FinalRewardType.SpecificCard)
            {
                row.Init(RarityRow(rarity)!, share, isPiece: kind == FinalRewardType.DecorationPieces);
                return;
            }
            // A card's rarity arrives as a decoration rarity and has to be turned back into a card
            // rarity to find its name.
            var name = Localizer.GetLocalization("CardRarityCategory", $"{GachaMachine_PartyCard.GetCardRarityFromDecoType(rarity)}");
            row.Init(name, cardTypeRewardDecoColor.GetColorFromRarity(rarity), share);
        });

        static HomeLandDecoRarityExcelEntity? RarityRow(EDecoRarity rarity) => HomeLandDecoRarityExcelManager.Instance.GetDataByID($"{rarity}");
    }

    private void SetTabs(GachaMainExcelEntity gacha)
    {
        pages = [];
        foreach (var (kind, items) in GachaSystem.Instance.GetAllGachaItemByGachaMainID_ForClientUI(gacha, Player))
        {
            // A kind without a data row, or one that finds no free tab, is left out together with
            // its items.
            if (pages.Count < tabs.Count && GachaTypeDataExcelManager.Instance.GetDataByID($"{kind}") is { } row) pages.Add((row, items));
        }
        foreach (var (index, tab) in tabs.Index())
        {
            // With a single page all tabs are hidden, its own included. With 2 pages and 3 tabs,
            // the first two are shown. An active tab always has a page, so the lookup below stays
            // in range.
            tab.Object.Active = pages.Count > 1 && index < pages.Count;
            if (tab.Object.Active) tab.SetText(pages[index].Kind.GachaTypeName);
        }
    }

    private void ShowPage(int index, bool playSound)
    {
        // An index without a page gives nulls: the title keeps its colour and the list is filled
        // with no items.
        var (kind, items) = pages.ElementAtOrDefault(index);
        if (TextColor.TryParse(kind?.titleBackgroundColor, out var color)) titleBg.Color = color;
        gachaInfoList.Fill(gachaDetailPre, items ?? [], (row, item) =>
        {
            // Rows may change kind from page to page, so each fill gives the row a new helper for
            // its item. For a kind without one the row is left as it is.
            if (row.ComponentFor(item.GachaRewardType) is not { } info) return;
            info.Set(item);
            // A row is only filled when there are items, and those come with a kind, so it can't
            // be null here.
            if (TextColor.TryParse(kind!.itemBackgroundColor, out var background)) info.SetBgColor(background);
        });
        foreach (var (place, tab) in tabs.Index()) tab.Activate(place == index, playSound && place == index);
        // Stops a scroll still in motion before going back to the top, or it would carry the new
        // page along.
        itemList.Velocity = default;
        itemList.Content!.AnchoredPosition = default;
    }
}
