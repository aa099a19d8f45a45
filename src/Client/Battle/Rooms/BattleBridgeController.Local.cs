namespace ZarnGame;

// Battles that this device decides alone.
public partial class BattleBridgeController
{
    /// <param name="localSeat">The player at this device; his opponents take the other seats.</param>
    public void StartLocalBattle(ClientLocalBattleController controller, BattleSetting setting, int localSeat)
    {
        DestroyBattleController();
        Open(controller);
        setting.initAsServer();
        controller.SetData(setting);
        controller.SetInputs("");
        (controller.inputTypes[0], controller.inputTypes[localSeat]) = (controller.inputTypes[localSeat], controller.inputTypes[0]);
        controller.Init();
        controller.StartGame();
    }
}
