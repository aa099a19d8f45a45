/*
 * Gives a player a starting set, replacing whatever cards and decks the data held. The card list,
 * the character and the deck all come from GameDefinitions by the same index and must agree: Apply
 * doesn't check that the deck's cards are among those given.
 */
namespace ZarnGame;

/// <summary>Gives a new player the cards and the first deck of a starting set.</summary>
/// <param name="selectedIndex">2 or 3; anything else is the first set.</param>
public class SelectStartCardAndDeckGOP(int selectedIndex) : GameOPBase
{
    private const string DeckName = "First";

    public override GameOPResultCode check(PlayerData playerData) => GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData)
    {
        var definitions = GameDefinitions.Instance;
        var playerKey = KeyOf(playerData);
        var chosen = definitions.GetStartCardList_New(selectedIndex);
        // Chosen ids without a table row, or whose card is neither Normal nor locked, are left out
        // silently. Character cards also start with MIN_PIECE_TO_ACTIVATE_CHAR_CARD pieces, other
        // cards with none.
        playerData.playerCard = BaseCardExcelManager.Instance.GetList()
            .Where(row => (row.functionalType == ECardFunctionalType.Normal || row.IsLockedCard) && chosen.Contains(row.id))
            .ToDictionary(static row => row.id, row => new CardDBEntity
            {
                CardID = row.id,
                CardLevel = CardRarityExcelManager.Instance.GetDataByRarity(row.rarityType)?.minLevel ?? 0,
                PlayerKey = playerKey,
                CardPiece = row.cardType == ECardType.Character ? definitions.MIN_PIECE_TO_ACTIVATE_CHAR_CARD : 0,
                UnlockTime = TimeControl.GetNowTime(),
            });

        var deck = new DeckDBEntity { DeckName = DeckName, PlayerKey = playerKey, CharacterCardId = definitions.GetFirstCharacter_New(selectedIndex) };
        deck.StoreCardList(definitions.GetFirstDeck_New(selectedIndex));
        playerData.playerDeck = new() { [0] = deck };
    }
}
