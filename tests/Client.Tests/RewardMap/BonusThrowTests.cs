/*
 * Plays the bonus throw that follows the opening of a chest, from the chest's summary to the
 * lobby. The constructor logs in, puts the hero on step 39, opens a chest for diamonds and skips
 * to the summary, where the Bonus and Collect buttons are. The tests compare what the client shows
 * with what the server has stored, also after a lost answer, and check that the client can send
 * commands again at the end.
 */
using Engine;

namespace ZarnGame;

public sealed class BonusThrowTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestPlayer ann;

    public BonusThrowTests()
    {
        ann = game.LogIn(AccountStage.WeekOld);
        // Near the end of the second round, so that the walk passes the start.
        ann.Change(static data => data.playerDBEntity!.rewardMapTotalStep = 39);
        // The lobby has to lie below the chest, since collecting leads back to it.
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.Do(() => ConnectionController.Instance.SendOpenChestByDiamondRequest(ann.Data.playerChest!.Keys.Max()));
        Host.WaitUntilQuiet();
        // Skipping the reveal leads to the summary, from which most tests start.
        Click("Skip");
    }

    private HeadlessHost Host => ann.Host;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheHeroStopsOnTheSlotThatWasPaidAndTheChestIsCollectedAfterwards()
    {
        Host.Click("Bonus");
        ann.WaitFor(() => Host.IsShown("MapSlot_1_0") && Host.World.FindComponent<BattleCharacter>() != null, "the hero");
        // The slot stands in the world, so its place is turned into a point on the screen. Holding
        // the pointer there for 0.6 seconds brings up the slot's description.
        Host.Press(ann.Read(() => ScreenPoints.FromWorld(Host.Find("MapSlot_1_0").Transform.Position, Camera.Main!)));
        Host.Wait(0.6);
        Host.FindText("Stop here for 1000 coins.");
        Host.Release();
        ann.WaitFor(() => Host.IsShown("OK"), "the reward");

        var battle = ann.Read(static () => (RewardMapBattleController)ClientBattleControllerBase.Instance!);
        var slot = (MapSlotEffect_RewardMapBase)battle.runtimeModel.players[0].currentSlot!.SlotEffect!;
        var reward = Assert.Single(battle.finalReward!.rewards);
        // The reward was decided by the server and the slot was reached by the client's walk, so
        // this shows that the two agree.
        Assert.Equal((slot.rewardType, slot.quantity), (reward.rewardType, reward.quantity));
        // From step 39, the first step leads to x 0 in row 5. A move of 4 therefore ends at x 3,
        // which is the move less one.
        Assert.Equal((battle.thisTimeMove - 1, 5), (battle.runtimeModel.players[0].currentSlot!.x, battle.runtimeModel.players[0].currentSlot!.y));

        Click("OK");
        // The throw can be made once for a chest, so its button has to be gone from the summary.
        Assert.False(Host.IsShown("Bonus"));
        Click("Collect");
        ann.WaitFor(static () => OverlapUIManager.Instance.GetTopUIType() == typeof(MainPanel), "the lobby");
        // A command left waiting would block those after it, so the queue must be free again.
        Assert.True(ann.Read(static () => ConnectionController.Instance.commandCanRunImmediately));

        // After a restart the data comes from what was saved, so this proves that the steps and
        // the collected chest were stored.
        game.Restart();
        Assert.Equal((39 + battle.thisTimeMove, null), (ann.Data.playerDBEntity!.rewardMapTotalStep, ann.Data.ChestBeingOpened));
    }

    [Fact]
    public void AWonCardCountsTogetherWithItsCopiesInTheChest()
    {
        // Objects without the component give null, which the pattern passes over, as it does
        // rewards that aren't cards.
        var onSummary = Host.World.AllObjects().Select(static thing => thing.GetComponent<GetReward_FinalSingle_Pre>())
            .First(static reward => reward is { face.cardData: not null })!;
        var cardId = onSummary.face.Reward.intParam;
        // The chest isn't collected yet, so its copies are missing from the account and must be
        // added: 10 owned and 5 in the chest show as 15.
        var pieces = ann.Data.playerCard![cardId].CardPiece + onSummary.face.Reward.quantity;
        Assert.StartsWith($"{pieces}/", onSummary.progressBar.pieceText.Content);

        Host.Click("Bonus");
        ann.WaitFor(() => Host.IsShown("OK"), "the reward");
        // The account gets the three copies first, as if the game had paid them; OnStepReward then
        // shows them. The sum grows from 15 to 18, not to 21.
        ann.Change(data => data.playerCard![cardId].CardPiece += 3);
        ann.Do(() => RewardMapInputPanel.Instance.OnStepReward(
            new() { rewards = [new() { rewardType = FinalRewardType.SpecificCard, intParam = cardId, quantity = 3 }] }));
        Host.Wait(3);
        Assert.StartsWith($"{pieces + 3}/", Host.Find<RewardMapInputPanel_GainRewardSubPanel>().progressBar.pieceText.Content);
        Click("OK");
        // The summary was drawn before the throw and has to catch up with the new number.
        Assert.StartsWith($"{pieces + 3}/", onSummary.progressBar.pieceText.Content);
    }

    [Fact]
    public void ALostAnswerStillShowsTheThrowAndPaysItOnce()
    {
        var seen = 0;
        // The comparison uses the count before it is raised: the first part passes, the second,
        // which is the answer, is cut, and later ones pass again.
        ann.Links.CutWhen = (_, _) => seen++ == 1;
        var reveal = ann.Read(static () => GetRewardPanel.Instance);
        // Both calls are made in one go, so the second comes before any answer can.
        ann.Do(() =>
        {
            reveal.totalFinalPanel.adPanel.Onclick_WatchAdButton();
            // Must be ignored: the answer to it would arrive during the game.
            reveal.Onclick_FinishOpen();
        });
        // A total above 39 means that the client has learned of the throw after connecting again.
        ann.WaitFor(() => ann.Data.playerDBEntity!.rewardMapTotalStep > 39, "the reconnect");
        ann.WaitFor(() => Host.IsShown("OK"), "the reward");
        // The total is noted before collecting; were the throw repeated, the stored total would
        // differ at the end.
        var steps = ann.Stored.playerDBEntity!.rewardMapTotalStep;

        Click("OK");
        Click("Collect");
        ann.WaitForAnswers();
        Assert.Equal((steps, null), (ann.Stored.playerDBEntity!.rewardMapTotalStep, ann.Stored.ChestBeingOpened));
    }

    [Fact]
    public void TheTestersButtonPlaysFromTheLobbyAndEscapeLeadsBack()
    {
        // The chest from the constructor has to be collected first, as this test starts from the
        // lobby.
        Click("Collect");
        ann.Do(static () => new RewardMapTesterButtons().TesterButtons.Single().Run(""));
        ann.WaitFor(() => Host.IsShown("OK"), "the reward");
        Host.PressBack();
        Host.WaitUntilQuiet();

        Assert.True(ann.Stored.playerChest!.Values.First().HasPlayedRewardMap);
        Assert.Equal((typeof(MainPanel), true),
            ann.Read(static () => (OverlapUIManager.Instance.GetTopUIType(), ConnectionController.Instance.commandCanRunImmediately)));
    }

    private void Click(string name)
    {
        Host.Click(name);
        Host.WaitUntilQuiet();
        // The next button comes up so close to this one that a quicker click would count as the second half of a double click.
        Host.Wait(0.5);
    }
}
