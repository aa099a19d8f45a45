/*
 * Picks a destination with the model's throw; when no slot qualifies, the player stays.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Takes whoever stops there to some other free slot.</summary>
[ProtoContract]
public class MapSlotEffect_RandomTeleport : MapSlotEffectBase
{
    public override bool IsCardUsableOnSlot() => false;

    public override List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model)
    {
        var here = player.currentSlot!.GetCoordinate();
        // Free means without an NPC and open to cards. Slots where other players stand are not
        // excluded.
        var target = model.PickByThrow(model.mapData.GetAllSlots().FindAll(
            slot => slot.slotNPC == null && slot.AllowsCards && slot.GetCoordinate() != here));
        return target == null ? [] : [SlotActions.Teleport(player, model, target)];
    }
}
