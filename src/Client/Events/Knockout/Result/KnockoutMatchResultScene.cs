/*
 * Builds sample screens of the result popup for three outcomes. BuildScreens logs in and fills the
 * held season with fights, which the popup needs for its text, and then calls Show for each
 * outcome.
 */
using static ZarnGame.Client.SampleResults;

namespace ZarnGame.Client;

/// <summary>A quarter-final that is lost, a semi-final that is won, and one that is lost.</summary>
public sealed class KnockoutMatchResultScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld, new DateTime(2026, 1, 1, 13, 12, 0));
        // The shift gives 4, 2 and 1 games for tiers 1 to 3. The popup derives a loser's rank from
        // these counts, 8 in tier 1 and 4 in tier 2.
        for (var tier = 1; tier <= 3; tier++)
            for (var game = 0; game < 8 >> tier; game++) KnockoutUI.Held!.AddOrUpdateFight(new(0, tier, game));
        Show(tier: 1, winner: 1);
        Step("through", () => Show(tier: 2, winner: 0));
        Step("out with a prize", () => Show(tier: 2, winner: 1));
    }

    private void Show(int tier, int winner)
    {
        // The previous popup is removed first, so that each outcome starts from a new one.
        Manager.DeleteUiPanel(typeof(KnockoutBattleResultPopup));
        var battle = BattleOf(EGameMode.KnockoutFairFight, winner == 0 ? [1840, 0] : [0, 1840]);
        battle.battleSetting.KnockOutFightData = new(0, tier, 0);
        var popup = BattleResultPopup.Of(EGameMode.KnockoutFairFight);
        popup.finishBattleEvent = Conclusion(new BattleConclusion_Knockout());
        popup.Init(battle, WonBy(winner));
        popup.ShowWithoutPostBar();
    }
}
