/*
 * Claws the other players on the caster's slot, then sends two wolves out together, one on the
 * front path and one on the rear. BeastRun.Along uses path[0] only as a starting point, so the run
 * doesn't strike there a second time. Use and forecast share GetDAList and so give the same
 * actions.
 */
namespace ZarnGame;

/// <summary>One wolf runs ahead of the caster and one behind; players on the caster's slot are bitten first.</summary>
public class WolfpackCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => GetDAList(model, input);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => GetDAList(model, input);

    /// <summary>
    /// The caster's own slot is tested separately with the filter that GetDAList uses for the first
    /// bites: anybody but the caster.
    /// </summary>
    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => GetCaster(model, input) is var caster
        && (IsAnybodyAhead(model, caster) || caster.currentSlot!.GetPlayersOnSlot(model).Exists(player => player != caster));

    public List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var (slot, facing, map) = (caster.currentSlot!, caster.currentDirection, model.mapData);
        var reach = (int)cardLevelExcel!.param2;
        // includeSelf keeps the caster's slot in both paths. At the edge of the map that slot
        // still gives Along something to read at path[^1].
        return
        [
            slot.ShowEffect("SummonAppear"),
            .. BeastRun.Claw(slot, slot.GetPlayersOnSlot(model).Where(player => player != caster), "ClawBoom2", () => GetDamage(caster.playerIndex)),
            new WolfpackGroupDA(
            [
                GetSingleWolfMoveDA(model, MapDistanceComputer.GetAllowPosition_Front(
                    map, slot.GetCoordinate(), facing, new DistanceStruct(EDistanceRule.Front, reach), includeSelf: true), caster, 0),
                GetSingleWolfMoveDA(model, MapDistanceComputer.GetAllowPosition_Rear(
                    map, slot.GetCoordinate(), facing, new DistanceStruct(EDistanceRule.Rear, reach), includeSelf: true), caster, 1),
            ]),
        ];
    }

    /// <summary>
    /// Called through the lambdas once for each victim, so each gets a record of its own.
    /// </summary>
    public DamageData GetDamage(int casterIndex) => new(EDamageSourceType.DirectDamage)
    {
        damageType = EDamageType.NormalDamage, originValue = Scaled(cardLevelExcel!.param1), casterIndex = casterIndex,
    };

    /// <summary>
    /// The index, 0 in front and 1 behind, goes to the summoning and the run alike, so that each
    /// wolf's moves and removal reach the right animation.
    /// </summary>
    public SingleWolfGroupDA GetSingleWolfMoveDA(BattleModel model, List<MapGridSlot> area, PlayerBase caster, int index)
    {
        var wolf = GameDefinitions.Instance.Wolf;
        return new(
        [
            new ZephineActiveSkillDA(caster.playerIndex, wolf, null, index),
            .. BeastRun.Along(area, wolf, index, caster, model, () => GetDamage(caster.playerIndex)),
        ]);
    }
}
