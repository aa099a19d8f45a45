/*
 * Shows the end of a tournament match with a line about the player's progress. Init works out that
 * line and keeps it hidden, and ShowReward reveals it if it isn't empty. Leaving goes through the
 * knockout's own way out, except for spectators, who take the base class's.
 */
using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>Closes a match of the tournament. It says how far the player has come, in place of a rating that hasn't changed.</summary>
[ResultOf(EGameMode.KnockoutFairFight)]
public class KnockoutBattleResultPopup : BattleResultPopup
{
    [Part] private SceneObject areaCup = null!;
    [Part] private Text txtCup = null!;

    public override void Init(ClientBattleControllerBase controller, GameOverDA? gameOverDA)
    {
        base.Init(controller, gameOverDA);
        selfInfo.HideRating();
        areaCup.Active = false;
        // Spectators, a missing season and a battle without fight data get an empty text, which
        // later keeps the cup area hidden.
        txtCup.Content = isSpectated || Held is not { } cup || controller.battleSetting.KnockOutFightData is not { tier: var tier } ? ""
            : displayType == EBattleResultForUI.Win ? cup.TextWhenThrough(tier)
            : WhenOut(cup, tier);
    }

    public override void OnClick_BackToMenu()
    {
        if (isSpectated)
        {
            base.OnClick_BackToMenu();
            return;
        }
        Bridge.FinishBattlePreTo();
        Bridge.FinishBattleForKnockout(this);
    }

    protected override void ShowReward(FinishBattleEvent? finish)
    {
        areaCup.Active = txtCup.Content != "";
        base.ShowReward(finish);
    }

    private static string WhenOut(KnockoutForClientData cup, int tier)
    {
        // Both players of each fight are counted, so the loser gets the lowest rank of the tier:
        // two semi-finals give rank 4, four quarter-finals rank 8.
        var (row, rank) = (cup.seasonData!.GetExcel()!, 2 * cup.getAllFightInOneTier(tier).Count);
        var isPaid = LeaderBoardRewardManager.Instance.GetReward(row.LeaderboardID, rank, -1) is { rewardPool.Count: > 0 };
        return TextOf(isPaid ? "Result_OutWithPrize" : "Result_Out", cup.GetTierExcel(tier)!.GetTitle());
    }
}
