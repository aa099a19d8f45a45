namespace ZarnGame;

/// <summary>A server, and short ways into a battle on it.</summary>
public abstract class RoomTest(params Type[] extraServices) : IDisposable
{
    protected TestServer Server { get; } = new(options => options with { ExtraServices = extraServices });

    public void Dispose()
    {
        Server.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Everything in a battle that two copies of it must agree on.</summary>
    protected static string StateOf(BattleController battle) => $"{battle.pastPIAQueue.Count} inputs, round {battle.dataModel.turnCount}: " + string.Join(
        " | ", battle.dataModel.players.Select(static player =>
            $"{player.currentLife} {player.currentMana} {player.currentSlot?.GetCoordinate()} {player.GetPlayerHandsString()}"));

    protected static EBattleResult ResultOf(TestFighter fighter) => fighter.Conclusion!.Find<BattleConclusion_NormalWinLose>()!.normalWinLose;

    /// <summary>Runs inputs as a watcher or a replay does.</summary>
    protected FollowingBattle Follow(BattleSetting setting, List<PlayerInputActionBase> inputs)
    {
        using var entered = Server.Server.Context.Enter();
        var battle = new FollowingBattle(setting);
        battle.EnqueuePlayerInputActionList(inputs);
        return battle;
    }

    protected TestFighter Fighter(int elo = 0, int seed = 1)
    {
        var client = Server.LogIn();
        client.Change(data => data.playerDBEntity!.ELO = data.playerDBEntity.HighestELO = elo);
        return new TestFighter(Server, client, seed);
    }

    /// <summary>Two people in one room who answer nothing by themselves. The first has the first turn.</summary>
    protected (TestFighter First, TestFighter Second) Duel(int elo = 250)
    {
        TestFighter one = Fighter(elo).Search(), other = Fighter(elo, seed: 2).Search();
        one.Answers = other.Answers = false;
        one.PlayUntil(() => one.HasTurn || other.HasTurn);
        Server.Step();
        return one.HasTurn ? (one, other) : (other, one);
    }
}
