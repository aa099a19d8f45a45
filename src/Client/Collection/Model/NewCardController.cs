using static ZarnGame.Client.NewCardDeckPanel;

namespace ZarnGame.Client;

/// <summary>
/// The view model of a card or hero outside a battle: the player's record and its table rows. The rows are looked up in
/// <see cref="InitData"/>, so call it again after a level-up.
/// </summary>
public partial class NewCardController
{
    /// <summary>At level 0 for a card that the player doesn't own.</summary>
    public CardDBEntity cardInfo = null!;
    public BaseCardExcelEntity cardExcel = null!;

    /// <summary><c>null</c> at level 0.</summary>
    public CardLevelExcelEntity? cardLevelExcel;
    public CardLevelExcelEntity? cardNextLevelExcel;

    /// <summary>The cost of the next level; <c>null</c> at the top level.</summary>
    public CardLevelUpExcelEntity? cardLevelUpExcel;
    public EUICardType uICardType = EUICardType.EmptyCard;

    /// <summary>The factor on the gold and soul costs of a level-up.</summary>
    public float discountForLevelUp = 1;

    public NewCardController() { }

    /// <inheritdoc cref="InitData"/>
    public NewCardController(CardDBEntity? theCardInfo, float? discount = null) => InitData(theCardInfo, discount);

    public bool IsCharacter => cardExcel.cardType == ECardType.Character;

    /// <summary>A card at its lowest level without pieces, to show a card that the player doesn't own.</summary>
    public static NewCardController Preview(int cardID) => new(new CardDBEntity { CardID = cardID, CardLevel = LowestLevelOf(cardID) });

    public static int LowestLevelOf(int cardID) =>
        CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(cardID)?.cardLevel
        ?? CharCardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(cardID)?.cardLevel
        ?? 1;

    /// <param name="discount">The player's level-up discount, for callers that fill many view models; looked up if <c>null</c>.</param>
    public void InitData(CardDBEntity? theCardInfo, float? discount = null)
    {
        if (theCardInfo?.cardExcel is not { } row)
        {
            uICardType = EUICardType.EmptyCard;
            return;
        }
        var level = theCardInfo.CardLevel;
        cardInfo = theCardInfo;
        cardExcel = row;
        cardLevelExcel = CardLevelExcelManager.Instance.GetDataBy_CardID_Level(row.id, level);
        cardNextLevelExcel = CardLevelExcelManager.Instance.GetDataBy_CardID_Level(row.id, level + 1);
        cardLevelUpExcel = CardLevelUpExcelManager.Instance.GetNextLevelDataByRarityLv(row.rarityType, level);
        uICardType = (IsCharacter, level) switch
        {
            (true, 0) => EUICardType.NotOwnedCharacter,
            (true, _) => theCardInfo.IsCardNotActiveYet() ? EUICardType.OwnedButNotActivateCharacter : EUICardType.OwnedCharacter,
            (false, 0) => EUICardType.NotOwnedCard,
            _ => EUICardType.OwnedCard,
        };
        discountForLevelUp = discount ?? Subscription_DiscountForLevelUpCardGOP.FactorFor(Player);
    }

    public bool IsMaxLevel() => cardLevelUpExcel == null;

    /// <summary>False for a card that the player doesn't own, although its first level costs no pieces.</summary>
    public bool CardPieceEnough() => cardLevelUpExcel is { } cost && cardInfo.CardLevel > 0 && cardInfo.CardPiece >= cost.requireCardPiece;

    public bool CanLevelUp() =>
        CardPieceEnough()
        && (cardLevelUpExcel, cardNextLevelExcel, Player.playerDBEntity) is ({ } cost, not null, { } account)
        && account.AccountMoney >= (int)(discountForLevelUp * cost.requireMoney)
        && account.AccountSoul >= (int)(discountForLevelUp * cost.requireSoul)
        && account.AccountLevel >= cost.acquireAccountLevel;
}
