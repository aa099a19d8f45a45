namespace ZarnGame.Content;

internal sealed class MissionReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<MissionExcelEntity>(row =>
        {
            check.Value<MissionRewardExcelEntity>(static reward => reward.poolId, row.rewardPoolId);
            check.Rows<MissionExcelEntity>(row.ShowWhenPassMission);
            check.Require(row.missionGroup is "" or "Battle" or "Action" or "Collect", "a mission's group is Battle, Action or Collect");
            check.Require(row.missionType != EMissionType.CrownChest || row.rankRequireProgress >= 1, "the crown's growth is a ratio of at least 1");
            if (row.missionType != EMissionType.MedalAchieve) return;
            check.Class<MedalAchieveBase>($"{row.ruleType}");
            check.Require(row.rankRequireProgress == 0, "an achievement doesn't grow with the arena");
        });
        check.Each<MissionRewardExcelEntity>(row => check.Rows<RewardContentExcelEntity>(row.contentList));
        check.Each<MissionChainExcelEntity>(row =>
        {
            check.Row<MChainCheckRuleExcelEntity>(row.missionChainType);
            check.Row<RewardContentExcelEntity>(row.RewardID);
        });
        check.Each<DailyRoutineExcelEntity>(row => check.Require(
            row.jobClassName is DailyRoutineExcelManager.NewMissions or DailyRoutineExcelManager.NewGifts, "it renews missions or gifts"));
        Dictionary<string, int> lastDays = [];
        check.Each<LoginNDayRewardExcelEntity>(row =>
        {
            check.Require(row.progress == lastDays.GetValueOrDefault(row.activitySubID) + 1, "the days are numbered 1, 2, 3 …, or players stop before a gap");
            check.Require(row.progress <= 7, "the calendar's page has seven days");
            lastDays[row.activitySubID] = row.progress;
            check.Row<LoginNDayMissionExcelEntity>(row.activitySubID);
            check.Row<RewardContentExcelEntity>(row.RewardID);
        });
        check.Each<MedalExcelEntity>(row =>
        {
            check.Row<MedalResourceExcelEntity>(row.ResourceID);
            check.Sprite("", row.UIImage.Replace("{resource}/", ""));
            check.Require(row.IsForever == (row.Duration == TimeSpan.Zero), "a medal lasts either for ever or for a duration");
        });
    }
}
