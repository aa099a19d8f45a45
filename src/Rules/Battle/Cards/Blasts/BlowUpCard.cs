namespace ZarnGame;

/// <summary>Sets off the bombs of an area, stronger than they were, and gives a card for each.</summary>
public class BlowUpCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var bombs = BombsInArea(model, input);
        // The blasts are built with more damage; the bombs themselves stay as they were, for when the card is taken back.
        List<DamageData> records = [.. bombs.Select(bomb => bomb.npc.damageData)];
        foreach (var (_, npc) in bombs)
        {
            npc.damageData = npc.damageData.Clone();
            npc.damageData.originValue = (int)((double)cardLevelExcel!.param3 * npc.damageData.originValue / 100);
        }
        List<DisplayActionBase> blasts = [.. bombs
            .Where(bomb => !bomb.npc.hasRemoved)
            .Select(bomb => new IgniteBomb_SubGroupDA(bomb.npc.BlowUp(bomb.slot, model, input.casterIndex)))];
        foreach (var ((_, npc), record) in bombs.Zip(records)) npc.damageData = record;
        return [new IgniteBomb_MainGroupDA(blasts), .. GainCards(bombs.Count, input)];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var bombs = BombsInArea(model, input);
        return
        [
            .. bombs.Where(bomb => !bomb.npc.hasRemoved).SelectMany(bomb => bomb.npc.BombExplode(
                bomb.slot, model, input.casterIndex, isIgnited: true, forceAllToTriggerInMiddle: false)),
            .. GainCards(bombs.Count, input),
        ];
    }

    List<(MapGridSlot slot, BasicBombNPC npc)> BombsInArea(BattleModel model, UsingCardInput input)
    {
        var bombs = new List<(MapGridSlot, BasicBombNPC)>();
        foreach (var slot in MapDistanceComputer.GetAllowPosition(model.mapData, input.targetSlot, EDirection.Middle, GetArea()))
            if (slot.slotNPC is BasicBombNPC { hasRemoved: false } bomb) bombs.Add((slot, bomb));
        return bombs;
    }

    IEnumerable<DisplayActionBase> GainCards(int bombCount, UsingCardInput input)
    {
        var (id, most) = ((int)cardLevelExcel!.param1, (int)cardLevelExcel.param2);
        int lowest = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(id)?.cardLevel ?? 1;
        for (int i = 0; i < Math.Min(most, bombCount); i++)
            yield return new GainOneCardDA(
                input.targetPlayerIndex, id, Math.Max(cardLevelExcel.cardLevel, lowest), ECardGetType.Skill,
                targetIndex: -1, canGetMoreCards: true, closeAnimation: false);
    }
}
