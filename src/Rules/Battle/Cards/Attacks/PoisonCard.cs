/*
 * Combines a damaging cloud from ExplosionComputer with a BreakBuff for the living players in
 * reach whom IsSpared doesn't exempt. GetEffects wraps the cloud in a Poison_GroupDA, while
 * GetForecast lists its actions bare. Subclasses steer both paths by overriding Cloud and
 * IsSpared.
 */
namespace ZarnGame;

/// <summary>Poisons the enemies in an area and breaks their protection.</summary>
public class PoisonCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var facing = GetCaster(model, input).currentDirection;
        return [new Poison_GroupDA(Cloud(model, input, facing)), .. BreakVictims(model, input, facing)];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        [.. Cloud(model, input, GetCaster(model, input).currentDirection), .. BreakVictims(model, input, EDirection.Middle)];

    /// <summary>
    /// Only picks the trigger and whether the caster's side is hit; the longer overload does the
    /// computing.
    /// </summary>
    protected virtual List<DisplayActionBase> Cloud(BattleModel model, UsingCardInput input, EDirection facing) =>
        Cloud(model, input, facing, TriggerEvent.Posion, allowTeamKill: false);

    protected List<DisplayActionBase> Cloud(
        BattleModel model, UsingCardInput input, EDirection facing, TriggerEvent triggerEvent, bool allowTeamKill) =>
        ExplosionComputer.getExplosionDAList(
            model, model.mapData.getSlot(input.targetSlot)!, facing, GetArea(),
            Damage(EDamageSourceType.Poison, Scaled(cardLevelExcel!.param1), input), triggerEvent, input.casterIndex, isDirectDamage: true,
            allowTeamKill: allowTeamKill);

    /// <summary>
    /// Goes together with allowTeamKill in Cloud. Override one without the other and some players
    /// take the damage but not the break, or the reverse.
    /// </summary>
    protected virtual bool IsSpared(PlayerBase player, PlayerBase caster) => player.IsAllyOf(caster);

    protected List<DisplayActionBase> BreakVictims(BattleModel model, UsingCardInput input, EDirection facing)
    {
        var (caster, numbers) = (GetCaster(model, input), cardLevelExcel!);
        // It ends with a turn of its holder. The caster's current one, in which nobody else strikes, doesn't count.
        int TurnsOf(PlayerBase player) => (int)numbers.param2 + (player == caster ? 1 : 0);
        // With param2 2, another player gets 2 turns and an unspared caster 3. Positions are read
        // while this list is built, not when the actions play.
        return [.. model.alivePlayers
            .Where(player => !IsSpared(player, caster) && MapDistanceComputer.isViablePosition(
                model.mapData, input.targetSlot, facing, GetArea(), player.currentSlot!.GetCoordinate()))
            .SelectMany(player => player.buffCarrier.AddBuff(
                new BreakBuff(TurnsOf(player), (int)numbers.param3, EBuffType.Break, input.casterIndex, EBuffUtilityType.Negative),
                model, input.casterIndex, shouldExclusive: true))];
    }

    /// <summary>
    /// One unspared player in the area is enough, so where a subclass spares nobody, the caster
    /// standing there counts.
    /// </summary>
    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input)
    {
        var (caster, area) = (GetCaster(model, input), AreaAt(model, input));
        return model.alivePlayers.Exists(player => !IsSpared(player, caster) && area.Contains(player.currentSlot!));
    }
}
