namespace ZarnGame.Ui;

/// <summary>
/// Saves and deletions of decks show at once. This remembers the server's version of each such deck until all its requests are
/// answered, so that a refused change is undone whatever was sent before or after it.
/// </summary>
public sealed class UnconfirmedDecks
{
    private readonly Dictionary<int, (DeckDBEntity? Confirmed, int Requests)> decks = [];

    /// <param name="deck"><c>null</c> deletes it.</param>
    public void Change(PlayerData player, int key, DeckDBEntity? deck)
    {
        var (confirmed, requests) = decks.GetValueOrDefault(key, (player.playerDeck?.GetValueOrDefault(key), 0));
        decks[key] = (confirmed, requests + 1);
        Store(player, key, deck);
    }

    /// <param name="deck">What the server now has under the key; <c>null</c> after a deletion.</param>
    public void Confirm(PlayerData player, int key, DeckDBEntity? deck)
    {
        if (decks.Remove(key, out var entry) && entry.Requests > 1) decks[key] = (deck, entry.Requests - 1);
        else Store(player, key, deck);
    }

    public void Refuse(PlayerData player, int key)
    {
        if (decks.TryGetValue(key, out var entry)) Confirm(player, key, entry.Confirmed);
    }

    public void Clear() => decks.Clear();

    private static void Store(PlayerData player, int key, DeckDBEntity? deck)
    {
        if (deck == null) player.playerDeck?.Remove(key);
        else (player.playerDeck ??= [])[key] = deck;
    }
}
