/*
 * Reuses PoisonCard with a fixed Middle facing, damage to the caster's side and nobody spared.
 */
namespace ZarnGame;

/// <summary>Poisons everybody in an area, the caster too.</summary>
public class IncludeSelfPoisonCard : PoisonCard
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [new Poison_GroupDA(Cloud(model, input, EDirection.Middle)), .. BreakVictims(model, input, EDirection.Middle)];

    /// <summary>
    /// Ignores the facing passed in, so the inherited forecast, which passes the caster's
    /// direction, gets the Middle cloud too.
    /// </summary>
    protected override List<DisplayActionBase> Cloud(BattleModel model, UsingCardInput input, EDirection facing) =>
        Cloud(model, input, EDirection.Middle, TriggerEvent.SuperPoison, allowTeamKill: true);

    protected override bool IsSpared(PlayerBase player, PlayerBase caster) => false;
}
