using Engine;

namespace ZarnGame.Client;

/// <summary>The player's tickets of a round, on both pages of the lottery and in its result popup.</summary>
[NeedsRect]
public class LotteryTicketList : Component
{
    [Part] private LotteryTicketTemplate ticketTemplate = null!;
    [Part] private SceneObject noTickets = null!;

    [NotCopied] private readonly List<LotteryTicketTemplate> allBuyNumbers = [];

    public void SetData(List<LotteryTicketDBEntity>? tickets, bool isShown)
    {
        allBuyNumbers.Fill(ticketTemplate, tickets ?? [], static (view, ticket) => view.SetData(ticket));
        noTickets.Active = tickets is null or [];
        Object.Active = isShown;
    }

    public void Toggle() => Object.Active = !Object.Active;

    /// <inheritdoc cref="LotteryTicketTemplate.Mark"/>
    public void Mark(IReadOnlyCollection<int> drawn)
    {
        foreach (var ticket in allBuyNumbers) ticket.Mark(drawn);
    }
}
