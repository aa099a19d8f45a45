/*
 * Leaves the kind of bomb to NewBomb, then names it and wraps it in the action that creates it on
 * the target slot for the caster.
 */
namespace ZarnGame;

/// <summary>Puts a bomb on the board.</summary>
public abstract class BombPlacingCard : AbstractZarnCardBase
{
    protected const int TurnsToLive = 3;

    protected DamageData BombDamage(UsingCardInput input) => Damage(EDamageSourceType.Bomb, Scaled(cardLevelExcel!.param1), input);

    protected abstract BasicBombNPC NewBomb(UsingCardInput input);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [new CreateNPCAtPosDA(input.targetSlot, Named(NewBomb(input)), input.casterIndex, level: 1)];
}
