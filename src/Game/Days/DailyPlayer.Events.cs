/*
 * Takes part in the events that are open and claims what they paid. PlayEvents runs in the
 * evening, between using items and the ladder, while LiveOneDay calls PlayFairFight in the morning
 * visit on Tuesdays and Fridays. Each event first tests that it is unlocked or running, then calls
 * Meet, and calls Join only after a battle or request succeeded, so the report can compare the
 * two. Rewards that the client can't check go through Gets.
 */
namespace ZarnGame.Game;

// Whatever event is open. On most evenings the player takes part in two or three of them.
public sealed partial class DailyPlayer
{
    private void PlayEvents()
    {
        // The cup goes first: the evening starts at 18:50, and an event that moves the clock could
        // make the player miss the sign-up. PlayCup itself moves the clock on to its matches, so
        // the events after it are played later on Saturdays.
        if (Weekday == DayOfWeek.Saturday) PlayCup();
        PlaySolo();
        PlayUnionEvents();
        if (Weekday is DayOfWeek.Sunday or DayOfWeek.Wednesday) PlayParty();
        if (Weekday is DayOfWeek.Monday or DayOfWeek.Thursday or DayOfWeek.Sunday) PlayStory();
        PlayLottery();
        // There is nothing to send for this one. Being here between its start and end, both
        // included, counts as joining.
        if (Known.battleEventData is { } bonus && server.Now >= bonus.startTime && server.Now <= bonus.endTime) report.Join("Gold rush");
    }

    private void PlaySolo()
    {
        if (!IsUnlocked("singlebattle")) return;
        foreach (var id in SingleBattleMainExcelManager.Instance.GetList().Select(static row => row.singleBattleId).ToList())
        {
            var info = client.Ask<GetSingleBattleInfoResponse>(new GetSingleBattleInfoRequest(id)).Require();
            // An ended challenge and a current one are independent: the old reward is claimed even
            // if no new battle can start.
            if (info.SingleBattle_WithReward is { canReceiveReward: true } ended
                && Gets("Solo challenge's reward", new GetSingleBattleBoardRewardRequest(id, ended.sequnceValue)))
                report.Count($"rank {info.rank} in the solo challenge");
            if (info.SingleBattle_Current is not { canStartBattle: true } run) continue;
            report.Meet("Solo challenge");
            // One battle per challenge and visit, and only while a free one is left.
            if (StartSingleModeBattleGOP.FreeBattlesLeft(Known, run) > 0
                && Fight("solo challenge", new StartMatchmakingRequest(Deck.Key, EGameMode.PvAISpecialSingleMode, [id]))) report.Join("Solo challenge");
        }
    }

    /// <summary>It is open for some hours of the day only, so the player comes for it.</summary>
    private void PlayFairFight()
    {
        // Rewards of earlier boards are claimed first, whether or not there is a window today.
        foreach (var (key, boards) in Known.playerPvPFairFightleaderboardData.ToList())
        {
            foreach (var board in boards.Where(static board => board.isActivityAbleToGetReward).ToList())
                Gets("Fair fight's reward", new GetCurrentPvPFairDataInfoRequest(key, board.leaderboardTarget, GetPvPFairDataRequestType.GiveFairFightReward));
        }
        // Without an event, or without a window that starts today, both times are
        // DateTime.MinValue, and the next line returns.
        var (start, end) = Known.currentPvPFairFightEvent?.ThisEventOpenTime.Find(window => window.Start.Date == server.Now.Date) ?? default;
        if (server.Now >= end) return;
        // One second after the start is surely inside the window: for 12:00 the player returns at
        // 12:00:01. If that time has passed, ComeBackAt leaves the clock alone and only asks for
        // the battle events.
        ComeBackAt(start.AddSeconds(1));
        if (!StartPvPFairBattleGOP.IsOpenTo(Known)) return;
        report.Meet("Fair fight");
        // The reset is sent only if its check allows it, and the battles follow either way.
        Do("fair fight", new ResetPvPFairDataThisRoundGOP(), new ResetPvPFairDataThisRoundRequest(AdRules.NoAdKey));
        for (var battle = 0; battle < 2; battle++)
            if (Fight("fair fight", new StartMatchmakingRequest(Deck.Key, EGameMode.PvPFairFight, []))) report.Join("Fair fight");
    }

    private void PlayParty()
    {
        // The pattern names the season only if it isn't null, so it must stand before the test of
        // its time.
        if (!IsUnlocked("party") || Known.ffaMainData is not { } season || !season.EventIsFightable(server.Now)) return;
        report.Meet("Party");
        // The party is fought with the Night deck, unlike the other events here, which use the
        // Normal one.
        var start = new StartMatchmakingRequest(Known.GetFirstDeckByType(EDeckType.Night).Key, EGameMode.MultiPlayer_FFA_Connect, [$"{season.key}"]);
        if (Fight("party", start)) report.Join("Party");
    }

