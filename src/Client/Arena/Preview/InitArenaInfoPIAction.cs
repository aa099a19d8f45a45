namespace ZarnGame.Client;

/// <summary>The only input of an arena preview: the board, without players.</summary>
public class InitArenaInfoPIAction : PlayerInputActionBase
{
    public override bool IsServerSendOnly => true;

    public override bool getNextWhenReplay => true;

    public override EBattleModelState AllowBreakState => EBattleModelState.Start;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (!result.IsGeneralSuccsess()) return result;
        controller.initModels();
        controller.EnqueueDisplayAction(new InitMapDA(controller.battleSetting.mapData!));
        return GameOPResultCode.Success;
    }
}
