/*
 * Shows the fair fight's result popup with sample data, first for a win and then for a tie.
 */
using static ZarnGame.Client.SampleResults;

namespace ZarnGame.Client;

/// <summary>The fifth win of a round, and a tie.</summary>
public sealed class FairFightResultScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Show(winner: 0, 1840, 0);
        Step("tie", () => Show(winner: -1, 700, 700));
    }

    private void Show(int winner, params int[] lives)
    {
        Manager.DeleteUiPanel(typeof(FairFightBattleResultPopup));
        var popup = BattleResultPopup.Of(EGameMode.PvPFairFight);
        // Both steps use this record: the win rolls the own wins from 4 to 5, while the tie leaves
        // the counters hidden.
        popup.finishBattleEvent = Conclusion(new BattleConclusion_FairBattle { fairPlayer = new() { thisRoundWinTime = 5, thisRoundLoseTime = 1 } });
        popup.Init(BattleOf(EGameMode.PvPFairFight, lives), WonBy(winner));
        popup.ShowWithoutPostBar();
    }
}
