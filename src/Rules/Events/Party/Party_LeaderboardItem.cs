/*
 * Pairs a player key with a whole-number rating for ranking, or rebuilds that pair from a stored
 * general leaderboard record.
 */
using System.Globalization;

namespace ZarnGame;

public class Party_LeaderboardItem : LeaderBoardItemBase<string, int>
{
    public Party_LeaderboardItem() { }

    public Party_LeaderboardItem(string playerKey, int rating) => (key, score) = (playerKey, rating);

    /// <summary>
    /// Throws if scoreString isn't an int.
    /// </summary>
    public Party_LeaderboardItem(LeaderBoardGeneral_ItemDBEntity record) : this(record.itemKey, int.Parse(record.scoreString, CultureInfo.InvariantCulture)) { }
}
