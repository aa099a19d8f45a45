namespace ZarnGame.Client;

/// <summary>A replay with its controls, of two players and of four.</summary>
public sealed class ReplayScene : Scene
{
    private static ReplayInputPanel Panel => Screens.GetPanel<ReplayInputPanel>();

    protected override void Build()
    {
        LocalBattleScene.MakeStage(Canvas);
        Show(SampleReplays.Source(seed: 2), turn: 5);
        Step("Turn list", static () => Panel.OnClick_ToggleTurnDropdown());
        Step("Options", static () => Panel.OnClick_Option());
        Step("Four players", static () => Show(SampleReplays.Source(seed: 3, players: 4), turn: 3));
    }

    /// <summary>Leaves the versus screen out, and pauses at a turn.</summary>
    public static void Show(ReplaySource source, int turn)
    {
        BattleBridgeController.Instance.StartReplay(source);
        Screens.ClearStack_ForceVer();
        Panel.SetToTurnIndex(turn, 0);
    }
}
