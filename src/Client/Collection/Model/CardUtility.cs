/*
 * Answers from the player's records and the reward tables whether a card has something to look at:
 * it is new, can level up, has a reward waiting or has a new skin. CheckSingleCardShowRedAlert
 * joins these checks for one card, and AnyRedAlert runs it over the owned cards of a kind. Nothing
 * is stored here, so each call reflects the player's data at that moment.
 */
namespace ZarnGame.Client;

/// <summary>Tells which cards deserve a red hint. Every query is false for a card that the player doesn't own.</summary>
public static class CardUtility
{
    public static bool CheckPlayerHasCard(int cardId) => Owned(cardId) != null;

    /// <summary>
    /// Throws for a card without a record, so check CheckPlayerHasCard first.
    /// </summary>
    public static CardDBEntity GetCardDB(int cardId) => Player.playerCard![cardId];

    /// <summary>
    /// A record without a table row compares null with the deck type and drops out.
    /// </summary>
    public static Dictionary<int, CardDBEntity> GetCardByDeckType(IReadOnlyDictionary<int, CardDBEntity> cards, EDeckType deckType) =>
        cards.Where(entry => entry.Value.cardExcel?.rarityType.GetCardDeckType() == deckType).ToDictionary();

    public static Dictionary<int, CardDBEntity> GetCardByCardType(IReadOnlyDictionary<int, CardDBEntity> cards, ECardType cardType) =>
        cards.Where(entry => entry.Value.cardExcel?.cardType == cardType).ToDictionary();

    /// <summary>
    /// Looks for a reached level whose reward exists and isn't in the received set. At card level 3
    /// with rewards at 2, 3 and 5, and only level 2 received, the row of level 3 makes it true. A
    /// received set that is null counts as nothing received. The record is taken as given, without
    /// a check that the player owns it.
    /// </summary>
    public static bool CardHasUnReceivedUnlockReward(CardDBEntity card) =>
        !card.IsCardNotActiveYet()
        && CharCardLevelExcelManager.Instance.GetDataListByCardID(card.CardID) is { } levels
        && levels.Exists(row =>
            card.CardLevel >= row.cardLevel
            && GivesSomething(row.rewardContentID)
            && Player.receivedLevelCardRewardSet?.Contains((card.CardID, row.cardLevel)) != true);

    public static bool CardHasUnReceivedUnlockReward(int cardId) => Owned(cardId) is { } card && CardHasUnReceivedUnlockReward(card);

    public static bool HasAnyUnReceivedUnlockReward(IReadOnlyDictionary<int, CardDBEntity> cards) => cards.Values.Any(CardHasUnReceivedUnlockReward);

    /// <summary>
    /// Rewards are recorded under the step's threshold, not the card's use count. With 120 uses and
    /// steps at 50 and 100, the keys looked for are 50 and 100.
    /// </summary>
    public static bool CardHasUnReceivedExpertPointReward(int cardId) =>
        Owned(cardId) is { } card
        && CardExpertPointExcelManager.Instance.GetExcelListBySingleCardId(cardId) is { } steps
        && steps.Exists(step =>
            card.TotalUseTime >= step.cardUseTime
            && GivesSomething(step.rewardID)
            && Player.receivedCardExpertPointRewardSet?.Contains((cardId, step.cardUseTime)) != true);

    public static bool HasAnyUnReceivedExpertPointReward(IReadOnlyDictionary<int, CardDBEntity> cards) =>
        cards.Values.Any(card => CardHasUnReceivedExpertPointReward(card.CardID));

    public static bool CharHasNewSkin(int cardId) =>
        CheckPlayerHasCard(cardId) && Player.ownedCharSkin?.GetValueOrDefault(cardId) is { } skins && skins.Values.Any(skin => skin.IsNew);

    public static bool HasAnyNewSkin(IReadOnlyDictionary<int, CardDBEntity> cards) => cards.Values.Any(card => CharHasNewSkin(card.CardID));

    public static bool CardCanLvUpAndNotShowLvUpHint(int cardId) =>
        Owned(cardId) is { } card && Player.playerDBEntity is { } account && card.CanLvUpAndHasNotShowLvUpHint(account);

    /// <summary>
    /// The checks stop at the first that is true. A new check belongs in this chain, or AnyRedAlert
    /// won't see it either.
    /// </summary>
    public static bool CheckSingleCardShowRedAlert(int cardId) =>
        Owned(cardId) is { } card
        && (card.IsNew
            || CardCanLvUpAndNotShowLvUpHint(cardId)
            || CardHasUnReceivedExpertPointReward(cardId)
            || CardHasUnReceivedUnlockReward(card)
            || CharHasNewSkin(cardId));

    /// <summary>Whether any of the player's cards of that kind and deck type has a red hint.</summary>
    public static bool AnyRedAlert(ECardType cardType, EDeckType deckType) => OwnedCards(cardType, deckType).Keys.Any(CheckSingleCardShowRedAlert);

    /// <param name="deckType"><c>null</c> for every deck type.</param>
    public static Dictionary<int, CardDBEntity> OwnedCards(ECardType cardType, EDeckType? deckType = null)
    {
        var cards = GetCardByCardType(Player.playerCard ?? [], cardType);
        return deckType is { } type ? GetCardByDeckType(cards, type) : cards;
    }

    /// <summary>
    /// Null both when the player's cards aren't there at all and when this one is missing, so
    /// callers need a single test.
    /// </summary>
    private static CardDBEntity? Owned(int cardId) => Player.playerCard?.GetValueOrDefault(cardId);

    /// <summary>
    /// Keeps a hint from lighting up for a table row whose reward id is empty, unknown or of type
    /// None.
    /// </summary>
    private static bool GivesSomething(string? rewardID) =>
        !string.IsNullOrEmpty(rewardID) && RewardContentExcelManager.Instance.GetDataByID(rewardID) is { rewardType: not RewardType.None };
}
