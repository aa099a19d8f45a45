/*
 * Plays campaign battles that are reached outside the story pages: a finished record sent by the
 * server, the testers' shortcuts, and the arena's story battle with its ways in and around it.
 * Each test starts from a fresh game with a week-old account, alters its data where needed, and
 * then clicks or sends as a player would. Results arrive over the link and through animations, so
 * the tests wait for a state before they read it.
 */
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
        // The server's own data gets the record first and the event follows. The client learns of
        // it through the event, so the wait below shows that the client stored it, and both sides
        // then hold the same.
        game.Server.Change(ann.Key, data => data.campaignDBEntity![record.mission_id] = record);
        game.Server.Run(() => game.Server.Server.Send(ann.Key, new FinishCampaignEvent(GameOPResultCode.Success, record)));
        ann.WaitFor(() => ann.Data.hasCompleteCampaign("Campaign01"), "the record is stored");
    }

    [Fact]
    public void TestersMoveThroughASeriesWithoutBattles()
    {
        ann.Do(static () => StoryModeCharPagePopup.Open(0));
        var page = ann.WaitFor<StoryModeCharPagePopup>();

        // The page opens at stage 4: passing moves it to 5, and taking back returns it to 4, so
        // the two shortcuts undo each other.
        ann.Do(page.Test_PassCurrentStage);
        ann.WaitFor(() => page.GetCurrentStage()!.charStage.stageNo == 5, "the stage is passed");
        ann.Do(page.Test_BackToPreviousStage);
        ann.WaitFor(() => page.GetCurrentStage()!.charStage.stageNo == 4, "the stage is taken back");
    }

    [Fact]
    public void TheArenasStoryBattleIsFoughtOnceWithAnyDeckByThoseWhoSayYes()
    {
        var id = ann.Read(static () => GameDefinitions.Instance.ARENA2_LADY_VOSTRA_TUTORIAL_BATTLE_ID);
        var fighter = new Fighter(ann);
        // The key of a copy of the first normal deck. The cards are the same, so the key is what
        // later proves that the chosen deck went into battle.
        const int Chosen = 77;
        ann.Change(data =>
        {
            // Without its record the battle counts as not yet fought, which makes the lobby's
            // button offer it under its name.
            data.campaignDBEntity!.Remove(id);
            data.playerDeck![Chosen] = new DeckDBEntity(data.GetFirstDeckByType(EDeckType.Normal)) { Key = Chosen };
        });
        ann.WaitFor(() => ann.Host.Find<StartMatchButtonPanel>().arenaName.Content == "A Visitor at Dusk", "the button names the battle");

        ann.Host.Click("BattleButton");
        var panel = ann.WaitFor<DoubleNewMatchMakingPanel>();
        ann.Host.Click("Start");
        Assert.EndsWith("She comes only once. Are you ready?", ann.WaitFor<TwoButtonPopUpPanel>().showText.Content);
        // Going back answers no. The panel must stay usable, because the deck is changed there
        // before the second Start, which is answered with the right button for yes.
        ann.Host.PressBack();
        ann.Host.Wait(0.5);
        ann.Host.Click("Decks");
        ann.Host.Wait(0.5);
        ann.Host.Click(panel.Object.GetComponentsInChildren<DeckPanelPre>().Single(static deck => deck.deckDB!.Key == Chosen).Object);
        ann.Host.PressBack();
        ann.Host.Wait(0.5);
        ann.Host.Click("Start");
        ann.Host.Click(ann.WaitFor<TwoButtonPopUpPanel>().btnR.Object);
        ann.WaitFor(() => fighter.IsAsked, "the battle asks");
        var battle = fighter.Battle!;
        Assert.Equal(id, battle.campaignController.campaignID);
        Assert.Equal(Chosen, battle.GetSelfPlayerBase()!.info.playerDeck.Key);
        // The battle is given up rather than won. TryGetMainStoryBattle must fail afterwards all
        // the same, since having fought is enough to use up the one chance.
        ann.Do(() => battle.playerInputs[0].handler!.HandleAction(new ConcedePIAction(0, EConcedeAction.WantToConcede)));
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        fighter.LeaveResult();

        Assert.False(ann.Read(() => ann.Data.TryGetMainStoryBattle(out _)));
    }

    [Fact]
    public void TrainingLeavesTheStoryBattleForTheArena()
    {
        // The story battle is made due again, so that training has something it could wrongly
        // start. The type of the controller shows that a local battle began instead.
        ann.Change(static data => data.campaignDBEntity!.Remove(GameDefinitions.Instance.ARENA2_LADY_VOSTRA_TUTORIAL_BATTLE_ID));
        ann.Host.Click("ChallengeButton");
        ann.Host.Wait(0.5);
        ann.Host.Click("ChallengePrefab_Training/Start");
        ann.WaitFor<DoubleNewMatchMakingPanel>();
        ann.Host.Click("Start");
        var fighter = new Fighter(ann);
        ann.WaitFor(() => fighter.Battle != null, "the training begins");
        Assert.IsType<ClientLocalBattleController>(fighter.Battle);
    }

    [Fact]
    public void WithAShortDeckTheBattleButtonLeadsToThePanelWhereAnotherIsChosen()
    {
        ann.Change(static data =>
        {
            // The deck loses an entry and the account has no wins. In that state the button must
            // open the panel with the decks rather than start a battle.
            data.playerDBEntity!.WinCount = 0;
            data.GetFirstDeckByType(EDeckType.Normal).CardsInDeck.Remove(0);
        });

        ann.Host.Click("BattleButton");
        ann.WaitFor<DoubleNewMatchMakingPanel>();
    }
}
