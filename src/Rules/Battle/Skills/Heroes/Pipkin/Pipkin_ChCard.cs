/*
 * Shows an effect on the target's slot and then adds a GodDemonPlusBuff with numbers from the
 * level row.
 */
namespace ZarnGame;

/// <summary>Sets a strong demon spirit on the target.</summary>
public class Pipkin_ChCard : CharacterActiveSkillCardBase
{
    /// <summary>
    /// GetEffects indexes the players directly, so a missing target is turned away here with null
    /// before the base class runs.
    /// </summary>
    public override List<DisplayActionBase>? UseActiveSkill(BattleController controller, UsingCardInput input) =>
        controller.dataModel.getPlayer(input.targetPlayerIndex) == null ? null : base.UseActiveSkill(controller, input);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        var spirit = new GodDemonPlusBuff(input.casterIndex, (int)cardLevelExcel!.param1, (int)cardLevelExcel.param2);
        return [target.currentSlot!.ShowEffect("GodBadAppear2"), .. target.buffCarrier.AddBuff(spirit, model)];
    }
}
