namespace ZarnGame;

/// <summary>Builds the hits on enemies that a buff's holder meets while walking.</summary>
internal static class Ramming
{
    /// <summary>What happens to the enemies on the holder's slot, in the model's order; <c>null</c> if there are none.</summary>
    /// <param name="alsoAllies">Whether it happens to everybody else there.</param>
    public static List<DisplayActionBase>? Meet(
        PlayerBase holder, BattleModel model, Func<PlayerBase, BattleModel, List<DisplayActionBase>> act, bool alsoAllies = false)
    {
        List<DisplayActionBase>? actions = null;
        foreach (var other in model.players)
            if (other.playerIndex != holder.playerIndex && other.StandsWith(holder) && (alsoAllies || !other.IsAllyOf(holder)))
                actions = DisplayActionBase.Join(actions, act(other, model));
        return actions;
    }

    public static DamageData Damage(int value, int holder) =>
        new(EDamageSourceType.DirectDamage) { damageType = EDamageType.NormalDamage, originValue = value, casterIndex = holder };

    public static List<DisplayActionBase> Hit(PlayerBase player, DamageData damage) =>
    [
        new PerformanceDA("HitBoom", player.playerIndex, 0, -20, 0, withTrigger: true),
        new ReceiveDamageDA(player.playerIndex, damage),
    ];
}
