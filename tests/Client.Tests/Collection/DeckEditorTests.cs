/*
 * Tests the deck editor from the player's side: building, reordering, renaming, saving, sharing
 * and leaving decks. Each test gets its own game with a veteran, who starts with two normal decks,
 * and a CollectionUser who does the clicking. What the editor holds is read from the panel, while
 * StoredDecks and the client's Data show what a save has really achieved. Tests click through the
 * host directly where the timing between two actions matters, and through the user where the
 * screen should come to rest first.
 */
using Engine;
using Morvia.Game.EntityData;
using static ZarnGame.CollectionUser;

namespace ZarnGame;

public sealed class DeckEditorTests : IDisposable
{
    private const string Link = "tolvanefight://?func=deck&card=";

    private readonly TestGame game = new();
    private readonly TestPlayer ann;
    private readonly CollectionUser user;

    /// <summary>
    /// The player is assigned inside the argument because the user can only be made from a player
    /// who has logged in.
    /// </summary>
    public DeckEditorTests() => user = new CollectionUser(ann = game.LogIn(AccountStage.Veteran));

    private NewCardDeckPanel Panel => user.Panel;

    /// <summary>
    /// Goes by the server's copy, so a deck that only the client has changed doesn't count as
    /// saved.
    /// </summary>
    private List<DeckDBEntity> StoredDecks => NormalDecks(ann.Stored);

    public void Dispose() => game.Dispose();

    [Fact]
    public void ADeckBuiltByClickAndDragSurvivesARestart()
    {
        user.Click("NewDeck");
        user.Click(user.Tile(1021).Object);
        foreach (var card in (int[])[1, 2, 3, 4, 5, 6]) user.Add(card);
        // Card 1 is in the deck already, so this second click must add nothing; the list below
        // holds it once.
        user.Add(1);
        // The offset decides the side: 15 units above row 0 puts 7 before card 1, and 15 below row
        // 2, which is card 2 by then, puts 8 after it.
        user.Drag(user.Tile(7).Object, user.Row(0), above: 15);
        user.Drag(user.Tile(8).Object, user.Row(2), above: -15);
        Assert.Equal([7, 1, 2, 8, 3, 4, 5, 6], Panel.currentCards);

        // From 7 1 2 8 3 4 5 6, card 1 goes below card 3, then 6 goes to the top, which gives 6 7
        // 2 8 3 1 4 5. Dropping row 1 on a collection tile takes 7 out of the deck, and card 9
        // from the next page then fills the eighth place.
        user.Drag(user.Row(1), user.Row(4), above: -15);
        user.Drag(user.Row(7), user.Row(0), above: 15);
        user.Drag(user.Row(1), user.Tile(1).Object);
        user.Click("NextPage");
        user.Add(9);
        user.Click("inputField/Title");
        ann.Host.Type("<b>Herbs");
        user.Click("Save");
        Assert.Equal(3, user.Decks.Count);
        game.Restart();

        var deck = NormalDecks(ann.Data)[2];
        Assert.Equal(("<b>Herbs", 1021), (deck.DeckName, deck.CharacterCardId));
        Assert.Equal([6, 2, 8, 3, 1, 4, 5, 9], CardsOf(deck));
    }

    [Fact]
    public void ANewDeckCanBeTakenIntoBattleAtOnce()
    {
        int[] cards = [1, 2, 3, 4, 5, 6, 7, 8];
        user.Click("NewDeck");
        user.Click(user.Tile(1021).Object);
        foreach (var card in cards) user.Add(card);
        user.Click("Save");
        user.Back();

        user.Click("StartMatchButtonPanel");
        var matchPanel = ann.WaitFor<DoubleNewMatchMakingPanel>();
        user.Click("Decks");
        // The deck saved last stands at the end of the list, so this picks the new one.
        user.Click(matchPanel.Object.GetComponentsInChildren<DeckPanelPre>()[^1].Object);
        user.Back();
        ann.Host.Click("Start");
        var fighter = new Fighter(ann);
        Fighter.PlayUntil(() => fighter.Turn > 0, fighter);

        var deck = fighter.Battle!.battleSetting.playerInfoList.Single(seat => seat.playerAccountId == ann.Key).playerDeck;
        Assert.Equal(1021, deck.CharacterCardId);
        Assert.Equal(cards, CardsOf(deck));
    }

