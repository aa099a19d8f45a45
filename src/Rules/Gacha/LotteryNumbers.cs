namespace ZarnGame;

/// <summary>The numbers of a draw or a ticket as a text: "3:17:25".</summary>
public static class LotteryNumbers
{
    /// <summary>Pieces that are no numbers are left out.</summary>
    public static List<int> Read(string? text)
    {
        var numbers = new List<int>();
        foreach (string piece in (text ?? "").Split(':'))
            if (int.TryParse(piece, out int number)) numbers.Add(number);
        return numbers;
    }

    public static string Write(List<int> numbers) => string.Join(':', numbers);
}
