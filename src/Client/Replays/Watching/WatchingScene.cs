/*
 * Shows a watched battle without a server, by handing InspectBattle an answer built from a sample
 * replay.
 */
namespace ZarnGame.Client;

/// <summary>Somebody else's battle, entered in its middle.</summary>
public sealed class WatchingScene : Scene
{
    private const float TurnTime = 20;

    protected override void Build()
    {
        LocalBattleScene.MakeStage(Canvas);
        var record = SampleReplays.Record(seed: 2);
        var inputs = record.GetPIAList();
        // The added 1 also takes in the first input after that point.
        var past = inputs.Take(new ReplayTurnIndex(inputs).InputsBefore(turn: 5, slot: 1) + 1);
        var setting = record.getFullBattleSetting();
        BattleBridgeController.Instance.InspectBattle(new(GameOPResultCode.Success, new() { battleSetting = setting }, past, TurnTime), "seat0");
        var panel = Screens.GetPanel<InspectInputPanel>();
        // Has to follow InspectBattle, as the panel ignores turn times until it is seated.
        panel.OnRefreshTurnTime(playerIndex: 1, TurnTime);
        Step("Leave", panel.OnClick_FinishInspecting);
    }
}
