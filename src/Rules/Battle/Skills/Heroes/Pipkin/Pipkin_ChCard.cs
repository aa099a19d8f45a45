namespace ZarnGame;

/// <summary>Sets a strong demon spirit on the target.</summary>
public class Pipkin_ChCard : CharacterActiveSkillCardBase
{
    public override List<DisplayActionBase>? UseActiveSkill(BattleController controller, UsingCardInput input) =>
        controller.dataModel.getPlayer(input.targetPlayerIndex) == null ? null : base.UseActiveSkill(controller, input);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        var spirit = new GodDemonPlusBuff(input.casterIndex, (int)cardLevelExcel!.param1, (int)cardLevelExcel.param2);
        return [target.currentSlot!.ShowEffect("GodBadAppear2"), .. target.buffCarrier.AddBuff(spirit, model)];
    }

    /// <summary>The AI counts on a plain demon for every enemy.</summary>
    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        [.. model.getEnemyPlayer(input.casterIndex).SelectMany(enemy => enemy.buffCarrier.AddBuff(GetDemonBuff(model, input), model))];

    public GodDemonBuff GetDemonBuff(BattleModel model, UsingCardInput input)
    {
        var demon = model.players[input.casterIndex].GetPlayerCardByID(GameDefinitions.Instance.CARD_ID_GodDemon);
        return new(input.casterIndex, (int)cardLevelExcel!.param1, demon.GetArea(), (int)cardLevelExcel.param2);
    }
}
