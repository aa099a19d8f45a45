/*
 * Resolves the destination at the moment of the stop and returns a single teleport, or nothing
 * when no destination is found.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Takes whoever stops there to its target slot, or to another portal when it has none.</summary>
[ProtoContract]
public class MapSlotEffect_Portal : MapSlotEffectBase
{
    /// <summary>
    /// Stored in the map together with targetSlotY; the pair is used only if a slot exists there.
    /// </summary>
    [ProtoMember(1002)] public int targetSlotX;
    [ProtoMember(1003)] public int targetSlotY;

    public override bool IsCardUsableOnSlot() => false;

    public override List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model)
    {
        var here = player.currentSlot!.GetCoordinate();
        var target = model.mapData.getSlot(targetSlotX, targetSlotY);
        // A target equal to this slot counts as none, since the player would not move.
        if (target == null || target.GetCoordinate() == here)
            target = model.PickByThrow(model.mapData.GetAllSlots().FindAll(
                slot => slot.SlotEffect is MapSlotEffect_Portal && slot.GetCoordinate() != here));
        return target == null ? [] : [SlotActions.Teleport(player, model, target)];
    }
}
