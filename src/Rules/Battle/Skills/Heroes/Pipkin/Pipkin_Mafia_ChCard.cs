/*
 * Gives the caster a Pipkin_Mafia_BoostBuff. UseActiveSkill runs the base class first, and a null
 * from there stops everything before a buff is made. Otherwise GetDAList supplies the buff's
 * actions, which go in front of the base actions, and the boost animation follows them.
 */
namespace ZarnGame;

/// <summary>Boosts the caster's car.</summary>
public class Pipkin_Mafia_ChCard : CharacterActiveSkillCardBase
{
    /// <summary>The boost is applied before the skill's banner and animated after it.</summary>
    public override List<DisplayActionBase>? UseActiveSkill(BattleController controller, UsingCardInput input) =>
        base.UseActiveSkill(controller, input) is not { } actions ? null :
        [
            .. GetDAList(controller.dataModel, input),
            .. actions,
            .. NewBoost(input).GetAddBuffPerformance(controller.dataModel, input.casterIndex),
        ];

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => GetDAList(model, input);

    public List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input) =>
        model.players[input.casterIndex].buffCarrier.AddBuff(NewBoost(input), model);

    /// <summary>
    /// Makes a new buff on each call. The one that is added and the one that only supplies the
    /// animation are therefore two objects with equal numbers.
    /// </summary>
    private Pipkin_Mafia_BoostBuff NewBoost(UsingCardInput input)
    {
        var numbers = cardLevelExcel!;
        return new((int)numbers.param1, (int)numbers.param2, (int)numbers.param3) { casterIndex = input.casterIndex };
    }
}
