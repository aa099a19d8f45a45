namespace Morvia.Game.EntityData;

/// <summary>A party deck in a season's archive.</summary>
public class FFALog_DeckDBEntity
{
    public int key { get; set; }
    public int mainKey { get; set; }
    public int originDeckKey { get; set; }
    public string DeckName { get; set; } = "";
    public int CharacterCardId { get; set; }
    public EDeckType deckType { get; set; }
}
