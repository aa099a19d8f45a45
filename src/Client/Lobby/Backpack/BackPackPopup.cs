/*
 * Lists items as cells and keeps one of them selected while there are any. Showing the popup and
 * the answer to a used item both rebuild the list through LoadConsumableData and Display, which
 * ends by selecting a cell just as a click does; that fills the description and sets both buttons.
 * Using an item leads to the shop, to a lobby feature that shares it, or to a server request whose
 * answer arrives in Response. In each frame the selected buff's time left is brought up to date.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The player's items. The selected one is described beside them, and can be used or restocked.</summary>
public class BackPackPopup : UIPopupBase
{
    /// <summary>Enough for the second of two quick clicks: the next item may have taken the place of the one that was used up.</summary>
    private const float HeldBackSeconds = 1;

    [Part] public BackPackGrid gridPrefab = null!;
    [Part] public SceneObject contentPanel = null!;
    [Part] public SceneObject noConsumableText = null!;
    [Part] public SceneObject remainTimeObj = null!;
    [Part] public Image consumableImage = null!;
    [Part] public Text CurrentConsumableName = null!;
    [Part] public Text CurrentConsumableIntro = null!;
    [Part] public Text RemainTimetxt = null!;
    [Part] public PlayerBuffIcon playerBuffIcon = null!;
    [Part] public ButtonAnimationComponent btn_use = null!;
    [Part] public ButtonAnimationComponent btn_restock = null!;

    [NotCopied] private readonly List<BackPackGrid> consumableGrids = [];
    [NotCopied] private BackPackGrid? currentItem;
    [NotCopied] private PlayerBuffDBEntity? buffData;
    /// <summary>
    /// The whole seconds last written; -1 matches no real value and so forces the next update.
    /// </summary>
    [NotCopied] private long shownSeconds;
    [NotCopied] private double heldBackUntil;

    public override void OnShow() => InitData();

    public void InitData()
    {
        currentItem = null;
        LoadConsumableData();
    }

    /// <summary>Lists the items again. Rows with <c>IsShowIfNotItem</c>, despite its name, are listed only while the player holds one.</summary>
    public void LoadConsumableData() => Display(
    [
        .. from row in PlayerItemExcelManager.Instance.GetList()
           let record = Player.playerItems.GetValueOrDefault(row.itemID) ?? new() { ItemID = row.itemID, PlayerKey = Player.playerDBEntity!.PlayerKey }
           where row.IsEnable && (record.itemNum > 0 || !row.IsShowIfNotItem)
           select record,
    ]);

    public void OnClick_LoadContent(BackPackGrid cell)
    {
        currentItem = cell;
        foreach (var other in consumableGrids) other.SetTabSprite(other == cell);

        var row = cell.excel;
        consumableImage.Sprite = cell.ConsumableSprite.Sprite;
        CurrentConsumableName.Content = row.itemName;
        CurrentConsumableIntro.Content = row.itemIntro;
        btn_use.SetInteractableAndGrey(cell.data.itemNum > 0);
        btn_restock.SetInteractableAndGrey(row.IsRestockable);

        // Buff items find their running buff by strParam. For other items null clears the buff of
        // the cell selected before, and so hides its time.
        buffData = row.ItemEffectType == EItemEffectType.GetPlayerBuff ? Player.playerBuffs.GetValueOrDefault(row.strParam) : null;
        if (buffData is not null) playerBuffIcon.SetData(buffData, EPlayerBuffIconType.InBackPack);
        shownSeconds = -1;
        SetBuffRemainTime();
    }

    public void Onclick_UseBtn()
    {
        // With an empty list there is no current item and the click does nothing. A use at 10.2
        // seconds blocks the next until 11.2, whatever the item's effect.
        if (currentItem is not { excel: var row } cell || Clock.RealTime < heldBackUntil) return;
        heldBackUntil = Clock.RealTime + HeldBackSeconds;
        if (row.ItemEffectType == EItemEffectType.GoToShop) GoToShop(EShopPanelAction.GoToTop);
        else if (row.ItemEffectType != EItemEffectType.SendShareGift) new UsePlayerItemRequestAndResponseHandler(row.itemID, 1, Response).Send();
        else if (!LobbyFeatures.All.Any(feature => feature.TryShareGift(row, cell.data.itemNum))) Screens.ShowErrorMessage(GameOPResultCode.NotInUnionError);
    }

    public void Onclick_SupplementBtn() => GoToShop(EShopPanelAction.GoToConsumable);

    public void Onclick_Close() => Screens.ClosePopupDirectly<BackPackPopup>();

    protected override void OnFrame()
    {
        if (IsShow) SetBuffRemainTime();
    }

    private void Display(List<PlayerItemDBEntity> items)
    {
        // Remembers the position and not the item, because Fill gives the cells new items.
        var selected = currentItem == null ? 0 : consumableGrids.IndexOf(currentItem);
        consumableGrids.Fill(gridPrefab, items, (cell, item) => cell.SetData(item, OnClick_LoadContent));
        contentPanel.Active = items.Count > 0;
        noConsumableText.Active = items.Count == 0;
        // When the list has shrunk, the new last item is taken: if the last of five was used up,
        // Min(4, 3) gives 3.
        if (items.Count > 0) OnClick_LoadContent(consumableGrids[Math.Min(selected, items.Count - 1)]);
        else
        {
            currentItem = null;
            buffData = null;
        }
    }

    private void SetBuffRemainTime()
    {
        // Without a buff the subtraction yields null, which becomes zero.
        var remainTime = buffData?.EndTime - TimeControl.GetNowTime() ?? TimeSpan.Zero;
        // Rounded up, so 0.4 seconds left still count as 1 and the time stays visible until the
        // end. An expired buff counts as 0.
        var seconds = Math.Max(0, (long)Math.Ceiling(remainTime.TotalSeconds));
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        remainTimeObj.Active = seconds > 0;
        var format = Localizer.GetLocalization("UIBackPack", "BackPackCurrentBuffRemainTime");
        RemainTimetxt.Content = string.Format(format, TimeControl.GetTimeFormatShort(remainTime, showZero: true));
    }

    private void Response(UsePlayerItemResponse response)
    {
        // The popup may have been closed or destroyed while the request was under way.
        if (this == null || !IsOpen) return;
        LoadConsumableData();
        // The reload above may have left no item to animate.
        if (response.ResultCode.IsGeneralSuccsess() && currentItem != null) currentItem.PlayUseItem();
    }

    private static void GoToShop(EShopPanelAction section) => Screens.ClosePopupDirectly<BackPackPopup>(() => Screens.GoToShop(section));

    private sealed class Feature : LobbyFeature
    {
        public override string ButtonId => SystemConstraintExcelManager.backpackID;

        public override void OnClick() => Screens.PopupDirectly<BackPackPopup>();
    }
}
