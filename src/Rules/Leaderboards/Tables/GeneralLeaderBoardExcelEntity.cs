/*
 * Holds the rows of the general leaderboard table and finds what they refer to. A row stores ids
 * only: its Get methods ask the managers of the ranked boards, UI styles, reward mails and info
 * texts at each call, and return null when the id has no row there. The manager filters the table
 * by type first and then picks a board by the time at which it is shown.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A leaderboard of the general panel: what it ranks and when.</summary>
[ProtoContract]
public partial class GeneralLeaderBoardExcelEntity : DataWithID<string>
{
    /// <summary>
    /// The member number, not the name, identifies a field in the serialized data, so a number must
    /// stay with its property.
    /// </summary>
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public string connectBoardId { get; init; } = "";
    [ProtoMember(20)] public EGeneralLeaderBoardType leaderboardType { get; init; }
    [ProtoMember(30)] public string param1 { get; init; } = "";
    [ProtoMember(40)] public string param2 { get; init; } = "";
    [ProtoMember(120)] public DateTime displayStartTime { get; init; }
    [ProtoMember(130)] public DateTime displayFinishTime { get; init; }
    [ProtoMember(140)] public DateTime workStartTime { get; init; }
    [ProtoMember(150)] public DateTime workFinishTime { get; init; }
    [ProtoMember(210)] public bool isLoop { get; init; }
    [ProtoMember(220)] public TimeSpan loopTime { get; init; }
    [ProtoMember(310)] public EGeneralLeaderBoardViewerType viewerType { get; init; }
    [ProtoMember(320)] public string localizationID { get; init; } = "";
    [ProtoMember(325)] public string tabIconImage { get; init; } = "";
    [ProtoMember(330)] public string styleID { get; init; } = "";
    [ProtoMember(410)] public string rewardMailId { get; init; } = "";
    [ProtoMember(420)] public string XmlID { get; init; } = "";

    public override string ID => id;

    public LeaderboardExcelEntity? GetLeaderboardExcel() => LeaderboardExcelManager.Instance.GetDataByID(connectBoardId);

    /// <summary>
    /// The localized text may hold the card placeholder, so it passes through FillCardName before
    /// it is returned.
    /// </summary>
    public string GetLocalization() => FillCardName(Localizer.GetLocalization("LeaderboardID", localizationID));

    /// <summary>Replaces "{param1ToCard}" by the name of the card whose id is <see cref="param1"/>, if there is one.</summary>
    public string FillCardName(string text)
    {
        const string CardName = "{param1ToCard}";
        // The placeholder is tested first, so param1 is parsed only for texts that need a card;
        // there it must be a whole number, or int.Parse throws. If the card has no row, the text
        // is returned with the placeholder in it.
        return text.Contains(CardName) && BaseCardExcelManager.Instance.GetDataByID(int.Parse(param1)) is { } card
            ? text.Replace(CardName, card.cardName)
            : text;
    }

    public GeneralLeaderboardUIExcelEntity? GetUIExcel() => GeneralLeaderboardUIExcelManager.Instance.GetDataByID(styleID);

    public MailTemplateExcelEntity? GetRewardMail() => MailTemplateExcelManager.Instance.GetDataByID(rewardMailId);

    public string? GetXmlContent() => LeaderboardInfoXMLExcelManager.Instance.GetDataByID(XmlID)?.XmlContent;
}

public sealed class GeneralLeaderBoardExcelManager : ExcelManager<GeneralLeaderBoardExcelManager, GeneralLeaderBoardExcelEntity, string>
{
    /// <summary>
    /// Keeps the table's order, which decides the current board: if two boards of a type are shown
    /// at once, the one whose row comes first wins.
    /// </summary>
    public List<GeneralLeaderBoardExcelEntity> GetExcelByLeaderboardType(EGeneralLeaderBoardType leaderBoardType) =>
        GetList().FindAll(row => row.leaderboardType == leaderBoardType);

    /// <summary>The first board of the type that is shown at the time; <c>null</c> if none is.</summary>
    public string? GetCurrentDisplayExcelIDByLeaderboardType(EGeneralLeaderBoardType leaderBoardType, DateTime currentTime) =>
        GetExcelByLeaderboardType(leaderBoardType).Find(row => row.PeriodShownAt(currentTime) != null)?.id;
}

/// <summary>
/// Rows are serialized with these numbers, so a new type needs a free number and the existing ones
/// must stay.
/// </summary>
public enum EGeneralLeaderBoardType
{
    Basic = 0,
    AccumulatePay = 101,
    FirstDayPay = 102,
    Payment = 103,
    MedalCount = 151,
    Party = 152,
    CardLevelAndFragment = 201,
}

public enum EGeneralLeaderBoardViewerType
{
    All,
    HasRecord,
    InRank,
}
