namespace ZarnGame;

// What a battle tells developers: its text log, and the rule steps that broke.
public partial class BattleController
{
    /// <summary>
    /// Called for every step that threw, with its input or display action and the exception. The battle continues; tests and batch runs fail on it.
    /// </summary>
    public Action<object, Exception>? OnBrokenStep;

    private void ReportBrokenStep(object action, Exception exception)
    {
        MorviaLogger.m_errorLogger(
            $"[Battle ERROR] {action}: {exception.GetType().Name}: {exception.Message}\n{exception.StackTrace}\n" +
            $"DataModel NPC:{dataModel.nextNPCID},RuntimeModel NPC:{runtimeModel?.nextNPCID}");
        OnBrokenStep?.Invoke(action, exception);
    }

    private void LogExecuted(PlayerInputActionBase pia)
    {
        if (!gameLogHandler.shouldRecord) return;
        foreach (var player in dataModel.players)
        {
            gameLogHandler.AddPIASubLog($"\t{player}");
            gameLogHandler.AddPIASubLog($"\t{player.GetPlayerHandsString()}");
            gameLogHandler.AddPIASubLog($"\t{player.GetPlayerBuffString()}");
            gameLogHandler.AddPIASubLog("");
        }
        gameLogHandler.AddPIASubLog($"\t{dataModel.mapData?.GetNPCLog()}");
        gameLogHandler.AddPIActionLog($"[{dataModel.turnCount}.{dataModel.currentPlayerIndex}]{pia.GetPIALog()}");
    }

    private void LogRefused(PlayerInputActionBase pia, GameOPResultCode code)
    {
        if (gameLogHandler.shouldRecord)
            gameLogHandler.AddDirectLog(
                $"*** Exec PIA:{pia.GetType().Name} fail = {code} ***" +
                $"  <{dataModel.modelState}/{pia.playerIndex}/{pia.AllowBreakState}>");
    }
}
