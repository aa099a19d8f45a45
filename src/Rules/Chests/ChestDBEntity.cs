using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A chest that a player holds: idle, counting down, queued behind another, or being opened.</summary>
[ProtoContract]
public class ChestDBEntity
{
    private ChestMainExcelEntity? mMainExcel;

    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public string ChestTypeID { get; set; } = "";
    /// <summary>The arena that its content is drawn for.</summary>
    [ProtoMember(40)] public int ArenaLv { get; set; }
    /// <summary>The start of <see cref="Countdown"/>. Whatever shortens the countdown moves it back, so it can lie before the real start.</summary>
    [ProtoMember(50)] public DateTime ChestStartTime { get; set; }
    [ProtoMember(55)] public EChestObtainFromType obtainFromType { get; set; }
    [ProtoMember(60)] public EChestActiveStatus ActiveStatus { get; set; }
    [ProtoMember(70)] public bool SendToClient { get; set; }
    [ProtoMember(80)] public string fromBuffId { get; set; } = "";
    /// <summary>True if it was won while all chest slots were taken.</summary>
    [ProtoMember(90)] public bool isFull { get; set; }
    [ProtoMember(100)] public bool HasPlayedRewardMap { get; set; }
    /// <summary>An advertisement has shortened its time.</summary>
    [ProtoMember(110)] public bool HasReduce { get; set; }

    /// <summary><c>null</c> if the chest type has no table row.</summary>
    public ChestMainExcelEntity? mainExcel => mMainExcel ??= ChestMainExcelManager.Instance.GetDataByID(ChestTypeID);

    /// <summary>Means something only in <see cref="EChestActiveStatus.Cycle_Countdown"/>.</summary>
    public WaitingTime Countdown => new(ChestStartTime, mainExcel?.requireTime ?? TimeSpan.Zero);

    /// <summary>Whether its timer has run out or it is being opened.</summary>
    public bool IsChestCountComplete => ActiveStatus switch
    {
        EChestActiveStatus.IsOpening => true,
        EChestActiveStatus.Cycle_Countdown => mainExcel is not null && Countdown.IsOver,
        _ => false,
    };

    /// <summary>Whether it is counting down or queued to.</summary>
    public bool IsCountingDown => ActiveStatus == EChestActiveStatus.Cycle_Countdown && !Countdown.IsOver;

    /// <summary>Whether its countdown starts by itself when the chest before it is done.</summary>
    public bool IsQueued => ActiveStatus == EChestActiveStatus.Cycle_Countdown && Countdown.IsQueued;

    /// <summary>The part of its own countdown that hasn't run yet: all of it while the chest is idle or queued.</summary>
    public TimeSpan RemainingTime => ActiveStatus switch
    {
        EChestActiveStatus.Cycle_Idle => Countdown.Length,
        EChestActiveStatus.Cycle_Countdown => Countdown.Remaining,
        _ => TimeSpan.Zero,
    };

    /// <summary>The diamonds that open it now.</summary>
    public int DiamondPrice => WaitingTime.PriceOf(RemainingTime);

    /// <summary>Brings the end of the countdown nearer.</summary>
    public void Shorten(TimeSpan time) => ChestStartTime -= time;

    public override string ToString() =>
        $"pKey={PlayerKey}, type={ChestTypeID}, areanLv={ArenaLv}, startTime={ChestStartTime}, isActive={ActiveStatus}, send?={SendToClient}";
}

public enum EChestActiveStatus
{
    Cycle_Idle = 0,
    Cycle_Countdown = 1,
    IsOpening = 2,
}

public enum EChestObtainFromType
{
    FromCycle = 0,
    FreeChest = 1,
    /// <summary>Events, the tutorial and rewards.</summary>
    Special = 2,
}
