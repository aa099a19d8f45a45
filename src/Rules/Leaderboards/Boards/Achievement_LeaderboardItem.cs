/*
 * Builds a leaderboard entry from its stored record, reading the score independently of culture; a
 * non-integer scoreString throws.
 */
using System.Globalization;

namespace ZarnGame;

public class Achievement_LeaderboardItem : LeaderBoardItemBase<string, int>
{
    public Achievement_LeaderboardItem() { }

    public Achievement_LeaderboardItem(LeaderBoardGeneral_ItemDBEntity record) =>
        (key, score) = (record.itemKey, int.Parse(record.scoreString, CultureInfo.InvariantCulture));
}
