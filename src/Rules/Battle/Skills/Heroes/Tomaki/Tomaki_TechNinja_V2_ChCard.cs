/*
 * Creates one gravity bomb on the target slot in the caster's name, built wholly from the skill's
 * level row. GetEffects only forwards to the public GetDaList, which truncates the row's numbers
 * to integers: param1 is the damage and param2 the rectangular range.
 */
namespace ZarnGame;

/// <summary>Places a gravity bomb.</summary>
public class Tomaki_TechNinja_V2_ChCard : CharacterActiveSkillCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => GetDaList(model, input);

    public List<DisplayActionBase> GetDaList(BattleModel model, UsingCardInput input)
    {
        var numbers = cardLevelExcel!;
        var bomb = new GravityBombNPC(
            Damage(EDamageSourceType.Bomb, (int)numbers.param1, input), GetArea(), (int)numbers.param3,
            new DistanceStruct(EDistanceRule.RectangleDistance, (int)numbers.param2), (int)numbers.param4);
        return [new CreateNPCAtPosDA(input.targetSlot, bomb, input.casterIndex, level: 1)];
    }
}
