namespace ZarnGame;

/// <summary>Leaps to the slot behind the target and kicks them along the track.</summary>
public abstract class KickingSkillBase : CharacterActiveSkillCardBase
{
    private static readonly EDirection[] Senses = [EDirection.Clockwise, EDirection.Counterclockwise];

    public override int getRandomRequireCount() => 1;

    /// <summary>Where the caster lands, and how they then face the target.</summary>
    /// <param name="chance">In [0, 1); chooses the side on boards without a way round.</param>
    protected static (MapGridSlot slot, EDirection facing) Behind(PlayerBase target, PlayerBase caster, BattleModel model, Func<double> chance)
    {
        var (map, at) = (model.mapData, target.currentSlot!);
        var sense = GameDefinitions.Instance.IS_CLOCKWISEMOVE ? caster.currentClockDirection : Senses.ChooseBy(chance());
        // Off the ring there is no slot before this one.
        var landing = map.GetPreviousSlot(at, sense) ?? map.GetNextSlot(at, at.FirstDirectionExcept(EDirection.Middle)) ?? at;
        return (landing, map.GetNeighborDirection(landing, at));
    }

    /// <summary>The way on for the target; Middle where the track ends.</summary>
    protected static EDirection WayOn(PlayerBase target, EDirection facing) => target.currentSlot!.FirstDirectionExcept(facing.GetOppositeDirection());
}
