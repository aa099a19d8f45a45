/*
 * Checks the collection screen: paging, filters, sorting, marks for new cards, arena locks, and
 * the choice of dice and skins. Most tests log a player in, wrap the player in a CollectionUser,
 * click, and compare the tiles shown with the account or the card tables. Where a test alters
 * cards while the screen is open, it calls NotifyChanged after Change so that the screen redraws.
 * The sorting tests at the end skip the screen and pass a small fixed hand of cards to
 * CardDeckController.
 */
using System.Numerics;
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class CollectionTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void PagesWrapFiltersCombineAndTheSortIsRemembered()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        var user = new CollectionUser(ann);
        // Going back from the opening page must land on another page, and one turn of the wheel
        // must return to cards 1 to 8. Together they show that the pages wrap both ways.
        var first = user.Panel.GetNowPage();
        user.Click("PreviousPage");
        Assert.NotEqual(first, user.Panel.GetNowPage());
        ann.Host.TurnWheel(user.PointOf(user.Tiles[0].Object), -1);
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8], user.ShownCards);

        ann.Host.WaitUntilQuiet();
        user.Click("Medal_trap");
        user.Click("Filter");
        user.Click("populateTogglePlace/ice");
        user.Back();
        // The expected cards come straight from the table and need both tags, so filters narrow
        // each other. Both sides are ordered because only the set matters here, and the missing
        // NextPage shows that one page holds it all.
        var iceTraps = ann.Read(static () => BaseCardExcelManager.Instance.GetList().FindAll(static card =>
            card.GetCardArenaType() == EArenaType.Standard && card.cardTags.Contains("ice") && card.cardTags.Contains("trap")));
        Assert.Equal(iceTraps.Select(static card => card.id).Order(), user.ShownCards.Order());
        Assert.False(ann.Host.IsShown("NextPage"));

        user.Click("charTab");
        user.Click("cardTab");
        // Two clicks on Sort arrive at the order by cost. Comparing the costs with their own
        // sorted copy leaves cards of equal cost free to stand either way.
        user.Click("Sort");
        user.Click("Sort");
        var byCost = user.ShownCards;
        var costs = user.Tiles.ConvertAll(tile => tile.myController.cardLevelExcel!.manaCost);
        Assert.Equal(costs.Order(), costs);
        user.Back();
        Assert.True(ann.Host.Find<MainPanel>().IsShow);

        game.Restart();
        // A new screen after the restart must show the same cards in the same order without Sort
        // being clicked again.
        Assert.Equal(byCost, new CollectionUser(ann).ShownCards);
    }

    [Fact]
    public void EachOfSeveralQuickClicksTurnsAPage()
    {
        var user = new CollectionUser(game.LogIn(AccountStage.WeekOld));
        // Clicks through the host without waiting in between. Ten clicks must end on page 10, so
        // one swallowed during a page turn would show.
        for (var click = 0; click < 10; click++) user.Host.Click("NextPage");
        Assert.Equal(10, user.Panel.GetNowPage());
    }

    [Fact]
    public void TheTabBarLeadsToTheCardsWhereverThePlayerHasLeftTheCollection()
    {
        var user = new CollectionUser(game.LogIn(AccountStage.WeekOld));
        // This tab has no card tiles, so finding card 1 later proves that the way through the
        // lobby leads to the cards and not back to this tab.
        user.Click("otherTab");
        Assert.Empty(user.Tiles);
        user.Click("LobbyTab");
        user.Click("CardsTab");
        Assert.Contains(1, user.ShownCards);
    }

    [Fact]
    public void OnlyTheCardsThatWereShownLoseTheirNewMark()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        // Must be read before the screen opens, because showing a card takes its mark away.
        var newBefore = NewCards();
        var user = new CollectionUser(ann, "HeroesTab");

        Assert.Contains(1021, user.ShownCards);
        Assert.Contains(1021, newBefore);
        Assert.True(ann.Host.IsShown("newCardPanel"));
        // Makes sure that some new cards were not shown; otherwise the next check would compare
        // two empty lists. Except keeps the order of its first list, so the sorted lists can be
        // compared directly.
        Assert.NotEmpty(newBefore.Except(user.ShownCards));
        Assert.Equal(newBefore.Except(user.ShownCards), NewCards());

        List<int> NewCards() => [.. ann.Stored.playerCard!.Values.Where(card => card.IsNew).Select(card => card.CardID).Order()];
    }

    [Fact]
    public void AChangeOfCardsRedrawsTheSamePageUnderTheSameFilter()
    {
        var ann = game.LogIn(AccountStage.Veteran);
        var user = new CollectionUser(ann);
        user.Click("Medal_damage");
        user.Click("NextPage");
        var shown = user.ShownCards;
        // One above the present level, so the tile can show it only after a redraw.
        var level = user.Tiles[0].myController.cardInfo.CardLevel + 1;

        ann.Change(data => data.playerCard![shown[0]].CardLevel = level);
        ann.Do(() => ClientDataController.Instance.NotifyChanged(PlayerChange.Cards));
        ann.Host.WaitUntilQuiet();

        Assert.Equal(shown, user.ShownCards);
        Assert.Equal(level, user.Tiles[0].myController.cardLevelExcel!.cardLevel);
    }

    [Fact]
    public void ANewPlayerCanHideMissingCardsButCannotEditYet()
    {
        var ann = game.LogIn();
        var user = new CollectionUser(ann);
        user.Click("showAllToggle");
        user.Click("charTab");
        // Looks at the heroes tab after the toggle was clicked among the cards, so the setting
        // must hold across tabs.
        Assert.All(user.ShownCards, id => Assert.Contains(id, ann.Data.playerCard!.Keys));

        user.Edit(0);
        Assert.Equal(CardDeckPanelState.Normal, user.Panel.panelState);
        Assert.False(ann.Host.IsShown("NewDeck"));
    }

    [Fact]
    public void AClickOpensEvenAMissingCardButAHoldDoesNotChooseAHero()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        var user = new CollectionUser(ann);
        // Wraps to the last page, where the missing cards are; the next line confirms that the
        // first tile is one of them.
        user.Click("PreviousPage");
        Assert.DoesNotContain(user.ShownCards[0], ann.Data.playerCard!.Keys);
        user.Click(user.Tiles[0].Object);
        Assert.True(ann.Host.Find<CardInfoPanel>().IsShow);
        user.Back();

        // While a hero is being chosen for a new deck, holding the tile must open its popup and
        // leave the choice open. Still having a single deck at the end shows that none was
        // created.
        user.Click("NewDeck");
        ann.Host.Hold(user.PointOf(user.Tile(1021).Object), 0.5);
        ann.Host.WaitUntilQuiet();
        Assert.True(ann.Host.Find<CharCardInfoPanel>().IsShow);
        user.Back();
        Assert.Equal(CardDeckPanelState.ChooseChar, user.Panel.panelState);
        user.Back();
        Assert.Single(user.Decks);
    }

    [Fact]
    public void APartyCardIsLockedByThePartysArenaOnly()
    {
        var ann = game.LogIn(AccountStage.Veteran);
        var card = BaseCardExcelManager.Instance.GetList().First(static row =>
            row is { rarityType: CardRarityType.normal_night or CardRarityType.rare_night or CardRarityType.epic_night, requiredArenaLevel: 3 });
        // The player must not own the card for the lock to matter. One rating is set to 0 and the
        // party rating to the minimum of arena 3, then the two are turned round, which shows that
        // only the party rating decides.
        ann.Change(data =>
        {
            data.playerCard!.Remove(card.id);
            data.playerDBEntity!.ELO = 0;
            data.ffaPlayerData!.nowElo = EArenaType.FFA.RowOf(3).minELO;
        });
        var user = new CollectionUser(ann);
        ann.Do(() => user.Panel.ShowPartyCardPage(0));
        ann.Host.WaitUntilQuiet();
        // A tile can be looked up only on the page that shows it, so this pages on until the card
        // appears, ten times at most.
        for (var page = 0; page < 10 && !user.ShownCards.Contains(card.id); page++) user.Click("NextPage");
        Assert.False(IsLocked());

        ann.Change(static data =>
        {
            data.playerDBEntity!.ELO = 900;
            data.ffaPlayerData!.nowElo = 0;
        });
        ann.Do(static () => ClientDataController.Instance.NotifyChanged(PlayerChange.Cards));
        ann.Host.WaitUntilQuiet();
        Assert.True(IsLocked());

        // The number in the text is the required arena by which the card was picked above.
        bool IsLocked() => user.Tile(card.id).Object.GetComponentsInChildren<Text>().Exists(static text => text.Content == "Party arena 3");
    }

    [Fact]
    public void ATermUnderThePointerIsExplained()
    {
        const int piggySpirit = 25;
        var ann = game.LogIn(AccountStage.Veteran);
        ann.Do(() => CardInfoPopups.Open(piggySpirit));
        ann.Host.WaitUntilQuiet();
        var text = ann.WaitFor<CardInfoPanel>().Object.GetComponentInChildren<UICardInfoClickableText>()!.Text!;
        // A grid of points 10 apart, from 0 to 1910 across and 0 to 1070 down the other axis. The
        // query is lazy, so First stops at the first point that lies on a link.
        var places = from y in Enumerable.Range(0, 108) from x in Enumerable.Range(0, 192) select new Vector2(x, y) * 10;
        ann.Host.MoveTo(ann.Read(() => places.First(place => text.LinkAt(place) is not null)));
        ann.Host.Wait(0.5);
        ann.Host.FindText("Cards that you find on the board pile up at the left of your hand, cost no mana, and are played one after the other.");
    }

    [Fact]
    public void OwnedDiceAndWonderSkinsCanBePutInUse()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        // Dice and skin are given before the screen is opened, so no notice of the change is
        // needed.
        ann.Change(data =>
        {
            data.ownedDice!["Jade"] = new PlayerOwnedDiceDBEntity { PlayerKey = ann.Key, diceID = "Jade", IsNew = true };
            data.ownedWonderSkin[EWonderType.MissileBase] = new() { ["MissileBase_CarrotBase"] = new() { wonderSkinID = "MissileBase_CarrotBase" } };
        });
        var user = new CollectionUser(ann);

        user.Click("diceTab");
        // Choosing other dice first makes the click on Jade a real change. That click must also
        // clear the new mark set above.
        user.Click("MidnightDice");
        user.Click("JadeDice");
        Assert.Equal(("Jade", false), (ann.Stored.GetNowActiveDiceModelID(), ann.Stored.ownedDice!["Jade"].IsNew));

        user.Click("wonderTab");
        user.Click("MissileBase/ChangeSkin");
        user.Click("MissileBase_CarrotBase");
        Assert.True(ann.Stored.ownedWonderSkin[EWonderType.MissileBase]["MissileBase_CarrotBase"].IsActive);
        // The default look has no entry of its own here; choosing it shows in the other skin no
        // longer being active.
        user.Click("MissileBase_Default");
        Assert.False(ann.Stored.ownedWonderSkin[EWonderType.MissileBase]["MissileBase_CarrotBase"].IsActive);
    }

    [Fact]
    public void DiceChosenWhileTheLinkIsDownAreMarkedAfterTheReconnect()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        ann.Change(static data => data.ownedDice!["Jade"] = new PlayerOwnedDiceDBEntity { diceID = "Jade" });
        var user = new CollectionUser(ann);
        user.Click("diceTab");
        // Clicked through the host, with the link cut right afterwards and no wait for the screen
        // to settle. IsOffline is set before the cut so that the client stays disconnected until
        // the test allows it back.
        ann.Host.Click("JadeDice");
        ann.Links.IsOffline = true;
        ann.CutLink();
        ann.Host.Wait(1);
        ann.Links.IsOffline = false;
        ann.WaitUntilOnline();

        Assert.Equal("Jade", ann.Stored.GetNowActiveDiceModelID());
        // Single also fails if two dice are marked as active at once.
        Assert.Equal("JadeDice", user.Panel.Object.GetComponentsInChildren<DiceSkinSelector>().Single(static dice => dice.nowActive).Object.Name);
    }

    /// <summary>
    /// Cards 21, 1 and 4 are owned at levels 9, 8 and 3, which gives the order by level; 3, 14 and
    /// 53 tie at 0 and follow in default order. By rarity 1 stays before 3 and 4 before 14 in both
    /// directions, so ties are not reversed. Only the first two places are checked for canUpgrade.
    /// </summary>
    [Theory]
    [InlineData(CardSortingType.Default, new[] { 1, 4, 21, 3, 14, 53 })]
    [InlineData(CardSortingType.Level, new[] { 21, 1, 4, 3, 14, 53 })]
    [InlineData(CardSortingType.RarityUp, new[] { 1, 3, 4, 14, 53, 21 })]
    [InlineData(CardSortingType.RarityDown, new[] { 21, 53, 4, 14, 1, 3 })]
    [InlineData(CardSortingType.ArenaLevel, new[] { 1, 4, 3, 14, 21, 53 })]
    [InlineData(CardSortingType.Pieces, new[] { 1, 4, 21, 3, 14, 53 })]
    [InlineData(CardSortingType.canUpgrade, new[] { 4, 1 })]
    public void SortOrdersFallBackToTheDefaultOrder(CardSortingType sort, int[] first) =>
        Assert.Equal(first, Sort(sort).Take(first.Length).Select(static card => card.cardExcel.id));

    [Fact]
    public void SortedByCostTheCheapestCardsComeFirstAndThoseNotOwnedLast()
    {
        var sorted = Sort(CardSortingType.Cost);
        // The first three are the owned cards. Only their order by cost is checked, not their ids,
        // so the test survives changed costs that keep the rule.
        var costs = sorted.Take(3).Select(static card => card.cardLevelExcel!.manaCost).ToList();
        Assert.Equal(costs.Order(), costs);
        Assert.Equal([3, 14, 53], sorted.Skip(3).Select(static card => card.cardExcel.id));
    }

    /// <summary>
    /// Builds the hand in exactly the reverse of the expected default order, so ties left as they
    /// came in would be noticed. Level 0 with no pieces marks a card that is not owned.
    /// </summary>
    private List<NewCardController> Sort(CardSortingType sort)
    {
        (int Id, int Level, int Pieces)[] cards = [(53, 0, 0), (14, 0, 0), (3, 0, 0), (21, 9, 1), (4, 3, 9), (1, 8, 10)];

        return game.LogIn().Read(() => CardDeckController.GetSortedCard(
            cards.ToDictionary(card => card.Id, card => new NewCardController(new() { CardID = card.Id, CardLevel = card.Level, CardPiece = card.Pieces })),
            sort)).ToList();
    }
}
