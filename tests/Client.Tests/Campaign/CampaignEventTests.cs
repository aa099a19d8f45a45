using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class CampaignEventTests : IDisposable
{
    private readonly TestGame game = new(configure: static options => options with { ForDevelopers = true });
    private readonly TestPlayer ann;

    public CampaignEventTests() => ann = game.Launch(AccountStage.WeekOld);

    public void Dispose() => game.Dispose();

    [Fact]
    public void ARecordOutsideTheTutorialIsStoredAtOnce()
    {
        PlayerCampaignDBEntity record = new(ann.Key, "Campaign01") { isSuccess = true };
        game.Server.Change(ann.Key, data => data.campaignDBEntity![record.mission_id] = record);
        game.Server.Run(() => game.Server.Server.Send(ann.Key, new FinishCampaignEvent(GameOPResultCode.Success, record)));
        ann.WaitFor(() => ann.Data.hasCompleteCampaign("Campaign01"), "the record is stored");
    }

    [Fact]
    public void TestersMoveThroughASeriesWithoutBattles()
    {
        ann.Do(static () => StoryModeCharPagePopup.Open(0));
        var page = ann.WaitFor<StoryModeCharPagePopup>();

        ann.Do(page.Test_PassCurrentStage);
        ann.WaitFor(() => page.GetCurrentStage()!.charStage.stageNo == 5, "the stage is passed");
        ann.Do(page.Test_BackToPreviousStage);
        ann.WaitFor(() => page.GetCurrentStage()!.charStage.stageNo == 4, "the stage is taken back");
    }

    [Fact]
    public void TheBattleButtonStartsTheArenasStoryBattleWhenItIsDue()
    {
        var id = ann.Read(static () => GameDefinitions.Instance.ARENA2_LADY_VOSTRA_TUTORIAL_BATTLE_ID);
        var fighter = new Fighter(ann);
        const int Chosen = 77;
        ann.Change(data =>
        {
            data.campaignDBEntity!.Remove(id);
            var first = data.GetFirstDeckByType(EDeckType.Normal);
            data.playerDeck![Chosen] = new DeckDBEntity(first) { Key = Chosen };
            data.playerDBEntity!.LastUsedDeckID = Chosen;
            first.CardsInDeck = [];
        });
        ann.WaitFor(() => ann.Host.Find<StartMatchButtonPanel>().arenaName.Content == "A Visitor at Dusk", "the button names the battle");

        ann.Host.Click("BattleButton");
        ann.WaitFor(() => fighter.IsAsked, "the battle asks");
        var battle = fighter.Battle!;
        Assert.Equal(id, battle.campaignController.campaignID);
        Assert.Equal(Chosen, battle.GetSelfPlayerBase()!.info.playerDeck.Key);
        ann.Do(() => battle.playerInputs[0].handler!.HandleAction(new ConcedePIAction(0, EConcedeAction.WantToConcede)));
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        fighter.LeaveResult();

        Assert.False(ann.Read(() => ann.Data.TryGetMainStoryBattle(out _)));
    }

    [Fact]
    public void WithAShortDeckTheBattleButtonLeadsToThePanelWhereAnotherIsChosen()
    {
        var id = ann.Read(static () => GameDefinitions.Instance.ARENA2_LADY_VOSTRA_TUTORIAL_BATTLE_ID);
        ann.Change(data =>
        {
            data.campaignDBEntity!.Remove(id);
            data.GetFirstDeckByType(EDeckType.Normal).CardsInDeck.Remove(0);
        });

        ann.Host.Click("BattleButton");
        ann.WaitFor<DoubleNewMatchMakingPanel>();
    }
}
