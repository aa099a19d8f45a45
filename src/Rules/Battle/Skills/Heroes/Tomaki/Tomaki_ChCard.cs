namespace ZarnGame;

/// <summary>Sets off all bombs of an area, by its first number in percent stronger.</summary>
public class Tomaki_ChCard : CharacterActiveSkillCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var area = MapDistanceComputer.GetAllowPosition(model.mapData, input.targetSlot, EDirection.Middle, GetArea());
        return [new IgniteBomb_MainGroupDA(StrongerBombs.SetOff(StrongerBombs.In(area), Strengthen, (slot, bomb) => new IgniteBomb_SubGroupDA(
        [
            new PerformanceDA(TriggerEvent.Tomaki_Ult),
            slot.ShowEffect("Kunai"),
            .. bomb.BombExplode(slot, model, input.casterIndex, isIgnited: true, forceAllToTriggerInMiddle: true),
        ])))];
    }

    private void Strengthen(DamageData record)
    {
        record.originValue = record.originValue * ((int)cardLevelExcel!.param1 + 100) / 100;
        record.damageSource = EDamageSourceType.CharacterSkill;
    }
}
