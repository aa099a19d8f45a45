/*
 * Adds turn clocks and a confirmed way out to the shared spectator screen.
 */
namespace ZarnGame.Client;

/// <summary>The screen of a watched battle of two players.</summary>
public class InspectInputPanel : SpectatorPanel
{
    private const int Players = 2;

    public override void OnRefreshTurnTime(int playerIndex, float turnTime)
    {
        if (!IsSeated) return;
        // Both clocks are set each time, which clears the other one: player 1 with 20 seconds
        // gives 0 to panel 0 and 20 to panel 1.
        for (var index = 0; index < Players; index++) ((InspectPlayerCardPanel)CardsOf(index)).SetTurnTime(index == playerIndex ? turnTime : 0);
    }

    public void OnClick_FinishInspecting()
    {
        // Without a popup to ask in, watching simply goes on.
        if (Screens.PopupDirectly<TwoButtonScalablePopUpPanel>() is not { } question) return;
        question.SetText(ReplayTexts.Get("StopWatching"));
        question.ButtonRightDel = BattleBridgeController.Instance.QuickLeaveWatchingMode;
    }

    public override void OnPress_SmartphonePrev() => OnClick_FinishInspecting();
}
