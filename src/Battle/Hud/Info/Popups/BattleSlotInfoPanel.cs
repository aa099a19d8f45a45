/*
 * Arranges up to three description panels for one place on the board. For a slot, the slot panel
 * is shown in any case, the wonder panel joins if a wonder above level 0 is linked, and the NPC
 * panel if someone stands there. For a wonder alone, just one panel is visible. Both overloads set
 * the visibility of all three, so the panel can be reused in any order.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Describes a slot of the board with its wonder and the NPC on it, or a wonder alone.</summary>
public class BattleSlotInfoPanel : UIPanelBase
{
    [Part] public BattleSingleDescriptionPanel slotPanel = null!;
    [Part] public BattleSingleDescriptionPanel wonderPanel = null!;
    [Part] public BattleSingleDescriptionPanel npcPanel = null!;
    [Part] public GridGroup gridLayout = null!;
    public Vector2 smallSizeGridLayout = new(540, 200);
    public Vector2 smallSizeContent = new(360, 125);

    /// <summary>Chests have more to say.</summary>
    public Vector2 bigSizeGridLayout = new(700, 270);
    public Vector2 bigSizeContent = new(520, 195);

    public void SetData(MapGridSlot slot)
    {
        slotPanel.SetData_MapSlot(slot);
        var isChest = slot.SlotEffect is MapSlotEffectChestBase;
        gridLayout.CellSize = isChest ? bigSizeGridLayout : smallSizeGridLayout;
        // The slot and NPC texts share one size, which has to change together with the cell size
        // chosen above.
        slotPanel.descText.Rect.Size = npcPanel.descText.Rect.Size = isChest ? bigSizeContent : smallSizeContent;
        slotPanel.Object.Active = true;
        ShowWonderOf(slot);
        npcPanel.Object.Active = slot.slotNPC is not null;
        if (slot.slotNPC is { } npc) npcPanel.SetData_NPC(npc);
    }

    public void SetData(WonderSundry wonder, bool isAlly)
    {
        // A wonder at level 0 is described in the slot panel instead of the wonder panel.
        var isBuilt = wonder.level > 0;
        wonderPanel.Object.Active = isBuilt;
        slotPanel.Object.Active = !isBuilt;
        npcPanel.Object.Active = false;
        (isBuilt ? wonderPanel : slotPanel).SetData_Wonder(wonder, isAlly);
    }

    /// <summary>Whoever stops on the slot sets it off.</summary>
    private void ShowWonderOf(MapGridSlot slot)
    {
        var battle = ClientBattleControllerBase.Instance;
        // Stays null without a battle or on a slot of another kind, which hides the wonder panel;
        // a wonder found here therefore implies a battle below.
        var wonder = slot.SlotEffect is MapSlotEffect_Wonder site ? battle?.runtimeModel.mapData.GetWonderObject(site.linkWonderId) : null;
        wonderPanel.Object.Active = wonder is { level: > 0 };
        if (wonder is { level: > 0 }) wonderPanel.SetData_Wonder(wonder, wonder.ownRace == battle!.GetSelfPlayerBase()?.info.belongRace);
    }
}
