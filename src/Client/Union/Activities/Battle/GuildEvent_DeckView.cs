/*
 * Shows a title with a hero and cards, or a notice in their place when the deck is null.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One side of a boss fight: the hero and the cards.</summary>
[NeedsRect]
public class GuildEvent_DeckView : Component
{
    [Part] public Text title = null!;
    [Part] public DeckPreview_Character hero = null!;
    [Part] public DeckPreview_Card cardPattern = null!;
    [Part] public SceneObject noDeck = null!;

    [NotCopied] private readonly List<DeckPreview_Card> cards = [];

    public void Show(string name, DeckTotals? deck)
    {
        title.Content = name;
        hero.Object.Active = deck is not null;
        noDeck.Active = deck is null;
        if (deck is not null) hero.SetData(deck.Hero);
        // Hidden after SetData, so that filling the hero cannot leave the progress showing.
        hero.progress.Object.Active = false;
        // A null deck passes an empty list and a count of 0, so no cards of an earlier deck are
        // asked for.
        cards.ShowDeck(cardPattern, deck?.Cards ?? [], deck?.Cards.Count ?? 0);
    }
}
