/*
 * Combines the inherited hit and freeze with changes to the whole board. GetEffects puts the awake
 * answer first, then the performances, the edits from Strengthen and the new patches from Scatter;
 * the answer can cancel only the hit and freeze at the end. Scatter relies on the random values
 * requested by getRandomRequireCount.
 */
namespace ZarnGame;

/// <summary>Also strengthens the ice patches on the board and scatters new ones, whatever secret the target has.</summary>
public class Vyx_SnowGirl_V3_ChCard : Vyx_SnowGirl_V2_ChCard
{
    /// <summary>One for each new patch.</summary>
    public override int getRandomRequireCount() => (int)cardLevelExcel!.param5;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        var isAwake = target.CheckAwakeCardTakePlace(input.casterIndex, model, out var answer);
        return
        [
            .. answer,
            new PerformanceDA(TriggerEvent.Vyx_SnowGirl_Ult),
            new PerformanceDA("Blizzard_FULL", withTrigger: true, EPerformanceType.FixPosOnMap),
            .. Strengthen(model),
            .. Scatter(model, input),
            .. isAwake ? [] : HitAndFreeze(target, model, input),
        ];
    }

    /// <summary>
    /// Picks its slots while the list is being built, so the patches that Scatter queues in the
    /// same use are not among them.
    /// </summary>
    private IEnumerable<DisplayActionBase> Strengthen(BattleModel model) => model.mapData.GetAllSlots()
        .Where(static slot => slot.slotNPC?.npcType == ENPCType.TrapFreeze)
        .Select(slot => new NPCEditValueDA(slot.GetCoordinate(), [cardLevelExcel!.param3, cardLevelExcel.param4]));

    private List<DisplayActionBase> Scatter(BattleModel model, UsingCardInput input)
    {
        var actions = new List<DisplayActionBase>();
        var card = GameDefinitions.Instance.CARD_ID_TrapFreezeCard;
        // The patch's numbers come from the trap card's own row, at this skill's level or the
        // lowest one; without a row no patch is placed.
        if (CardLevelExcelManager.Instance.GetDataBy_CardID_WithLvOrLeastLv(card, cardLevelExcel!.cardLevel) is not { } numbers) return actions;

        var free = model.mapData.GetAllSlots()
            .FindAll(slot => slot.slotNPC == null && slot.AllowsCards && slot.GetPlayerOnSlot(model) == null);
        // With three values and two free slots, i runs 1, 0 and the third value stays unused.
        for (var i = Math.Min(input.randomValues.Count, free.Count) - 1; i >= 0; i--)
        {
            var chosen = RandomValue.ToIndex(input.randomValues[i], free.Count);
            var damage = Damage(EDamageSourceType.Freeze, (int)numbers.param3, input);
            var trap = new TrapFreezeNPC((int)numbers.param1, (int)numbers.param2, damage);
            actions.Add(new CreateNPCAtPosDA(free[chosen].GetCoordinate(), trap, input.casterIndex, 1));
            // Taking the slot out keeps two patches from sharing it, and the next value is mapped
            // onto the shorter list.
            free.RemoveAt(chosen);
        }
        return actions;
    }
}
