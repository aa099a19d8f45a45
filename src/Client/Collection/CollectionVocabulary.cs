/*
 * Gives tutorial conditions their values about cards, decks and the deck page. Each condition type
 * maps to a function that reads the current state when called.
 */
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

internal sealed class CollectionVocabulary : TutorialVocabulary
{
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [MaxCardLevel] = _ => Player.playerCard?.Values.Max(static card => (int?)card.CardLevel) ?? 0,
        [HeroID_InDeckIndex] = position => DeckAt(position)?.CharacterCardId,
        [CardCount_InDeckIndex] = position => DeckAt(position)?.CardsInDeck.Count,
        [NewCardDeckPanel_State] = Of(panel => panel.panelState),
        [NewCardDeckPanel_Page] = Of(panel => panel.GetNowPage()),
        [UI_NewCardDeck_HeroID] = Of(panel => panel.DeckNameText.CharID),
        [UI_NewCardDeck_CardCount] = Of(panel => panel.currentCardObjects.Count),
        [CardPanelIsCardPage] = _ => null,
    };

    /// <summary>
    /// Gives null while another panel is open.
    /// </summary>
    private static Func<string, object?> Of(Func<NewCardDeckPanel, object> read) => _ => Screens.currentPanel is NewCardDeckPanel panel ? read(panel) : null;

    /// <summary>
    /// A position that yields no integer means the first deck; one past the last deck gives null.
    /// </summary>
    private static DeckDBEntity? DeckAt(string position) => Player.playerDeck?.Values.ElementAtOrDefault(TutorialActions.Integer(position) ?? 0);
}
