using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>A stored round. Its numbers are fixed from the start, so pool, winners and prize follow from its tickets and the time.</summary>
[ProtoContract]
public sealed class LotteryRound
{
    /// <summary>Holds the secret numbers: clients get <see cref="ViewAt"/>.</summary>
    [ProtoMember(1, IsRequired = true)] public LotteryMainDBEntity Main { get; set; } = new();

    /// <summary>Those of computer players have no owner, and are entered ahead with a date in the buying time.</summary>
    [ProtoMember(2)] public List<LotteryTicketDBEntity> Tickets { get; set; } = [];

    /// <summary>What a ticket adds to the pool: its price less the commission.</summary>
    [ProtoMember(3)] public int Stake { get; set; }

    public int WinnerCount => Tickets.Count(ticket => LotteryNumbers.Match(ticket.AllDrawNumber, Main.AllDrawNumber));

    public int FinalPool => Main.RemainPoolAmount + Tickets.Count * Stake;

    /// <summary>Diamonds for each winning ticket.</summary>
    public int Prize => FinalPool / Math.Max(1, WinnerCount);

    public bool IsDrawnAt(DateTime time) => Main.BeSettlemented || time >= Main.startStreamTime;

    /// <summary>The round as players may see it: without its numbers until buying has ended.</summary>
    public LotteryMainDBEntity ViewAt(DateTime time)
    {
        var view = Main.Clone();
        var isSelling = !Main.BeSettlemented && time < Main.finishBuyingTime;
        view.TotalPoolAmount = isSelling ? Main.RemainPoolAmount + Tickets.Count(ticket => ticket.BuyDate <= time) * Stake : FinalPool;
        if (isSelling) view.AllDrawNumber = "";
        return view;
    }
}