    [Fact]
    public void ARightClickExplainsTheCardsBesideTheDeckAndInIt()
    {
        user.Edit(1);
        // The same card info has to open from a collection tile and from a row of the deck, so
        // both are tried in turn.
        foreach (var card in (SceneObject[])[user.Tile(Panel.currentCards[0]).Object, user.Row(1)])
        {
            ann.Run(() => ann.Host.RightClick(HeadlessHost.MiddleOf(card)));
            ann.WaitFor<CardInfoPanel>();
            ann.Run(ann.Host.PressBack);
            ann.Host.Wait(0.5);
        }
    }

    [Fact]
    public void APartyDeckIsEditedWithoutTouchingTheOthers()
    {
        var normalDecks = StoredDecks.ConvertAll(CardsOf);
        user.Click("partyTab");
        user.Edit(0);
        var before = Panel.currentCards;
        // The spare must be owned and not yet in the deck, or the editor would have reason to
        // refuse it.
        var spare = user.ShownCards.First(card => !before.Contains(card) && ann.Data.playerCard!.ContainsKey(card));
        user.Remove(0);
        user.Add(spare);
        user.Click("Save");
        game.Restart();

        Assert.Equal([.. before[1..], spare], CardsOf(Assert.Single(ann.Data.GetDecksByType(EDeckType.Night).Values)));
        Assert.Equal(normalDecks, StoredDecks.ConvertAll(CardsOf));
    }

    [Fact]
    public void ADeckOfTheWrongLengthAsksBeforeLeaving()
    {
        var before = CardsOf(StoredDecks[1]);
        user.Edit(1);
        // One card too many can't be saved, so the left button is dead and only the middle one
        // leads out, leaving the stored deck as it was.
        user.Add(1);
        user.Back();
        Assert.False(ann.Host.Find<ThreeButtonPopUpPanel>().btnL.interactable);
        user.Click("btnM");
        Assert.Equal(before, CardsOf(StoredDecks[1]));

        user.Edit(1);
        // Two presses on a row take its card out. The deck is then one card short, which the left
        // button does save, but the deck is marked as invalid.
        ann.Host.Click(user.Row(0));
        user.Click(user.Row(0));
        user.Back();
        user.Click("btnL");
        Assert.Equal(before[1..], CardsOf(StoredDecks[1]));
        Assert.True(ann.Host.IsShown("invalidImage"));
    }

    [Fact]
    public void QuickClicksOnOnePlaceRemoveOneCardAfterAnother()
    {
        user.Edit(1);
        var before = Panel.currentCards;
        // The point is measured once and kept. After each removal the next row moves up under it,
        // so three clicks at row 1 remove the cards at 1, 2 and 3 and leave 0 and those from 4 on.
        var place = HeadlessHost.MiddleOf(user.Row(1).Find("fade/Remove")!);
        for (var click = 0; click < 3; click++) ann.Host.Click(place);
        Assert.Equal([before[0], .. before[4..]], Panel.currentCards);

        // Two presses on a card's row remove it; the third is the first one on the next card.
        for (var click = 0; click < 3; click++) ann.Host.Click(user.Row(0));
        Assert.Equal(before[4..], Panel.currentCards);
    }

