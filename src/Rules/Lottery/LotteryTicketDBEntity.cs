/*
 * Stores a ticket as protobuf data, its numbers kept as one text that LotteryNumbers writes and
 * reads. LotteryTickets groups tickets by DrawIndex, judges them into isWin and rewardAmount, and
 * sets hasCheckedToGetReward on payout.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's ticket of a round.</summary>
[ProtoContract]
public class LotteryTicketDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    /// <summary>The round's key.</summary>
    [ProtoMember(30)] public int DrawIndex { get; set; }
    /// <summary>Joined by ":".</summary>
    [ProtoMember(40)] public string AllDrawNumber { get; set; } = "";
    [ProtoMember(50)] public DateTime BuyDate { get; set; }
    [ProtoMember(60)] public bool hasCheckedToGetReward { get; set; }
    [ProtoMember(70)] public int rewardAmount { get; set; }
    [ProtoMember(80)] public bool isWin { get; set; }

    public LotteryTicketDBEntity() { }

    public LotteryTicketDBEntity(List<int> numbers) => AllDrawNumber = LotteryNumbers.Write(numbers);

    /// <summary>
    /// Reads AllDrawNumber again at each access, so adding to the returned list doesn't change the
    /// ticket.
    /// </summary>
    public List<int> drawNumberList => LotteryNumbers.Read(AllDrawNumber);
}
