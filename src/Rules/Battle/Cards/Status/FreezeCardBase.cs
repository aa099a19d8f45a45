namespace ZarnGame;

/// <summary>Freezes players, unless their awake secret cancels it.</summary>
public abstract class FreezeCardBase : AbstractZarnCardBase
{
    protected DamageData FreezeDamage(UsingCardInput input) => Damage(EDamageSourceType.Freeze, Scaled(cardLevelExcel!.param2), input);

    protected FreezeBuff NewFreeze() => new((int)cardLevelExcel!.param1);

    protected static ApplyDiceBuffDA StopDice(PlayerBase player) => new(player.playerIndex, [new DiceBuff(0)]);

    protected List<DisplayActionBase> FreezeEnemy(PlayerBase enemy, DamageData damage, BattleModel model) =>
        enemy.CheckAwakeCardTakePlace(damage.casterIndex, model, out var answer)
            ? answer
            : [StopDice(enemy), .. enemy.buffCarrier.AddBuff(NewFreeze(), model), new ReceiveDamageDA(enemy.playerIndex, damage)];
}
