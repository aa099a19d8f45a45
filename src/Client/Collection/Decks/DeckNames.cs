namespace ZarnGame.Client;

/// <summary>A deck that the player hasn't named is stored with an English name, and shown with one in the player's language.</summary>
public static class DeckNames
{
    public static string Shown(string stored) => IsDefault(stored) ? Localizer.GetLocalization("DeckNames", stored) : stored;

    /// <summary>What to store for a name that the player has typed. A space at its end tells it from a default name that it equals.</summary>
    public static string Typed(string name) => IsDefault(name) ? name + " " : name;

    private static bool IsDefault(string name) => name is "First" or "NewDeck" or "Party";
}
