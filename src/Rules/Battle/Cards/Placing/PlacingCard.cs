/*
 * Builds one action that creates the NPC from NewNPC on the target slot at level 1, and gives the
 * same list as effect and forecast unless a subclass overrides it.
 */
namespace ZarnGame;

/// <summary>Puts an NPC on the target slot.</summary>
public abstract class PlacingCard : AbstractZarnCardBase
{
    protected abstract NPCBase NewNPC(UsingCardInput input);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => GetForecast(model, input);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        [new CreateNPCAtPosDA(input.targetSlot, Named(NewNPC(input)), input.casterIndex, level: 1)];
}
