/*
 * Summons a wolf on the first slot ahead and runs it along the path. BeastRun.Along strikes from
 * path[1] on, so players on path[0] are clawed separately before it.
 */
namespace ZarnGame;

public class WolfCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (caster, wolf) = (GetCaster(model, input), GameDefinitions.Instance.Wolf);
        // One record serves all victims, as the lambdas below return this same object.
        var damage = Damage(EDamageSourceType.DirectDamage, Scaled(cardLevelExcel!.param2), input);
        // Must hold at least one slot, because path[0] is read without a check.
        var path = WayAhead(model, input, caster, new DistanceStruct(GetArea().rule, (int)cardLevelExcel.param1));
        var isToLeft = caster.currentDirection is EDirection.Up or EDirection.Left;
        return
        [
            caster.Perform(CharacterEvent.CardUseDefault),
            caster.currentSlot!.ShowEffect(isToLeft ? "Front_attack_L" : "Front_attack_R"),
            path[0].ShowEffect("SummonAppear"),
            new ZephineActiveSkillDA(caster.playerIndex, wolf, null, 0),
            .. BeastRun.Claw(path[0], path[0].GetPlayersOnSlot(model).Where(player => player.IsHitBy(caster)), "ClawBoom", () => damage),
            .. BeastRun.Along(path, wolf, 0, caster, model, () => damage),
        ];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => MeetsEnemy(model, input);
}
