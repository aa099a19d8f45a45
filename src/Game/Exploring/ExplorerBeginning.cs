/*
 * Turns a seed into the situation in which an exploring run starts: the account's stage and
 * progress, the date, and the clicks that lead on from the lobby. Explorer.Run takes an entry of
 * the table through Of, or a bare lobby through InLobby, and starts the game at the date from
 * DateFor. Explorer.Explore then launches the account, lets Prepare write into its data, makes the
 * neighbour a friend where HasCompany is set, and goes to the beginning. The entries are immutable
 * and hold nothing of a run, so runs can share them.
 */
using Morvia.Game.EntityData;

namespace ZarnGame.Game;

/// <summary>Where a run begins, and where it goes again from the lobby now and then.</summary>
/// <param name="Path">What is clicked one after another, beginning in the lobby. Explorer.Beginning.cs explains the other words.</param>
internal sealed record ExplorerBeginning(string Path = "", AccountStage Stage = AccountStage.Veteran)
{
    /// <summary>
    /// The id of the card that TakeARebuildingCard puts into every deck.
    /// </summary>
    private const int RebuildingCard = 84;

    /// <summary>
    /// Has to be a Monday at midnight: NextOpening counts whole weeks from here and adds the day
    /// and hour of an opening to the start of a week.
    /// </summary>
    private static readonly DateTime FirstMonday = new(2026, 1, 5);

