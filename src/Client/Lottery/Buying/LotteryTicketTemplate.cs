using Engine;

namespace ZarnGame.Client;

/// <summary>A set of numbers as a row of balls.</summary>
[NeedsRect]
public class LotteryTicketTemplate : Component
{
    [Part] private LotteryNumberTemplate numberTemplate = null!;

    [NotCopied] private readonly List<LotteryNumberTemplate> allNumbers = [];

    public void SetData(LotteryTicketDBEntity ticket) => SetNumbers(ticket.drawNumberList);

    public void SetNumbers(List<int> numbers) => allNumbers.Fill(numberTemplate, numbers, static (ball, number) => ball.SetData(null, number));

    /// <summary>Lights up the numbers that were drawn.</summary>
    public void Mark(IReadOnlyCollection<int> drawn)
    {
        foreach (var ball in allNumbers) ball.SetSelected(drawn.Contains(ball.number));
    }
}
