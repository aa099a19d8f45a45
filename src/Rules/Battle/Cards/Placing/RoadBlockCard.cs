namespace ZarnGame;

/// <summary>Places a road block; may weaken the caster.</summary>
public class RoadBlockCard : PlacingCard
{
    protected override NPCBase NewNPC(UsingCardInput input) => new RoadBlockNPC();

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [.. base.GetEffects(model, input), .. ExhaustIfCosty(GetCaster(model, input), model)];
}
