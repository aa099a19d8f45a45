/*
 * Builds a PartyTimeBombBuff from the level's numbers and adds it to the caster: param1 is the
 * damage, param2 the pass count, param3 the reach of the cross-shaped blast, and GetArea() the
 * jump range.
 */
namespace ZarnGame;

/// <summary>The caster is the bomb's first holder.</summary>
public class PartyTimeBombCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var numbers = cardLevelExcel!;
        var bomb = new PartyTimeBombBuff(
            input.casterIndex, (int)numbers.param1, (int)numbers.param2, GetArea(), new DistanceStruct(EDistanceRule.Cross, (int)numbers.param3));
        return GetCaster(model, input).buffCarrier.AddBuff(bomb, model);
    }
}
