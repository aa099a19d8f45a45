namespace ZarnGame;

public static class MathExtension
{
    /// <summary>The median: (low, x, high) keeps x between the two others.</summary>
    public static T MiddleOfThree<T>(T a, T b, T c) where T : IComparable<T>
    {
        var (low, high) = a.CompareTo(b) <= 0 ? (a, b) : (b, a);
        return c.CompareTo(low) < 0 ? low : c.CompareTo(high) > 0 ? high : c;
    }

    /// <summary>Large numbers in whole thousands (from 1001) or millions (from 1000001).</summary>
    public static string GetAbbreviationString(int number) =>
        number <= 1000 ? number.ToString() :
        number > 1000000 ? number / 1000000 + "M" : number / 1000 + "K";
}
