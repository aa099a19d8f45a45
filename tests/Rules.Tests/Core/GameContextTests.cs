/// <summary>
/// Checks that GameContext keeps language, randomness and tables apart for code running side by
/// side. Enter makes a context current until its scope is disposed, and tasks started meanwhile
/// keep it. Tables may be shared by several contexts, so they are loaded once and locked against
/// changes, while Tables.Use alters the current context alone.
/// </summary>
public class GameContextTests
{
    [Fact]
    public async Task AContextFollowsItsTasksAndEndsWithItsScope()
    {
        var outer = GameContext.Current;
        var context = new GameContext(TimeProvider.System, seed: 1) { Language = "zh" };
        var go = new TaskCompletionSource();
        Task<string> worker;

        // The worker starts inside the scope but waits for go, which is set after the scope has
        // ended. Reading "zh" then proves that the task kept its context, not that it ran early.
        using (context.Enter()) worker = Task.Run(async () =>
        {
            await go.Task;
            return Localizer.LanguageName;
        });
        go.SetResult();

        Assert.Same(outer, GameContext.Current);
        Assert.Equal("zh", await worker);
        Assert.Equal("en", await Task.Run(static () => Localizer.LanguageName));
    }

    [Fact]
    public void RoomsOfOneMomentGetDifferentMapsAndTheSeedRepeatsThem()
    {
        Assert.Equal(MapSeeds(), MapSeeds());
        Assert.Distinct(MapSeeds());

        static int[] MapSeeds()
        {
            // The clock stands still, so different maps can't come from the time. Each call enters
            // a fresh context with the same seed, so the two rooms differ from each other while
            // both calls give the same pair.
            using var scope = new GameContext(new StoppedClock(), seed: 7).Enter();
            BattleSetting[] rooms = [new(), new()];
            foreach (var room in rooms) room.initAsServer();
            return [.. rooms.Select(static room => room.mapSeed)];
        }
    }

    [Fact]
    public async Task ContextsShareASetThatIsReadOnceAndCantBeChanged()
    {
        var shipped = GameContext.Current.Tables;
        var reads = 0;
        // A changed copy of the set, so that loading starts afresh and passes through the counter.
        // Four contexts load in parallel, hence Interlocked.
        var tables = shipped with
        {
            TableBytes = name =>
            {
                if (name == nameof(BaseCardExcelEntity)) Interlocked.Increment(ref reads);
                return shipped.TableBytes(name);
            },
        };

        var managers = await Task.WhenAll(Enumerable.Range(0, 4).Select(seed => Task.Run(async () =>
        {
            using var scope = new GameContext(TimeProvider.System, seed, tables).Enter();
            await GameExcelManagerLoader.InitialExcelManagersAsync();
            return BaseCardExcelManager.Instance;
        })));

        var cards = Assert.Single(managers.Distinct());
        Assert.Equal(1, reads);
        // Shared managers refuse changes, since a deletion would reach every context that uses the
        // set.
        Assert.Throws<InvalidOperationException>(() => cards.DelDataByID(cards.GetList()[0].id));
    }

    [Fact]
    public void AClientWithOtherTablesChangesNothingForTheRest()
    {
        // Made before the tables change, and still sees the shipped value afterwards.
        var other = new GameContext(TimeProvider.System, seed: 0);
        var shipped = GameDefinitions.Instance.GAME_MAX_ROUND;

        Tables.Use(new ParamExcelEntity { id = nameof(GameDefinitions.GAME_MAX_ROUND), value = $"{shipped + 1}" });

        Assert.Equal(shipped + 1, GameDefinitions.Instance.GAME_MAX_ROUND);
        using (other.Enter()) Assert.Equal(shipped, GameDefinitions.Instance.GAME_MAX_ROUND);
    }

    private sealed class StoppedClock : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch;
    }
}
