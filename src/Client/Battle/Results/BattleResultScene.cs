/*
 * Previews the result popup of a two-player battle with sample data. BuildScreens shows the
 * victory at once and hands the other cases to Step. Each case goes through Prepare, which removes
 * the former popup and returns an initialised one; the caller then decides whether to show it with
 * or without the post-battle bar.
 */
using static ZarnGame.Client.SampleResults;

namespace ZarnGame.Client;

/// <summary>The end of a battle of two: the post-battle bar and the result, won, lost and drawn.</summary>
public sealed class BattleResultScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        // Kept in a variable because the last step shows it again. The first money reward names a
        // battle gain resource, so its item can show the daily limit with 140 as the first number,
        // while the card from HeroBoost calls for a buff mark.
        var won = Conclusion(
            Ratings((232, 262, 1)), Chest(EAfterBattleChestStatus.WinnerChest_Normal),
            Rewards(
                new()
                {
                    rewardType = FinalRewardType.Money,
                    quantity = 25,
                    intParam = 140,
                    fromBattleGainResourceID = BattleGainResourceExcelManager.LadderWin,
                },
                Money(70, GameDefinitions.Instance.SINGLEREWARD_TAG_FOR_EVENT), new() { rewardType = FinalRewardType.Soul, quantity = 8 },
                new() { rewardType = FinalRewardType.SpecificCard, intParam = 1121, quantity = 2, fromBuffID = "HeroBoost" },
                new() { rewardType = FinalRewardType.SpecificCard, intParam = 241, quantity = 1 }));
        Prepare(winner: 0, won, 1840, 0).ShowWithoutPostBar();
        Step("Lost", () => Prepare(winner: 1, Conclusion(Ratings((212, 191, 2)), Rewards(Money(25))), 0, 960).ShowWithoutPostBar());
        // Winner -1 is no one's seat, which together with equal lives makes the draw.
        Step("Drawn", () => Prepare(winner: -1, Conclusion(Ratings((1040, 1040, 2))), 700, 700).ShowWithoutPostBar());
        Step("No room for the chest", () => Prepare(0, Conclusion(Chest(EAfterBattleChestStatus.WinnerChest_Full)), 20, 0).ShowWithoutPostBar());
        Step("Post-battle bar", () =>
        {
            var popup = Prepare(winner: 0, won, 1840, 0);
            // The heroes never count as finished, so the bar stays.
            popup.postBar.TimeToPerformFinishInRatio = float.MaxValue;
            popup.ShowPostBar(null);
        });
    }

    private BattleResultPopup Prepare(int winner, FinishBattleEvent conclusion, params int[] lives)
    {
        Manager.DeleteUiPanel(typeof(BattleResultPopup));
        var popup = BattleResultPopup.Of(EGameMode.PvP);
        // Set before Init, because a popup's Init may already read it, as the free-for-all one
        // does for its ranks.
        popup.finishBattleEvent = conclusion;
        popup.Init(BattleOf(EGameMode.PvP, lives), WonBy(winner));
        return popup;
    }
}
