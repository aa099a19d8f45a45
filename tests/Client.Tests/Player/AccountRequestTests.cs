/*
 * Sends account and deck requests as a logged-in veteran, through ConnectionController, single
 * handlers or the popups. Decks shows the client's copy and ann.Stored the server's. The client
 * applies deck changes before the server has answered, so some tests look at the decks inside Do,
 * for the immediate state, and again after it, when the answers have confirmed or undone the
 * change. Server.Change alters the server's copy alone, which is how a refusal can be provoked.
 */
using Engine;
using Morvia.Game.EntityData;

namespace ZarnGame;

/// <summary>The account's handlers against the real server. Each test ends by comparing the client's copy with the server's.</summary>
public sealed class AccountRequestTests : IDisposable
{
    private readonly TestGame game = new(configure: options => options with { ForDevelopers = true });
    private readonly TestPlayer ann;

    public AccountRequestTests() => ann = game.LogIn(AccountStage.Veteran);

    private static ConnectionController Connection => ConnectionController.Instance;

    /// <summary>
    /// Looked up on each use, so it also shows the right decks after a restart or a new load of the
    /// player's data.
    /// </summary>
    private SortedDictionary<int, DeckDBEntity> Decks => ann.Data.playerDeck!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ProfileFlagsAndSettingsSurviveARestartOfBoth()
    {
        ann.Do(() =>
        {
            Connection.SendChangePlayerSelfIntroductionRequest("Hello");
            Connection.SendSetLastUsedDeckKeyRequest(LastDeckType.SingleModeBattle, Decks.Keys.Last());
            new SetPlayerFlagRequestAndResponseHandler("Seen", "yes").Send();
            new UpdateCardsHintRequestAndResponseHandler([.. ann.Data.playerCard!.Keys]).Send();
            ClientDataController.Instance.clientLocalData.useFatFinger = true;
            ClientDataController.Instance.UpdatePlayerSettingToServer();
        });
        // Restarting before the asserts makes them read what was stored, not what the client still
        // had in memory.
        game.Restart();

        Assert.Equal(Decks.Keys.Last(), ann.Data.playerDBEntity!.LastUsedDeckIDForSingleMode);
        Assert.Equal(("yes", true), (ann.Data.playerFlag!["Seen"].flagValue, ann.Data.playerSetting!.fatFinger));
        Assert.DoesNotContain(ann.Data.playerCard!.Values, card => card.IsNew);
    }

    [Fact]
    public void TheSwitchForWonderDescriptionsChangesTheAccountAndOpeningItsPopupDoesNot()
    {
        ann.Do(static () => OverlapUIManager.Instance.PopupDirectly<BattleWonderBuildPanel>()!
            .Init([EWonderType.TacticCenter]));
        // Checked before any click: filling the popup sets its switch, and that must not count as
        // a change by the player.
        Assert.True(ann.Stored.playerSetting!.battleWonderDesc);

        ann.Host.Wait(UIBase.TimeToReact);
        ann.Host.Click(ann.Host.Find<BattleWonderBuildPanel>().infoSwitch.Object);
        ann.WaitForAnswers();
        // The switch was on, so one click turns it off. After the restart the value can no longer
        // come from the popup.
        game.Restart();

        Assert.False(ann.Read(static () => ClientDataController.Instance.clientLocalData.battleWonderDesc));
    }

    [Fact]
    public void ARefusedNameShowsWhyAndAnAcceptedOneIsAnnounced()
    {
        // A new name costs diamonds, so the account needs enough for the refusal to be about the
        // name alone.
        ann.Change(data => data.playerDBEntity!.AccountDiamond = 10_000);
        var changes = new List<PlayerChange>();
        ClientDataController.Instance.Changed += changes.Add;
        ann.Do(() => Connection.SendChangePlayerNameRequest(" ", isTutorial: false));
        ann.Host.Wait(0.5);
        ann.Host.FindText(GameOPResultCode.NameNotValidError.getDisplayString());

        ann.Do(() => Connection.SendChangePlayerNameRequest("Annie", isTutorial: false));
        ann.Host.Wait(0.3);
        ann.Host.FindText("Your name has been changed");
        Assert.Equal("Annie", ann.Stored.playerDBEntity!.AccountName);
        // Counts only the Profile entries: the accepted name adds one, the refused name none.
        // Other kinds of change would not fail this.
        Assert.Single(changes, PlayerChange.Profile);
    }

    [Fact]
    public void ADoubleClickOnANewNameChangesItOnce()
    {
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = 10_000);
        ann.Do(static () =>
        {
            var popup = OverlapUIManager.Instance.PopupDirectly<ChangeNamePanel>()!;
            popup.SetDataForPlayerName("", letterLimit: 12);
            popup.inputField.Value = "Annie";
            // Both clicks happen within one Do, before the first request can be answered. The
            // second must neither send another rename nor leave a popup with an error behind.
            popup.Onclick_ConfirmButton();
            popup.Onclick_ConfirmButton();
        });
        ann.Host.WaitUntilQuiet();

