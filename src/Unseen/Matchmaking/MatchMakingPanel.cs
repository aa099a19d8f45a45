/*
 * Lists the decks by key and shows the chosen one's cards. Tiles, callers and CancelDeck all go
 * through SelectNewDeck, which keeps the stored key, the frames, the cards and the start button in
 * step. The key -1 means that no deck is chosen.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>The first match-making screen: a list of decks beside the chosen one's cards. No screen opens it.</summary>
public class MatchMakingPanel : UIPanelBase
{
    [Part] private DeckPanelPre deckPanelInMatchPre = null!;
    [Part] private DeckPreview_Card cardIndeckPre = null!;
    [Part] private ButtonAnimationComponent startMatchButton = null!;
    [NotCopied] private readonly List<DeckPanelPre> decks = [];
    [NotCopied] private readonly List<DeckPreview_Card> cards = [];
    [NotCopied] private int nowShowingDeckKey = -1;

    public override void OnShow()
    {
        base.OnShow();
        Screens.HideAllUIBase<UIBarBase>();
        decks.Fill(deckPanelInMatchPre, [.. (Player.playerDeck ?? []).Values.OrderBy(static deck => deck.Key)], (tile, deck) => tile.Set(deck, Toggle));
        // Comes after the filling, because it also clears the frames of the tiles.
        CancelDeck();
    }

    public override void OnPress_SmartphonePrev() => Screens.ShowPanel<MainPanel>();

    public void SelectNewDeck(int deckKey)
    {
        nowShowingDeckKey = deckKey;
        foreach (var tile in decks) tile.ShowSelectFrame(tile.deckDB?.Key == deckKey);
        var deck = Player.playerDeck?.GetValueOrDefault(deckKey);
        // An unknown key, such as -1, gives an empty card list, and the start button below turns
        // grey.
        var shown = deck is null ? [] : new DeckTotals(deck, Player.playerCard ?? []).Cards;
        cards.ShowDeck(cardIndeckPre, shown, DeckTotals.SlotsOf(Player.playerDBEntity!));
        startMatchButton.SetInteractableAndGrey(deck?.CheckCardCountValid(Player) == true);
    }

    public void CancelDeck() => SelectNewDeck(-1);

    public void Onclick_Battle() => DeckStarts.Ranked(nowShowingDeckKey);

    /// <summary>
    /// A second click on the chosen deck clears the choice.
    /// </summary>
    private void Toggle(DeckDBEntity deck) => SelectNewDeck(deck.Key == nowShowingDeckKey ? -1 : deck.Key);
}
