namespace ZarnGame;

// What many skills do alike.
public partial class CharacterActiveSkillCardBase
{
    /// <summary>Costs no mana.</summary>
    public override void PreExecuteAtModel(BattleModel model, UsingCardInput input)
    {
        foreach (var action in GetForecast(model, input)) action.ExcuteOutside(model);
    }

    /// <summary>As a rule the AI expects just what happens, by chances of its own.</summary>
    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        if (getRandomRequireCount() is var count and > 0)
        {
            input = input.Clone();
            input.randomValues = [.. Enumerable.Range(0, count).Select(static _ => RandomGenerator.nextDouble(0, 1))];
        }
        return GetEffects(model, input);
    }

    /// <summary>Whoever is on the board and in the skill's area around a slot, in the model's order.</summary>
    protected IEnumerable<PlayerBase> PlayersAround(MapSlotCoordinate center, BattleModel model) => model.alivePlayers.Where(player =>
        MapDistanceComputer.isViablePosition(model.mapData, center, EDirection.Middle, GetArea(), player.currentSlot!.GetCoordinate()));

    /// <summary>Takes life from all who were hit, and gives it to the caster.</summary>
    /// <param name="hits">A player for each hit.</param>
    protected static List<DisplayActionBase> Drain(List<PlayerBase> hits, int damageOfOne, PlayerBase caster, MapGridSlot endOfWay) => hits.Count == 0 ? [] :
    [
        new PerformanceDA(
            "VampBoom", hits.ConvertAll(static player => player.currentSlot!), useFirstOneAsTrigger: true, waitAnimFinish: true, AddSortingOrder: 0),
        new AbsorbEffectDA(hits.ConvertAll(static player => player.playerIndex), caster.playerIndex),
        endOfWay.ShowEffect("VampGetHP", waitsForTrigger: true),
        .. hits.Select(player => new ReceiveDamageDA(player.playerIndex, SkillDamage.Hit(caster.playerIndex, damageOfOne))),
        new ReceiveDamageDA(caster.playerIndex, new DamageData(EDamageSourceType.CharacterSkill)
        {
            damageType = EDamageType.Heal, originValue = hits.Count * damageOfOne, casterIndex = caster.playerIndex,
        }),
    ];
}
