namespace Morvia.Game.EntityData;

/// <summary>A card of an archived party deck.</summary>
public class FFALog_DeckCardDBEntity
{
    public int key { get; set; }
    public int deckKey { get; set; }
    public int index { get; set; }
    public int cardId { get; set; }
    public int level { get; set; }
}
