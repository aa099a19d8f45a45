/*
 * Records a battle, resumes it on the stage and opens its history at turn 2 for player 0, with
 * steps for the rival, the next turn and closing.
 */
namespace ZarnGame;

/// <summary>The history of a battle that two computer players have played for some turns.</summary>
public sealed class BattleHistoryScene : Scene
{
    private const int Seed = 5;

    protected override void Build()
    {
        LocalBattleScene.MakeStage(Canvas);
        // The fixed seed makes the random draws repeatable, so the preview can be compared between
        // runs.
        var played = RandomGenerator.RunWith(new SeededRandom(Seed), static () => RecordedBattle.Play(turns: 4));
        BattleBridgeController.Instance.Resume1v1Battle(played.Inputs, played.Setting, new RecordedBattle());
        var history = BattleHistoryPopup.Shown!;
        history.OnClick_OnOff();
        history.ShowContain(turn: 2, player: 0);
        Step("Rival", () => history.OnClick_Player(1));
        Step("Next turn", history.OnClick_Next);
        Step("Closed", history.OnClick_OnOff);
    }
}
