namespace ZarnGame;

/// <summary>The column that tells a replay from which pile a card was sold or discarded. Older rows leave it empty.</summary>
internal static class RecordedPile
{
    private const int Hand = 1;
    private const int SlotDeck = 2;

    public static int Write(bool isFromSlotDeck) => isFromSlotDeck ? SlotDeck : Hand;

    public static bool Read(int column, bool otherwise) => column switch
    {
        Hand => false,
        SlotDeck => true,
        _ => otherwise,
    };
}
