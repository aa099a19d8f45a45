/*
 * Goes over the living players in two passes: those who aren't allies of the caster come first and
 * get freeze and damage from FreezeEnemy, then the allies get a freeze marked as their own side's,
 * without damage.
 */
namespace ZarnGame;

/// <summary>Freezes everybody; only enemies are hurt.</summary>
public class FreezeCard : FreezeCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (caster, damage) = (GetCaster(model, input), FreezeDamage(input));
        var everybody = model.alivePlayers;
        return
        [
            .. everybody.Where(player => !player.IsAllyOf(caster)).SelectMany(enemy => FreezeEnemy(enemy, damage, model)),
            .. everybody.Where(player => player.IsAllyOf(caster)).SelectMany(ally => FreezeAlly(ally, input, model)),
        ];
    }

    private List<DisplayActionBase> FreezeAlly(PlayerBase ally, UsingCardInput input, BattleModel model)
    {
        // A true result means that the secret's answer takes the place of the freeze.
        if (ally.CheckAwakeCardTakePlace(input.casterIndex, model, out var answer)) return answer;
        var freeze = new FreezeBuff(Turns);
        freeze.SetFreezeBuffForSelf();
        return freeze.Hold(ally, model);
    }
}
