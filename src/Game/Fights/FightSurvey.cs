/*
 * Plays batches of staged battles on a test server of its own and reports each fight as a line of
 * text with rates and averages. Run strings the groups together lazily, and each group moves the
 * server's date to when its event is on, so their order matters. For each fight a group makes a
 * fresh account with MakePlayer and hands it to Play, which stages the battles one by one and then
 * plays them in parallel. Percent, Average and Outcome turn the results into text.
 */
using System.Globalization;

namespace ZarnGame.Game;

/// <summary>
/// Fights whose decks, life or goals are set by tables of their own, so that a change of cards can spoil them unseen: campaigns, the union's bosses and
/// war, and the solo challenge. They are played with the starter deck, at the level for which each is meant.
/// </summary>
internal sealed class FightSurvey : IDisposable
{
    /// <summary>The level of cards and hero with which most players meet the events that anybody may join.</summary>
    private const int EventLevel = 4;

    /// <summary>
    /// The server starts at this moment, and Bosses and War reckon their dates from it. They need
    /// an event to be current at noon on this day, a week later, and three days later for the war.
    /// </summary>
    private static readonly DateTime Monday = new(2026, 1, 5, 12, 0, 0);

    private readonly TestServer server;
    private readonly string part;
    private readonly int firstSeed;
    /// <summary>
    /// At least 1: with no battles, Average throws.
    /// </summary>
    private readonly int count;

    private FightSurvey(string part, int firstSeed, int count)
    {
        // The server's seed follows from firstSeed, as do those of the battles in Play, so one
        // argument settles both.
        server = new TestServer(options => options with { Seed = firstSeed + 1, VerifiesPeeks = false }, Monday);
        this.part = part;
        this.firstSeed = firstSeed;
        this.count = count;
    }

    /// <param name="part">Of the names of the fights to play; empty for all.</param>
    /// <param name="count">The battles of each fight.</param>
    public static IEnumerable<string> Run(string part, int firstSeed, int count)
    {
        // As this is an iterator, the server is only created when the caller asks for the first
        // line. It is disposed after the last one, or when the caller's loop ends early.
        using var survey = new FightSurvey(part, firstSeed, count);
        // Bosses appears twice on purpose: War moves the date to Thursday in between, by which the
        // second call knows that it has to go on to the next week.
        foreach (var line in survey.Campaigns().Concat(survey.Bosses()).Concat(survey.War()).Concat(survey.Bosses()).Concat(survey.SoloRules()))
            yield return line;
    }

    public void Dispose() => server.Dispose();

    private IEnumerable<string> Campaigns()
    {
        foreach (var campaign in CampaignExcelManager.Instance.GetList().Where(campaign => IsWanted(campaign.id)))
        {
            var fight = campaign.CustomFightExcel!;
            // A campaign that belongs to a story stage is played at the level recommended there,
            // any other at the arena level of its fight.
            var level = PvEStoryModeStageExcelManager.Instance.GetStoryStageByCampaign(campaign.id)?.RecommendLV ?? fight.arenaLv;
            var player = MakePlayer(level, fight.CustomFightPlayerExcel_Self!.characterIdConstrain);
            var battles = Play<CampaignMode>(player, () => [campaign.id]);
            // Counted apart from the victories that Outcome reports, as the two are separate
            // results of a battle.
            var cleared = Percent(battles, static result => result.ClearsCampaign);
            yield return $"{campaign.id} {campaign.name}: cleared {cleared}, {Outcome(battles)}";
        }
    }

