/*
 * Checks the screens that follow a battle: the bar, the result with its rolling numbers, rewards,
 * chests, party standings and the solo event. Prepare picks the popup for the game mode, gives it
 * a made-up conclusion and a battle with the given lives, and initialises it. A test then shows it
 * with the bar or without and waits for the OK button, which appears only when the numbers have
 * stopped. What the player reads is gathered by TextsOf and compared as a set.
 */
using Engine;
using static ZarnGame.Client.SampleResults;

namespace ZarnGame;

public sealed class BattleResultTests : IDisposable
{
    private readonly HeadlessHost host = new(960, 540);

    public BattleResultTests() => LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The bar's text counts up to the next arena: 262 + 38 = 300, 191 + 9 = 200 and 209 + 91 =
    /// 300. At 1040 it shows only the rating. A winner of -1 means a draw, in which the rating may
    /// stay as it is, with a blank for the change, or fall by 3.
    /// </summary>
    [Theory]
    [InlineData(0, 232, 262, "Victory!", "(+30)", "38 to Arena 4")]
    [InlineData(1, 212, 191, "Defeat", "(-21)", "9 to Arena 3")]
    [InlineData(-1, 1040, 1040, "Draw", " ", "1040")]
    [InlineData(-1, 212, 209, "Draw", "(-3)", "91 to Arena 4")]
    public void TheBarLeadsToTheResultWhoseNumbersRollToTheirEnd(int winner, int before, int after, string word, string change, string bar)
    {
        var popup = Prepare(EGameMode.PvP, winner, Conclusion(Ratings((before, after, 1))), 1840, 700);
        popup.ShowPostBar(null);
        host.Wait(1.8);
        // Superset asks only that these texts are among those on the screen, so other labels don't
        // matter. The lives must already be on the bar, before the result comes.
        Assert.Superset(new HashSet<string> { word, "1840", "700" }, TextsOf(popup.postBar));

        host.WaitUntil(() => popup.OKBtn.ActiveInHierarchy, "OK", 600);
        Assert.Superset(new HashSet<string> { word, "Arena\u00A0battle", "1840", $"{after}", change, bar }, TextsOf(popup));
        Assert.Equal(winner == -1, TextsOf(popup).Any(static text => text.StartsWith("Neck")));
        // A change of zero takes the colour of a gain, as in the draw at 1040.
        Assert.Equal(
            after < before ? BattleDisplayUtilities.RESULT_ELO_MINUS : BattleDisplayUtilities.RESULT_ELO_PLUS,
            popup.selfInfo.modifyArenaPointText.GetComponent<Text>()!.Color);
        Assert.False(popup.postBar.IsShow);
    }

    [Fact]
    public void ClicksSkipTheBarAndTheRollingAndRewardsComeOnce()
    {
        // A chest and three rewards go in, one of them an item with an unknown name, yet only two
        // entries are expected under the reward root.
        var won = Conclusion(
            Ratings((290, 320, 1)), Chest(EAfterBattleChestStatus.WinnerChest_Normal),
            Rewards(Money(25), new() { rewardType = FinalRewardType.PlayerItem, stringParam = "unknown" }, new() { rewardType = FinalRewardType.Experience }));
        var popup = Prepare(EGameMode.PvP, 0, won, 1840, 0);
        popup.ShowPostBar(null);
        host.Wait(0.6);
        host.Click(host.At(960, 300));
        host.Wait(1);
        host.PressBack();
        // The result has replaced the bar, but its numbers are still rolling, so OK is hidden and
        // the back press must not have closed the popup.
        Assert.True(popup is { IsOpen: true, resultRoot.Active: true, OKBtn.Active: false });

        host.Click(host.At(960, 300));
        Assert.True(popup.OKBtn.ActiveInHierarchy);
        // OK is there right after the skipping click. The long wait gives rewards time to come a
        // second time, which the count of entries would reveal.
        host.Wait(4);
        Assert.Superset(new HashSet<string> { "1840", "80 to Arena 5", "(+30)", "x25", "x1" }, TextsOf(popup));
        Assert.Equal(2, popup.rewardRoot.ChildCount);

        host.PressBack();
        host.Wait(1);
        Assert.False(popup.IsShow);
    }

    [Fact]
    public void WhoeverClicksTheResultAwayBeginsNoOtherBattle()
    {
        var popup = Prepare(EGameMode.PvP, 0, Conclusion(Ratings((290, 320, 1))), 1840, 0);
        popup.ShowWithoutPostBar();
        var place = host.At(784, 86);
        // Twenty quick clicks at one point skip the rolling. The button for the next game has come
        // up by then, and the run must neither press it nor close the popup.
        host.KeepClicking(place, 20);
        Assert.True(popup is { IsOpen: true, nextGameBtn.ActiveInHierarchy: true });

        // The pause ends the run, so a single click at the same point now closes the result.
        host.Wait(0.5);
        host.Click(place);
        host.Wait(1);
        Assert.False(popup.IsShow);
    }

