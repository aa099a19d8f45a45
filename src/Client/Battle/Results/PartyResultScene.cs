/*
 * Previews the free-for-all standings, first for a finished battle, then for a player who leaves
 * while three others still fight.
 */
using static ZarnGame.Client.SampleResults;

namespace ZarnGame.Client;

/// <summary>The standings after a battle of four.</summary>
public sealed class PartyResultScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Show(Ratings((120, 132, 2), (150, 131, 4), (90, 121, 1), (170, 170, 3)), 640, 0, 2210, 0);
        // The three ranks of -1 leave the list without a champion and give it the heading for
        // standings so far.
        Step("Left early", () => Show(Ratings((120, 102, 4), (150, 150, -1), (90, 90, -1), (170, 170, -1)), 0, 3100, 2210, 950));
    }

    private void Show(BattleConclusion_ELO ratings, params int[] lives)
    {
        Manager.DeleteUiPanel(typeof(MultiPlayerBattleResultPopup));
        var popup = BattleResultPopup.Of(EGameMode.MultiPlayer_FFA_Connect);
        // Init sorts the players by the ranks in here, so it has to be set first.
        popup.finishBattleEvent = Conclusion(ratings);
        popup.Init(BattleOf(EGameMode.MultiPlayer_FFA_Connect, lives), null);
        popup.ShowWithoutPostBar();
    }
}
