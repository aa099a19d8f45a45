using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One round of the lottery: tickets are sold, a live draw follows.</summary>
[ProtoContract]
public class LotteryMainDBEntity
{
    // The client shows the numbers one by one, and then the result.
    private const int SecondsOfANumber = 5;
    private const int SecondsOfTheResult = 4;

    /// <summary>Consecutive: the previous round has the previous key.</summary>
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public string lotteryID { get; set; } = "";
    [ProtoMember(20)] public DateTime startTime { get; set; }
    [ProtoMember(21), EndTime] public DateTime finishBuyingTime { get; set; }
    [ProtoMember(22), EndTime] public DateTime startStreamTime { get; set; }
    [ProtoMember(23), EndTime] public DateTime finishStreamTime { get; set; }
    /// <summary>Joined by ":"; empty before the draw.</summary>
    [ProtoMember(50)] public string AllDrawNumber { get; set; } = "";
    [ProtoMember(55)] public int CommissionRate { get; set; }
    [ProtoMember(60)] public int RemainPoolAmount { get; set; }
    [ProtoMember(61)] public int TotalPoolAmount { get; set; }
    /// <summary>Known to the server alone.</summary>
    [Stored(1)] public bool BeSettlemented { get; set; }

    public LotteryMainDBEntity() { }

    /// <summary>The round of this time, with its numbers drawn.</summary>
    public LotteryMainDBEntity(string lotteryId)
    {
        lotteryID = lotteryId;
        if (GetExcel() is not { NumberArea: [int lowest, int highest] } row) return;
        startTime = row.GetPrevStartTime();
        finishBuyingTime = startTime + row.openTime + row.prepareTime;
        startStreamTime = finishBuyingTime + row.streamTime;
        finishStreamTime = startStreamTime + row.closeTime;
        AllDrawNumber = LotteryNumbers.Write(GetNonDuplicateNum(lowest, highest, row.DrawNumberCount));
        CommissionRate = row.CommissionRate;
        RemainPoolAmount = row.DefaultAmount;
    }

    public List<int> drawNumberList => LotteryNumbers.Read(AllDrawNumber);

    public DateTime ClientFinishStreamTime => startStreamTime.AddSeconds(SecondsOfANumber * drawNumberList.Count + SecondsOfTheResult);

    public LotteryActivityExcelEntity? GetExcel() => LotteryActivityExcelManager.Instance.GetDataByID(lotteryID);

    public ELotteryState GetCurrentState(DateTime time)
    {
        if (time < startTime || time >= finishStreamTime) return ELotteryState.Closing;
        if (time < finishBuyingTime) return ELotteryState.Opening;
        return time < startStreamTime ? ELotteryState.Prepareing : ELotteryState.Streaming;
    }

    /// <summary>Different numbers in no order; all of them when there are too few.</summary>
    public static List<int> GetNonDuplicateNum(int lowest, int highest, int count) =>
        RandomGenerator.GetRandomNElementsFromList([.. Enumerable.Range(lowest, Math.Max(0, highest - lowest + 1))], count);

    public LotteryMainDBEntity Clone() => (LotteryMainDBEntity)MemberwiseClone();
}

public enum ELotteryState
{
    /// <summary>Tickets are sold.</summary>
    Opening = 0,
    Prepareing = 1,
    /// <summary>The numbers are drawn.</summary>
    Streaming = 2,
    Closing = 3,
}
