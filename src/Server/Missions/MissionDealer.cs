namespace ZarnGame.Server;

/// <summary>Creates the players' missions from the table and pays them. Computer accounts have none.</summary>
public sealed class MissionDealer : ServerService, IAccountCreatedHook, ILoginHook
{
    private const int CrownHeroes = 2;

    private static readonly IReadOnlyList<EMissionChainType> StartingChains =
        [EMissionChainType.LoginNthDayReward, EMissionChainType.InvitationCode, EMissionChainType.CumulatedPayAmount, EMissionChainType.CumulatedPayTime];

    private static MissionExcelManager Table => MissionExcelManager.Instance;

    /// <summary>A new player starts with a full list of daily missions.</summary>
    public void OnAccountCreated(Account account)
    {
        if (account.IsComputer) return;
        OnLoggedIn(account);
        var firstDay = new CheckAndGetNewDailyMissionGOP();
        if (firstDay.execute(account.Data).IsGeneralSuccsess()) DealDay(account, firstDay.updateNormalMissionCount);
    }

    /// <summary>Adds the records that every player holds for good, so that achievements added to the table reach older accounts too.</summary>
    public void OnLoggedIn(Account account)
    {
        var missions = account.Data.missionController ??= new PlayerMissionController();
        var achievements = missions.GetMissionsIDByType(EMissionType.MedalAchieve);
        foreach (var row in Table.GetAllMissionWithType(EMissionType.MedalAchieve, 1, 1).Values.Where(row => !achievements.ContainsKey(row.id)))
            Add(account, row);
        if (missions.GetMissionsByType(EMissionType.MissionChest).Count == 0) Deal(account, EMissionType.MissionChest);
        if (account.Data.FirstPaymentMission == null && Table.GetDataByID(PlayerData.FirstPayment) is { } firstPayment) Add(account, firstPayment);
        foreach (var chain in StartingChains) new IncreaseMissionChainProgressGOP(chain, 0).execute(account.Data);
    }

    /// <summary>What a new day brings: daily missions, a crown mission unless one is open, and the free gifts.</summary>
    public void DealDay(Account account, int dailyCount)
    {
        for (var i = 0; i < dailyCount; i++) DealDaily(account);
        if (Held(account, EMissionType.CrownChest).Count == 0) Deal(account, EMissionType.CrownChest);
        RenewGifts(account);
    }

    /// <summary>Replaces the free gifts unless they are today's already.</summary>
    /// <returns>The new gifts, if any.</returns>
    public List<PlayerMissionDBEntity> RenewGifts(Account account)
    {
        var old = Held(account, EMissionType.DailyFree);
        var turn = DailyRoutineExcelManager.Instance.GetNextUpdateTimeSpan(DailyRoutineExcelManager.NewGifts);
        if (old.Count > 0 && old[0].createTime >= (Now - turn).Date + turn) return [];
        foreach (var gift in old) account.Data.missionController!.RemoveMission(gift.Key);
        return [.. RowsFor(account, EMissionType.DailyFree).Take(GameDefinitions.Instance.MAX_DAILY_REWARD).Select(row => Add(account, row))];
    }

    /// <summary>A daily mission that the player doesn't hold and can do, from the group of which they hold the fewest.</summary>
    /// <param name="replaced">A mission that was just given up, and must not come back at once.</param>
    public PlayerMissionDBEntity? DealDaily(Account account, PlayerMissionDBEntity? replaced = null)
    {
        var held = Held(account, EMissionType.DailyNormal);
        var rows = RowsFor(account, EMissionType.DailyNormal).ToLookup(row =>
            row.id != replaced?.mission_id && !held.Exists(mission => mission.mission_id == row.id) && CanDo(account, row));
        var groups = rows[true].Select(static row => row.missionGroup).Distinct().ToList();
        RandomGenerator.GetRandomSortList(groups);
        var group = groups.MinBy(name => held.Count(mission => mission.excelEntity?.missionGroup == name)) ?? "";
        return Deal(account, EMissionType.DailyNormal, [.. rows[false].Select(static row => row.id)], group);
    }

