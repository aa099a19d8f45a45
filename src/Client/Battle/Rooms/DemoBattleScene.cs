namespace ZarnGame.Client;

/// <summary>A battle that plays itself, and begins anew when it has ended.</summary>
public sealed class DemoBattleScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        BattleBridgeController.Instance.StartDemoBattle();
    }
}
