/*
 * Plays the client through a headless host to check what raising cards, claiming rewards and
 * gaining account levels show and store. A test logs a player in at some account stage, adjusts
 * the account with Change if it needs to, and opens a popup by clicking through CollectionUser or
 * directly through CardInfoPopups or OverlapUIManager. It then compares the texts on screen with
 * the account in Data or Stored. Screens react over time, so a click through the host is followed
 * by a wait before the result is read. xUnit builds a new instance for each test case, so no two
 * cases share a TestGame.
 */
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class CardLevelUpTests : IDisposable
{
    private const int Missile = 2;
    private const int Zephine = 1011;

    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ACardIsRaisedAndItsRewardClaimedByClicksAndBothSurviveARestart()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        var user = new CollectionUser(ann);
        // Read before anything is bought, because the last check rebuilds the final balance from
        // it.
        var coins = ann.Data.playerDBEntity!.AccountMoney;

        user.Click(user.Tile(Missile).Object);
        var popup = ann.Host.Find<CardInfoPanel>();
        // The gain has to be noted before the level is bought, while the popup still previews it.
        // Index 2 picks the same attribute in the popup and in the celebration, which puts the
        // gain in brackets.
        var gain = popup.infoPanel.infoAttributes[2].LevelUpAttributeValueText.Content;
        user.Click("LevelUp");
        var rows = ann.Host.Find<CardLevelUpPanel>().Object.GetComponentsInChildren<SingleAttributeInLevelUpPanel>();
        Assert.Equal($"({gain})", rows[2].LevelUpAttributeValueText.Content);
        var raised = rows[2].valueText.Content;
        // Kept until the popup is closed, to be compared with the progress bar on the card's tile.
        var piecesLeft = ann.Host.Find<CardLevelUpPanel>().progress.bar.pieceText.Content;
        user.Click("Finish");
        Assert.Equal(raised, popup.infoPanel.infoAttributes[2].valueText.Content);

        user.Click("expertTab");
        // ClaimButtons is asked again for each click because a claimed row drops out of the list.
        // Index 0 therefore means a different button the second time.
        user.Click(ClaimButtons(popup)[0]);
        Assert.Equal(2, ClaimButtons(popup).Count);
        user.Click(ClaimButtons(popup)[0]);
        ann.Host.PressBack();
        ann.Host.WaitUntilQuiet();
        Assert.False(popup.IsShow);
        Assert.Equal(2, user.Tile(Missile).myController.cardLevelExcel!.cardLevel);
        Assert.Equal(user.Tile(Missile).Object.GetComponentInChildren<PieceProgressBarPanel>()!.pieceText.Content, piecesLeft);

        // The checks below run after the restart, so they show that level, money and claimed
        // reward were kept and not just displayed.
        game.Restart();
        // The price stands in the row of the level that is reached, so going from 1 to 2 reads row
        // 2.
        var price = CardLevelUpExcelManager.Instance.getDataByRarityLv(CardRarityType.normal, 2)!.requireMoney;
        var reward = game.Server.AmountOf(
            RewardType.money, static () => [CardExpertPointExcelManager.Instance.GetSingleDataByIdAndUseTime(Missile, 25)!.rewardID]);
        // Only the reward at 25 is added to the money, although two buttons were clicked. The
        // other claim must leave the balance alone, or this sum fails.
        Assert.Equal((2, coins - price + reward), (ann.Data.playerCard![Missile].CardLevel, ann.Data.playerDBEntity!.AccountMoney));
        Assert.Equal([(Missile, 25)], ann.Data.receivedCardExpertPointRewardSet!);
    }

    [Fact]
    public void AHeroIsRaisedSeveralLevelsAtOnceAndWearsTheSkinThatThisEarns()
    {
        var ann = game.LogIn(AccountStage.Veteran);
        // Only the copies limit the level.
        ann.Change(static data => data.playerDBEntity!.AccountMoney = data.playerDBEntity.AccountSoul = 100_000);
        var user = new CollectionUser(ann, "HeroesTab");
        user.Click(user.Tile(Zephine).Object);
        var popup = ann.Host.Find<CharCardInfoPanel>();

        ann.Host.Click("QuickLevelUp");
        ann.WaitFor<CardLevelUpPanel>();
        // Back is needed twice: after the first the celebration is still there in state 1, and the
        // second leads back to the popup, where the new level can be read.
        user.Back();
        Assert.Equal(1, ann.Host.Find<CardLevelUpPanel>().popupState);
        user.Back();
        Assert.Equal("7", popup.lvNumber.Content);

        // The look is chosen once before the claim that earns it and once after. Only the second
        // choice is followed by Wear, and the red hint has to last from the claim until then.
        ChooseTheSecondLook();
        user.Click("Rewards");
        user.Click(ClaimButtons(popup)[2]);
        Assert.True(popup.redHintForCharSkin.Active);
        ChooseTheSecondLook();
        user.Click("Wear");
        Assert.False(popup.redHintForCharSkin.Active);
        Assert.Equal("Zephine_Midnight", popup.Object.GetComponentInChildren<HeroFigure>()!.hero);
        Assert.Equal("Zephine_Midnight", ann.Stored.GetNowActiveCharSkinID(Zephine));

        // The list is looked up on each call, since the popup is opened anew by clicking Skins.
        // Index 1 is the second entry.
        void ChooseTheSecondLook()
        {
            user.Click("Skins");
            user.Click(ann.Host.Find<ChangeCharSkinPopup>().Object.GetComponentsInChildren<SingleCharInChangeSkinPopup>()[1].Object);
        }
    }

    [Fact]
    public void ASlowDoubleClickOnWearBuysNoLevels()
    {
        var ann = game.LogIn(AccountStage.Veteran);
        var user = new CollectionUser(ann, "HeroesTab");
        user.Click(user.Tile(Zephine).Object);
        user.Click("Skins");
        // The point is fixed while Wear can still be found. The first click closes the popup, so
        // the second lands on whatever lies beneath the same spot.
        var lowerEdge = HeadlessHost.MiddleOf(ann.Host.Find("Wear")) - ann.Host.At(0, 40);
        ann.Host.KeepClicking(lowerEdge, 2);
        ann.Host.WaitUntilQuiet();
        Assert.False(ann.Host.Find<ChangeCharSkinPopup>().IsOpen);
        // The hero starts at level 1, so any level bought by the stray click would show here.
        Assert.Equal(1, ann.Stored.playerCard![Zephine].CardLevel);
    }

    [Fact]
    public void WhoeverGoesOnClickingBesideAHerosLooksBuysNoLevelsUntilTheyPause()
    {
        var ann = game.LogIn(AccountStage.Veteran);
        var user = new CollectionUser(ann, "HeroesTab");
        user.Click(user.Tile(Zephine).Object);
        // Measured before Skins is clicked, so that the clicks beside the looks fall exactly where
        // the button for buying levels lies underneath.
        var place = HeadlessHost.MiddleOf(ann.Host.Find("QuickLevelUp")) - ann.Host.At(0, 40);
        user.Click("Skins");
        ann.Host.KeepClicking(place, 4);
        ann.Host.WaitUntilQuiet();
        Assert.False(ann.Host.Find<ChangeCharSkinPopup>().IsOpen);
        Assert.Equal(1, ann.Stored.playerCard![Zephine].CardLevel);

        // The same click at the same place works once the pause is over. This also proves that the
        // place really hits the button, without which the check above would mean nothing.
        ann.Host.Wait(PointerSystem.TimeToPause);
        ann.Host.Click(place);
        ann.WaitFor<CardLevelUpPanel>();
    }

    [Fact]
    public void WhoeverClicksTheCelebrationAwayDoesntBuyTheNextLevel()
    {
        var ann = game.LogIn(AccountStage.Veteran);
        var user = new CollectionUser(ann, "HeroesTab");
        user.Click(user.Tile(Zephine).Object);
        // Taken before the celebration covers the button, so that the later clicks aim at it.
        var place = HeadlessHost.MiddleOf(ann.Host.Find("LevelUp"));
        ann.Host.Click(place);
        var celebration = ann.WaitFor<CardLevelUpPanel>();
        user.Back();
        Assert.Equal(1, celebration.popupState);

        // Eight clicks are more than closing the celebration takes, so the rest reach the popup.
        // The level must stay at 2, the one bought on purpose, and not become 3.
        ann.Host.KeepClicking(place, 8, 0.35);
        ann.Host.WaitUntilQuiet();
        Assert.Equal(2, ann.Stored.playerCard![Zephine].CardLevel);
        Assert.False(celebration.IsShow);
    }

    [Fact]
    public void AClaimedChestIsRevealedAndLeadsBackToThePopup()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        var user = new CollectionUser(ann, "HeroesTab");
        // Sets the level that the reward requested below belongs to, without buying seven levels
        // first.
        ann.Change(data => data.playerCard![Zephine].CardLevel = 8);
        int chests = ann.Data.playerChest!.Count, coins = ann.Data.playerDBEntity!.AccountMoney;
        ann.Do(() => CardInfoPopups.Open(Zephine));
        ann.Host.WaitUntilQuiet();

        ann.Do(() => ConnectionController.Instance.SendReceiveUnlockCardRewardRequest(Zephine, 8));
        var reveal = ann.WaitFor<GetRewardPanel>();
        // How many clicks the reveal takes depends on what it contains, so the loop goes on until
        // Collect appears. The limit of 30 keeps a reveal that never ends from hanging the test.
        for (var clicks = 0; !ann.Host.IsShown("Collect") && clicks < 30; clicks++)
        {
            ann.Host.Click(ann.Host.At(60, 540));
            ann.Host.WaitUntilQuiet();
        }
        user.Click("Collect");

        Assert.False(reveal.IsShow);
        Assert.True(ann.Host.Find<CharCardInfoPanel>().IsShow);
        // The chest is opened at once and must not be added to those the player keeps. For the
        // money it is enough that it grew.
        Assert.Equal(chests, ann.Stored.playerChest!.Count);
        Assert.True(ann.Stored.playerDBEntity!.AccountMoney > coins);
    }

    [Fact]
    public void AGreyButtonSaysWhatIsMissingButIsSilentAtTheTopLevel()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        var user = new CollectionUser(ann);
        // Money is gone for all three cards, so the rest decides the answer: card 1 is at the top
        // level, Missile has just 3 pieces, and card 5 keeps the pieces it had.
        ann.Change(data =>
        {
            data.playerCard![1].CardLevel = 15;
            data.playerCard[Missile].CardPiece = 3;
            data.playerDBEntity!.AccountMoney = 0;
        });

        // The top level comes first because Texts reads the whole screen, where a hint left over
        // from Missile would spoil this check.
        ClickLevelUpOf(1);
        Assert.DoesNotContain(Texts(ann), text => text.Contains("Collect more", StringComparison.Ordinal));
        ClickLevelUpOf(Missile);
        Assert.Contains(Texts(ann), text => text.Contains("Collect more", StringComparison.Ordinal));
        ClickLevelUpOf(5);
        Assert.True(ann.Host.Find<TwoButtonPopUpPanel>().IsShow);
        Assert.Equal(1, ann.Stored.playerCard![5].CardLevel);

        void ClickLevelUpOf(int card)
        {
            ann.Do(() => CardInfoPopups.Open(card));
            ann.Host.WaitUntilQuiet();
            ann.Host.Click("LevelUp");
            ann.Host.Wait(0.4);
        }
    }

    [Fact]
    public void EveryCardAndHeroCanBeShownAtItsLowestAndTopLevel()
    {
        var ann = game.LogIn(AccountStage.Veteran);
        // Restricted to cards of the normal functional type, the ones this test expects a popup
        // for.
        var cards = ann.Read(() => BaseCardExcelManager.Instance.GetList().FindAll(card => card.functionalType == ECardFunctionalType.Normal));
        ann.Do(() =>
        {
            foreach (var card in cards)
            {
                var screens = OverlapUIManager.Instance;
                CardInfoPopups.Open(card.id);
                var popup = (CardInfoPopupBase)screens.currentPopup!;
                // The texts are collected after the switch to the top level. Hidden ones are
                // included, so a broken text on a closed tab fails too.
                popup.ShowMaxLvAttr();

                var shown = popup.Object.GetComponentsInChildren<Text>(includeInactive: true).ConvertAll(text => text.Content);
                Assert.Contains(card.cardName, shown);
                Assert.DoesNotContain(shown, text => text.Contains("[ERROR]", StringComparison.Ordinal) || text.Contains("{p", StringComparison.Ordinal));
            }
        });
    }

    /// <summary>
    /// The pieces held do not yet include those gained, so the panel has to add them: 4 and 3 show
    /// 7. With 8 and 5 the hero is completed, and 13 less the 10 used up for that leaves 3.
    /// </summary>
    [Theory]
    [InlineData(4, 3, 7, false)]
    [InlineData(8, 5, 3, true)]
    public void ARevealCompletesAHeroOnlyWithEnoughPieces(int held, int gained, int shown, bool isComplete)
    {
        const int Vyx = 1031;
        var ann = game.LogIn();
        ann.Change(data => data.playerCard![Vyx] = new CardDBEntity { CardID = Vyx, CardLevel = 1, CardPiece = held });
        var closings = 0;
        ann.Do(() => OverlapUIManager.Instance.PopupDirectly<GetSingleCardPanel>()!
            .Init(Vyx, gained, () => closings++, GetSingleCardPanel.ShowBeforeOrAfterDataUpdate.ShowBeforeDataUpdate));
        ann.Host.WaitUntilQuiet();

        var (whole, next) = ann.Read(static () => (
            GameDefinitions.Instance.MIN_PIECE_TO_ACTIVATE_CHAR_CARD,
            CardLevelUpExcelManager.Instance.getDataByRarityLv(CardRarityType.character, 2)!.requireCardPiece));
        // Once the hero is complete the bar counts towards level 2, whose requirement is lowered
        // by the pieces that completing took.
        Assert.Equal($"{shown}/{(isComplete ? next - whole : whole)}", ann.Host.Find<MovableProgressBar>().pieceText.Content);
        Assert.Equal(isComplete, ann.Host.IsShown("canUseTag"));
        ann.Host.Click("OK");
        ann.Host.WaitUntilQuiet();
        // The callback must run exactly once, which a plain flag would not show.
        Assert.Equal(1, closings);
    }

    [Fact]
    public void TheAccountLevelPopupStartsOverForASecondLevelAndClosesOnlyWhenDone()
    {
        var ann = game.LogIn();
        ann.Do(() => OverlapUIManager.Instance.PopupDirectly<PlayerLevelUpPopup>()!.Initial(3));
        // Long enough for the first celebration to have begun, so that the second call meets a
        // popup already in progress.
        ann.Host.Wait(0.7);
        ann.Do(() => OverlapUIManager.Instance.PopupDirectly<PlayerLevelUpPopup>()!.Initial(4));
        ann.Host.PressBack();
        ann.Host.WaitUntilQuiet();

        var popup = ann.Host.Find<PlayerLevelUpPopup>();
        // Just the first row may show its new value. Rows switched on for level 3 and not reset
        // would turn up here.
        Assert.Equal([true, false, false, false, false], popup.allLevelUpOB.Select(row => row.afterText.Object.Active));
        ann.Host.PressBack();
        ann.Host.WaitUntilQuiet();
        Assert.False(popup.IsShow);
    }

    /// <summary>The bar with the level is only borrowed for the flight, and is refreshed meanwhile.</summary>
    [Fact]
    public void ANewAccountLevelIsCelebratedOnceThoughTheBarIsRefreshedDuringTheFlight()
    {
        var ann = game.LogIn();
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.Host.WaitUntilQuiet();
        var levels = PlayerLevelUpExcelManager.Instance;
        var gained = ann.Read(() => levels.GetDataByLv(3)!.requireExp);
        // The account already holds the new level before the reward is announced, so the bar has
        // to work out the rise from the experience gained.
        ann.Change(static data =>
        {
            data.playerDBEntity!.AccountLevel = 3;
            data.playerDBEntity.AccountExp = 0;
        });
        // The first call starts the flight of the reward, and the second, without a reward, is the
        // refresh that comes in between.
        ann.Do(() =>
        {
            var connection = ConnectionController.Instance;
            connection.UpdatePlayerStat(new SingleFinalRewardData { rewardType = FinalRewardType.Experience, quantity = gained });
            connection.UpdatePlayerStat();
        });
        var popup = ann.WaitFor<PlayerLevelUpPopup>();
        ann.Host.WaitUntilQuiet();
        Assert.Equal("3", ann.Host.Find<PortraitAndLevelBar>().playerExp.levelText.Content);

        // One Back must be enough; a celebration shown twice would need another.
        ann.Host.PressBack();
        ann.Host.WaitUntilQuiet();
        Assert.False(popup.IsShow);
    }

    /// <summary>
    /// Keeps the active buttons in the order of the rows, so an index counts the rewards that can
    /// still be claimed and shifts after each claim.
    /// </summary>
    private static List<SceneObject> ClaimButtons(CardInfoPopupBase popup) =>
        [.. popup.Object.GetComponentsInChildren<UnlockItemInCharCardInfoPanel>().Select(row => row.collectButton.Object).Where(button => button.Active)];

    /// <summary>
    /// Select is lazy: the components are gathered inside Read, but their contents are read when
    /// the caller goes through the result.
    /// </summary>
    private static IEnumerable<string> Texts(TestPlayer player) =>
        player.Read(() => OverlapUIManager.Instance.Object.GetComponentsInChildren<Text>()).Select(text => text.Content);
}
