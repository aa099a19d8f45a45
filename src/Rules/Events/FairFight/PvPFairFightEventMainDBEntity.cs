/*
 * Holds the times of one occurrence and works out from them whether battles can be fought. The
 * constructor takes the times and draws the special character from the event's table row. GetState
 * compares a moment with these times and with the weekly windows, and EventIsFightable calls it
 * for the current time. The windows are computed on first use and then kept, so singleBattleId,
 * startTime and finishBattleTime must be set before that.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One occurrence of the fair-fight event. Battles are open at its weekly hours.</summary>
[ProtoContract]
public class PvPFairFightEventMainDBEntity
{
    private const int NoCharacter = -1;

    /// <summary>
    /// Has no ProtoMember, so it is not sent; a receiver works it out from its own tables.
    /// </summary>
    private List<(DateTime Start, DateTime End)>? m_ThisEventOpenTime;

    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public int singleBattleId { get; set; }
    [ProtoMember(20)] public DateTime startTime { get; set; }
    [ProtoMember(30), EndTime] public DateTime finishBattleTime { get; set; }
    [ProtoMember(35), EndTime] public DateTime finishEventTime { get; set; }
    /// <summary>The special character; below 1 if the occurrence has none.</summary>
    [ProtoMember(50)] public int thisRoundSpecificCharID { get; set; }

    public PvPFairFightEventMainDBEntity() { }

    public PvPFairFightEventMainDBEntity(int eventId, DateTime start, DateTime battleEnd, DateTime eventEnd)
    {
        singleBattleId = eventId;
        startTime = start;
        finishBattleTime = battleEnd;
        finishEventTime = eventEnd;
        // Without a table row the character stays 0, which also counts as none.
        if (GetDetailExcel() is not { } row) return;
        var characters = row.randomCharLeaderBoardIDList;
        thisRoundSpecificCharID = characters.Count > 0 ? RandomGenerator.GetRandomOneElementFromList(characters) : NoCharacter;
    }

    public bool HasSpecialCharacter => thisRoundSpecificCharID > 0;

    /// <summary>When battles are open.</summary>
    public List<(DateTime Start, DateTime End)> ThisEventOpenTime =>
        m_ThisEventOpenTime ??= PvPFairFightScheduleExcelManager.Instance.GetWindows(singleBattleId, startTime, finishBattleTime);

    /// <summary>Battles are open now.</summary>
    public bool EventIsFightable => GetState(TimeControl.GetNowTime(), out _) == EPvPFairEventState.BattlePeriodEnable;

    public PvPFairFightDetailExcelEntity? GetDetailExcel() => PvPFairFightDetailExcelManager.Instance.GetDataByID(singleBattleId);

    public PvPFairFightDetailExcelEntity? GetBattleDetailExcel() => GetDetailExcel();

    public LeaderboardExcelEntity? GetLeaderboardExcel(ELeaderBoardTarget target)
    {
        string? id = target switch
        {
            ELeaderBoardTarget.WinCountWithDesireHero => GetDetailExcel()?.winAsDesireHeroLeaderBoardID,
            ELeaderBoardTarget.TotalWinCount => GetDetailExcel()?.winTimeLeaderBoardID,
            _ => null,
        };
        return id == null ? null : LeaderboardExcelManager.Instance.GetDataByID(id);
    }

    /// <param name="nextChange">When the state changes next.</param>
    public EPvPFairEventState GetState(DateTime now, out DateTime nextChange)
    {
        nextChange = startTime;
        if (now < startTime) return EPvPFairEventState.BeforeEventBegin;
        nextChange = finishEventTime;
        if (now > finishEventTime) return EPvPFairEventState.AfterEventFinish;
        // nextChange is still finishEventTime here, because this state lasts until then.
        if (now > finishBattleTime) return EPvPFairEventState.BattlePeriodFinish;

        nextChange = finishBattleTime;
        // Holds unless the loop finds a later window; nextChange is then the end of battles.
        var state = EPvPFairEventState.DurringBattlePeriodButNoMoreOpenEvent;
        foreach (var (start, end) in ThisEventOpenTime)
        {
            if (start <= now && now <= end)
            {
                // A window is cut at the end of battles: if it ends at 22:00 and battles end at
                // 21:00, the next change is at 21:00.
                nextChange = end < finishBattleTime ? end : finishBattleTime;
                return EPvPFairEventState.BattlePeriodEnable;
            }
            // The window is not open, so one that started by now is already over.
            if (start <= now) continue;
            state = EPvPFairEventState.DurringBattlePeriodButNotNow;
            // Keeps the earliest coming start, so the windows need no order: at 10:00, starts at
            // 18:00 and 12:00 leave 12:00.
            if (start < nextChange) nextChange = start;
        }
        return state;
    }
}

public enum EPvPFairEventState
{
    None = 0,
    BeforeEventBegin = 1,
    DurringBattlePeriodButNotNow = 2,
    BattlePeriodEnable = 3,
    DurringBattlePeriodButNoMoreOpenEvent = 4,
    BattlePeriodFinish = 5,
    AfterEventFinish = 6,
}