    /// <summary>
    /// Of finds an entry by its position, and DateFor divides by the number of entries. Inserting,
    /// removing or moving one therefore changes what a seed stands for, and the command that a
    /// finding prints would repeat another run. Appending at the end leaves alone the seeds below
    /// the old count. An entry for an event needs its Opening, or else the seed picks an hour at
    /// which the event may be closed.
    /// </summary>
    private static readonly IReadOnlyList<ExplorerBeginning> All =
    [
        // An account that the player registers meets the tutorial and the tips of first visits.
        new(Stage: AccountStage.New),
        new(Stage: AccountStage.WeekOld),
        new(),
        new("+25", AccountStage.WeekOld) { Prepare = VisitForTheFirstTime },
        new("+25 back +25 back +25 back +25 back +25 back +25 back +25 back +25 back +25 back +25") { Prepare = VisitForTheFirstTime },
        new("restart ?Enter ?btnR", AccountStage.WeekOld) { HasCompany = true },

        new("StartMatchButtonPanel Start"),
        new("StartMatchButtonPanel Start fight ?OK ?Onward", AccountStage.WeekOld) { Prepare = ComeClose },
        new("+8000 StartMatchButtonPanel Start fight ?OK", AccountStage.WeekOld),
        new("StartMatchButtonPanel ?Welcome ?Later Start", AccountStage.WeekOld) { Opening = (6, 13), Prepare = HaveBeenHigh },
        new("StartMatchButtonPanel ?Welcome ?Later Start fight ?OK ?Reset ?btnR", AccountStage.WeekOld) { Opening = (6, 19), Prepare = HaveBeenHigh },
        new("Right/Party Start") { Opening = (4, 19) },
        new("Right/Party Start fight ?OK") { Opening = (5, 12) },
        new("ChallengeButton ChallengePrefab_StoryMode/Start mapButtonPattern/Series Stage1/Choose btnR"),
        new("ChallengeButton ChallengePrefab_StoryMode/Start mapButtonPattern/Series Stage5/Choose ?btnR Start ?btnR") { Prepare = RunOutOfFights },
        new("ChallengeButton ChallengePrefab_SingleBattle/Start Start fight ?Done"),
        new("ChallengeButton ChallengePrefab_SingleBattle/Ranking itemPattern/Deck back top/Share"),
        new("ChallengeButton ChallengePrefab_Pirate/Start Start"),
        new("ChallengeButton ChallengePrefab_Training/Start Start"),
        new("KnockoutButton SignUp back +61 OK +5 OK Start fight") { Opening = (0, 12) },
        new("KnockoutButton SignUp back +130") { Opening = (0, 12) },
        new("Left/Lottery"),
        new("MainPanelMiniMap/Arena"),

        new("UnionTab", AccountStage.WeekOld) { HasCompany = true },
        new("UnionTab Tabs/CreateUnion NewName =Dicers Found join Tabs/Info", AccountStage.WeekOld) { HasCompany = true },
        new("UnionTab Tabs/CreateUnion NewName =Dicers joinTypeBar/nextButton Found join Tabs/Chat ?Accept", AccountStage.WeekOld) { HasCompany = true },
        new("UnionTab Tabs/CreateUnion NewName =Dicers Found Tabs/Info Settings", AccountStage.WeekOld) { HasCompany = true },
        new("UnionTab Tabs/CreateUnion NewName =Dicers Found Tabs/Info MailAll Subject =Tonight Letter =Welcome Send", AccountStage.WeekOld),
        new("UnionTab") { HasCompany = true },
        new("UnionTab Tabs/RequireCard p1/RequestCard cardPattern RequestCard/button -60"),
        new("UnionTab Tabs/RequireCard requestPattern/Info back UnionTab Tabs/RequireCard p1/RequestCard cardPattern RequestCard/button SpeedUp btnR"),
        new("UnionTab Tabs/RequireCard p1/RequestCard cardPattern RequestCard/button +300 ?Collect"),
        new("UnionTab Tabs/Info Leave btnR") { Opening = (6, 10) },
        new("UnionTab Tabs/ShoppingTab allMaterials/Fight Start win ?OK Replays replayButton watch") { Opening = (0, 12) },
        new("UnionTab Tabs/ShoppingTab Ranking") { Opening = (1, 12) },
        new("UnionTab Tabs/TerritoryTab ToMap Island Fight win ?OK back ?Replays ?Watch watch") { Opening = (3, 12) },
        new("UnionTab Tabs/TerritoryTab ToMap") { Opening = (4, 12) },

        new("Friends") { HasCompany = true },
        new("Friends Talk") { HasCompany = true },
        new("Friends Fight") { HasCompany = true },
        new("Friends AddFriends Strangers Search =Marl") { HasCompany = true },
        new("Invite"),
        new("Profile EditIntroduction =Hello"),
        new("Left/Replays Share ShareReplayToGuild/button Post back UnionTab Details"),
        new("Right/Ranking") { Opening = (1, 12) },
        new("Right/Mail") { HasCompany = true },
        new("Left/Bag UnionGift/ButtonAnimationComponent Use PlayerRow Send GoldBoostHour/ButtonAnimationComponent Use back !singleBuffIcon"),

        new("ShopTab"),
        new("Pass MonthlyDiamond_0 Buy Collect"),
        new("Patrons"),
        new("Left/Quests", AccountStage.WeekOld) { Prepare = ComeClose },
        new("HeroesTab HeroList/Zephine LevelUp", AccountStage.WeekOld) { Prepare = ComeClose },
        new("CardsTab deckPrefab/clickButton DeckOptions Delete ?btnR"),
        new("ShopTab Skins/Press HeroSkin_2/Press Buy ?Skip ?Collect back HeroesTab HeroList/Sorrel Skins @Autumn_Sorrel Wear"),
        new("Home NewLayout/Buy btnR Layout1/Use Catalogue Windmill/button CombineAll"),
        new("Home Layout0/Decorate Build Content/Floor FloorBricks Fill +0 LayFloor Back"),
        new("Options"),

        // What comes only with time, or late in certain battles.
        new("StartMatchButtonPanel Start win OK +0 Onward +0 +0 OK +25 back +25", AccountStage.WeekOld) { Prepare = ComeCloseForTheFirstTime },
        new("-50000 StartMatchButtonPanel back") { Prepare = VisitForTheFirstTime },
        new("StartMatchButtonPanel ?Welcome ?Later Start win ?OK -10080") { Opening = (6, 13), Prepare = HaveBeenHigh },
        new("StartMatchButtonPanel Start play") { Prepare = LiveInToyHarbour },
        new("ChallengeButton ChallengePrefab_Training/Start Start play") { Prepare = TakeARebuildingCard },
        new("Right/Party Start play") { Opening = (4, 19) },
        new("UnionTab Tabs/ShoppingTab allMaterials/Fight Start play") { Opening = (0, 12) },
        new("UnionTab Tabs/ShoppingTab allMaterials/Fight Start win ?OK allMaterials/Fight Start win ?OK AddEntry btnR") { Opening = (0, 12) },
        new("Invite EnterTab Code code ?Send", AccountStage.WeekOld),
        new("elsewhere"),
        new("UnionTab Tabs/CreateUnion NewName =Dicers Found join Tabs/Info @Neighbour Promote/button @Neighbour Demote/button"
            + " @Neighbour Kick/button", AccountStage.WeekOld) { Opening = (6, 10) },
        new("UnionTab Tabs/CreateUnion NewName =Dicers Found join leave Tabs/Chat", AccountStage.WeekOld) { Opening = (6, 10) },
        new("busy +0 Friends Watch") { HasCompany = true },
    ];

    /// <summary>For an event that isn't always open: the day of the week, counted from Monday, and the hour.</summary>
    public (int Day, int Hour)? Opening { get; init; }

    /// <summary>The neighbour is a friend, and often gets in touch.</summary>
    public bool HasCompany { get; init; }

    /// <summary>What the account has reached before.</summary>
    public Action<PlayerData>? Prepare { get; init; }

    /// <summary>
    /// Consecutive seeds walk through the table and start over at its end, so a batch as long as
    /// the table begins once at every entry. The seed must not be negative, because the remainder
    /// would then be negative too and no valid index.
    /// </summary>
    public static ExplorerBeginning Of(int seed) => All[seed % All.Count];

