namespace ZarnGame;

public static class DeckChoice
{
    /// <summary><paramref name="key"/> if it names one of the player's decks of this type, else the first of them; -1 if there is none.</summary>
    public static int KeyOrFirstDeck(this PlayerData player, int key, EDeckType type)
    {
        var decks = player.GetDecksByType(type);
        return decks.ContainsKey(key) ? key : decks.Keys.FirstOrDefault(-1);
    }

    /// <summary>The deck last chosen for such battles. It may be gone, or of another type; see <see cref="KeyOrFirstDeck"/>.</summary>
    public static int GetLastUsedDeck(this PlayerDBEntity player, LastDeckType battle) => battle switch
    {
        LastDeckType.NormalBattle => player.LastUsedDeckID,
        LastDeckType.SingleModeBattle => player.LastUsedDeckIDForSingleMode,
        LastDeckType.GuildBossBattle => player.LastUsedDeckIDForGuildBoss,
        _ => player.LastUsedDecks.GetValueOrDefault(battle, player.LastUsedDeckID),
    };

    public static void SetLastUsedDeck(this PlayerDBEntity player, LastDeckType battle, int key)
    {
        if (battle == LastDeckType.NormalBattle) player.LastUsedDeckID = key;
        else if (battle == LastDeckType.SingleModeBattle) player.LastUsedDeckIDForSingleMode = key;
        else if (battle == LastDeckType.GuildBossBattle) player.LastUsedDeckIDForGuildBoss = key;
        else player.LastUsedDecks[battle] = key;
    }
}
