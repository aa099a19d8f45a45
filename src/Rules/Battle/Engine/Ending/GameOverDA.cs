/*
 * Execute saves the model's state, sets it to Finish and logs a win or loss for each player. Undo
 * restores the state but leaves the log entries in place.
 */
namespace ZarnGame;

/// <summary>The end of the battle; shown last.</summary>
public class GameOverDA : DisplayActionBase
{
    /// <summary>
    /// ConcedePIAction passes -1 when a team gives up and no opponent is alive.
    /// </summary>
    public int winnerRace = -1;
    public bool isTimeUp;
    public bool isConcede;
    public bool isForceByServer;
    public EBattleModelState storedState;

    public GameOverDA(int winnerRace, bool isTimeUp, bool isSurrender, bool isForceByServer)
    {
        this.winnerRace = winnerRace;
        this.isTimeUp = isTimeUp;
        isConcede = isSurrender;
        this.isForceByServer = isForceByServer;
    }

    public override void Execute(BattleModel model)
    {
        storedState = model.modelState;
        model.modelState = EBattleModelState.Finish;
        // A whole team wins together, since the test compares races and not players.
        foreach (var player in model.players) model.logger.LogGameResult(ELogType.GameResult, player.playerIndex, isWin: player.info.belongRace == winnerRace);
    }

    public override void Undo(BattleModel model) => model.modelState = storedState;

    public override string GetDALog() => base.GetDALog() + "GAMEOVER ----------";

    /// <summary>
    /// The row carries only the isClear mark and no player.
    /// </summary>
    public override List<BattleHistory> GetDAHistorys() => [new BattleHistory { isClear = true, DAname = GetType().Name }];
}
