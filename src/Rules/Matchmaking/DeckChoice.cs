namespace ZarnGame;

public static class DeckChoice
{
    /// <summary><paramref name="key"/> if it names one of the player's decks of this type, else the first of them; -1 if there is none.</summary>
    public static int KeyOrFirstDeck(this PlayerData player, int key, EDeckType type)
    {
        var decks = player.GetDecksByType(type);
        return decks.ContainsKey(key) ? key : decks.Keys.FirstOrDefault(-1);
    }
}
