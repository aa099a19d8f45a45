/*
 * Binds an item record and its table row to the cell's text and images, and hands clicks to the
 * callback given to SetData. The cell doesn't select itself: its owner handles the click and calls
 * SetTabSprite on the cells.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A cell of the backpack: one kind of item and how many of it the player has.</summary>
[NeedsRect]
public class BackPackGrid : Component
{
    [Part] public Text remainCount = null!;
    [Part] public Image ConsumableSprite = null!;
    [Part] public SceneObject selection = null!;
    [Part] public SceneObject canShareFlag = null!;
    [Part] public Animator itemAnimator = null!;

    [NotCopied] public PlayerItemDBEntity data = null!;
    [NotCopied] public PlayerItemExcelEntity excel = null!;
    [NotCopied] private Action<BackPackGrid>? Del_OnClick;

    public void SetData(PlayerItemDBEntity item, Action<BackPackGrid> onClick)
    {
        data = item;
        // The table must have a row for the id, since the image and the effect type are read from
        // it below.
        excel = PlayerItemExcelManager.Instance.GetDataByID(item.ItemID)!;
        Del_OnClick = onClick;
        Object.Name = item.ItemID;
        remainCount.Content = Counts.Times(item.itemNum);
        ConsumableSprite.Sprite = StaticDataGetter.LoadConsumableImg(excel.itemImage);
        // An item the player has run out of can still be listed, and gets the other tone.
        ConsumableSprite.Material = CardLooks.Tone(item.itemNum < 1);
        canShareFlag.Active = excel.ItemEffectType == EItemEffectType.SendShareGift;
    }

    public void SetTabSprite(bool isSelected) => selection.Active = isSelected;

    public void PlayUseItem() => itemAnimator.SetTrigger("UseItem");

    public void OnClick_ShowConsumable() => Del_OnClick?.Invoke(this);
}
