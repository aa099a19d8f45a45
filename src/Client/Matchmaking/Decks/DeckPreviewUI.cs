/*
 * Draws a deck's hero and cards from one DeckTotals, which is kept so that the mana and life
 * totals match what is shown. Both are 0 until the first refresh.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One of the player's decks as a hero and a row of cards.</summary>
[NeedsRect]
public class DeckPreviewUI : Component
{
    [Part] private DeckPreview_Character deckPreviewCharacter = null!;
    [Part] private DeckPreview_Card cardPrefab = null!;
    [NotCopied] private readonly List<DeckPreview_Card> cards = [];
    [NotCopied] private DeckTotals? shown;

    public int TotalMana => shown?.Mana ?? 0;

    public int TotalHP => shown?.Life ?? 0;

    public void RefreshDeckUI(DeckDBEntity deck)
    {
        var player = Player;
        shown = new DeckTotals(deck, player.playerCard ?? []);
        deckPreviewCharacter.SetData(shown.Hero, true, true, false);
        // An incomplete deck is filled up with empty places to the player's number of slots.
        cards.ShowDeck(cardPrefab, shown.Cards, DeckTotals.SlotsOf(player.playerDBEntity!));
    }
}
