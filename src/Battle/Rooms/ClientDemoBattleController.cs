using Engine;

namespace ZarnGame.Battle;

/// <summary>A battle that plays itself and is only watched: behind the lobby, or on a picture of an arena.</summary>
public class ClientDemoBattleController : ClientBattleControllerBase
{
    public const float DEMO_FOV_RATIO = 1.48f;

    public override bool IS_SYNCING => false;

    public override EBattleConnectionType GetConnectionType() => EBattleConnectionType.Demo;

    public override EBattleConnectionType GetMapConnectionType() => EBattleConnectionType.Demo;

    public override bool ShouldShowUI => false;

    public override bool UseSelfAsLeftSideUI => false;

    protected override bool PlaysMusic => false;

    protected override Type? IntroType => null;

    /// <summary>There are no panels that the board would have to leave room for.</summary>
    protected override Camera InitCamera()
    {
        var camera = InitCamera_Begin();
        camera.OrthographicSize *= DEMO_FOV_RATIO;
        InitCamera_After(camera);
        return camera;
    }

    public override void InitHandler()
    {
        base.InitHandler();
        UseHandlers(typeof(ClientDAHandlerBase_Demo<>));
    }

    public override void SetInputs(string yourAccountID)
    {
        base.SetInputs(yourAccountID);
        inputTypes.AddRange(battleSetting.playerInfoList.Select(static _ => BattleInputType.Demo));
    }
}