    [Fact]
    public void ACardThatWasWonIsDrawnAsAHeroOrAsABattleCard()
    {
        const int ToyBomb = 1, Zephine = 1011;
        var popup = Prepare(EGameMode.BattleCampaign, 0, Conclusion(Rewards(Card(ToyBomb), Card(Zephine))), 1840, 0);
        ShowToItsEnd(popup);

        var items = popup.rewardRoot.Object.GetComponentsInChildren<BattleRewardPre_CharCard>();
        // Each pair tells whether the view for battle cards and the view for heroes is active.
        // Exactly one of them must be, first for the bomb and then for the hero.
        Assert.Equal([(true, false), (false, true)], items.Select(static item => (item.generalCard.Object.Active, item.generalCharCard.Object.Active)));

        static SingleFinalRewardData Card(int id) => new() { rewardType = FinalRewardType.SpecificCard, intParam = id, quantity = 10 };
    }

    /// <summary>The lobby is still to put the chests that were won into their slots, unless the player has been loaded again meanwhile.</summary>
    [Theory]
    [InlineData(3, 0, false)]
    [InlineData(1, 2, false)]
    [InlineData(2, 2, true)]
    [InlineData(3, 1, true)]
    public void WhoeverPlaysAgainLearnsThatTheirChestSlotsAreFull(int owned, int won, bool isFull)
    {
        var chests = Chest(EAfterBattleChestStatus.WinnerChest_Normal);
        ClientDataController.Instance.fromServerData.playerData.playerChest = new(Enumerable.Range(1, owned).ToDictionary(id => id, _ => chests.chestList[0]));
        // Chests won but not yet put into slots count with those owned. The hint comes at four: 3
        // + 0 and 1 + 2 leave a slot free, while 2 + 2 and 3 + 1 don't.
        PendingBattleGains.Instance.FadeInChests.AddRange(Enumerable.Repeat(chests.chestList[0], won));
        var popup = Prepare(EGameMode.PvP, 0, Conclusion(chests), 1840, 0);
        ShowToItsEnd(popup);
        Assert.Equal(isFull, popup.chestsFullHint.Active);
    }

    [Fact]
    public void NothingOfARatedBattleShowsInTheNextUnratedOne()
    {
        // A rated win with money comes first, so that there are a rating change and a reward which
        // could be left behind on the next screen.
        var popup = Prepare(EGameMode.PvP, 0, Conclusion(Ratings((10, 40, 1)), Rewards(Money(25))), 1840, 0);
        ShowToItsEnd(popup);
        OverlapUIManager.Instance.ClosePopupDirectly<BattleResultPopup>();
        host.Wait(1);

        ShowToItsEnd(Prepare(EGameMode.PvPFreindFight, 1, Conclusion(Chest(EAfterBattleChestStatus.LoserOrTieNoChest)), 0, 5));
        Assert.DoesNotContain("(+30)", TextsOf(popup));
        Assert.Equal((0, false), (popup.rewardRoot.ChildCount, popup.nextGameBtn.Active));
    }

    [Fact]
    public void WhoLosesATrainingAgainstSeveralReadsWhoHasWon()
    {
        // Only the player with index 2 has life left, and the same index is named as the winner.
        // The name is read from the battle, so it needn't be known here.
        var battle = BattleOf(EGameMode.MultiPlayerTest, 0, 0, 1840, 0);
        var popup = BattleResultPopup.Of(EGameMode.MultiPlayerTest);
        popup.Init(battle, WonBy(2));
        Assert.Equal($"{battle.dataModel.players[2].info.playerAccountName} wins!", popup.rewardInfoText.Content);
    }

    [Fact]
    public void ANewArenaIsCelebratedOnTheWayOut()
    {
        // From 190 to 220 the rating passes 200, where Arena 3 begins, so there is something to
        // celebrate.
        var ratings = Ratings((190, 220, 1));
        ratings.conclusionParams.Add(EBattleConclusionParam.ELO_Normal);
        var popup = Prepare(EGameMode.PvP, 0, Conclusion(ratings), 1840, 0);
        ShowToItsEnd(popup);
        host.Click("Buttons/OK");
        // Elsewhere the popup is gone a second after it is dismissed. Here it must still be open
        // shortly after OK, because the celebration comes in between.
        host.Wait(0.8);
        Assert.True(popup.IsOpen);
    }

