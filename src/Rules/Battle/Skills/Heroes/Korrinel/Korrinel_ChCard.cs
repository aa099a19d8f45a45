/*
 * Sets fire to the marked slots in three groups: fireball effects, removal of the NPCs there, and
 * creation of the fires. GetMarkedSlots picks the slots for this and for IsEffectiveAt, so the
 * skill counts as effective only where something would burn.
 */
namespace ZarnGame;

/// <summary>Sets the free slots of an area on fire, whatever stands on them.</summary>
public class Korrinel_ChCard : CharacterActiveSkillCardBase
{
    private const int TurnsToLive = 3;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var fire = new TrapFireKorrinelNPC(Damage(EDamageSourceType.TrapFire, (int)cardLevelExcel!.param1, input), GetArea(), TurnsToLive);
        // Picked once, so the three groups cover the same slots.
        var area = GetMarkedSlots(model, input);
        // Removal must come before creation, as a slot has a single slotNPC.
        return
        [
            new Poison_GroupDA([.. area.Select(static slot => slot.ShowEffect("Fireball"))]),
            new Poison_GroupDA([.. area
                .Where(static slot => slot.slotNPC != null)
                .Select(static slot => new NPCRemoveDA(slot.x, slot.y, slot.slotNPC!.npcID, ENPCRemoveMethod.Clear))]),
            new Poison_GroupDA([.. area.Select(slot => new CreateNPCAtPosDA(slot.GetCoordinate(), fire, input.casterIndex, level: 1))]),
        ];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => GetMarkedSlots(model, input).Count > 0;

    /// <summary>
    /// A player on the slot or a fireproof effect rules it out; an NPC does not, since it gets
    /// cleared.
    /// </summary>
    public override List<MapGridSlot> GetMarkedSlots(BattleModel model, UsingCardInput input) =>
        AreaAt(model, input).FindAll(slot => slot.GetPlayerOnSlot(model) == null && !TrapFireCard.IsFireproof(slot.SlotEffect));
}
