/*
 * Runs logins, deck saves and profile changes end to end through TestGame, which owns the server
 * and its players. Actions go through a player's Do, after which the tests compare ann.Data, the
 * client's copy, or ann.Stored, the server's. Disposing the game compares both copies and throws
 * if they differ, so a test with a using declaration checks more than its own asserts. The scene
 * test uses a HeadlessHost instead and sends through a step of the scene.
 */
using Engine;
using Morvia.Game.EntityData;
using Relay;

namespace ZarnGame;

/// <summary>The real client against the real server.</summary>
public sealed class WholeGameTests
{
    [Theory]
    [InlineData(null)]
    [InlineData(LinkProtocol.Tcp)]
    [InlineData(LinkProtocol.Udp)]
    public void ADeckSurvivesACutLinkAndRestartsOfBothSides(LinkProtocol? network)
    {
        using var game = new TestGame(network);
        var ann = game.LogIn(AccountStage.WeekOld);
        var ben = game.LogIn();

        // The saves lie on both sides of each interruption: one before the cut, one after
        // reconnecting, and one by the other player after the server's restart. The last restart
        // covers both sides, so the names below come from what was stored.
        SaveCopyOfFirstDeck(ann, "Before the cut");
        ann.CutLink();
        ann.WaitUntilOnline();
        SaveCopyOfFirstDeck(ann, "Before the crash");
        game.RestartServer();
        SaveCopyOfFirstDeck(ben, "Ben's own");
        game.Restart();

        Assert.Equal(["First", "Before the cut", "Before the crash"], NormalDecks(ann.Data).Select(deck => deck.DeckName));
        Assert.Equal(["First", "Ben's own"], NormalDecks(ben.Data).Select(deck => deck.DeckName));
    }

    [Fact]
    public void BothSidesAgreeAfterTheAccountsRequests()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.Veteran);
        game.MoveDate(TimeSpan.FromDays(400));
        // Read before the rename, because the expected balance is this amount less the price of a
        // new name.
        var diamonds = ann.Data.playerDBEntity!.AccountDiamond;

        ann.Do(() =>
        {
            new ChangePlayerNameRequestAndResponseHandler("Annika", isTutorial: false).Send();
            new ChangePlayerSelfIntroductionRequestAndResponseHandler("Good luck").Send();
            new ChangePlayerPortraitRequestAndResponseHandler(1021).Send();
            new SetPlayerFlagRequestAndResponseHandler("Seen", "1").Send();
            new SetLastUsedDeckKeyRequestAndResponseHandler(LastDeckType.NormalBattle, 1).Send();
            // Deck 1 was made the last used one just before. Deleting it must put LastUsedDeckID
            // back to 0, so these two requests have to stay in this order.
            new DeleteDeckRequestAndResponseHandler(1).Send();
            ClientDataController.Instance.UpdatePlayerSettingToServer();
        });

        var stored = ann.Stored.playerDBEntity!;
        Assert.Equal(("Annika", "Good luck", 1021), (stored.AccountName, stored.SelfIntroduction, stored.PortraitID));
        Assert.Equal((diamonds - GameDefinitions.Instance.PLAYER_EDIT_NAME_COST_DIAMOND, 0), (stored.AccountDiamond, stored.LastUsedDeckID));
    }

    [Fact]
    public void ACopyThatDriftsFailsTheTestAndNamesTheMember()
    {
        // Has no using declaration, because Dispose is the call expected to throw. Both changes
        // below touch only the client's copy.
        var game = new TestGame();
        var ann = game.LogIn();
        ann.Data.playerDBEntity!.AccountMoney = 5;
        ann.Data.playerCard!.Remove(1011);

        var message = Assert.ThrowsAny<Exception>(game.Dispose).Message;
        Assert.Contains("playerDBEntity.AccountMoney: client 5, server 0", message);
        Assert.Contains("playerCard[1011]: only on the server", message);
    }

    [Fact]
    public void AScenesRequestsReachARealServer()
    {
        using var host = new HeadlessHost();
        var scene = new RenamingScene();
        scene.Open();
        Assert.Equal(2, NormalDecks(ClientDataController.Instance.fromServerData.playerData).Count());

        // Running the step only sends the request; the new name is there once the host has
        // settled.
        scene.Steps[0].Run();
        host.Settle();
        Assert.Equal("Annika", ClientDataController.Instance.fromServerData.playerData.playerDBEntity!.AccountName);
    }

    private static IEnumerable<DeckDBEntity> NormalDecks(PlayerData player) => player.playerDeck!.Values.Where(static deck => deck.deckType != EDeckType.Night);

    /// <summary>
    /// The copy gets the key for new decks, so the save adds a deck and leaves deck 0 as it was.
    /// </summary>
    private static void SaveCopyOfFirstDeck(TestPlayer player, string name) => player.Do(() =>
        new ModifyDeckRequestAndResponseHandler(new DeckDBEntity(player.Data.playerDeck![0]) { Key = DeckDBEntity.NewDeckKey, DeckName = name }).Send());

    private sealed class RenamingScene : InterfaceScene
    {
        protected override void BuildScreens()
        {
            LogIn(AccountStage.Veteran);
            // Send is handed over as a delegate, so nothing is sent until the test runs the step.
            Step("rename", new ChangePlayerNameRequestAndResponseHandler("Annika", isTutorial: false).Send);
        }
    }
}
