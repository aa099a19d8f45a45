/*
 * Ignites the bombs in the skill's area as one main group, with a sub group per bomb for its
 * performance, slot effect and explosion. StrongerBombs finds the bombs for GetEffects and
 * IsEffectiveAt alike, and receives Strengthen to change their damage records.
 */
namespace ZarnGame;

/// <summary>Sets off all bombs of an area, by its first number in percent stronger.</summary>
public class Tomaki_ChCard : CharacterActiveSkillCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var bombs = StrongerBombs.In(AreaAt(model, input));
        return [new IgniteBomb_MainGroupDA(StrongerBombs.SetOff(bombs, Strengthen, (slot, bomb) => new IgniteBomb_SubGroupDA(
        [
            new PerformanceDA(TriggerEvent.Tomaki_Ult),
            slot.ShowEffect("Kunai"),
            .. bomb.BombExplode(slot, model, input.casterIndex, isIgnited: true, forceAllToTriggerInMiddle: true),
        ])))];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => StrongerBombs.In(AreaAt(model, input)).Count > 0;

    private void Strengthen(DamageData record)
    {
        // Multiplies before dividing, in integers: 30 percent on 15 gives 15 * 130 / 100 = 19,
        // fraction dropped.
        record.originValue = record.originValue * ((int)cardLevelExcel!.param1 + 100) / 100;
        record.damageSource = EDamageSourceType.CharacterSkill;
    }
}
