/*
 * Joins the stored start and finish of an activity run to the table row named by unionActivityId.
 * The row supplies the type, the ids and the lengths of the phases, and EventPhases turns those
 * and the stored times into phase ends and permissions. Row and phases are cached in fields that
 * are not serialized, so a run that has just been deserialized works them out on first use.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One run of a union activity.</summary>
[ProtoContract]
public class UnionActivityDBEntity : IActivityTimeState
{
    /// <summary>Stands for the key of the current run in a request.</summary>
    public const int CurrentRun = -1;

    private UnionActivityExcelEntity? row;
    /// <summary>
    /// Not rebuilt when startTime, finishTime or unionActivityId change, so set those before a
    /// phase is first read.
    /// </summary>
    private EventPhases? phases;

    [ProtoMember(1)] public int Key { get; set; }
    [ProtoMember(10)] public string unionActivityId { get; set; } = "";
    [ProtoMember(20)] public DateTime startTime { get; set; }
    [ProtoMember(30), EndTime] public DateTime finishTime { get; set; }
    [ProtoMember(35)] public int sequnceValue { get; set; }

    public UnionActivityDBEntity() { }

    /// <summary>The run of this time.</summary>
    public UnionActivityDBEntity(UnionActivityExcelEntity row)
    {
        unionActivityId = row.id;
        startTime = row.GetPrevStartTime();
        finishTime = row.isLooping ? row.GetPrevEndTime() + row.loopingTime : row.endDate;
        // A run that starts 14 days after row.startDate in a 7-day loop gets 14 / 7 = 2. Rounding
        // matters because the cast alone would cut 1.999 down to 1.
        sequnceValue = row.isLooping ? (int)Math.Round((startTime - row.startDate) / row.loopingTime) : 0;
    }

    /// <summary>
    /// The cached row serves only while its id matches, so a changed unionActivityId leads to a new
    /// lookup.
    /// </summary>
    public UnionActivityExcelEntity? ActExcel => row?.id == unionActivityId ? row : row = GetExcel();

    public EUnionActivityType activityType => ActExcel?.activityType ?? EUnionActivityType.None;

    public string activitySubId => ActExcel?.activitySubId ?? "";

    public string leaderboardId => ActExcel?.leaderboardId ?? "";

    public DateTime EndOfOpeningTime => Phases.EndOfOpening;

    public DateTime EndOfCloseTime => Phases.EndOfClosing;

    public DateTime EndOfRewardTime => Phases.EndOfReward;

    public DateTime EventFinishTime => finishTime;

    public bool canStartBattle => Phases.CanStartBattle;

    public bool canReceiveReward => Phases.CanReceiveReward;

    /// <summary>Cached on first use.</summary>
    private EventPhases Phases => phases ??= EventPhases.Of(
        startTime, finishTime, ActExcel?.openTime ?? default, ActExcel?.closeTime ?? default, ActExcel?.rewardTime ?? default);

    public UnionActivityExcelEntity? GetExcel() => UnionActivityExcelManager.Instance.GetDataByID(unionActivityId);

    public LeaderboardExcelEntity? GetLeaderboardExcel() => LeaderboardExcelManager.Instance.GetDataByID(leaderboardId);

    public ESingleBattleState GetState(DateTime dt) => Phases.StateAt(dt);

    public bool IsActivityOpen(DateTime dt) => startTime <= dt && dt < EndOfOpeningTime;

    /// <summary>
    /// Also true before the start, so a run that is still to come counts as finished here.
    /// </summary>
    public bool IsActivityFinished(DateTime now) => now < startTime || now >= finishTime;

    public bool IsActivityLooping(DateTime dt) => ActExcel?.isLooping ?? false;
}
