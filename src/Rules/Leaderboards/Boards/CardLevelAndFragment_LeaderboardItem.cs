/*
 * Pairs a player's key with their level and fragments of one card, taken from loose values, a card
 * row or a stored leaderboard row.
 */
namespace ZarnGame;

public class CardLevelAndFragment_LeaderboardItem : LeaderBoardItemBase<string, CardLevelAndFragment_Score>
{
    public CardLevelAndFragment_LeaderboardItem() { }

    public CardLevelAndFragment_LeaderboardItem(string playerKey, int cardLevel, int cardFragment) => (key, score) = (playerKey, new(cardLevel, cardFragment));

    public CardLevelAndFragment_LeaderboardItem(CardDBEntity card) : this(card.PlayerKey, card.CardLevel, card.CardPiece) { }

    /// <summary>
    /// The base constructor reads only types that parse themselves. The score is one, but a string
    /// key isn't, so it's copied here.
    /// </summary>
    public CardLevelAndFragment_LeaderboardItem(LeaderBoardGeneral_ItemDBEntity record) : base(record) => key = record.itemKey;
}
