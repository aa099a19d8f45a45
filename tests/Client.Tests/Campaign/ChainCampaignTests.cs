/*
 * Wins one altered stage on a real server and client and compares when the two sides book it. The
 * server must have the record at once in every row, while the client may hold it back until the
 * tutorial shows it. The same altered tables go to the server through the options and to the
 * client through its context, and must do so before the battle is requested.
 */
using Morvia.Game.Entity;

namespace ZarnGame;

/// <summary>A story stage is made a fight of the tutorial's chain, in the server's tables and in the client's.</summary>
public sealed class ChainCampaignTests
{
    private const string Id = "Story_0_1";

    /// <summary>
    /// The first account is at tutorial type 4, outside the chain of type 6, and still has its
    /// record held back. In the third row IsLikeNormalBattle lets the client store it at once,
    /// although the account is in the chain.
    /// </summary>
    [Theory]
    [InlineData(4, false, false, false)]
    [InlineData(6, true, false, false)]
    [InlineData(6, false, true, true)]
    public void ARecordIsHeldBackForTheTutorialToShow(int tutorialType, bool isTutorial, bool isLikeNormalBattle, bool isStoredAtOnce)
    {
        var tables = GameContent.Tables
            .With<CampaignMissionChainExcelEntity>(
                new() { tutorialType = 6, campaignId = "First" }, new() { tutorialType = 6, missionOrder = 1, campaignId = Id })
            .With(new CampaignExcelEntity { id = Id, customFightID = Id, IsTutorial = isTutorial, IsLikeNormalBattle = isLikeNormalBattle });
        using var game = new TestGame(configure: options => options with { Tables = tables });
        var ann = game.LogIn();
        var fighter = new Fighter(ann);
        ann.Do(() => GameContext.Current.Tables = tables);
        ann.Change(data => data.playerDBEntity!.tutorialType = tutorialType);

        ann.Do(static () => new StartMatchmakingRequestAndResponseHandler(0, EGameMode.BattleCampaign, [Id]).Send());
        ann.WaitFor(() => fighter.IsAsked, "the battle asks");
        Assert.Equal(!isTutorial, ann.Read(static () => BattleHistoryPopup.Shown is not null));
        game.Server.WinBattleOf(ann.Key);
        // A tutorial fight ends with a Continue button in place of the usual result, so the
        // condition to play towards differs.
        Fighter.PlayUntil(() => isTutorial ? ann.Host.IsShown("Continue") : fighter.SeesResult, fighter);
        ann.Do(static () => BattleBridgeController.Instance.FinishBattlePreTo());
        ann.WaitForAnswers();

        Assert.True(ann.Stored.hasCompleteCampaign(Id));
        Assert.Equal(isStoredAtOnce, ann.Data.hasCompleteCampaign(Id));
        // Takes over the record that was held back, by the lobby's own method for type 4 and by
        // hand for the tutorial. The third row needs nothing, as its record is already in the
        // client's data.
        if (tutorialType == 4) Assert.NotNull(ann.Read(static () => MainPanel.Loaded!.ApplySavedCampaign()));
        else if (isTutorial) ann.Do(() => ann.Data.campaignDBEntity![Id] = ClientDataController.Instance.clientLocalData.finishTutorialStage!);
    }
}