    /// <summary>"New deck" comes where "Save" was, and "Back" stays, but leads on to the lobby.</summary>
    [Theory]
    [InlineData("Save", 0.1)]
    [InlineData("Save", 0.4)]
    [InlineData("Back", 0.1)]
    [InlineData("Back", 0.4)]
    public void ADoubleClickOnTheWayOutOfADeckOnlyLeavesTheDeck(string way, double seconds)
    {
        user.Edit(1);
        // The position is taken before the first click, so the second one lands on whatever has
        // come to that place in the meantime.
        ann.Host.KeepClicking(HeadlessHost.MiddleOf(ann.Host.Find(way)), 2, seconds);
        ann.Host.WaitUntilQuiet();
        Assert.True(Panel.IsOpen);
        Assert.Equal(CardDeckPanelState.Normal, Panel.panelState);
    }

    [Fact]
    public void EscapeTwiceAtOnceOnlyLeavesTheDeck()
    {
        user.Edit(1);
        ann.Host.PressBack();
        // The second press follows after a tenth of a second, while the first may still be taking
        // effect, and must not close the collection as well.
        ann.Host.Wait(0.1);
        user.Back();
        Assert.True(Panel is { IsOpen: true, panelState: CardDeckPanelState.Normal });
    }

    [Fact]
    public void ADeckThatThePlayerCallsFirstIsShownAsFirst()
    {
        user.Edit(1);
        ann.Do(() => Panel.DeckNameText.inputField.ShowInputField());
        // The old name is emptied first so that the typed text alone makes up the new one.
        ann.Host.Find<DeckTitlePanel>().Object.GetComponentInChildren<InputField>()!.Value = "";
        ann.Host.Type("First");
        user.Click("Save");
        Assert.Equal("First", DeckNames.Shown(StoredDecks[1].DeckName).Trim());
    }

    [Fact]
    public void DuplicatesAreSavedSeparatelyAndTheLastDeckCannotBeDeleted()
    {
        user.Edit(1);
        user.Choose("Duplicate");
        user.Back();
        Assert.Equal(["First", "Traps", "Traps-Copy"], StoredDecks.Select(deck => deck.DeckName));

        // Deleting from the end keeps the lower indexes valid. The last round, at index 0, is
        // refused, which leaves one deck and the editor still open.
        for (var i = 2; i >= 0; i--)
        {
            user.Edit(i);
            user.Choose("Delete");
        }
        Assert.Equal("First", Assert.Single(StoredDecks).DeckName);
        Assert.Equal(CardDeckPanelState.EditDeck, Panel.panelState);
    }

    [Fact]
    public void AnotherScreenSavesACompleteDeckAndKeepsAnIncompleteOneForLater()
    {
        var before = CardsOf(StoredDecks[1]);
        user.Edit(1);
        user.Remove(0);
        // With a card missing, the stored deck stays as it was and the editor waits with the
        // unfinished one. Once card 1 fills the gap, the same detour saves the deck and closes the
        // editor.
        VisitTheLobby();
        Assert.Equal(before, CardsOf(StoredDecks[1]));
        Assert.Equal(CardDeckPanelState.EditDeck, Panel.panelState);

        user.Add(1);
        VisitTheLobby();
        Assert.Equal([.. before[1..], 1], CardsOf(StoredDecks[1]));
        Assert.Equal(CardDeckPanelState.Normal, Panel.panelState);

        void VisitTheLobby()
        {
            ann.Do(() => OverlapUIManager.Instance.ShowPanel<MainPanel>());
            ann.Host.WaitUntilQuiet();
            user.Click("CardsTab");
        }
    }

    [Theory]
    [InlineData(true, Relay.PartKind.Request)]
    [InlineData(true, Relay.PartKind.Response)]
    [InlineData(false, Relay.PartKind.Request)]
    public void ADeckIsSavedExactlyOnceWhenTheLinkBreaksDuringTheSave(bool isNew, Relay.PartKind lostPart)
    {
        user.Edit(1);
        if (isNew) user.Choose("Duplicate");
        user.Remove(0);
        user.Add(1);
        var isCut = false;
        // Gives true for the first part of the wanted kind and false ever after, so the link
        // breaks once and the repeated save can get through.
        ann.Links.CutWhen = (kind, _) => !isCut && (isCut = kind == lostPart);
        ann.Host.Click("Save");
        ann.Host.WaitUntil(() => isCut, "the cut");
        ann.WaitUntilOnline();
        ann.Host.WaitUntilQuiet();

        // A save sent again after a lost answer must not leave a second copy: a duplicate makes
        // three decks out of two, and an edited deck leaves the count at two.
        Assert.Equal(isNew ? 3 : 2, StoredDecks.Count);
        Assert.Equal(1, CardsOf(StoredDecks[^1])[^1]);
        Assert.Equal(StoredDecks.Select(deck => deck.Key), user.Decks.Select(tile => tile.deckDB!.Key));
    }

