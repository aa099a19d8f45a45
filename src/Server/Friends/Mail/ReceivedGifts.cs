using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>How many gifts each player has been sent on their latest day with gifts.</summary>
internal sealed class ReceivedGifts() : RecordTable<string, ReceivedGifts.Day>("received_gifts")
{
    /// <returns>False if the player has had enough today.</returns>
    public bool TryCount(string playerKey)
    {
        var day = Find(playerKey);
        if (day?.Date != Now.Date) day = Put(playerKey, new Day { Date = Now.Date });
        return ++day.Count <= GameDefinitions.Instance.GIFTS_RECEIVED_PER_DAY;
    }

    [ProtoContract]
    internal sealed class Day
    {
        [ProtoMember(1)] public DateTime Date { get; init; }

        [ProtoMember(2)] public int Count { get; set; }
    }
}
