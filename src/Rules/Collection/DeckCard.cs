namespace ZarnGame;

/// <summary>A card of a deck that is copied or shared.</summary>
public sealed class DeckCard
{
    public int cardID;
    public int cardLevel;
}