    /// <summary>The bosses of this week's market. The next one has the others.</summary>
    private IEnumerable<string> Bosses()
    {
        // MoveDate takes a difference, not a date. On the first call it is still Monday, so the
        // target is Monday itself; after War it is Thursday, later than Tuesday noon, so the
        // target is the Monday after.
        server.MoveDate(Monday.AddDays(server.Now > Monday.AddDays(1) ? 7 : 0) - server.Now);
        var run = server.Run(() => server.Get<ShoppingEvent>().Current!);
        foreach (var stage in run.Shopping!.stagesInThisActivity.Where(stage => IsWanted(stage.stageExcelID)))
        {
            var row = UnionBossFightExcelManager.Instance.GetDataByID(stage.stageExcelID)!;
            // The player gets the same level as the boss's account.
            var level = AI_PersonalityExcelManager.Instance.GetDataByID(row.enemyAIId)!.AccountLv;
            var battles = Play<BossFightMode>(MakePlayer(level), () => [$"{run.Key}", $"{stage.Key}"]);
            var won = Percent(battles, static result => result.HasKilledRival);
            yield return $"{stage.stageExcelID}, boss of level {level}: killed {won}, {Outcome(battles)}, ingredients {
                Average(battles, static result => result.Ingredients)}";
        }
    }

    private IEnumerable<string> War()
    {
        // Has to come before the war is read, because Current belongs to the server's date.
        server.MoveDate(Monday.AddDays(3) - server.Now);
        var run = server.Run(() => server.Get<TerritoryWar>().Current!);
        foreach (var stage in run.War!.stageDBEntities.Where(stage => IsWanted(stage.stageExcelID)))
        {
            var battles = Play<TerritoryMode>(MakePlayer(EventLevel), () => [$"{run.Key}", $"{stage.Key}"]);
            yield return $"{stage.stageExcelID}, stage of the war: {Average(battles, static result => result.Points.Sum(static rule => rule.points))} points";
        }
    }

    /// <summary>Each battle is of another run, which draws its rules, board and boss.</summary>
    private IEnumerable<string> SoloRules()
    {
        // The filter is compared with the id of the whole challenge, so the id of a single rule
        // selects nothing here.
        if (!IsWanted(GameDefinitions.Instance.SINGLE_BATTLE_V1_ID)) yield break;
        var row = SingleBattleMainExcelManager.Instance.GetDataByID(GameDefinitions.Instance.SINGLE_BATTLE_V1_ID)!;
        // The lambda runs once for each battle, so each gets a newly drawn run. A rule turns up in
        // only some of them, hence four times the battles: a count of 25 makes 100.
        var battles = Play<SingleBattleMode>(MakePlayer(EventLevel), () => [$"{server.Get<SingleBattleRuns>().Draw(row).key}"], times: 4);
        // A rule's average covers just the battles that scored it, and a rule that none scored has
        // no line.
        foreach (var rule in battles.SelectMany(static result => result.Points).GroupBy(static score => score.row).OrderBy(static rule => rule.Key.GroupId))
            yield return $"{rule.Key.Id}: {rule.Average(static score => score.points):0} points, {rule.Key.dynamicScoreForThisRule} expected";
        // Each battle is held against the thresholds of its own event. The shares overlap: with
        // thresholds of 100, 200 and 300, a battle of 250 points counts for the first two.
        yield return "Solo challenge: rewards reached " + string.Join(", ", Enumerable.Range(0, 3).Select(step => Percent(battles, result =>
            result.Points.Sum(static rule => rule.points) >= result.Battle.battleSetting.nowSingleBattleEvent!.ThresholdList[step])));
    }

    private bool IsWanted(string id) => id.Contains(part, StringComparison.OrdinalIgnoreCase);

    private static string Outcome(List<StagedResult> battles) =>
        $"won {Percent(battles, static result => result.IsWon)}, {Average(battles, static result => result.Battle.dataModel.turnCount)} rounds";

    private static string Percent(List<StagedResult> battles, Func<StagedResult, bool> holds) =>
        string.Create(CultureInfo.InvariantCulture, $"{100.0 * battles.Count(holds) / battles.Count:0} %");

    private static string Average(List<StagedResult> battles, Func<StagedResult, long> valueOf) =>
        battles.Average(valueOf).ToString("0.0", CultureInfo.InvariantCulture);

    /// <summary>
    /// Battle number n of every fight gets the seed firstSeed + n, so surveys before and after a
    /// change of cards play with the same seeds. With a firstSeed of 10 and a count of 3, these are
    /// 10, 11 and 12.
    /// </summary>
    private List<StagedResult> Play<TMode>(Account account, Func<List<string>> parameters, int times = 1) where TMode : BattleMode
    {
        var mode = server.Get<TMode>();
        // ToList stages all battles here, one after another through server.Run, before any is
        // played on another thread.
        var fights = Enumerable.Range(0, count * times).Select(_ => server.Run(() => new StagedFight(mode, account, parameters()))).ToList();
        var results = new StagedResult[fights.Count];
        // Each battle writes only to its own place, so the results need no lock and keep the order
        // of the seeds.
        Parallel.For(0, fights.Count, index => results[index] = fights[index].Play(firstSeed + index));
        return [.. results];
    }

    /// <summary>
    /// A new account for each fight keeps one fight's level and hero out of the next. The battles
    /// of one fight share it.
    /// </summary>
    private Account MakePlayer(int level, int hero = 0)
    {
        var key = server.CreateAccount().PlayerKey;
        return server.Run(() =>
        {
            StagedFight.Equip(server.Server.Accounts[key].Data, level, hero);
            return server.Server.Accounts[key];
        });
    }
}
