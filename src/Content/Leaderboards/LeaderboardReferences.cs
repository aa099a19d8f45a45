namespace ZarnGame.Content;

internal sealed class LeaderboardReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<LeaderboardRangeExcelEntity>(row => check.Rows<RewardContentExcelEntity>(row.rewardPool));
        check.Each<LeaderboardDisplayExcelEntity>(row =>
        {
            check.Rows<GeneralLeaderBoardExcelEntity>(row.leaderboardIDs);
            if (row.buttonUI_ID != "") check.Row<CategoryButtonUIExcelEntity>(row.buttonUI_ID);
        });
        check.Each<GeneralLeaderBoardExcelEntity>(row =>
        {
            check.Row<LeaderboardExcelEntity>(row.connectBoardId);
            check.Row<GeneralLeaderboardUIExcelEntity>(row.styleID);
            check.Row<MailTemplateExcelEntity>(row.rewardMailId);
            check.Row<LeaderboardInfoXMLExcelEntity>(row.XmlID);
            if (row.leaderboardType == EGeneralLeaderBoardType.CardLevelAndFragment) check.Row<BaseCardExcelEntity>(row.param1);
            check.Require(row.workStartTime < row.workFinishTime && row.workFinishTime <= row.displayFinishTime, "it is shown while it counts");
        });
        check.Each<PayRankLeaderBoardSubExcelEntity>(row =>
        {
            check.Row<PayRankLeaderBoardMainExcelEntity>(row.leaderBoardID);
            check.Row<LeaderboardExcelEntity>(row.subLeaderBoardID);
            check.Row<MailTemplateExcelEntity>(row.subLeaderBoardID);
        });
    }
}
