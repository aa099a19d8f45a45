namespace ZarnGame;

/// <summary>A number that a card's text names. The table says what the number is.</summary>
internal sealed record CardPromise(string Name, int Value)
{
    /// <summary>Numbers whose meaning differs from card to card: counts, chances, and shares of something.</summary>
    private static readonly HashSet<string> Unmeasured = ["NoUse", "Amount", "Cards", "Chance", "Distance", "Percent"];

    public bool IsMeasured => !Unmeasured.Contains(Name);

    /// <summary>Attack raises damage, and other effects raise heals.</summary>
    public bool RisesWithBonuses => Name is "Damage" or "Heal";

    private bool IsAmount => Name is not ("Turns" or "Attack" or "Defence" or "AttackLoss" or "DefenceLoss");

    /// <summary>The life or mana for which it stands; 0 for durations and percentages.</summary>
    public int Amount => Name switch
    {
        _ when !IsAmount => 0,
        "LifeLoss" or "LifePercent" => Value * PlayedCard.Life / 100,
        _ => Value,
    };

    /// <param name="amounts">By which life and mana have changed so far, in all ways of playing the card.</param>
    public bool IsKeptBy(PlayedCard play, HashSet<int> amounts) => Name switch
    {
        "Turns" => play.Durations.Contains(Value),
        "Attack" or "Defence" => play.Percentages.Contains(Value),
        "AttackLoss" or "DefenceLoss" => play.Percentages.Contains(-Value),
        // It may come on top of another amount.
        _ => amounts.Contains(Amount) || amounts.Any(whole => whole > Amount && amounts.Contains(whole - Amount)),
    };

    public override string ToString() => $"{Name} {Value}";
}
