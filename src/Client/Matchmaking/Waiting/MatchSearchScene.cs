/*
 * Shows the waiting popup over the match panel, first while it searches and then with one or three
 * rivals found. The last two steps feed SuccessMatching a made-up setting, so no server takes
 * part.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The roulette of a search, and the rivals that it finds.</summary>
public sealed class MatchSearchScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        Manager.ShowPanel<DoubleNewMatchMakingPanel>();
        Step("search", () =>
        {
            // Comes before the popup opens, because the backdrop's picture is taken only while it
            // is closed.
            Manager.GetPopupImplementing<IMatchWaitingPopup>()!.StartSendMatch();
            Manager.PopupDirectly<MatchIsMakingPanel>();
        });
        Step("duel", () => Find(rivals: 1));
        Step("party", () => Find(rivals: 3));
    }

    private void Find(int rivals)
    {
        Manager.ClearStack_ForceVer();
        var popup = Manager.PopupDirectly<MatchIsMakingPanel>()!;
        popup.SuccessMatching(new BattleSetting
        {
            arenaType = rivals > 1 ? EArenaType.FFA : EArenaType.Standard,
            playerInfoList = [.. Enumerable.Range(1, rivals).Select(static seat => SamplePlayers.At(seat).info)],
        });
        popup.StartRoutine(HoldBeforeTheFade());

        IEnumerator HoldBeforeTheFade()
        {
            yield return Wait.Seconds(2.5f);
            // Stops the reveal and the fade together. By default the roulette needs 1.6 seconds,
            // so 2.5 leave it time to finish.
            popup.StopAllRoutines();
        }
    }
}