    /// <returns><c>null</c> if the table has no row of the type for the player's levels.</returns>
    public PlayerMissionDBEntity? Deal(Account account, EMissionType type, List<string>? excluded = null, string group = "") =>
        Table.getAvalibleRandomMission(type, account.Player.AccountLevel, ArenaOf(account), excluded, group) is { } row ? Add(account, row) : null;

    public GrantedRewards Pay(Account account, PlayerMissionDBEntity mission)
    {
        FinalRewardData rewards;
        List<IntermediateChestDBGroup> chests;
        if (mission.mission_type == EMissionType.CrownChest) MissionRewardFunction.GetFromCrownMission(account.Data, mission, out rewards, out chests);
        else MissionRewardFunction.GetFromMission(account.Data, mission, out rewards, out chests);
        return Get<Rewards>().Grant(account, rewards, chests);
    }

    /// <summary>Keys are never used twice, so a repeated request can't hit a mission's successor.</summary>
    private PlayerMissionDBEntity Add(Account account, MissionExcelEntity row)
    {
        var mission = new PlayerMissionDBEntity
        {
            Key = checked((int)Get<CounterTable>().Next("missions")),
            PlayerKey = account.Key,
            mission_type = row.missionType,
            mission_id = row.id,
            rewardId = MissionRewardExcelManager.Instance.GetRandomReward(row.rewardPoolId)?.id ?? "",
            param1 = ParameterOf(account.Data, row.ruleType),
            rewardArenaLv = ArenaOf(account),
            createTime = Now,
        };
        new AquireNewMissionGOP(mission).execute(account.Data);
        return mission;
    }

    private bool CanDo(Account account, MissionExcelEntity row) => row.ruleType switch
    {
        EMissionRuleType.UnionDonate_AskDonate or EMissionRuleType.UnionDonate_DonateCards or EMissionRuleType.UnionDonate_DonateRarity =>
            Get<Unions>().PeekOf(account.Key) != null,
        EMissionRuleType.AttendBattle_AnyFriend or EMissionRuleType.Victory_AnyFriend => Get<Friendships>().Of(account.Key).Any(),
        _ => true,
    };

    /// <summary>Missions name only heroes that the player owns, and cards that are in one of their decks.</summary>
    private static string ParameterOf(PlayerData data, EMissionRuleType rule)
    {
        return rule switch
        {
            EMissionRuleType.DamageWithTwoChar => Draw(Heroes(), CrownHeroes),
            EMissionRuleType.Victory_WithChar or EMissionRuleType.AttendBattle_WithChar => Draw(Heroes(), 1),
            EMissionRuleType.UseCard_Special or EMissionRuleType.Victory_WithCard or EMissionRuleType.AttendBattle_WithCard => Draw(Cards(), 1),
            _ => PlayerMissionDBEntity.NoParameter,
        };

        IEnumerable<int> Heroes() => (data.playerCard ?? []).Values
            .Where(static card => card.cardExcel is { cardType: ECardType.Character, rarityType: CardRarityType.character or CardRarityType.legendary }
                && !card.ThisIsCharCardAndNotActiveYet())
            .Select(static card => card.CardID);

        IEnumerable<int> Cards() => (data.playerDeck ?? []).Values
            .Where(static deck => deck.deckType == EDeckType.Normal)
            .SelectMany(static deck => deck.GetCardsList())
            .Where(static card => card.excelData is { functionalType: ECardFunctionalType.Normal })
            .Select(static card => card.CardId);

        static string Draw(IEnumerable<int> ids, int count)
        {
            var choice = ids.Distinct().Order().ToList();
            RandomGenerator.GetRandomSortList(choice);
            return choice.Count == 0 ? PlayerMissionDBEntity.NoParameter : string.Join(':', choice.Take(count));
        }
    }

    private static List<PlayerMissionDBEntity> Held(Account account, EMissionType type) => [.. account.Data.missionController!.GetMissionsByType(type).Values];

    private static IEnumerable<MissionExcelEntity> RowsFor(Account account, EMissionType type) =>
        Table.GetAllMissionWithType(type, account.Player.AccountLevel, ArenaOf(account)).Values;

    private static int ArenaOf(Account account) => Math.Max(1, account.Player.ArenaLV);
}
