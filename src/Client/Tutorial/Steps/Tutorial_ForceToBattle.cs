using Engine;

namespace ZarnGame.Client;

/// <summary>Starts the mixed tutorial battle as soon as its leaf is shown.</summary>
public class Tutorial_ForceToBattle : Component
{
    /// <summary>Starts a campaign with the player's first deck. If it can't start, the leaf that waits for it is given up.</summary>
    internal static void StartCampaign(string campaignId)
    {
        var runtime = TutorialRuntimeManager.instance!;
        var leaf = runtime.currentLeaf;
        if (Player.playerDeck is not { Count: > 0 } decks)
        {
            runtime.AbandonLeaf("the player has no deck");
            return;
        }
        new StartMatchmakingRequestAndResponseHandler(decks.Keys.First(), EGameMode.BattleCampaign, [campaignId], response =>
        {
            if (!response.Result.IsGeneralSuccsess() && runtime.currentLeaf == leaf) runtime.AbandonLeaf($"{campaignId} was refused: {response.Result}");
        }).Send();
    }

    protected override void OnStarted() => StartCampaign("MixTutorial_NewPellow");
}