    /// <summary>The cup's sign-up ends at seven. The matches follow twenty minutes apart.</summary>
    private void PlayCup()
    {
        if (!IsUnlocked("challenge") || Known.knockoutData?.seasonData is not { } season) return;
        report.Meet("Cup");
        if (!client.Ask<KnockoutSignUpResponse>(new KnockoutSignUpRequest(season.key, isSignIn: true)).ResultCode.IsGeneralSuccsess()) return;
        // The player stays from tier to tier until they are in no match or Fight returns false.
        for (var tier = 1; tier <= 3; tier++)
        {
            var (start, _) = Known.knockoutData!.GetFightTime(tier);
            // Waits until a minute after the start: at 19:01, a match at 19:20 means a wait of 20
            // minutes, to 19:21. A start that has passed means no wait. Pass also drops the cached
            // data.
            if (start > server.Now) Pass(start.AddMinutes(1) - server.Now);
            // The pairings are asked for again in each tier, after the wait, because the player's
            // match is looked up in them.
            var cup = client.Ask<GetKnockoutDataResponse>(new GetKnockoutDataRequest(season.key)).Require().clientData!;
            var match = cup.getAllFightInOneTier(tier).Values.FirstOrDefault(fight => fight.isPlayerInThisFight(client.Key));
            if (match is null || !Fight("cup", new StartMatchmakingRequest(Deck.Key, EGameMode.KnockoutFairFight, match.GetSearchParams()))) break;
            report.Join("Cup");
        }
    }

    private void PlayLottery()
    {
        if (!IsUnlocked("lottery")) return;
        report.Meet("Lottery");
        // Either list may be null. Tickets of one draw share a claim: draws 7, 7 and 8 make two
        // requests.
        var tickets = (Known.lastLotteryTickets ?? []).Concat(Known.currentLotteryTickets ?? []);
        foreach (var round in tickets.Select(static ticket => ticket.DrawIndex).Distinct().ToList())
            Gets("Lottery's reward", new GetLotteryTicketRequest(new Lottery_Opera { editMode = ELotteryOpMode.GetReward, lotteryIndex = round }));
        // Rewards are claimed on any day, but a ticket is bought on Sundays only.
        if (Weekday != DayOfWeek.Sunday || Known.currentLottery is not { } current) return;
        var order = new Lottery_Opera { editMode = ELotteryOpMode.Buy, lotteryIndex = current.key };
        if (Do("lottery", new BuyLotteryTicketGOP(order), new GetLotteryTicketRequest(order))) report.Join("Lottery");
    }

    private void PlayUnionEvents()
    {
        if (Known.playerUnion is not { hasUnionData: true }) return;
        if (Known.IsUnionActivityOpen(EUnionActivityType.ShoppingEvent) && Known.unionShoppingActivity is { } market)
        {
            report.Meet("Union market");
            // Three arenas share a stage: 1 to 3 get index 0, 4 to 6 get index 1. Higher arenas
            // stay at the last stage, so with four stages arena 15 gets index 3, not 4. The list
            // must not be empty.
            var stage = market.stagesInThisActivity[Math.Min((Player.ArenaLV - 1) / 3, market.stagesInThisActivity.Count - 1)];
            if (Known.GetPlayActivityRemainTime(market.key) > 0
                && Fight("union market", new StartMatchmakingRequest(Deck.Key, EGameMode.GuildBossFight, [$"{market.key}", $"{stage.Key}"])))
                report.Join("Union market");
        }
        // This stands outside the test above, so a reward can be claimed after the market has
        // closed.
        if (GiveUnionActivityReward.FindClaimable(Known) is { } record)
            Gets("Union market's reward", new GetUnionActivityInfoRequest(GetUnionActivityInfoType.GetReward, record.activtiyKey));
        PlayTerritory();
    }

    private void PlayTerritory()
    {
        if (!Known.currentUnionActivity.TryGetValue(EUnionActivityType.TerritoryFightEvent, out var run)) return;
        if (run.IsActivityOpen(server.Now))
        {
            report.Meet("Territory war");
            var war = client.Ask<GetTerritoryActivityResponse>(new GetTerritoryActivityRequest(run.Key)).Require().territoryEventData!;
            // The player attacks the first stage in the list.
            var start = new StartMatchmakingRequest(Deck.Key, EGameMode.UnionTerritoryFight, [$"{war.activityKey}", $"{war.StageKeys[0]}"]);
            if (Fight("territory war", start)) report.Join("Territory war");
        }
        if (!run.canReceiveReward) return;
        // Nobody has fought for the union in this war.
        if (client.Ask<GetTerritoryStageLeaderboardResponse>(Ask(GetTerritoryStageLeaderboardType.GetInfo, 0)).Require().rewardDBEntities is not { } records)
            return;
        // The keys of the records are the stages, and each is claimed with its own request.
        foreach (var stage in records.Keys) Gets("Territory war's reward", Ask(GetTerritoryStageLeaderboardType.GetReward, stage));

        // The question and the claims differ only in type and stage, and the question passes 0 as
        // its stage.
        GetTerritoryStageLeaderboardRequest Ask(GetTerritoryStageLeaderboardType type, int stage) =>
            new(client.Key, run.Key, stage, type, GetTerritoryStageRewardType.Both);
    }

    /// <summary>Claims a reward that only the server can judge.</summary>
    private bool Gets(string name, RequestBase claim)
    {
        // No check comes before the request, so a refusal is counted under its result code and
        // isn't a fault. Book runs in both cases, which also drops the cached data. The returned
        // value lets a caller repeat a claim until it is refused.
        var result = client.Ask<ResponseBase>(claim).ResultCode;
        if (result.IsGeneralSuccsess()) report.Join(name);
        else report.Count($"{name} refused with {result}");
        Book(name);
        return result.IsGeneralSuccsess();
    }
}
