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
        foreach (var player in model.alivePlayers)
        {
            var slot = player.currentSlot!;
            actions.Add(new Missile_GroupDA(slot.x, slot.y, Blast(model, slot, input, allowTeamKill: true), "Meteorite"));
            actions.AddRange(ExplosionComputer.ExplodeNPC(model, slot, EDirection.Middle, areaOfNPCs));
        }
        return actions;
    }
}