        Assert.Equal("Annie", ann.Stored.playerDBEntity!.AccountName);
        Assert.Null(ann.Read(static () => OverlapUIManager.Instance.currentPopup));
    }

    [Fact]
    public void TwoNewDecksSavedAtOnceBothGetTheirKeys()
    {
        // Both decks start with the same placeholder key, so the answers must be matched to the
        // right deck by something other than the key.
        DeckDBEntity[] decks = [Copy("One", DeckDBEntity.NewDeckKey), Copy("Two", DeckDBEntity.NewDeckKey)];
        ann.Do(() => Array.ForEach(decks, Connection.SendModifyDeckRequest));
        // Looks up each deck by the key now in the very object that was sent, so the answer must
        // have written it there.
        Assert.Equal(["One", "Two"], decks.Select(deck => Decks[deck.Key].DeckName));
        Assert.Empty(ClientDataController.Instance.fromServerData.notVerifyDeck);
    }

    [Fact]
    public void ADeckDeletedBeforeItHasItsKeyIsDeletedOnTheServerToo()
    {
        ann.Do(() =>
        {
            Connection.SendModifyDeckRequest(Copy("Brief", DeckDBEntity.NewDeckKey));
            // The real key is not known yet, so the deletion names the placeholder. It has to
            // reach the deck that the server creates for the save before it.
            Connection.SendDeleteDeckRequest(DeckDBEntity.NewDeckKey);
        });
        Assert.DoesNotContain(ann.Stored.playerDeck!.Values, deck => deck.DeckName == "Brief");
    }

    /// <summary>
    /// A refusal must bring back the last version the server accepted, not the one shown before the
    /// edit. For "bad bad" that is the original deck, since the first edit was refused too; for
    /// "Good bad" it is Good.
    /// </summary>
    [Theory]
    [InlineData("bad", null)]
    [InlineData("bad bad", null)]
    [InlineData("Good bad", "Good")]
    [InlineData("bad Good", "Good")]
    public void ARefusedSaveLeavesTheDeckAsTheServerHasIt(string saves, string? expected)
    {
        var (key, before) = Decks.First();
        // Only the server limits the length of a name.
        var edits = saves.Split(' ').Select(name => Copy(name == "bad" ? new string('x', 200) : name, key)).ToList();
        ann.Do(() =>
        {
            edits.ForEach(Connection.SendModifyDeckRequest);
            // Before any answer the client already shows the last edit, as the same object.
            Assert.Same(edits[^1], Decks[key]);
        });
        Assert.Equal(expected ?? before.DeckName, Decks[key].DeckName);
    }

    [Fact]
    public void ADeckComesBackWhenItsDeletionIsRefused()
    {
        var (key, deck) = Decks.First();
        // Removes the deck on the server only, so the client's deletion is refused there.
        game.Server.Change(ann.Key, data => data.playerDeck!.Remove(key));
        ann.Do(() =>
        {
            Connection.SendDeleteDeckRequest(key);
            Assert.False(Decks.ContainsKey(key));
        });
        Assert.Same(deck, Decks[key]);
        // Puts the deck back on the server, because disposing the game would otherwise report the
        // difference made above.
        game.Server.Change(ann.Key, data => data.playerDeck![key] = new DeckDBEntity(deck));
    }

    [Fact]
    public void TheLastDeckStays()
    {
        // The list is a snapshot, since the deletions change the collection the keys come from.
        // Each deck is asked for in turn, and the last one has to remain.
        var keys = ann.Data.GetDecksByType(EDeckType.Normal).Keys.ToList();
        ann.Do(() => keys.ForEach(Connection.SendDeleteDeckRequest));
        Assert.Equal([keys[^1]], ann.Data.GetDecksByType(EDeckType.Normal).Keys);
    }

    [Fact]
    public void ChangesMadeWhileReconnectingReachTheServer()
    {
        var key = Decks.Keys.First();
        // Being offline keeps the client from reconnecting, so both changes are made while no link
        // exists.
        ann.Links.IsOffline = true;
        ann.CutLink();
        Connection.SendModifyDeckRequest(Copy("Offline", key));
        ClientDataController.Instance.clientLocalData.useFatFinger = true;
        ClientDataController.Instance.UpdatePlayerSettingToServer();
        ann.Links.IsOffline = false;
        ann.WaitUntilOnline();
        // Reconnecting loads the player again, which must not overwrite the changes made offline.
        // That the server has them too is shown by the comparison at the end.
        Assert.Equal(("Offline", true), (Decks[key].DeckName, ClientDataController.Instance.clientLocalData.useFatFinger));
    }

    [Fact]
    public void ANewPlayerGetsTheChosenStartingSet()
    {
        var ben = game.LogIn();
        ben.Do(() => new SelectStartCardAndDeckRequestAndResponseHandler(2).Send());
        // Single also fails if the new player has more than one deck besides those for the night.
        Assert.Equal(GameDefinitions.Instance.FirstChar_2, ben.Data.playerDeck!.Values.Single(deck => deck.deckType != EDeckType.Night).CharacterCardId);
    }

    [Fact]
    public void TheSampleScreenLogsInAndAddsTwoNumbers()
    {
        var host = game.AddPlayer().Host;
        var sample = InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>()).ShowPanel<SampleManager>();
        host.Wait(1);
        sample.accountInput.Value = "developer";
        sample.firstNumber.Value = "2";
        sample.secondNumber.Value = "40";
        // The order matters: each button needs the result of the one before it, and the wait gives
        // the answer time to arrive.
        foreach (var button in (string[])["Connect", "Login", "Send"])
        {
            host.Click(button);
            host.Wait(0.5);
        }
        Assert.Equal("2 + 40 = 42", sample.output.Content);
    }

    /// <summary>
    /// Makes a new object, so editing it leaves the client's first deck untouched until the copy is
    /// sent.
    /// </summary>
    private DeckDBEntity Copy(string name, int key) => new(Decks.Values.First()) { DeckName = name, Key = key };
}
