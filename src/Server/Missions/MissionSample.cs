namespace ZarnGame.Server;

/// <summary>
/// Both prepared accounts have one daily mission to collect and others under way. The week-old one has taken three login gifts; the veteran
/// all of them, and wears medals. Their purses stay as <see cref="PlayerSample"/> fills them.
/// </summary>
internal sealed class MissionSample : ServerService, IAccountStageHook
{
    private static readonly IReadOnlyList<string> VeteransAchievements = ["Arena3", "Streak3", "Streak5", "CloseCall", "Underdog", "WinsZephine"];

    /// <summary>After the samples that add the heroes and the union, which missions name.</summary>
    public override int Order => 50;

    public void Advance(Account account, AccountStage stage)
    {
        var (data, missions) = (account.Data, account.Data.missionController!);
        data.SetFlag(ApplyBattleConclusionGOP.CrownExplainedFlag, "true");
        foreach (var mission in missions.GetAllMissions().Values.Where(static mission => mission.mission_type != EMissionType.MedalAchieve).ToList())
            missions.RemoveMission(mission.Key);
        account.Player.missionCheckTime = default;
        Get<MissionDealer>().OnAccountCreated(account);
        foreach (var (index, mission) in missions.GetMissionsByType(EMissionType.DailyNormal).Values.Index())
        {
            mission.progress = mission.GetRequrieProgress() / (index + 1);
            mission.isCheck = index < 2;
        }
        foreach (var crown in missions.GetMissionsByType(EMissionType.CrownChest).Values) crown.progress = crown.GetRequrieProgress() / 3;
        account.Player.MissionPoint = 60;
        data.missionChain![EMissionChainType.LoginNthDayReward].NextReceiveProgressIndex = stage == AccountStage.WeekOld ? 3 : 7;
        missions.AttachNornalAchieve(EMedalRuleType.AreanaLvUp, out _, account.Player.ArenaLV, "");
        if (stage == AccountStage.Veteran) WinMedals(data);
    }

    private static void WinMedals(PlayerData data)
    {
        foreach (var achievement in data.missionController!.GetMissionsByType(EMissionType.MedalAchieve).Values)
        {
            if (!VeteransAchievements.Contains(achievement.mission_id))
            {
                achievement.progress = Math.Max(achievement.progress, achievement.GetRequrieProgress() * 2 / 5);
                continue;
            }
            data.missionController.ClearAndFinishMissionProgress(achievement.Key);
            var medal = RewardContentExcelManager.Instance.GetDataByID(achievement.rewardExcelEntity!.contentList[0])!;
            new ApplyFinalRewardGOP(medal.GetSingleFinalRewardData()).execute(data);
        }
    }
}
