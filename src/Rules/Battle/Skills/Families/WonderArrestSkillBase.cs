namespace ZarnGame;

/// <summary>Throws the target onto a wonder slot and pins them there: their next throw is 0.</summary>
public abstract class WonderArrestSkillBase : CharacterActiveSkillCardBase
{
    public override int getRandomRequireCount() => 2;

    protected abstract List<MapGridSlot> GetWonderSlots(FullMapData map, MapSlotCoordinate start);

    protected abstract PerformanceDA Show(MapGridSlot landing);

    protected virtual string ArrivalEffect => "";

    /// <summary>What happens to the slot where the target lands.</summary>
    protected virtual List<DisplayActionBase> Change(MapGridSlot landing, BattleModel model, UsingCardInput input) => [];

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => GetDaList(model, input, input.randomValues);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        GetDaList(model, input, [RandomGenerator.nextDouble(0, 1), RandomGenerator.nextDouble(0, 1)]);

    /// <param name="randomValues">They choose the slot and, on boards without a way round, the facing.</param>
    public List<DisplayActionBase> GetDaList(BattleModel model, UsingCardInput input, List<double> randomValues)
    {
        if (randomValues.Count < 2) return [];
        var candidates = GetWonderSlots(model.mapData, input.targetSlot);
        if (candidates.Count == 0) candidates = FreeSlotsBut(input.targetSlot, model);
        if (candidates.Count == 0) return [];
        candidates.Sort(MapGridSlot.SlotOrder);
        var landing = candidates.ChooseBy(randomValues[0]);
        var facing = FacingAt(landing, model.players[input.casterIndex], model, () => randomValues[1]);
        return
        [
            Show(landing),
            Teleport(input.targetPlayerIndex, landing, facing, effectName: ArrivalEffect),
            new ApplyDiceBuffDA(input.targetPlayerIndex, [new DiceBuff(0)]),
            .. Change(landing, model, input),
        ];
    }
}
