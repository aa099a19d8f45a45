/*
 * Describes the look of a general leaderboard: its images, text colours and labels.
 * GeneralLeaderBoardExcelEntity.GetUIExcel finds a row by styleID, so several boards can share one
 * style. The row holds only ids for its labels, and the localization methods turn them into the
 * text to display.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The look of such a leaderboard.</summary>
[ProtoContract]
public class GeneralLeaderboardUIExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string styleID { get; init; } = "";
    [ProtoMember(10)] public string scorePointImage { get; init; } = "";
    /// <summary>
    /// An empty list, not null, when the row gives no padding, so check the count before reading by
    /// index.
    /// </summary>
    [ProtoMember(11)] public List<float> scorePointImagePadding { get; init; } = [];
    [ProtoMember(20)] public string rankTextColor { get; init; } = "";
    [ProtoMember(21)] public string rankTextID { get; init; } = "";
    [ProtoMember(23)] public string scoreTextColor { get; init; } = "";
    [ProtoMember(24)] public string scoreTextID { get; init; } = "";
    [ProtoMember(25)] public string rewardTextColor { get; init; } = "";
    [ProtoMember(26)] public string rewardTextID { get; init; } = "";
    [ProtoMember(27)] public string titleBackgroundImage { get; init; } = "";
    [ProtoMember(30)] public string noRecordText { get; init; } = "";
    [ProtoMember(40)] public string contentBackgroundImage { get; init; } = "";
    [ProtoMember(50)] public string scoreInfoId { get; init; } = "";

    public override string ID => styleID;

    public string GetRankLocalization() => Localizer.GetLocalization("LeaderboardInfo", rankTextID);

    public string GetScoreLocalization() => Localizer.GetLocalization("LeaderboardInfo", scoreTextID);

    public string GetRewardLocalization() => Localizer.GetLocalization("LeaderboardInfo", rewardTextID);

    /// <summary>
    /// Despite its name, noRecordText is an id like the other label ids, but it is looked up in a
    /// category of its own.
    /// </summary>
    public string GetNoRecordLocalization() => Localizer.GetLocalization("LeaderboardNoRecord", noRecordText);
}

public sealed class GeneralLeaderboardUIExcelManager : ExcelManager<GeneralLeaderboardUIExcelManager, GeneralLeaderboardUIExcelEntity, string>;