    /// <summary>
    /// Ranks are given by player index. In the first case index 2 is first; Alexandra and Tilda
    /// share rank 2, and Alexandra with 640 life stands before Tilda with none. In the second, the
    /// two players with rank -1 come before rank 4, again with more life first, and without a rank
    /// 1 there is no champion. With no ranks at all the button must still appear.
    /// </summary>
    [Theory]
    [InlineData(new[] { 2, 4, 1, 2 }, "Mirabel Alexandra Tilda Kenta", true)]
    [InlineData(new[] { 4, -1, -1 }, "Mirabel Kenta Alexandra", false)]
    [InlineData(new int[0], "", false)]
    public void PartyStandingsAreSortedAndAlwaysEndInTheirButton(int[] ranks, string order, bool hasChampion)
    {
        var conclusion = Conclusion(Ratings(ranks.Select(static rank => (100, 110, rank))));
        var popup = Assert.IsType<MultiPlayerBattleResultPopup>(Prepare(EGameMode.MultiPlayer_FFA_Connect, 2, conclusion, 640, 0, 2210, 0));
        popup.ShowWithoutPostBar();
        host.Step(5);
        host.WaitUntil(() => popup.OkButtonMulti.ActiveInHierarchy, "OK", 600);
        // Plates that are not needed stay in the list but are inactive, so they are left out
        // before the names are compared.
        var plates = popup.onePlayerPanels.FindAll(static plate => plate.Object.Active);
        Assert.Equal(order, string.Join(' ', plates.Select(static plate => plate.txtName.Content)));
        Assert.Equal(hasChampion, popup.characterPopulatePlace.ChildCount == 1);
        // The player's own background must be on Alexandra's plate and on no other, wherever the
        // sorting has put it.
        Assert.All(plates, static plate => Assert.Equal(plate.txtName.Content == "Alexandra", plate.imgBG.Sprite == plate.sprYourBG));
        if (hasChampion) Assert.Equal("2210", plates[0].txtGold.Content);
        host.PressBack();
        host.Wait(1);
        Assert.False(popup.IsShow);
    }

    [Fact]
    public void APartysMedalStandsOnlyBesideAChange()
    {
        var ratings = Conclusion(Ratings((100, 90, 2), (100, 100, 3), (100, 110, 1)));
        var popup = (MultiPlayerBattleResultPopup)Prepare(EGameMode.MultiPlayer_FFA_Connect, 2, ratings, 1, 0, 5);
        // The plates follow the ranks and not the order of the input: first the one with 110, then
        // the one with 90, then the one still at 100. Only the last has no change, so only its
        // medal is hidden.
        Assert.Equal([true, true, false], popup.onePlayerPanels.Take(3).Select(static plate => plate.areaChange.Active));
    }

    /// <summary>
    /// A best of -1 means that there was no earlier fight, so the present score is shown as the
    /// best. It is a record at 350 but not at 0, and 350 against an earlier 900 is none either.
    /// </summary>
    [Theory]
    [InlineData(350, -1, "350", true)]
    [InlineData(350, 900, "900", false)]
    [InlineData(0, -1, "0", false)]
    public void TheSoloEventComparesTheFightWithTheBest(int score, int best, string shownBest, bool isRecord)
    {
        UpdateSingleBattleData fight = new() { singleFight = new() { score = score }, pastBestFight = best < 0 ? null : new() { score = best } };
        var conclusion = Conclusion(new BattleConclusion_SingleBattle { updateSingleBattleData = fight });
        var popup = Assert.IsType<SingleModeBattleResultPopup>(Prepare(EGameMode.PvAISpecialSingleMode, 1, conclusion, 0, 900));
        popup.ShowPostBar(null);
        host.Wait(6);
        Assert.Superset(new HashSet<string> { $"{score}", shownBest }, TextsOf(popup));
        Assert.Equal(isRecord, popup.newRecordText.ActiveInHierarchy);
    }

    /// <summary>
    /// New steps begin after the last one reached and end at the last that exists. From 0 to 7 with
    /// three steps gives 1 and 2, since indices from 3 on have no step; from -1 to -1 gives none.
    /// </summary>
    [Theory]
    [InlineData(-1, -1, new int[0])]
    [InlineData(-1, 0, new[] { 0 })]
    [InlineData(0, 7, new[] { 1, 2 })]
    public void TheSoloEventShowsOnlyNewlyReachedSteps(int before, int now, int[] steps) =>
        Assert.Equal(steps, SingleModeBattleResultPopup.NewSteps(new() { pastRewardIndex = before, maxRewardIndex = now }, stepCount: 3));

    /// <summary>
    /// The conclusion is assigned before Init runs. The lives belong to the players in the order of
    /// their index, and a winner of -1 stands for a draw.
    /// </summary>
    private static BattleResultPopup Prepare(EGameMode mode, int winner, FinishBattleEvent conclusion, params int[] lives)
    {
        var popup = BattleResultPopup.Of(mode);
        popup.finishBattleEvent = conclusion;
        popup.Init(BattleOf(mode, lives), WonBy(winner));
        return popup;
    }

    private void ShowToItsEnd(BattleResultPopup popup)
    {
        popup.ShowWithoutPostBar();
        host.WaitUntil(() => popup.OKBtn.ActiveInHierarchy, "OK", 600);
    }

    /// <summary>
    /// A set ignores order and repetition, so a text that stands in two places counts once.
    /// </summary>
    private static HashSet<string> TextsOf(Component screen) => [.. screen.Object.GetComponentsInChildren<Text>().Select(static text => text.Content)];
}
