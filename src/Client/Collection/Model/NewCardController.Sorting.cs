/*
 * Supplies the comparisons that CardDeckController.GetSortedCard picks from by sorting type. Most
 * compare one value and pass ties to DefaultSort through OrDefault. DefaultSort puts locked cards
 * after playable ones and orders the locked ones by most pieces, then lowest arena, then id.
 */
using System.Collections.Frozen;

namespace ZarnGame.Client;

public partial class NewCardController
{
    /// <summary>
    /// A sorting type without an entry here leaves the cards in the order of their dictionary.
    /// </summary>
    public static readonly FrozenDictionary<CardSortingType, Comparison<NewCardController>> SortMethod =
        new Dictionary<CardSortingType, Comparison<NewCardController>>
        {
            [CardSortingType.Default] = DefaultSort,
            [CardSortingType.Level] = SortByLevel,
            [CardSortingType.Cost] = SortByCost,
            [CardSortingType.RarityUp] = SortByRarityUp,
            [CardSortingType.RarityDown] = SortByRarityDown,
            [CardSortingType.ArenaLevel] = SortByArenaLevel,
            [CardSortingType.Pieces] = SortByPiece,
            [CardSortingType.canUpgrade] = SortByCanUpgrade,
        }.ToFrozenDictionary();

    /// <summary>
    /// Level 0 locks any card; heroes can also be locked at a higher level while they aren't active
    /// yet.
    /// </summary>
    private bool IsLocked => cardInfo.CardLevel == 0 || (IsCharacter && cardInfo.IsCardNotActiveYet());

    /// <summary>
    /// A card without a level row has no cost and goes behind those that have one. The callers use
    /// CompareTo, since a subtraction with int.MaxValue could overflow.
    /// </summary>
    private int CostOrLast => cardInfo.levelExcel?.manaCost ?? int.MaxValue;

    /// <summary>Playable cards by id, then the others by how close the player is to getting them.</summary>
    public static int DefaultSort(NewCardController x, NewCardController y) => (x.IsLocked, y.IsLocked) switch
    {
        (true, true) => (y.cardInfo.CardPiece, x.cardExcel.requiredArenaLevel, x.cardExcel.id)
            .CompareTo((x.cardInfo.CardPiece, y.cardExcel.requiredArenaLevel, y.cardExcel.id)),
        (true, false) => 1,
        (false, true) => -1,
        _ => x.cardExcel.id.CompareTo(y.cardExcel.id),
    };

    /// <summary>
    /// Comparing y with x puts the highest first: for levels 5 and 3, 3.CompareTo(5) is negative,
    /// so the card at 5 leads.
    /// </summary>
    public static int SortByLevel(NewCardController x, NewCardController y) => OrDefault(y.cardInfo.CardLevel.CompareTo(x.cardInfo.CardLevel), x, y);

    public static int SortByCost(NewCardController x, NewCardController y) => OrDefault(x.CostOrLast.CompareTo(y.CostOrLast), x, y);

    public static int SortByRarityUp(NewCardController x, NewCardController y) => OrDefault(x.cardExcel.rarityType - y.cardExcel.rarityType, x, y);

    public static int SortByRarityDown(NewCardController x, NewCardController y) => OrDefault(y.cardExcel.rarityType - x.cardExcel.rarityType, x, y);

    public static int SortByArenaLevel(NewCardController x, NewCardController y) =>
        OrDefault(x.cardExcel.requiredArenaLevel.CompareTo(y.cardExcel.requiredArenaLevel), x, y);

    public static int SortByPiece(NewCardController x, NewCardController y) => OrDefault(y.cardInfo.CardPiece.CompareTo(x.cardInfo.CardPiece), x, y);

    /// <summary>
    /// False sorts before true, so the swapped sides put cards with enough pieces first. One with
    /// 40 that suffice comes before one with 90 that don't. Ties return 0 and rely on the stable
    /// sort in GetSortedCard.
    /// </summary>
    public static int SortByCanUpgrade(NewCardController x, NewCardController y) =>
        (y.CardPieceEnough(), y.cardInfo.CardPiece).CompareTo((x.CardPieceEnough(), x.cardInfo.CardPiece));

    private static int OrDefault(int order, NewCardController x, NewCardController y) => order != 0 ? order : DefaultSort(x, y);
}
