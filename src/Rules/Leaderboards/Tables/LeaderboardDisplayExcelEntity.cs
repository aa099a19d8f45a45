using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A category of leaderboards.</summary>
[ProtoContract]
public class LeaderboardDisplayExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(2)] public List<string> leaderboardIDs { get; init; } = [];
    [ProtoMember(3)] public EGeneralLeaderBoardViewerType viewerType { get; init; }
    [ProtoMember(4)] public string localizationID { get; init; } = "";
    [ProtoMember(5)] public string buttonUI_ID { get; init; } = "";

    public override string ID => id;

    public string GetLocalization() => Localizer.GetLocalization("LeaderboardDisplay", localizationID);
}

public sealed class LeaderboardDisplayExcelManager : ExcelManager<LeaderboardDisplayExcelManager, LeaderboardDisplayExcelEntity, string>
{
    /// <summary>A board that two categories list comes twice.</summary>
    public List<string> GetAllLeaderboardIDs() => [.. GetList().SelectMany(static category => category.leaderboardIDs)];

    /// <summary>The category's boards that are shown at the time.</summary>
    public List<string> GetGlbIDsAreInDisplayTimeNow(DateTime dt, LeaderboardDisplayExcelEntity excel) =>
        excel.leaderboardIDs.FindAll(id => GeneralLeaderBoardExcelManager.Instance.GetDataByID(id)?.PeriodShownAt(dt) != null);

    /// <summary>The boards of all categories that are shown at the time.</summary>
    public List<string> GetCurrentListLeaderboardID(DateTime dt) => [.. GetList().SelectMany(category => GetGlbIDsAreInDisplayTimeNow(dt, category))];
}
