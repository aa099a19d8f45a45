/*
 * Holds a blessing's table row and shows its picture, texts and marks. BlessItems uses it in two
 * ways: as an item of the row, which gets a click callback, and as the detail item, which gets
 * none. Picture and texts are optional, so a prefab can go without them.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A blessing to choose, or to read about.</summary>
[NeedsRect]
public class BattleBlessSingleObject : Component
{
    public Image? imgCurrentBless;
    public Text? txtName;
    public Text? txtDesc;
    public SceneObject? objLock;
    public SceneObject? imgSelection;
    public SceneObject? imgUsing;
    [NotCopied] private Action<BattleBlessSingleObject>? onClickCallback;

    [field: NotCopied]
    public bool isLock { get; private set; }

    [field: NotCopied]
    public BlessExcelEntity? blessExcel { get; private set; }

    public void Init(BlessExcelEntity row, bool isLock, Action<BattleBlessSingleObject>? onClickCallback)
    {
        blessExcel = row;
        this.onClickCallback = onClickCallback;
        SetLock(isLock);
        // Init runs again on the detail item at each selection, so the marks are reset here and
        // none stays from the blessing before.
        SetSelection(false);
        SetUsing(false);
        if (imgCurrentBless != null) imgCurrentBless.Sprite = StaticDataGetter.LoadUICardSprite(row.blessIcon);
        if (txtName != null) txtName.Content = row.blessName;
        if (txtDesc != null) txtDesc.Content = row.blessDesc;
    }

    /// <summary>
    /// Without a callback, as on the detail item, a click does nothing.
    /// </summary>
    public void OnClick() => onClickCallback?.Invoke(this);

    public void SetLock(bool isLock)
    {
        this.isLock = isLock;
        CardLooks.Show(objLock, isLock);
    }

    public void SetSelection(bool isSelected) => CardLooks.Show(imgSelection, isSelected);

    public void SetUsing(bool isUsing) => CardLooks.Show(imgUsing, isUsing);
}
