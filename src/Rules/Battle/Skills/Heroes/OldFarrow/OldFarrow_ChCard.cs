/*
 * Builds a GodAngelPlusBuff from the skill's level row and adds it to the target. UseActiveSkill
 * returns null before the base class runs if there is no such player, and GetEffects answers the
 * same case with an empty list.
 */
namespace ZarnGame;

/// <summary>Sends a strong angel to a player.</summary>
public class OldFarrow_ChCard : CharacterActiveSkillCardBase
{
    /// <summary>Without a player to help the skill stays ready.</summary>
    public override List<DisplayActionBase>? UseActiveSkill(BattleController controller, UsingCardInput input) =>
        controller.dataModel.getPlayer(input.targetPlayerIndex) == null ? null : base.UseActiveSkill(controller, input);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var numbers = cardLevelExcel!;
        // The ratio is a percentage. With a ratio of 200 and a param2 of 30.7, param2 is first cut
        // to 30 and the heal is 60.
        var heal = (int)(CardEffectRatio / 100 * (int)numbers.param2);
        var angel = new GodAngelPlusBuff(input.casterIndex, (int)numbers.param1, GetArea(), heal, (int)numbers.param3);
        return model.getPlayer(input.targetPlayerIndex)?.buffCarrier.AddBuff(angel, model) ?? [];
    }
}
