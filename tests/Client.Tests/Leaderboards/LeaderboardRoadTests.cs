/*
 * Plays the ranking screens as a player would, with clicks and the back button, and moves the
 * game's date to reach the closing, the counting and the next round. xUnit makes a new instance
 * for each test, so each has its own game and its own veteran, ann. Within a test the steps build
 * on one another, because the date only moves forward and a screen stays open until Back. Click
 * and Back wait before they return, so that TextsOf reads a settled screen.
 */
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class LeaderboardRoadTests : IDisposable
{
    // The server starts on Thursday, 1 January 2026, at noon.
    private static readonly DateTime CountingEnds = new(2026, 1, 4, 20, 0, 0);

    private readonly TestGame game = new();
    private readonly TestPlayer ann;

    /// <summary>
    /// The stage matters: the first test reads the name of the player's union without a check for
    /// null, so the account must have one.
    /// </summary>
    public LeaderboardRoadTests() => ann = game.Launch(AccountStage.Veteran);

    public void Dispose() => game.Dispose();

    [Fact]
    public void APlayerPagesThroughTheBoardsAndHasTheirRewardAfterTheWeek()
    {
        Click("Right/Ranking");
        var panel = ann.WaitFor<GeneralLeaderboardPanel>();
        Assert.Contains(ann.Data.playerDBEntity!.AccountName, TextsOf("Own"));
        ann.Do(() => panel.Object.GetComponentsInChildren<PageButtonUI>()[0].OnClick_LastPage());
        ann.WaitForAnswers();
        // The page begins with the 81st row, which may share its rank with those before it.
        Assert.InRange(int.Parse(TextsOf("Rows").First()), 75, 81);

        // The answer for a page of the board that was left must not bring that board back.
        ann.Do(() =>
        {
            // Both clicks run in one action, so the board changes before the test waits for the
            // answer to the page request.
            panel.Object.GetComponentsInChildren<PageButtonUI>()[0].OnClick_PrePage();
            panel.Object.GetComponentsInChildren<CategoryButtonUI>()[2].OnClick();
        });
        ann.WaitForAnswers();
        // The union's name among the rows shows that the board chosen last is the one on screen.
        Assert.Contains(ann.Data.playerUnion!.unionDB!.Name, TextsOf("Rows"));
        Click("Rewards");
        Assert.Equal(6, ann.WaitFor<GeneralLeaderboardInfoPopup>().Object.GetComponentsInChildren<RewardInfoRowUI>().Count);
        Back();

        // MoveDate takes a span, so the target is turned into a distance from the server's time.
        // This leads to 19:50, ten minutes before counting ends.
        game.MoveDate(CountingEnds.AddMinutes(-10) - game.Server.Now);
        ann.Host.Click(ann.Host.FindText("Players").Object);
        ann.Host.Wait(0.5);
        Assert.Contains(ClockPictures(), static name => name.EndsWith("ClockClosing", StringComparison.Ordinal));
        // 19:50 and 11 minutes make 20:01, just past the end, so the closing picture must be gone.
        game.MoveDate(TimeSpan.FromMinutes(11));
        ann.Host.Step(2);
        Assert.DoesNotContain(ClockPictures(), static name => name.EndsWith("ClockClosing", StringComparison.Ordinal));
        Back();
        Assert.Equal(nameof(MainPanel), ann.Read(OverlapUIManager.Instance.GetTopUI));

        // It is now about 23:01 on the same evening, and the board is opened anew to show the
        // message for the time between two weeks.
        game.MoveDate(TimeSpan.FromHours(3));
        ann.Do(static () => LobbyFeatures.Open("leaderboard"));
        ann.WaitFor<GeneralLeaderboardPanel>();
        ann.Host.FindText("The week has been counted. New rankings begin soon!");

        game.Restart();
        ann.Launch();
        ann.WaitFor<MainPanel>();
        // Exactly one mail is allowed, so a reward sent again by the restart would fail as well.
        Assert.Single(ann.Data.playerMail!.Values, static mail => mail.Content.Contains("Board_"));

        IEnumerable<string> ClockPictures() =>
            ann.Host.Find<CountDownClockUI>().Object.GetComponentsInChildren<Engine.Image>().Select(static image => image.Sprite!.Name);
    }

    [Fact]
    public void ABoardThatIsBeingCountedUpInvitesNobody()
    {
        game.MoveDate(CountingEnds.AddMinutes(-10) - game.Server.Now);
        Click("Right/Ranking");
        ShowParty();
        ann.Host.FindText("Score in a party battle to join this ranking.");
        // From 19:50 to 20:01: the same empty board must stop inviting the player, since a score
        // would come too late.
        game.MoveDate(TimeSpan.FromMinutes(11));
        ShowParty();
        ann.Host.FindText("No score yet");

        void ShowParty()
        {
            // The cache is cleared before each showing, so that the second one can't repeat what
            // the first one kept.
            var view = ann.Host.Find<GeneralBoardView>();
            ann.Do(view.ClearCache);
            ann.Do(() => view.ShowLeaderboardOnPage("Party", 0));
            ann.WaitForAnswers();
        }
    }

    [Fact]
    public void APlayerWhoStaysOnlineMovesOnToTheNextPaymentRoundAndPartySeason()
    {
        Click("Patrons");
        var patrons = ann.WaitFor<PayRank_LeaderBoardPopup>();
        Assert.Contains("35", TextsOf("Own"));
        ann.Do(() => patrons.OnClick_SwitchPageGai(2));
        ann.WaitForAnswers();
        // Whole texts are compared, so a 10 or a 21 among the rows isn't taken for rank 1.
        Assert.DoesNotContain("1", TextsOf("Rows"));
        ann.Do(patrons.OnClick_SwitchToLocalRank);
        // Read without waiting for answers, so the local ranking must be on screen at once.
        Assert.Contains("1", TextsOf("Rows"));
        Back();

        // Noon on 1 January and 35 days make 5 February, which lies in the round that starts in
        // month 2.
        game.MoveDate(TimeSpan.FromDays(35));
        Click("Patrons");
        ann.WaitFor<PayRank_LeaderBoardPopup>();
        Assert.Equal(2, ann.Data.current_PayRankLeaderBoard!.startTime.Month);
        Assert.DoesNotContain("35", TextsOf("Own"));
        Back();

        // Another 28 days lead to 5 March, where a party season must be open without a new login.
        game.MoveDate(TimeSpan.FromDays(28));
        Click("Right/Party");
        ann.WaitFor<MultiplayerMatchMakingPanel>();
        Assert.True(ann.Data.ffaMainData!.IsActivityOpen(game.Server.Now));
        Click("Ranking");
        ann.WaitFor<PartyLeaderboardPopup>();
        Assert.Contains("1", TextsOf("Rows"));
    }

    /// <summary>
    /// Returns the texts in one flat list with no division into rows, so the first text under Rows
    /// is the first cell of the first row.
    /// </summary>
    private List<string> TextsOf(string name) =>
        ann.Host.Find($"Board/{name}").GetComponentsInChildren<Engine.Text>().ConvertAll(static text => text.Content);

    /// <summary>
    /// Answers are awaited first and the half second comes after them, so that what they set in
    /// motion can settle.
    /// </summary>
    private void Click(string name)
    {
        ann.Host.Click(name);
        ann.WaitForAnswers();
        ann.Host.Wait(0.5);
    }

    private void Back()
    {
        ann.Host.PressBack();
        ann.Host.Wait(0.5);
    }
}
