using Engine;

namespace ZarnGame.Game;

/// <summary>
/// A player for the tests that knows no screen. From a seed it clicks, drags and types wherever it can, lets time pass, and
/// breaks the connection and both programs. After every step the game must still be sound; see Explorer.Checks.cs.
/// </summary>
public sealed partial class Explorer
{
    private const int MostStepsBetweenLobbyVisits = 150;
    private const int StepsInAReport = 14;

    /// <summary>Longer frames than a real game's make a run more than three times as cheap.</summary>
    private const double FrameLength = 1 / 10.0;

    /// <summary>For every fourth run, because long frames may pass over what shows only for a moment.</summary>
    private const double ShortFrameLength = 1 / 20.0;

    /// <summary>The server spends a tenth of a run on verifying what is read, and a batch reads the same in many runs.</summary>
    private const int PeeksVerifiedEvery = 8;

    private readonly int seed;
    private readonly SeededRandom random;
    private readonly ExplorerBeginning beginning;
    private readonly ExplorerCoverage coverage;
    private readonly TestGame game;
    private readonly ExplorerNeighbour neighbour;
    private readonly int stepsBetweenLobbyVisits;
    private readonly Action<World>? measure;
    private readonly Queue<string> lastSteps = [];
    private int notedSteps;
    private TestPlayer player = null!;

    private Explorer(int seed, ExplorerBeginning beginning, ExplorerCoverage coverage, TestGame game, Action<World>? measure)
    {
        this.seed = seed;
        random = new(seed);
        this.beginning = beginning;
        this.coverage = coverage;
        this.game = game;
        this.measure = measure;
        neighbour = new ExplorerNeighbour(game.Server, random);
        stepsBetweenLobbyVisits = random.Next(20, MostStepsBetweenLobbyVisits);
        stepsOfABattle = (int)(MostStepsInABattle * Math.Pow(random.NextDouble(), 3));
        game.Server.Stepped += NotePassingScreens;
        // The lobby books a battle's gains, and the date may jump before the player gets there.
        game.NotCompared.Add(nameof(CardDBEntity.UnlockTime));
    }

    private HeadlessHost Host => player.Host;

    /// <summary>One run. The seed also chooses where it begins.</summary>
    /// <param name="measure">Called whenever the player rests in the lobby. Client and server then stay open for the whole run.</param>
    /// <returns>The first thing that went wrong, or <c>null</c>.</returns>
    public static ExplorerFinding? Run(int seed, int stepCount, ExplorerCoverage coverage, Action<World>? measure = null)
    {
        ExplorerFinding? finding = null;
        // The way to many a beginning restarts the client or skips days.
        var beginning = measure is null ? ExplorerBeginning.Of(seed) : ExplorerBeginning.InLobby(seed);
        try
        {
            using var game = new TestGame(configure: options => options with { GuidesNewPlayers = true, VerifiesPeeks = seed % PeeksVerifiedEvery == 0 },
                startedAt: beginning.DateFor(seed)) { FrameLength = seed % 4 == 0 ? ShortFrameLength : FrameLength };
            finding = new Explorer(seed, beginning, coverage, game, measure).Explore(stepCount);
        }
        catch (Exception fault)
        {
            // The game's own checks at its end must not hide what the run has found before.
            finding ??= new ExplorerFinding(seed, stepCount - 1, [], fault, null);
        }
        return finding;
    }

    private ExplorerFinding? Explore(int stepCount)
    {
        var step = 0;
        try
        {
            player = beginning.Stage == AccountStage.New ? game.Register() : game.Launch(beginning.Stage);
            if (beginning.Stage != AccountStage.New && (beginning.Path != "" || random.Next(2) == 0)) player.Change(MakeRich);
            if (beginning.Prepare is { } prepare) player.Change(prepare);
            if (beginning.HasCompany) neighbour.Befriend(player.Key);
            WatchRequests();
            GoToBeginning(isFirstVisit: true);
            for (; step < stepCount; step++)
            {
                TakeStep();
                CheckGame();
                if (step % stepsBetweenLobbyVisits == stepsBetweenLobbyVisits - 1 && Battle is null) ReturnToLobby();
            }
            step--;
            ReturnToLobby();
            return null;
        }
        catch (Exception fault)
        {
            return new ExplorerFinding(seed, step, [.. lastSteps], fault, WritePicture(seed));
        }
    }

    /// <summary>What a long game would have saved up, for everything that has a price.</summary>
    private static void MakeRich(PlayerData data)
    {
        var account = data.playerDBEntity!;
        account.AccountMoney = 2_000_000;
        account.AccountDiamond = 50_000;
        account.AccountSoul = 50_000;
        account.AccountGachaTicket = 100;
    }

    private void WatchRequests() => player.Read(() => ConnectionController.Instance.Trace).MessagePassed += message =>
    {
        coverage.Add(message);
        messagesSinceComparison++;
    };

    private void Note(string step)
    {
        if (lastSteps.Count == StepsInAReport) lastSteps.Dequeue();
        lastSteps.Enqueue($"{step}   [on top: {TopScreen}]");
        notedSteps++;
    }

    private string TopScreen =>
        player.IsRunning ? player.Read(static () => OverlapUIManager.HasInstance ? OverlapUIManager.Instance.GetTopUI() : "nothing") : "nothing";

    private string? WritePicture(int seed)
    {
        if (player is not { IsRunning: true }) return null;
        Host.FailsOnErrors = false;
        var file = Path.Combine(Directory.CreateDirectory(SceneCheck.DefaultPictureFolder).FullName, $"explorer-{seed}.png");
        File.WriteAllBytes(file, Host.Picture());
        return file;
    }
}
