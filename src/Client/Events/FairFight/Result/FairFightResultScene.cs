using static ZarnGame.SampleResults;

namespace ZarnGame;

/// <summary>The fifth win of a round.</summary>
public sealed class FairFightResultScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var popup = BattleResultPopup.Of(EGameMode.PvPFairFight);
        popup.finishBattleEvent = Conclusion(new BattleConclusion_FairBattle { fairPlayer = new() { thisRoundWinTime = 5, thisRoundLoseTime = 1 } });
        popup.Init(Battle(EGameMode.PvPFairFight, 1840, 0), WonBy(0));
        popup.ShowWithoutPostBar();
    }
}
