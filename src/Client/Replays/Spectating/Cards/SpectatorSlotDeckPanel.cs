using Engine;

namespace ZarnGame.Client;

/// <summary>The cards that a watched player has found on the board: the top one, and on a click those beneath it. Found cards are never secret.</summary>
[NeedsRect]
public class SpectatorSlotDeckPanel : Component
{
    [Part] public SpectatorCard slotDeckTopCard = null!;
    /// <summary>The opened list.</summary>
    [Part] public SceneObject slotDeck = null!;
    [Part] public List<SpectatorCard> slotDeckCards = [];
    /// <summary>How many cards the list has no room for.</summary>
    [Part] public Text countText = null!;
    [Part] public SceneObject deckButton = null!;
    [Part] public Text cardCountText = null!;

    public void RefreshDeckCards(PlayerBase player)
    {
        var cards = player.slotDeck.deck;
        foreach (var (index, widget) in slotDeckCards.Prepend(slotDeckTopCard).Index())
            widget.SetData(player, cards.ElementAtOrDefault(index), EBattleCard1Type.SlotDeckDeckCard);
        var unlisted = cards.Count - slotDeckCards.Count - 1;
        countText.Content = unlisted > 0 ? $"+{unlisted}" : "";
        cardCountText.Content = $"{cards.Count}";
        deckButton.Active = cards.Count > 1;
        if (!deckButton.Active) HideDeck();
    }

    public void HideDeck() => slotDeck.Active = false;

    public void OnClick_ToggleDeck() => slotDeck.Active = !slotDeck.Active;
}
