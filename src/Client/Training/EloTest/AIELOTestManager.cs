/*
 * Reset fills the list from the personality table, gives each entry a marker and starts a run. A
 * run is a routine that plays a batch of pairings, refreshes the text and waits a moment, until
 * its steps are used up. Each pairing invents a player, picks an AI of similar rating, draws a
 * result and has PlayerELOChangeComputer rate both sides. Only the AI's new rating is kept, and
 * setting it moves the marker.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Shows how the ratings of the AI personalities drift when they meet random players. No battle is played: each result is
/// drawn from a table of chances by level difference.
/// </summary>
public sealed class AIELOTestManager : Component
{
    /// <summary>
    /// A full run is 1000 × 100 = 100,000 pairings and, with 0.1 seconds of waiting after each
    /// step, takes at least 100 seconds.
    /// </summary>
    private const int Steps = 1000;
    private const int PairingsInAStep = 100;
    /// <summary>
    /// The win rate and level difference cover this many pairings, which is the last five steps.
    /// </summary>
    private const int RecentPairings = 500;
    private const int HighestElo = 4000;
    private const int MatchRange = 100;
    private const int LeastCandidates = 5;

    [Part] private RectTransform aiEloPrefab = null!;
    /// <summary>The markers' line; one unit of it is one Elo point.</summary>
    [Part] private RectTransform aiEloParent = null!;
    [Part] private Text currentBattleCountText = null!;

    [NotCopied] public readonly List<PlayerDataForAIELOTest> aiList = [];
    [NotCopied] private readonly Queue<(int Win, int LevelDiff)> recent = [];
    /// <summary>
    /// Not null exactly while a run is going, which is how MoreBattle avoids starting a second one
    /// beside it.
    /// </summary>
    [NotCopied] private Routine? test;
    [NotCopied] private int c;

    private static IEnumerable<AI_PersonalityExcelEntity> RatedPersonalities =>
        AI_PersonalityExcelManager.Instance.GetList().Where(static row => !row.isAIFixELO);

    protected override void OnStarted() => Reset();

    public void Reset()
    {
        // The old run has to stop before the lists are emptied, and the field has to be null or
        // MoreBattle below would start nothing.
        test?.Stop();
        test = null;
        c = 0;
        currentBattleCountText.Content = "0";
        recent.Clear();
        aiList.Clear();
        foreach (var marker in aiEloParent.Children) Destroy(marker.Object);
        foreach (var row in RatedPersonalities.Where(static row => row.AI_ELO <= HighestElo))
        {
            var marker = SceneObject.Instantiate(aiEloPrefab, aiEloParent);
            marker.Object.Active = true;
            // The constructor's rating goes straight into the backing field, so it is this
            // assignment through the setter that puts the marker in its place.
            aiList.Add(new(row.AI_ELO, row.AccountLv, marker) { ELO = row.AI_ELO });
        }
        MoreBattle();
    }

    public void MoreBattle()
    {
        // A later call continues from the drifted ratings and the running count. An empty list
        // starts nothing, since there would be nobody to match or average.
        if (test is null && aiList.Count > 0) test = StartRoutine(StartBattle(Steps, PairingsInAStep));
    }

    public PlayerDataForAIELOTest GetRandomPlayer()
    {
        // The middle half of the ladder.
        var top = GameDefinitions.Instance.MAX_ELO_POINT;
        // The upper bound is excluded: a ladder of 4000 gives 1000 to 2999.
        var elo = Draw(top / 4, top * 3 / 4);
        // Takes the first row in table order that reaches the rating. Its level, shifted by -1, 0
        // or 1 and kept within 1 to 13, becomes the player's; without such a row the level is 1.
        var peer = RatedPersonalities.FirstOrDefault(row => row.AI_ELO >= elo);
        return new(elo, peer is null ? 1 : Math.Clamp(peer.AccountLv + Draw(-1, 2), 1, 13));
    }

    /// <summary>Widens the range until it holds five participants, or all of them.</summary>
    public PlayerDataForAIELOTest GetMatchAI(PlayerDataForAIELOTest player, int range)
    {
        while (aiList.Count(IsInRange) < Math.Min(LeastCandidates, aiList.Count)) range += MatchRange;
        // The loop has made sure of min(5, count) candidates, so the draw below has something to
        // pick from unless the list itself is empty.
        var candidates = aiList.FindAll(IsInRange);
        var match = candidates[Draw(0, candidates.Count)];
        // Participants may start above the ladder's top, so the rating is capped before it is
        // used; this also moves the marker.
        match.ELO = Math.Min(match.ELO, GameDefinitions.Instance.MAX_ELO_POINT);
        return match;

        // Reads the parameter itself, so each widening in the loop counts at once.
        bool IsInRange(PlayerDataForAIELOTest ai) => Math.Abs(ai.ELO - player.ELO) <= range;
    }

    /// <summary>
    /// The draw is 0 to 99, so a chance of 63 wins on 0 to 62. The arms are tried in order: a
    /// difference of 4 fails &gt;= 5 and gets 86, while -4 and below fall through to 20.
    /// </summary>
    public bool IsWin(int playerLevel, int aiLevel) => Draw(0, 100) < (playerLevel - aiLevel) switch
    {
        > 6 => 99, >= 5 => 90, >= 3 => 86, 2 => 82, 1 => 73, 0 => 63, -1 => 54, -2 => 45, -3 => 35, _ => 20,
    };

    private IEnumerator StartBattle(int steps, int pairings)
    {
        for (var step = 0; step < steps; step++)
        {
            // Pairing comes before the text, because the averages below throw on an empty queue.
            // EloDiff is the original rating minus the present one over all AIs, so a positive
            // value means that they have lost points.
            for (var i = 0; i < pairings; i++) Pair();
            currentBattleCountText.Content = FormattableString.Invariant($"{c}  WinRate : {recent.Average(static pairing => pairing.Win):P}")
                + FormattableString.Invariant($" LevelDiff : {recent.Average(static pairing => pairing.LevelDiff):F2}")
                + FormattableString.Invariant($" EloDiff : {aiList.Average(static ai => ai.oriElo - ai.ELO):F2}");
            yield return Wait.Seconds(0.1f);
        }
        test = null;
    }

    private void Pair()
    {
        c++;
        var player = GetRandomPlayer();
        var ai = GetMatchAI(player, MatchRange);
        var wins = IsWin(player.level, ai.level);
        recent.Enqueue((wins ? 1 : 0, player.level - ai.level));
        if (recent.Count > RecentPairings) recent.Dequeue();

        // Before and after start out equal; the AI's new rating is read back from the same object
        // once the computer has run.
        PlayerELOChange ofPlayer = Rating("YourPlayerKey", player.ELO, race: 0, wins), ofAI = Rating("Enmey", ai.ELO, race: 1, !wins);
        PlayerELOChangeComputer.FillPVPELO(new() { [ofPlayer.playerId] = ofPlayer, [ofAI.playerId] = ofAI }, EArenaType.Standard);
        ai.ELO = ofAI.afterElo;
    }

    private static PlayerELOChange Rating(string key, int elo, int race, bool wins) =>
        new() { playerId = key, originElo = elo, afterElo = elo, originHighestElo = elo, race = race, rank = wins ? 1 : 2 };

    /// <summary>
    /// The minimum keeps the result below the limit even if the random share were 1. For Draw(-1,
    /// 2), a share of 0.5 gives -1 + (int)1.5 = 0.
    /// </summary>
    private int Draw(int min, int limit) => Math.Min(limit - 1, min + (int)(Object.World.Random.Next() * (limit - min)));
}
