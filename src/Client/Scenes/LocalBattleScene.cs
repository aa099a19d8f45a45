using Engine;

namespace ZarnGame;

/// <summary>A battle as it is really played, against an opponent whom the computer plays.</summary>
public sealed class LocalBattleScene : Scene
{
    protected override void Build()
    {
        MakeStage(Canvas);
        Start(new ClientLocalAIBattleController());
        Step("Watch", () => Start(new WatchedBattleController()));
    }

    public static void MakeStage(Canvas canvas)
    {
        InterfaceScene.MakeManager(canvas);
        new SceneObject("BattleBridge").AddComponent<BattleBridgeController>();
    }

    public static void Start(ClientLocalBattleController battle) =>
        BattleBridgeController.Instance.StartLocalBattle(battle, new RandomSetup(Players: 2).Make(), localSeat: 0);
}
