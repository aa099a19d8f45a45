using Engine;

namespace ZarnGame.Client;

/// <summary>For testers: rewrites which tutorial fights are won. It needs a server that was started for developers.</summary>
public class TutorialCheatPopup : UIPopupBase
{
    [NotCopied] public Action? AfterRewrite;

    /// <param name="index">The number of fights that count as won.</param>
    public void OnClick_SendCheat(int index)
    {
        var player = Player;
        if (FirstTutorialProgress.SeriesOf(player.playerDBEntity!) is not { Count: > 0 } series) return;

        var results = series.Select((row, place) => (Id: row.campaignId, IsWon: place < index))
            .Where(fight => fight.IsWon || player.campaignDBEntity?.ContainsKey(fight.Id) == true).ToList();
        new Test_FixCampaignFlagRequestAndResponseHandler(results.ConvertAll(static fight => fight.Id), results.ConvertAll(static fight => fight.IsWon),
            _ => Screens.ClosePopupDirectly<TutorialCheatPopup>(AfterRewrite)).Send();
        new SetPlayerFlagRequestAndResponseHandler(PlayerData.FirstBattle, "true", isClearFlag: index != series.Count).Send();
    }
}
