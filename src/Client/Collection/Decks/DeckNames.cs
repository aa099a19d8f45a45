namespace ZarnGame.Client;

/// <summary>A deck that the player hasn't named is stored with an English name, and shown with one in the player's language.</summary>
public static class DeckNames
{
    public static string Shown(string stored) => stored is "First" or "NewDeck" ? Localizer.GetLocalization("DeckNames", stored) : stored;
}