    [Fact]
    public void ARefusedSaveCanStillBeLeft()
    {
        user.Edit(1);
        var card = Panel.currentCards[0];
        // The card is taken away while the editor holds it, so the server's rules turn the save
        // down on the way out.
        ann.Change(data => data.playerCard!.Remove(card));
        user.Back();
        Assert.Equal(ann.Read(() => GameOPResultCode.IDontHaveThatCardError.getDisplayString()), ann.Host.Find<ThreeButtonPopUpPanel>().showText.Content);
        user.Click("btnM");
        Assert.Equal(CardDeckPanelState.Normal, Panel.panelState);
    }

    [Fact]
    public void ASharedDeckOpensInAnotherPlayersEditor()
    {
        user.Edit(1);
        var link = ann.Read(() => UrlBuildAndParse.GenerateShareDeckURL(Panel.currentCardForSubPanel));
        var ben = new CollectionUser(game.LogIn(AccountStage.WeekOld));
        // The line break at the end stands for what copying often brings along; the link has to be
        // read in spite of it.
        ben.Player.Device.Clipboard = link + "\n";
        ben.Click("PasteLink");
        ben.Click("Save");

        var (original, copy) = (StoredDecks[1], NormalDecks(ben.Player.Stored)[1]);
        Assert.Equal(original.CharacterCardId, copy.CharacterCardId);
        Assert.Equal(CardsOf(original), CardsOf(copy));
    }

    [Fact]
    public void AFriendsInvitationIsPastedWhereADeckIs()
    {
        ann.Device.Clipboard = UrlBuildAndParse.GenerateInvitationCodeURL("1", "AB2C", "Come and play");
        user.Click("PasteLink");
        Assert.Equal("AB2C", ann.WaitFor<FriendEnterInvitationCodePopup>().Object.GetComponentInChildren<InputField>()!.Value);
    }

    [Fact]
    public void NewPlayersPasteInvitationsAndHearWhyTheyCantCopyDecksYet()
    {
        var ben = new CollectionUser(game.LogIn());
        ann.Do(static () => OverlapUIManager.Instance.PopupDirectly<InvitationCodeEventInfoPopup>());
        ann.WaitFor<InvitationCodeEventInfoPopup>();
        user.Click("Link");
        ben.Player.Device.Clipboard = ann.Device.Clipboard;
        ben.Click("PasteLink");
        ben.Player.WaitFor<FriendEnterInvitationCodePopup>();
        ben.Back();

        var link = Link + "1011-1_1-1_m=";
        ben.Player.Device.Clipboard = link;
        ben.Click("PasteLink");
        ExpectReason();
        ben.Player.Do(() => NewCardDeckPanel.OfferCopy("Copy it?", link));
        ExpectReason();
        ben.Player.Do(() =>
        {
            OskraDeeplinks.Instance.onDeeplink(link);
            OskraDeeplinks.Instance.ExecuteDeepLinkFunction();
        });
        ExpectReason();

        void ExpectReason()
        {
            // Closing the popup at the end matters, as the next call would otherwise find the old
            // one and pass without a new refusal.
            Assert.Equal(ben.Player.Read(static () => DeckPanelPre.LockReason), ben.Player.WaitFor<OneButtonPopUpPanel>().showText.Content);
            ben.Back();
        }
    }

