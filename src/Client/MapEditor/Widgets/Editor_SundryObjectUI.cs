/*
 * Shows one of the map's objects and passes clicks, with this row as the argument, to the tab.
 * Edits of the model name and direction stay in the controls until the tab reads them on a
 * refresh, and SetData overwrites them with the object's values.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A row of the objects tab.</summary>
[NeedsRect]
public sealed class Editor_SundryObjectUI : Component
{
    [Part] public Text lblIndex = null!;
    [Part] public Text lblType = null!;
    [Part] public InputField inpModelname = null!;
    [Part] public Dropdown dropdownDirection = null!;

    [NotCopied] public SundryObjectBase data = new UselessSundryObject();
    [NotCopied] public Action<Editor_SundryObjectUI>? OnClickDeleteDelegate;
    [NotCopied] public Action<Editor_SundryObjectUI>? OnClickRefreshDelegate;
    [NotCopied] public Action<Editor_SundryObjectUI>? OnClickMoveDelegate;

    public void SetData(SundryObjectBase thing)
    {
        // Filled on first use, and before a direction is selected below.
        if (dropdownDirection.Options.Count == 0) dropdownDirection.SetOptions(Enum.GetNames<EDirection>());
        data = thing;
        // Turns the position in the scene into cell numbers: an x of three slot distances shows as
        // 3. The second number comes from z, as y is not part of the board's plane.
        var cell = new Vector2(thing.x, thing.z) / BattleDisplayUtilities.SLOT_DISTANCE;
        lblIndex.Content = $"{thing.index}";
        lblType.Content = $"{thing.GetType().Name} ({cell.X:0}, {cell.Y:0})";
        inpModelname.Value = thing.GetPrefabName();
        dropdownDirection.Selected = $"{thing.direction}";
    }

    /// <summary>
    /// The options are the enum's own names, so the selected one parses. Before the first SetData
    /// there are no options, and an empty text would throw.
    /// </summary>
    public EDirection GetCurDirection() => Enum.Parse<EDirection>(dropdownDirection.Selected);

    public void OnClick_Refresh() => OnClickRefreshDelegate?.Invoke(this);

    public void OnClick_Delete() => OnClickDeleteDelegate?.Invoke(this);

    public void OnClick_Move() => OnClickMoveDelegate?.Invoke(this);
}
