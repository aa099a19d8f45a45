/*
 * Claims login rewards, mail, finished missions, card rewards and chests through the server.
 * LiveOneDay calls Collect several times a day, and Shop and UseItems call OpenChests again for
 * the chests they may have brought. Most claims go through Do, which sends a request only if the
 * client's own check passes, so trying everything is harmless. Each Do or Book drops the cached
 * player data, and the next read of Known fetches it anew.
 */
namespace ZarnGame.Game;

// What waits to be collected.
public sealed partial class DailyPlayer
{
    /// <summary>
    /// The new day is requested first, so that the steps after it see that day's missions and
    /// gifts. Chests come last, once mail and missions have paid out.
    /// </summary>
    private void Collect()
    {
        Do("new day", new CheckAndGetNewDailyMissionGOP(), new CheckAndGetNewDailyMissionRequest());
        if (Do("login gifts", new ReceiveLoginNthDayRewardGOP(), new ReceiveLoginNthDayRewardRequest())) report.Join("Welcome week");
        foreach (var activity in LoginNDayMissionExcelManager.Instance.getNowTimeLoginNActivity().Keys.ToList())
        {
            report.Meet("Login festival");
            if (Do("login gifts", new ReceiveLoginNActivityRewardGOP(activity), new ReceiveLoginNActivityRewardRequest(activity)))
                report.Join("Login festival");
        }
        ReadMail();
        CollectMissions();
        CollectCardRewards();
        OpenChests();
    }

    private void ReadMail()
    {
        // ToList takes a copy, so the claims in the loop can't disturb the enumeration.
        foreach (var mail in Known.playerMail!.Values.Where(static mail => mail.HasUnclaimedRewards).ToList())
        {
            client.Do(new ObtainMailAllRewardRequest(mail.Key));
            // The third piece of a title with markup is the readable one: "<x,y>z" splits into x,
            // y and z, and gives z. A title with fewer than three pieces is used whole.
            var title = mail.Title.Split([',', '<', '>'], StringSplitOptions.RemoveEmptyEntries).ElementAtOrDefault(2) ?? mail.Title;
            report.Join($"Mail: {title}");
            Book("mail");
        }
    }

    private void CollectMissions()
    {
        foreach (var mission in Known.missionController!.GetAllMissions().Values.ToList())
        {
            var key = mission.Key;
            // A medal is first tested against the missions it depends on, and && keeps Do from
            // being called if they are unfinished. Mission types not named here are left alone.
            bool isDone = mission.mission_type switch
            {
                EMissionType.DailyNormal => Do("quests", new FinishNormalMissionWithoutRewardGOP(key), new CompleteNormalMissionRequest(key)),
                EMissionType.DailyFree => Do("daily gifts", new FinishDailyFreeWithoutRewardGOP(key), new CompleteDailyFreeMissionRequest(key)),
                EMissionType.MissionChest => Do("quest chest", new FinishPointMissionWithoutRewardGOP(key), new CompletePointMissionRequest(key)),
                EMissionType.CrownChest => Do("crown chest", new FinishCrownMissionWithoutRewardGOP(key), new CompleteCrownMissionRequest(key)),
                EMissionType.MedalAchieve => !mission.isFinish && Known.HasAlreadyFinishedTheseMission(mission.excelEntity?.ShowWhenPassMission)
                    && Do("medals", new FinishMedalAchieveWithoutRewardGOP(key), new CompleteMedalAchieveRequest(key)),
                _ => false,
            };
            // Medals are counted one by one under their id, the rest together under their type.
            if (isDone) report.Count(mission.mission_type == EMissionType.MedalAchieve ? $"medal {mission.mission_id}" : $"{mission.mission_type}");
        }
    }

    private void CollectCardRewards()
    {
        foreach (var card in Known.playerCard!.Values.ToList())
        {
            // Each row is a number of uses that may earn a reward. The check turns down those not
            // due.
            foreach (var uses in CardExpertPointExcelManager.Instance.GetList().Where(row => row.cardID == card.CardID).Select(static row => row.cardUseTime))
                Do("card rewards", new ReceiveCardExpertPointRewardGOP(card.CardID, uses), new ReceiveCardExpertPointRewardRequest(card.CardID, uses));
            if (card.cardExcel?.cardType != ECardType.Character) continue;
            // A character at level 4 is tried for levels 2, 3 and 4, and one at level 1 for none.
            for (var level = 2; level <= card.CardLevel; level++)
                Do("card rewards", new ReceiveCardUnlockRewardGOP(card.CardID, level), new ReceiveCardUnlockRewardRequest(card.CardID, level));
        }
    }

    /// <summary>Opens what is ready, starts the longest countdown before a break, and queues a second chest.</summary>
    private void OpenChests()
    {
        // Known is read again on each pass, and the loop ends when no chest is complete.
        while (Known.playerChest!.Values.FirstOrDefault(static chest => chest.IsChestCountComplete) is { } ready)
        {
            client.Do(new OpenChestRequest(ready.Key));
            // The dice belong between opening and finishing, while the chest is still there.
            ThrowBonusDice(ready);
            client.Do(new FinishOpenChestRequest(ready.Key));
            report.Count($"{ready.ChestTypeID} chest");
            Book("chests");
        }
        // Longest first: of idle chests with 3 and 8 hours left, the one with 8 gets the countdown
        // if the check allows it. Chests refused a countdown are tried for the queue instead.
        foreach (var chest in Known.GetSlotChests().Where(static chest => chest.ActiveStatus == EChestActiveStatus.Cycle_Idle)
            .OrderByDescending(static chest => chest.RemainingTime).ToList())
        {
            if (Do("chests", new StartCountDownGOP(chest.Key), new ChestStartCountDownRequest(chest.Key))) continue;
            var request = new ReserveOpenChestRequest(chest.Key, ReserveChestResourceType.Ad, AdRules.NoAdKey);
            Do("chests", new NOSubscription_ReserveOpenChestGOP(chest.Key), request);
        }
    }

    private void ThrowBonusDice(ChestDBEntity chest)
    {
        // Only a chest from the cycle whose map is unplayed goes on.
        if (chest is not { obtainFromType: EChestObtainFromType.FromCycle, HasPlayedRewardMap: false }) return;
        var answer = client.Ask<PlayerRewardMapMoveResponse>(
            new PlayerRewardMapMoveRequest(EAdHandleResultType.Success_NoAdButStillSuccess, null, AdRules.NoAdKey, chest.Key, isRewarded: true));
        report.Meet("Reward map");
        // A refusal is tolerated and leaves the map met but not joined.
        if (answer.ResultCode.IsGeneralSuccsess()) report.Join("Reward map");
        Book("reward map");
    }
}
