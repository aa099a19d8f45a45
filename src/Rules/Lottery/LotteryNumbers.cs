namespace ZarnGame;

/// <summary>The numbers of a draw or a ticket as a text: "3:17:25".</summary>
public static class LotteryNumbers
{
    /// <summary>Pieces that are no numbers are left out.</summary>
    public static List<int> Read(string? text) => MorViaFunctions.ReadNumbers(text);

    public static string Write(List<int> numbers) => string.Join(':', numbers);

    /// <summary>The win rule: the same numbers in any order. Empty texts never match.</summary>
    public static bool Match(string? first, string? second) => Read(first) is { Count: > 0 } numbers && numbers.Order().SequenceEqual(Read(second).Order());
}
