namespace ZarnGame.Client;

/// <summary>One throw on the reward map. The server has decided it and paid its reward; this only shows it.</summary>
public class RewardMapBattleController : ClientBattleControllerBase
{
    public int alreadyMove;
    public int thisTimeMove;
    public FinalRewardData? finalReward;

    public override bool IS_SYNCING => false;
    public override EBattleConnectionType GetConnectionType() => EBattleConnectionType.RewardMap;
    public override EBattleConnectionType GetMapConnectionType() => EBattleConnectionType.RewardMap;

    protected override Type? IntroType => null;

    public void SetStartAndMove(int startMove, int thisMove)
    {
        alreadyMove = startMove;
        thisTimeMove = thisMove;
    }

    public override void SetInputs(string yourAccountID)
    {
        base.SetInputs(yourAccountID);
        inputTypes.AddRange(battleSetting.playerInfoList.Select(static _ => BattleInputType.RewardMapInput));
    }

    public override void InitHandler()
    {
        base.InitHandler();
        UseHandlers(typeof(ClientDAHandlerBase_RewardMap<>));
    }

    public override void StartGame()
    {
        CreateModels();
        EnqueuePlayerInputActionInside(new InitGameForRewardMapPIAction(alreadyMove, thisTimeMove));
        AudioManager.Instance.PlayBattleMusic(GetAudioName());
    }
}