    /// <summary>
    /// Has no path, preparation or opening, so a measured run begins in the lobby and only the
    /// account's stage varies with the seed. The cast expects the stages to be numbered from 0
    /// without gaps; any other number would give a stage without a name, and no exception here.
    /// </summary>
    public static ExplorerBeginning InLobby(int seed) => new(Stage: (AccountStage)(seed % Enum.GetValues<AccountStage>().Length));

    /// <summary>The seed chooses the week, and for what is always open also the day and the hour.</summary>
    public DateTime DateFor(int seed) => Opening is null
        ? TestServer.DefaultStart.AddHours(seed % 1000 * 37)
        : NextOpening(FirstMonday.AddDays(seed / All.Count % 100 * 7));

    /// <summary>
    /// The first opening that isn't before the given moment; one that begins exactly then counts.
    /// For (6, 13), Wednesday 7 January 2026 at 10:00 gives Sunday 11 January at 13:00, and that
    /// Sunday at 14:00 gives 18 January at 13:00. DateFor passes a Monday at midnight, so its
    /// result stays within the week that the seed chose.
    /// </summary>
    public DateTime NextOpening(DateTime now)
    {
        // Without an opening this becomes day 0 and hour 0, the next Monday at midnight. DateFor
        // doesn't get here in that case.
        var (day, hour) = Opening ?? default;
        // Rounding down to whole weeks finds the Monday of the current week, also for dates before
        // FirstMonday, where a plain cast to an integer would round towards zero and land a week
        // late.
        var opening = FirstMonday.AddDays(Math.Floor((now - FirstMonday).TotalDays / 7) * 7 + day).AddHours(hour);
        return opening < now ? opening.AddDays(7) : opening;
    }

    /// <summary>
    /// The flag holds first visits back, so clearing it lets them happen on an account that didn't
    /// begin as new.
    /// </summary>
    private static void VisitForTheFirstTime(PlayerData data) => data.ClearFlag(PlayerData.SkipFirstVisits);

    /// <summary>The next victory brings a level and an arena, and chests are waiting.</summary>
    private static void ComeClose(PlayerData data)
    {
        // These numbers lie just below the next steps, so they have to follow when the thresholds
        // for arenas, levels or missions change. Otherwise the run still works but no longer meets
        // what it was sent to see.
        var account = data.playerDBEntity!;
        account.ELO = 295;
        // Raised along with the current rating, so that the highest is never the lower of the two.
        account.HighestELO = 295;
        account.AccountExp = 279;
        account.MissionPoint = 120;
        // Each mission gets its own goal as progress, which makes it complete whatever its goal
        // is.
        foreach (var crown in data.missionController!.GetMissionsByType(EMissionType.CrownChest).Values) crown.progress = crown.GetRequrieProgress();
    }

    private static void ComeCloseForTheFirstTime(PlayerData data)
    {
        // The two preparations touch different data, so their order doesn't matter.
        ComeClose(data);
        VisitForTheFirstTime(data);
    }

    private static void RunOutOfFights(PlayerData data)
    {
        data.playerDBEntity!.PVEStoryPermissionCount = 0;
        // Dates the empty count to the moment of preparation, in place of whatever time the
        // account held before. Prepare runs after the game has started, so the clock is already at
        // the run's date.
        data.playerDBEntity.PVEStoryPermissionUpdateTime = TimeControl.GetNowTime();
    }

    private static void TakeARebuildingCard(PlayerData data)
    {
        // Changes every deck, so it doesn't matter which one the battle uses.
        foreach (var deck in data.playerDeck!.Values)
        {
            // Leaves the card out if the deck has it already, since it is put in front below and
            // would otherwise be there twice.
            var others = deck.CardsInDeck.Values.Select(static card => card.CardId).Where(static id => id != RebuildingCard);
            // Keeps the deck's size. Of eight cards without this one, the first seven stay and the
            // last makes room; if it was among the eight, the seven others all stay. The new list
            // is complete before StoreCardList starts to change the deck.
            deck.StoreCardList([RebuildingCard, .. others.Take(deck.CardsInDeck.Count - 1)]);
        }
    }

    /// <summary>Where slots do more than give something.</summary>
    private static void LiveInToyHarbour(PlayerData data)
    {
        // Both ratings are set, unlike in HaveBeenHigh, because here the account has to be in the
        // arena now and not just to have been there.
        data.playerDBEntity!.ELO = 550;
        data.playerDBEntity.HighestELO = 550;
    }

    /// <summary>
    /// The current rating stays as the stage left it; only the record rises. The entries that use
    /// this all open on a Sunday.
    /// </summary>
    private static void HaveBeenHigh(PlayerData data) => data.playerDBEntity!.HighestELO = 500;
}
