namespace ZarnGame;

/// <summary>A lion appears on the target slot and runs on ahead.</summary>
public class Zephine_ChCard : CharacterActiveSkillCardBase
{
    /// <summary>Whoever stands where the lion appears is clawed, friend or foe.</summary>
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var start = model.mapData.getSlot(input.targetSlot)!;
        var others = start.GetPlayersOnSlot(model).Where(player => player.playerIndex != caster.playerIndex);
        return Charge(model, input, BeastRun.Claw(start, others, "ClawBoom", () => GetDamage(input)));
    }

    /// <param name="onArrival">What happens before the lion runs.</param>
    protected List<DisplayActionBase> Charge(BattleModel model, UsingCardInput input, IEnumerable<DisplayActionBase> onArrival)
    {
        var (caster, lion) = (GetCaster(model, input), GameDefinitions.Instance.ZephineLion);
        var path = WayAhead(model, input, caster, GetArea());
        return
        [
            caster.Perform(CharacterEvent.CardUseDefault),
            path[0].ShowEffect("SummonLion"),
            new ZephineActiveSkillDA(caster.playerIndex, lion, null, 0),
            .. onArrival,
            .. BeastRun.Along(path, lion, 0, caster, model, () => GetDamage(input)),
        ];
    }

    private DamageData GetDamage(UsingCardInput input) => SkillDamage.Hit(input.casterIndex, cardLevelExcel!.param1);

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => MeetsEnemy(model, input);
}
