/*
 * Shows the pre-battle panel once and lets all four steps act on that same instance. Three steps
 * press a drawer's main button, and the last turns the panel into a friend fight.
 */
namespace ZarnGame.Client;

/// <summary>The screen before a battle, with its three drawers, and as a fair friend fight.</summary>
public sealed class MatchMakingScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var panel = Manager.ShowPanel<DoubleNewMatchMakingPanel>();
        Step("decks", panel.rightSlide.deckSlide.OnClick_MainButton);
        Step("dice", panel.rightSlide.diceSlide.OnClick_MainButton);
        Step("wonders", panel.rightSlide.wonderSlide.OnClick_MainButton);
        Step("friend", () =>
        {
            BattleFlow.Instance.FriendRoom = new(GameOPResultCode.Success);
            panel.SetPanelMode(DoubleNewMatchMakingPanel.MatchMakingPanelMode.FairFriendFight);
            panel.SetOppenentsNameList(["Mirabel"]);
            panel.OnShowOver();
            // An earlier step may have left a drawer open on the shared panel, which would cover
            // the friend fight.
            panel.rightSlide.CloseOpenSlide();
        });
    }
}
