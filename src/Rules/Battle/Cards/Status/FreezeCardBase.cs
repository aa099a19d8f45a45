/*
 * Shares the level numbers and the treatment of an enemy among freeze cards: param1 gives the
 * turns, param2 the damage.
 */
namespace ZarnGame;

/// <summary>Freezes players, unless their awake secret cancels it.</summary>
public abstract class FreezeCardBase : AbstractZarnCardBase
{
    protected DamageData FreezeDamage(UsingCardInput input) => Damage(EDamageSourceType.Freeze, Scaled(cardLevelExcel!.param2), input);

    protected int Turns => (int)cardLevelExcel!.param1;

    /// <summary>
    /// A secret's answer replaces both freeze and damage; otherwise the freeze actions come before
    /// the damage.
    /// </summary>
    protected List<DisplayActionBase> FreezeEnemy(PlayerBase enemy, DamageData damage, BattleModel model) =>
        enemy.CheckAwakeCardTakePlace(damage.casterIndex, model, out var answer)
            ? answer
            : [.. FreezeBuff.Seize(enemy, Turns, model), new ReceiveDamageDA(enemy.playerIndex, damage)];
}
