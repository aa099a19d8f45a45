/*
 * Records a seeded battle of two, resumes it just before one of its dice throws and works the
 * history popup through its buttons.
 */
namespace ZarnGame.Client;

/// <summary>The history of a battle that has been resumed after some turns.</summary>
public sealed class BattleHistoryScene : Scene
{
    private const int Seed = 5;
    private const int Throws = 8;

    protected override void Build()
    {
        LocalBattleScene.MakeStage(Canvas);
        var (setting, inputs) = RecordedBattle.Record(Seed, new RandomSetup(Board: 2, Players: 2));
        BattleBridgeController.NamePlayers(setting, localSeat: 0);
        // The index counts from zero, so Take(lastThrow) leaves out the throw itself: with the
        // eighth throw at index 20, inputs 0 to 19 are shown. With fewer than eight throws, the
        // last one counts.
        var lastThrow = inputs.Index().Where(static input => input.Item is RollDicePIAction).Take(Throws).Last().Index;
        RecordedBattle.Show(setting, inputs.Take(lastThrow));
        var history = BattleHistoryPopup.Shown!;
        history.OnClick_OnOff();
        history.ShowContain(turn: 2, player: 0);
        Step("Rival", () => history.OnClick_Player(1));
        Step("Next turn", history.OnClick_Next);
        Step("Closed", history.OnClick_OnOff);
    }
}
