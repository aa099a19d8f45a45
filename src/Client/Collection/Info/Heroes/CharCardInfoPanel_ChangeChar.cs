/*
 * Finds the popup's hero in a freshly sorted list and binds the neighbour to the same popup,
 * keeping its panel state.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The hero popup's arrows, which step through the heroes in the collection's order.</summary>
public class CharCardInfoPanel_ChangeChar : Component
{
    public void OnClick_Left() => Step(-1);

    public void OnClick_Right() => Step(1);

    /// <summary>
    /// A hero missing from the player's cards still gets an entry, through a new record with just
    /// the id.
    /// </summary>
    public static List<NewCardController> GetSortedCharList(EDeckType deckType, CardSortingType sorting)
    {
        var player = Player;
        var heroes = BaseCardExcelManager.Instance.GetList()
            .Where(row => row.cardType == ECardType.Character && row.rarityType.GetCardDeckType() == deckType)
            .Where(row => row.functionalType is ECardFunctionalType.Normal or ECardFunctionalType.OnlyForShow)
            .Select(row => player.playerCard?.GetValueOrDefault(row.id) ?? new CardDBEntity { CardID = row.id })
            .ToDictionary(static hero => hero.CardID, static hero => new NewCardController(hero));
        return CardDeckController.GetSortedCard(heroes, sorting);
    }

    private void Step(int direction)
    {
        var panel = GetComponentInParent<CharCardInfoPanel>()!;
        var collection = Screens.FindLoaded(nameof(NewCardDeckPanel)) as NewCardDeckPanel;
        // The order follows the collection panel if it is loaded, else the default sorting.
        var heroes = GetSortedCharList(panel.deckType, collection != null ? collection.Char_CurrentSortMethod : CardSortingType.Default);
        if (heroes.Count == 0) return;
        // A hero that isn't in the list counts as the first.
        var index = Math.Max(0, heroes.FindIndex(hero => hero.cardExcel.id == panel.CardId));
        // Adding the count keeps the remainder from going negative: with 5 heroes, left from 0
        // gives 4 % 5 = 4, and right from 4 gives 10 % 5 = 0.
        panel.PreInit(heroes[(index + direction + heroes.Count) % heroes.Count], panel.cardDeckPanelState);
    }
}
