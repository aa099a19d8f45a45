/*
 * Orders card owners by level and then by fragments, and turns that pair into the text of a stored
 * row and back.
 */
using System.Globalization;

namespace ZarnGame;

/// <summary>Stored as "12:340" for level 12 with 340 fragments.</summary>
public class CardLevelAndFragment_Score(int cardLevel, int cardFragment) : ILeaderboardItemParser, IComparable
{
    public int cardLevel = cardLevel;
    public int cardFragment = cardFragment;

    /// <summary>
    /// The base item creates the score through this constructor before it calls ParseItem.
    /// </summary>
    public CardLevelAndFragment_Score() : this(0, 0) { }

    /// <summary>
    /// Text without a colon, or with a part that isn't a whole number, throws.
    /// </summary>
    public void ParseItem(LeaderBoardGeneral_ItemDBEntity record)
    {
        var parts = record.ParseScoreString(':');
        cardLevel = int.Parse(parts[0], CultureInfo.InvariantCulture);
        cardFragment = int.Parse(parts[1], CultureInfo.InvariantCulture);
    }

    public string ParseToScoreString() => FormattableString.Invariant($"{cardLevel}:{cardFragment}");

    /// <summary>
    /// Fragments matter only at equal levels: 12:340 is above 12:90 but below 13:0. Null throws
    /// too.
    /// </summary>
    public int CompareTo(object? obj) => obj is CardLevelAndFragment_Score other
        ? (cardLevel, cardFragment).CompareTo((other.cardLevel, other.cardFragment))
        : throw new NotImplementedException("A card score compares only with another card score.");

    public override string ToString() => $"Lv.{cardLevel} ({cardFragment})";
}
