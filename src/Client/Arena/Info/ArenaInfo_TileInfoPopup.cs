/*
 * Builds one row per slot effect, with icon, name and description from the effect's table row. The
 * popup is opened first and then filled through SetData, as ArenaInfoPanel does.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Lists what the special slots of a board do.</summary>
public class ArenaInfo_TileInfoPopup : UIPopupBase
{
    [Part] private ArenaInfo_TileInfoPopup_SingleObject rowPattern = null!;
    [NotCopied] private readonly List<ArenaInfo_TileInfoPopup_SingleObject> listObjs = [];

    /// <summary>
    /// A null list is treated as empty, so it shows no rows instead of failing.
    /// </summary>
    public void SetData(List<MapSlotEffectBase>? effects) => listObjs.Fill(rowPattern, effects ?? [], static (row, effect) => row.SetData(effect));

    public void Onclick_ClosePopup() => Screens.ClosePopupDirectly<ArenaInfo_TileInfoPopup>();
}

[NeedsRect]
public class ArenaInfo_TileInfoPopup_SingleObject : Component
{
    [Part] private Image effectIcon = null!;
    [Part] private Text txtName = null!;
    [Part] private Text txtDesc = null!;

    public void SetData(MapSlotEffectBase effect)
    {
        // Uses the same lookup as the panel, so a row's icon matches the one on the panel.
        var row = ArenaInfoPanel.RowOf(effect);
        effectIcon.Sprite = StaticDataGetter.LoadSlotSprite(row.iconName);
        txtName.Content = row.slotName;
        txtDesc.Content = row.arenaInfo_slotDesc;
    }
}