    [Fact]
    public void ACraftedLinkGivesOnlyWhatTheRulesAllow()
    {
        ann.Change(data =>
        {
            data.playerCard!.Remove(1021);
            data.playerCard!.Remove(3);
        });
        // The panel has to take in the changed collection before it judges the link.
        ann.Do(Panel.UpdateCardInfo);

        // An unowned hero and card, 500 copies, a second legendary, a skill, an unknown id.
        ann.Do(() => Panel.CreateDeckFromCopy(Link + "1021-9_3-1_" + string.Concat(Enumerable.Repeat("1-1_", 500)) + "21-9_39-9_1011001-1_987654-1_2-1_m="));
        // Card 1 survives once out of 500 entries, 21 once though nine are asked for, and 39 gives
        // way to 21. Card 2, behind the bad entries, still gets in, and hero 1011 stands in for
        // the missing 1021.
        Assert.Equal([1, 21, 2], Panel.currentCards);
        Assert.Equal(1011, Panel.DeckNameText.CharID);

        ann.Do(Panel.CancelEdit);
        ann.Do(() => Panel.CreateDeckFromCopy(Link + "m="));
        Assert.Equal(CardDeckPanelState.Normal, Panel.panelState);
        Assert.True(ann.Host.Find<OneButtonPopUpPanel>().IsShow);
    }

    [Fact]
    public void AFullListTakesNoFurtherDeck()
    {
        ann.Do(() =>
        {
            // Key -1 makes each copy a new deck, so seven are added to the two present and the
            // list reaches nine, where the button for new decks disappears.
            for (var i = 0; i < 7; i++) ConnectionController.Instance.SendModifyDeckRequest(new DeckDBEntity(ann.Data.playerDeck![0]) { Key = -1 });
        });
        ann.Host.WaitUntilQuiet();
        Assert.Equal(9, user.Decks.Count);
        Assert.False(ann.Host.IsShown("NewDeck"));

        user.Edit(0);
        user.Choose("Duplicate");
        Assert.Equal("First", Panel.DeckNameText.DeckName);
        user.Back();
        ann.Do(() => Panel.CreateDeckFromCopy(Link + "1011-1_1-1_m="));
        Assert.Equal(CardDeckPanelState.Normal, Panel.panelState);
    }

    [Fact]
    public void ADragThatIsInterruptedChangesNothing()
    {
        user.Edit(1);
        var before = Panel.currentCards;
        ann.Host.Press(user.PointOf(user.Tile(1).Object));
        ann.Host.MoveTo(user.PointOf(user.Row(3)));
        // The drag is stopped halfway, with its line on show. Escape must end only the drag, and
        // the release that follows must not drop the card.
        ann.Host.Step(2);
        Assert.True(ann.Host.IsShown("line"));
        ann.Host.PressKey(Key.Escape);
        ann.Host.Release();
        ann.Host.WaitUntilQuiet();

        Assert.Equal(CardDeckPanelState.EditDeck, Panel.panelState);
        Assert.Equal(before, Panel.currentCards);
        Assert.False(ann.Host.IsShown("line"));
    }

    [Fact]
    public void EscapeGivesANewNameUpAndStaysInTheEditor()
    {
        user.Edit(1);
        var name = Panel.DeckNameText.DeckName;
        user.Click("inputField/Title");
        ann.Host.Type("Half a na");
        // The first Back ends only the typing and brings the old name back; it takes the second to
        // leave the deck.
        user.Back();
        Assert.Equal((CardDeckPanelState.EditDeck, name), (Panel.panelState, Panel.DeckNameText.DeckName));

        user.Back();
        Assert.Equal((CardDeckPanelState.Normal, name), (Panel.panelState, StoredDecks[1].DeckName));
    }

    /// <summary>
    /// The tests address decks by their position in this list.
    /// </summary>
    private static List<DeckDBEntity> NormalDecks(PlayerData data) => [.. data.GetDecksByType(EDeckType.Normal).Values];
}
