/*
 * Checks the leaderboards: their rank ranges and rewards, the tabs that show them, their looks,
 * and the general and pay-rank boards built on them. Most checks follow an id to a row, a text or
 * a sprite. For general boards, the type decides how param1 is read, and their times must be in
 * order.
 */
using System.Xml.Linq;

namespace ZarnGame.Content;

internal sealed class LeaderboardReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<LeaderboardRangeExcelEntity>(row =>
        {
            check.Row<LeaderboardExcelEntity>(row.boardId);
            check.Rows<RewardContentExcelEntity>(row.rewardPool);
            check.Sprite("Sprite/RankIcon/", row.PopupIconName, row.PopupLargeIconName);
            check.Sprite("Sprite/SingleModeMedal/", row.imageMedal);
        });
        check.Each<LeaderboardDisplayExcelEntity>(row =>
        {
            check.Rows<GeneralLeaderBoardExcelEntity>(row.leaderboardIDs);
            check.Row<CategoryButtonUIExcelEntity>(row.buttonUI_ID);
            check.Text("LeaderboardDisplay", row.localizationID);
        });
        CheckLooks(check);
        check.Each<GeneralLeaderBoardExcelEntity>(row =>
        {
            check.Row<LeaderboardExcelEntity>(row.connectBoardId);
            check.Row<GeneralLeaderboardUIExcelEntity>(row.styleID);
            check.Row<MailTemplateExcelEntity>(row.rewardMailId);
            check.Row<LeaderboardInfoXMLExcelEntity>(row.XmlID);
            check.Text("LeaderboardID", row.localizationID);
            check.Sprite("", row.tabIconImage);
            // For this type param1 holds a card's id as text, so it is converted before the
            // lookup.
            if (row.leaderboardType == EGeneralLeaderBoardType.CardLevelAndFragment) check.Row<BaseCardExcelEntity>(CellConverter.StringToInt(row.param1));
            // A basic board counts one of two scores, matched by exact spelling; "elo" would fail.
            if (row.leaderboardType == EGeneralLeaderBoardType.Basic) check.Require(row.param1 is "ELO" or "UnionScore", "it counts ELO or UnionScore");
            // Counting must take some time, but display may end at the very moment that counting
            // does. Start 1, finish 5, display until 5 passes; display until 4 fails.
            check.Require(row.workStartTime < row.workFinishTime && row.workFinishTime <= row.displayFinishTime, "it is shown while it counts");
        });
        check.Each<PayRankLeaderBoardSubExcelEntity>(row =>
        {
            check.Row<PayRankLeaderBoardMainExcelEntity>(row.leaderBoardID);
            check.Row<LeaderboardExcelEntity>(row.subLeaderBoardID);
            // The sub-board's id is also the key of its mail template, so both tables need a row
            // of that name.
            check.Row<MailTemplateExcelEntity>(row.subLeaderBoardID);
        });
    }

    /// <summary>
    /// Covers what boards and their buttons look like: sprites, labels and the info page, whose
    /// texts are named inside XML.
    /// </summary>
    private static void CheckLooks(ReferenceChecker check)
    {
        check.Each<CategoryButtonUIExcelEntity>(button =>
        {
            check.Sprite("", button.backgroundImage, button.iconImage, button.tagImage);
            check.Text("LeaderboardTag", button.tagTextID);
        });
        check.Each<GeneralLeaderboardUIExcelEntity>(board =>
        {
            check.Sprite("", board.scorePointImage);
            check.Text("LeaderboardInfo", board.rankTextID, board.scoreTextID, board.rewardTextID);
            check.Text("LeaderboardNoRecord", board.noRecordText);
            check.Text("UIResourceBar", board.scoreInfoId);
        });
        check.Each<LeaderboardInfoXMLExcelEntity>(info =>
        {
            // Finds text elements at any depth below the root and looks up the category and id
            // each one names. A missing attribute becomes an empty string instead of a null
            // failure. XML that is not well formed makes Parse throw, so it ends the check instead
            // of adding a fault for the row.
            foreach (var text in XElement.Parse(info.XmlContent).Descendants("text"))
                check.Text($"{text.Attribute("category")?.Value}", $"{text.Attribute("id")?.Value}");
        });
    }
}
