namespace ZarnGame;

/// <summary>Builds the hits on enemies that a buff's holder meets while walking.</summary>
internal static class Ramming
{
    /// <summary>The enemies on the holder's slot, in the model's order.</summary>
    public static IEnumerable<PlayerBase> EnemiesMetBy(PlayerBase holder, BattleModel model) =>
        model.getEnemyPlayer(holder.playerIndex).Where(enemy => enemy.StandsWith(holder));

    public static DamageData Damage(int value, int holder) =>
        new(EDamageSourceType.DirectDamage) { damageType = EDamageType.NormalDamage, originValue = value, casterIndex = holder };

    public static List<DisplayActionBase> Hit(PlayerBase player, DamageData damage) =>
    [
        new PerformanceDA("HitBoom", player.playerIndex, 0, -20, 0, withTrigger: true),
        new ReceiveDamageDA(player.playerIndex, damage),
    ];
}
