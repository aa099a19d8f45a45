namespace ZarnGame.Client;

/// <summary>A battle that plays itself, and begins anew when it has ended.</summary>
public sealed class DemoBattleScene : Scene
{
    protected override void Build()
    {
        LocalBattleScene.MakeStage(Canvas);
        LogIn(AccountStage.Veteran);
        BattleBridgeController.Instance.StartDemoBattle();
    }
}
