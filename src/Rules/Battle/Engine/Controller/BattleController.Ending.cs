namespace ZarnGame;

// Deaths, the end of a battle, and players who give up.
public partial class BattleController
{
    /// <summary>Guards the concessions, which another thread may add.</summary>
    public readonly Lock concedeQueueLock = new();
    public bool isConcedeDirty;
    public readonly Queue<ConcedeInputData> concedeInputQueue = [];

    /// <summary>After this round the team with the most life wins.</summary>
    protected virtual int MaxRound => GameDefinitions.Instance.GAME_MAX_ROUND;

    /// <summary>One for each player who has no life left but hasn't died yet.</summary>
    public List<PlayerDeathDA> CheckDeath(BattleModel model) =>
    [
        .. model.players.Where(IsDying).Select(player => new PlayerDeathDA(player.playerIndex, DeathAsGhost)),
    ];

    private static bool IsDying(PlayerBase player) => player.status != EPlayerStatus.Death && player.currentLife <= 0;

    /// <summary>Ranks the teams that have fallen, and the last one standing.</summary>
    /// <returns>null while two or more teams are left.</returns>
    public GameOverPIAction? CheckGameOver(BattleModel model)
    {
        var standing = model.players.Where(IsStanding).Select(TeamOf).ToHashSet();
        var fallenNow = model.players.Where(player => player.info.rank == 0 && !standing.Contains(TeamOf(player)))
            .Select(TeamOf).Distinct().Count();
        var isTie = standing.Count == 0 && model.players.Select(TeamOf).Distinct().Count() == 2;
        foreach (var player in model.players)
        {
            if (!standing.Contains(TeamOf(player)))
            {
                if (player.info.rank == 0) Rank(model, player, standing.Count + fallenNow, isTie);
            }
            else if (standing.Count == 1) Rank(model, player, rank: 1, isTie: false);
        }

        winnerRace = standing.Count == 1 ? standing.Single() : -1;
        return standing.Count > 1 ? null : new GameOverPIAction(winnerRace, isTimeUp: false);
    }

    /// <summary>The team with the most life wins. Teams that share a place both get the lower rank; nobody wins a shared first place.</summary>
    public GameOverPIAction TimeIsUp(BattleModel model)
    {
        var lives = model.players.Where(IsStanding).GroupBy(TeamOf)
            .ToDictionary(static team => team.Key, static team => team.Sum(static player => player.currentLife));
        var most = lives.Values.DefaultIfEmpty().Max();
        List<int> leaders = [.. lives.Where(team => team.Value == most).Select(static team => team.Key)];
        foreach (var player in model.players)
            if (lives.TryGetValue(TeamOf(player), out int life))
                Rank(model, player, lives.Values.Count(other => other >= life), isTie: life == most && leaders.Count > 1);

        winnerRace = leaders is [int winner] ? winner : -1;
        return new GameOverPIAction(winnerRace, isTimeUp: true);
    }

    private static bool IsStanding(PlayerBase player) => player is { status: EPlayerStatus.Alive, currentLife: > 0 };

    private static int TeamOf(PlayerBase player) => player.info.belongRace;

    /// <summary>All copies of a player share one info object, so a look-ahead must not write to it.</summary>
    private static void Rank(BattleModel model, PlayerBase player, int rank, bool isTie)
    {
        if (!model.ISAIUSE)
        {
            player.info.rank = rank;
            player.info.isTie = isTie;
        }
    }

    /// <returns>null until the campaign's quest is passed.</returns>
    public GameOverPIAction? CheckMissionCompleteAndGameOver() =>
        campaignController.IsPassCampaignQuest() && dataModel.getPlayer(campaignController.playerIndex) is { } player
            ? new GameOverPIAction(TeamOf(player), isTimeUp: false)
            : null;

    public ConcedePIAction CheckConcede(int concederIndex, EConcedeAction action, BattleModel model) => new(concederIndex, action);

    public virtual GameOPResultCode EnequeueConcedeFunction(ConcedeInputData concede)
    {
        lock (concedeQueueLock)
        {
            concedeInputQueue.Enqueue(concede);
            isConcedeDirty = true;
        }
        return GameOPResultCode.Success;
    }

    public virtual void ExecuteAllConcedeFunction()
    {
        lock (concedeQueueLock)
        {
            isConcedeDirty = false;
            while (concedeInputQueue.TryDequeue(out var concede))
                foreach (var model in (ReadOnlySpan<BattleModel>)[dataModel, runtimeModel])
                    if (model.getPlayer(concede.playerIndex) is { } player) player.concedeStatus = concede.concedeStatus;
        }
    }

    /// <summary>The end of the battle has been shown.</summary>
    public void GameOver(GameOverDA da)
    {
        OnGameOverDelegate?.Invoke(this, da);
        foreach (var input in playerInputs.Values) input.CallbackWhenGameOver(this, da);
    }

    public void PlayerLeaveBeforeGameOver(string playerKey) => OnPlayerLeaveBeforeGameOver?.Invoke(this, playerKey);
}
