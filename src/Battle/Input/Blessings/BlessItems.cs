using Engine;

namespace ZarnGame.Battle;

/// <summary>The row of blessings in a popup, with the item that describes the one clicked last.</summary>
internal static class BlessItems
{
    /// <summary>Replaces the row and selects its first blessing. An id without a table row is shown as the empty blessing.</summary>
    /// <param name="allowed">The items from this index on are locked.</param>
    /// <param name="onSelected">Called after each change of the selection.</param>
    public static void Show(IEnumerable<string> ids, int allowed, SceneObject pattern, Transform grid,
        BattleBlessSingleObject detail, Action? onSelected = null)
    {
        grid.RemoveAllChilds();
        var table = BlessExcelManager.Instance;
        var items = new List<BattleBlessSingleObject>();
        foreach (var (index, id) in ids.Index())
        {
            var item = SceneObject.Instantiate(pattern, grid).GetComponent<BattleBlessSingleObject>()!;
            item.Object.Active = true;
            item.Init((table.GetDataByID(id) ?? table.GetDataByID(GameDefinitions.Instance.EMPTY_BLESS_NAME))!, index >= allowed, Select);
            items.Add(item);
        }
        if (items is [var first, ..]) Select(first);

        void Select(BattleBlessSingleObject item)
        {
            detail.Init(item.blessExcel!, item.isLock, null);
            foreach (var other in items) other.SetSelection(other == item);
            onSelected?.Invoke();
        }
    }
}
