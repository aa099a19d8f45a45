namespace ZarnGame.Client;

/// <summary>Units of one ingredient that a boss fight has brought, either from the boss's drop or from the shops.</summary>
public readonly record struct IngredientGain(EGuildBossFightIngredientType Type, int Amount, bool IsDrop)
{
    /// <summary>What the people of a finished battle hold, the drops first.</summary>
    public static List<IngredientGain> In(BattleModel model)
    {
        var drop = model.players.Where(static player => player is { info.isAI: true, status: EPlayerStatus.Death })
            .Select(static boss => boss.buffCarrier.buffDictionary.Values.OfType<DeathDropIngredientBuff>().FirstOrDefault())
            .LastOrDefault(static buff => buff is not null)?.GetDropItemCount(model) ?? 0;
        return [.. model.players.Where(static player => !player.info.isAI).SelectMany(static player => player.ownedIngredients)
            .Where(owned => owned.Value >= drop)
            .SelectMany(owned => (IngredientGain[])[new(owned.Key, drop, IsDrop: true), new(owned.Key, owned.Value - drop, IsDrop: false)])
            .Where(static gain => gain.Amount > 0)];
    }
}
