namespace ZarnGame;

/// <summary>Plays a whole visit to the reward map in one step: board, player, throw, walk and end. It is never sent.</summary>
/// <param name="alreadyMove">The steps of all earlier visits.</param>
/// <param name="thisTimeMove">What the die shows.</param>
public class InitGameForRewardMapPIAction(int alreadyMove, int thisTimeMove) : PlayerInputActionBase
{
    public int seed;

    public override bool IsServerSendOnly => true;
    public override bool getNextWhenReplay => true;
    public override EBattleModelState AllowBreakState => EBattleModelState.Start;

    public override void DetermineRandomValue(BattleController controller) => seed = RandomGenerator.nextInt(0, InitGamePIAction.Seeds);

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (!result.IsGeneralSuccsess()) return result;

        controller.initModels();
        var setting = controller.battleSetting;
        controller.EnqueueDisplayAction(new InitMapDA(setting.mapData!));
        controller.EnqueueDisplayAction(new CutInDA(ECutInType.PureText, ""));
        controller.EnqueueDisplayAction(new InitPlayerForRewardMapDA(setting.playerInfoList, seed, alreadyMove));
        controller.EnqueueDisplayAction(new RollDiceDA(0, [thisTimeMove], isLockByBuff: false));
        controller.MainSequence_StartMoveSteps(controller.dataModel.players[0]);
        controller.EnqueueDisplayAction(new GameOverDA(winnerRace: 0, isTimeUp: false, isSurrender: false, isForceByServer: false));
        return GameOPResultCode.Success;
    }
}
