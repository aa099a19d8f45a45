namespace ZarnGame.Surveys;

/// <summary>How computer players used what they had, summed over their battles.</summary>
public sealed class PlayHabits
{
    public int Battles { get; set; }

    /// <summary>Turns without a card, though the mana would have paid for several.</summary>
    public int IdleTurns { get; set; }

    /// <summary>Turns that ended although one card or the skill would have killed an enemy.</summary>
    public int MissedKills { get; set; }

    /// <summary>Attack cards that did nothing, or hurt only the player's own team.</summary>
    public int WastedCards { get; set; }

    /// <summary>Walks that cost the player a fifth of their full life by what their own team had laid.</summary>
    public int OwnGoals { get; set; }

    /// <summary>By the id of a deck's card: how often it came to the hand, and how often it was played from there.</summary>
    public SortedDictionary<int, (int Drawn, int Played)> Cards { get; } = [];

    public void CountCard(int card, int drawn, int played)
    {
        var (drawnBefore, playedBefore) = Cards.GetValueOrDefault(card);
        Cards[card] = (drawnBefore + drawn, playedBefore + played);
    }

    public void Add(PlayHabits other)
    {
        Battles += other.Battles;
        IdleTurns += other.IdleTurns;
        MissedKills += other.MissedKills;
        WastedCards += other.WastedCards;
        OwnGoals += other.OwnGoals;
        foreach (var (card, (drawn, played)) in other.Cards) CountCard(card, drawn, played);
    }
}
