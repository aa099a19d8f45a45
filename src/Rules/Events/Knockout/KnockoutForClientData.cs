using ProtoBuf;

namespace ZarnGame;

/// <summary>The tournament as one player sees it.</summary>
[ProtoContract]
public class KnockoutForClientData : KnockoutDataBase
{
    /// <summary><c>null</c> if the player may not enter.</summary>
    [ProtoMember(10)] public KnockoutSignDBEntity? playerSignUpData;
    [ProtoMember(20)] public PvPFairFightPlayerLeaderboardDBEntity? fairFightData;
    [ProtoMember(30)] public List<KnockoutFightNotifyDBEntity> fightNotifyList = [];

    /// <summary>The player's own place, once they have entered.</summary>
    public KnockoutParticipateDBEntity? GetSelfParticipateData() =>
        playerSignUpData is { isSignUp: true } sign ? GetParticipateDataByKey(sign.playerKey) : null;

    public bool CheckIsStillFight() => GetSelfParticipateData() is { finalRank: -1 };

    /// <summary>The rules and the schedule, as the sign-up shows them. The season must have its table rows.</summary>
    public string GetRuleString()
    {
        var row = seasonData!.GetExcel()!;
        return WithDates($"SignUp_{row.RuleId}", seasonData.startTime, StaticTimeStringConvertor.ToSimple_MonthToMinute(seasonData.finishTime))
            .Replace("{people}", $"{row.GetRuleExcel()!.SignablePlayerParam}")
            .Replace("{schedule}", string.Concat(timeRuleList.Values.Select(Line)));

        string Line(KnockoutTimeDBEntity phase) => WithDates("SingleLineSchedule", phase.startTime, phase.finishTime.Date == phase.startTime.Date
            ? TimeStringConvertor.DateTimeToFormat_HH_mm(phase.finishTime)
            : StaticTimeStringConvertor.ToSimple_MonthToMinute(phase.finishTime)).Replace("{name}", GetTitle(phase)) + "\n";

        static string WithDates(string textId, DateTime start, string end) =>
            Localizer.GetLocalization("KOUICategory", textId).Replace("{d1}", StaticTimeStringConvertor.ToSimple_MonthToMinute(start)).Replace("{d2}", end);
    }

    /// <summary>Merges newer data of the same run; the caller must refresh the players' places.</summary>
    public void AbosrbNewData(KnockoutForClientData other)
    {
        seasonData = other.seasonData ?? seasonData;
        if (other.timeRuleList.Count > 0) timeRuleList = other.timeRuleList;
        playerSignUpData = other.playerSignUpData ?? playerSignUpData;
        foreach (var (index, slot) in other.participateTable) participateTable[index] = slot;
        foreach (var fight in other.GetAllFights()) AddOrUpdateFight(fight);
    }
}
