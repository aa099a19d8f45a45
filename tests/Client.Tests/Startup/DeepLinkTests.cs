/*
 * Follows deep links from their arrival to the point where nothing waits for them any more. A link
 * is handed to OskraDeeplinks, which keeps its type until it has run, while ConnectionController
 * tells whether commands may run at once. The tests cover a link that waits behind a panel, a
 * refused deck whose message is closed by another screen, and a link that arrives before the
 * login.
 */
namespace ZarnGame;

public sealed class DeepLinkTests : IDisposable
{
    /// <summary>
    /// Underscores separate the entries, each a card ID and a number. Of the IDs 1011, 8 and 6, the
    /// deck panel in the last test lists 8 and 6.
    /// </summary>
    private const string DeckLink = "tolvanefight://?func=deck&card=1011-1_8-1_6-1_m=";

    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(DeckLink, EDeepLinkType.Deck)]
    [InlineData("tolvanefight://?func=replay&battleKey=x", EDeepLinkType.Replay)]
    [InlineData("tolvanefight://?func=inviteToGuild&key=abc", EDeepLinkType.InviteUnion)]
    [InlineData("tolvanefight://?func=inviteToGuild&key=987654&inviter=1&m=", EDeepLinkType.InviteUnion)]
    [InlineData("tolvanefight://?func=invitationCode&inviter=1", EDeepLinkType.InvitationCode)]
    [InlineData("tolvanefight://?func=launch&", EDeepLinkType.None)]
    public void ALinkRunsOnceAndHoldsNothingBackHoweverItEnds(string link, EDeepLinkType type)
    {
        var ann = game.Launch(AccountStage.Veteran);
        var links = ann.Read(static () => OskraDeeplinks.Instance);
        ann.Do(() =>
        {
            // The link would run at once if the lobby were in front.
            OverlapUIManager.Instance.PopupDirectly<OptionsPanel>();
            links.onDeeplink(link);
        });
        // The options panel is in front, so the link is still pending and its type can be read.
        Assert.Equal(type, ann.Read(() => links.deepLinkType));

        // Back is pressed twice, with time to settle, to close the options panel and whatever the
        // link may open after it.
        ann.Host.Wait(0.5);
        ann.Host.PressBack();
        ann.Host.Wait(0.5);
        ann.Host.PressBack();
        ann.Host.Wait(0.5);

        Assert.Equal(EDeepLinkType.None, ann.Read(() => links.deepLinkType));
        // If a finished link left this false, later commands would stay held back.
        Assert.True(ann.Read(static () => ConnectionController.Instance.commandCanRunImmediately));
    }

    [Fact]
    public void ARefusedDeckHoldsNothingBackWhenAnotherScreenClosesTheMessage()
    {
        var ann = game.Launch();
        ann.Do(static () => OskraDeeplinks.Instance.onDeeplink(DeckLink));
        ann.WaitFor<OneButtonPopUpPanel>();
        // The message's own button is not pressed. Opening a panel takes the message away, and the
        // link has to end on that path too.
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<DoubleNewMatchMakingPanel>());
        ann.Host.Wait(0.5);
        Assert.True(ann.Read(static () => ConnectionController.Instance.commandCanRunImmediately));
    }

    [Fact]
    public void ALinkThatTheGameWasOpenedWithGoesWithTheLoginAndOffersItsDeck()
    {
        var login = game.Server.CreateAccount(AccountStage.WeekOld);
        var ann = game.AddPlayer();
        ann.DeveloperLogin = new DeveloperLogin(login.LoginMethod, login.LoginToken, login.Pwd);
        // The link comes before the launch, so it has to be kept until the login data is built.
        OskraDeeplinks.Instance.onDeeplink(DeckLink);
        ann.Launch();

        ann.Host.Click(ann.WaitFor<TwoButtonPopUpPanel>().btnR.Object);
        Assert.Equal(DeckLink, ann.Read(static () => ConnectionController.Instance.storeLoginData!.deeplinkPath));
        ann.Host.Wait(1);

        Assert.Equal([8, 6], ann.WaitFor<NewCardDeckPanel>().currentCardObjects.Select(static row => row.myController.cardInfo.CardID));
    }
}
