namespace ZarnGame;

/// <summary>Strikes everybody, the caster's own side too.</summary>
public class MeteoriteCard : BlastCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => GetDAList(model, input);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => GetDAList(model, input);

    public List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input)
    {
        var areaOfNPCs = new DistanceStruct(EDistanceRule.Cross, (int)cardLevelExcel!.param2);
        var actions = new List<DisplayActionBase>();
        // Players who share a slot share a meteorite, so that it hits each of them once.
        foreach (var slot in model.alivePlayers.Select(static player => player.currentSlot!).DistinctBy(static slot => slot.GetCoordinate()))
        {
            actions.Add(new Missile_GroupDA(slot.x, slot.y, Impact(model, slot, input), "Meteorite"));
            actions.AddRange(ExplosionComputer.ExplodeNPC(model, slot, EDirection.Middle, areaOfNPCs));
        }
        return actions;
    }

    /// <summary>The card's area is the whole board, where the meteorites fall. Each of them hits only the slot on which it lands.</summary>
    private List<DisplayActionBase> Impact(BattleModel model, MapGridSlot slot, UsingCardInput input) => ExplosionComputer.getExplosionDAList(
        model, slot, EDirection.Middle, new DistanceStruct(EDistanceRule.NoDistance, 0), MissileDamage(input), TriggerEvent.SmallBoom, input.casterIndex,
        isDirectDamage: true, allowTeamKill: true);
}
