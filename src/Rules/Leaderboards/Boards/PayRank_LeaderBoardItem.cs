/*
 * Holds one player's paid amount for a payment board, taken from a score record or from a general
 * stored row plus a new amount. The base class orders items by score and then by key, while
 * equality looks only at the key, so two items can be equal and still rank apart.
 */
using System.Globalization;

namespace ZarnGame;

/// <summary>What one player has paid. Two items are equal if they are the same player's.</summary>
public class PayRank_LeaderBoardItem : LeaderBoardItemBase<string, long>
{
    public int twdLeaderBoardSubKey;

    public PayRank_LeaderBoardItem() { }

    public PayRank_LeaderBoardItem(PayRankLeaderBoardScoreDBEntity record) =>
        (key, score, twdLeaderBoardSubKey) = (record.playerKey, record.score, record.twdLeaderBoardSubKey);

    /// <param name="add">Added to the stored amount.</param>
    public PayRank_LeaderBoardItem(LeaderBoardGeneral_ItemDBEntity record, long add) =>
        (key, score) = (record.itemKey, add + long.Parse(record.scoreString.Replace("$", ""), CultureInfo.InvariantCulture));

    /// <summary>
    /// Writes 1500 as "$1500"; the constructor with the added amount strips the sign before it
    /// parses. The sub board's key isn't written, so it doesn't survive the round trip.
    /// </summary>
    public override LeaderBoardGeneral_ItemDBEntity GetItemDBEntity() => new() { itemKey = key, scoreString = FormattableString.Invariant($"${score}") };

    public override bool Equals(object? obj) => obj is PayRank_LeaderBoardItem other && other.key == key;

    /// <summary>
    /// Must use the same field as Equals, so that equal items get equal hash codes.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(key);

    public override string ToString() => $"Litem = key={key},score={score},twdLeaderBoardSubKey={twdLeaderBoardSubKey},rank={rank}";
}
