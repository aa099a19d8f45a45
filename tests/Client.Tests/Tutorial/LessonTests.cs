/*
 * Plays the newest tutorial from registration to the first chest with a pupil that follows what
 * the current step points at. FollowUntil is the engine of these tests: it keeps taking steps
 * until its condition holds, and hands the name of each step to an optional callback that can
 * look, record or interfere. Around this the tests cut the link, close the game, give up a fight
 * or prepare an account that has left early. Afterwards they compare the steps met and the stored
 * account with what an undisturbed player would get. The helpers at the end check where the
 * pointing hand and the frame lie.
 */
using System.Numerics;
using Engine;
using Relay;
using SkiaSharp;

namespace ZarnGame;

public sealed class LessonTests : IDisposable
{
    private readonly TestGame game = new(configure: static options => options with { GuidesNewPlayers = true });

    public void Dispose() => game.Dispose();

    [Fact]
    public void ANewPlayerWhoClicksOnlyWhatIsPointedAtWinsAllFightsAndGetsTheFirstChest()
    {
        var ann = game.Register();
        var (pupil, steps) = (new Pupil(ann), new List<string>());
        // The starting money is kept, because the reward is checked as a difference from it.
        var money = ann.Data.playerDBEntity!.AccountMoney;
        var isAttacked = false;
        pupil.FollowUntil(() => pupil.Leaf == "FirstChest", leaf =>
        {
            // The callback can meet the same step more than once. The layout is checked only the
            // first time, after a short wait in which the hand and the frame can settle.
            if (!steps.Contains(leaf))
            {
                ann.Host.Wait(0.6);
                Assert.True(ann.Read(WordsUnderHand) is [], $"{leaf}: the hand covers {string.Join(", ", ann.Read(WordsUnderHand))}");
                if (leaf.StartsWith("Aim", StringComparison.Ordinal)) Assert.True(ann.Read(IsALifeBarFramed), $"{leaf}: the frame cuts the life bar");
            }
            steps.Add(leaf);
            // A new fight brings a new queue of past actions, so the finding is gathered with |=
            // and stays true once the rival, player 1, has used a card.
            isAttacked |= ann.Read(static () =>
                ClientBattleControllerBase.Instance?.pastPIAQueue.OfType<UseCardPIAction>().Any(static use => use.playerIndex == 1) == true);

            // Beside the frame lie the options, the hand and the dice.
            if (leaf is "FirstThrow" or "PickMissile" or "AimFreeze") ann.Host.Click(ann.Host.At(leaf == "FirstThrow" ? 1000 : 1780, 120));
            return true;
        });

        string[] taught =
        [
            "FirstThrow", "PickMissile", "PickBell", "PickDie", "PickSlotCard", "BuildWonder", "PickAngel", "PickFreeze", "PickSkill", "FourthLesson",
        ];
        Assert.Equal("OpeningAfterPrologue", steps[0]);
        // Distinct keeps the first occurrence of each name, so this compares the order in which
        // the lessons were first met. Steps that are not in the list may lie between them.
        Assert.Equal(taught, steps.Distinct().Where(taught.Contains));

        // The first three lessons end with their last step, so its blow has to win the fight.
        Assert.DoesNotContain(steps.TakeWhile(static step => step != "FourthLesson"), static step => step.StartsWith("Suggest", StringComparison.Ordinal));
        Assert.True(isAttacked, "Nobody has to defend themselves in any lesson");
        var stored = ann.Stored;
        // Each of the four fights has to be won at the first attempt. A fight that was lost and
        // repeated would show a higher count of tries.
        Assert.Equal([(1, true), (1, true), (1, true), (1, true)], stored.campaignDBEntity!.Values.Select(static fight => (fight.tryCount, fight.isSuccess)));
        Assert.Equal(("first", money + 200), (stored.playerChest!.Values.Single().ChestTypeID, stored.playerDBEntity!.AccountMoney));
    }

    [Fact]
    public void TheDiceAreLitOnlyWhileALessonTakesAThrow()
    {
        var ann = game.Register();
        var pupil = new Pupil(ann);
        pupil.FollowUntil(() => pupil.Leaf == "PickMissile");
        var battle = ann.Read(static () => ClientBattleControllerBase.Instance!);
        var dice = ann.Read(() => battle.GetInputPanel()!.bottomArea.diceArea.btnDiceMain);
        // The current step wants a card, so the dice must not invite a click yet.
        Assert.False(dice.interactable);

        // Two clicks beside the rival put the picked card back.
        pupil.FollowUntil(() => pupil.Leaf == "AimMissile");
        ann.WaitFor(() => pupil.Spot is not null, "the rival is framed");
        // A point 60 units aside in both directions lies next to the framed rival, so the clicks
        // hit nothing that the step asks for.
        var beside = pupil.Spot!.Value + new Vector2(-60, 60);
        for (var clicks = 0; clicks < 2; clicks++)
        {
            ann.Host.Click(beside);
            ann.Host.Wait(0.5);
        }
        // The lesson has to go back to picking the card, and the dice have to stay dark on the
        // way.
        Assert.Equal(("PickMissile", false), (pupil.Leaf, dice.interactable));

        // The missile is still flying, and no step points at anything.
        pupil.FollowUntil(() => pupil.Leaf == "BetweenSteps");
        ann.WaitFor(() => dice.interactable, "the dice are lit");
        Assert.Equal("BetweenSteps", pupil.Leaf);
        ann.Host.Click(dice.Object);
        // The first throw was made in the opening step, so the second one of player 0 is the click
        // just made.
        ann.WaitFor(() => battle.pastPIAQueue.OfType<RollDicePIAction>().Count(static roll => roll.playerIndex == 0) == 2, "the throw");
        pupil.FollowUntil(() => pupil.Leaf == "PickDie");
    }

    [Fact]
    public void TheTutorialGoesOnWhenTheGameIsClosedAtEachStep()
    {
        var ann = game.Register();
        var (pupil, interrupted) = (new Pupil(ann), new HashSet<string>());
        var money = ann.Data.playerDBEntity!.AccountMoney;
        pupil.FollowUntil(() => pupil.Leaf == "FirstChest", leaf =>
        {
            // Add returns false for a step that was already interrupted, and that step is then
            // simply taken. A new step closes the game first, so each step is met at least twice:
            // once to be interrupted and once to be played.
            if (!interrupted.Add(leaf)) return true;
            ann.Restart();
            ann.Launch();
            ann.WaitFor(() => ann.IsOnline, "the player is logged in again");
            // After the restart the step that was handed in belongs to a game that is gone, so the
            // pupil must not act on it but has to look again.
            return false;
        });

        // This step comes late in the lessons. Finding it here proves that the interruptions
        // reached that far.
        Assert.Contains("PickSkill", interrupted);
        // Exactly one chest and one payment of 200 show that the restarts neither lost the reward
        // nor gave it twice.
        Assert.Equal((1, money + 200), (ann.Stored.playerChest!.Count, ann.Stored.playerDBEntity!.AccountMoney));
    }

    /// <summary>The server keeps the result for ten minutes.</summary>
    /// <param name="hasRestarted">The first fight follows the login at once, and no screen lies behind it.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheNextFightFollowsThoughTheLinkWasDownForLongAtTheLastBlowOfEach(bool hasRestarted)
    {
        var ann = hasRestarted ? LaunchIntoFirstFight() : game.Register();
        // The last operand is an assignment, not a comparison. When the event that ends a battle
        // is due, it takes the player offline and yields true, so the link is cut at that very
        // message and stays down until the test restores it.
        ann.Links.CutWhen = (kind, part) => kind == PartKind.Event && part.Code == (int)RelayEventCode.FinishBattleEvent && (ann.Links.IsOffline = true);
        var (pupil, fights) = (new Pupil(ann), 0);
        // The condition itself does the work: it is asked again and again, so it notices the cut
        // after each fight and repairs the link before the pupil goes on.
        pupil.FollowUntil(() =>
        {
            if (ann.Links.IsOffline)
            {
                fights++;
                // 660 seconds are eleven minutes, one more than the server keeps a result. The
                // player therefore comes back when the result can no longer be fetched.
                game.Server.Wait(660);
                ann.Links.IsOffline = false;
                ann.WaitUntilOnline();
                ann.Host.Wait(2);
                // The player is told about the battle by a popup with one button, which has to be
                // closed before the next fight can follow.
                ann.Host.Click(ann.WaitFor<OneButtonPopUpPanel>().btn.Object);
            }
            return pupil.Leaf == "FirstChest";
        });
        // A count of four shows that the link really went down at the end of each fight.
        Assert.Equal(4, fights);
    }

    [Fact]
    public void AFightThatIsGivenUpIsOfferedAgainWithoutThePrologue()
    {
        var ann = game.Register();
        var pupil = new Pupil(ann);
        pupil.FollowUntil(() => pupil.Leaf == "FirstThrow");
        // The concession goes through the input handler of player 0, the way a player's own action
        // does, and not straight to the server.
        ann.Do(static () => ClientBattleControllerBase.Instance!.playerInputs[0].handler!.HandleAction(new ConcedePIAction(0, EConcedeAction.WantToConcede)));
        pupil.FollowUntil(() => pupil.Leaf == "NextFight");
        // Single also makes sure that the lost fight has left one record and that no other fight
        // was begun.
        Assert.False(ann.Stored.campaignDBEntity!.Values.Single().isSuccess);

        var steps = new List<string>();
        // The steps are recorded only from the offer onwards, so the prologue seen before the
        // first attempt does not count.
        pupil.FollowUntil(() => pupil.Leaf == "PickMissile", leaf =>
        {
            steps.Add(leaf);
            return true;
        });
        Assert.DoesNotContain("OpeningAfterPrologue", steps);
    }

    [Fact]
    public void TheOpeningTalkOutlastsALostLinkButNotItsBattle()
    {
        var ann = game.Register();
        var pupil = new Pupil(ann);
        pupil.FollowUntil(() => pupil.Leaf == "OpeningAfterPrologue");
        // The controller is kept for comparison, as a resumed battle gets a new one.
        var battle = ann.Read(static () => ClientBattleControllerBase.Instance);
        ann.CutLink();
        // Between the two battles there may be no controller at all. The pattern passes over that
        // moment, and the comparison passes over the old battle.
        ann.WaitFor(() => ann.Read(static () => ClientBattleControllerBase.Instance) is { } resumed && resumed != battle, "the battle is resumed");
        ann.WaitUntilOnline();
        Assert.Equal("OpeningAfterPrologue", pupil.Leaf);

        // Without a room on the server and with the battle broken off on the client, nothing is
        // left to resume. The talk must then go too, or it would cover the lobby.
        ann.Change(static player => player.playerDBEntity!.RoomID = -1);
        ann.Do(static () => BattleBridgeController.Instance.BreakOff());
        ann.WaitFor<MainPanel>();
        Assert.NotEqual("OpeningAfterPrologue", pupil.Leaf);
    }

    [Theory]
    [InlineData("MixTutorial_half_1", "Opening")]
    [InlineData("MixTutorial_2", "SecondLesson")]
    [InlineData("MixTutorial_3", "ThirdLesson")]
    [InlineData("MixTutorial_4", "FourthLesson")]
    public void ALessonsTalkOutlastsALostLinkAndComesOnce(string campaign, string talk)
    {
        var ann = game.Launch(AccountStage.WeekOld);
        ann.Change(static player =>
        {
            player.playerDBEntity!.tutorialType = GameDefinitions.NewestTutorial;
            // The three earlier fights count as won in each row, whichever campaign is started
            // afterwards.
            foreach (var won in (string[])["MixTutorial_half_1", "MixTutorial_2", "MixTutorial_3"]) player.SetCampaignCleared(won, isCleared: true);
        });
        var deck = ann.Data.playerDeck!.Keys.Min();
        // The request is sent directly, without the popup that normally offers the fight, so a row
        // can go to its campaign at once.
        ann.Do(() => new StartMatchmakingRequestAndResponseHandler(deck, EGameMode.BattleCampaign, [campaign]).Send());
        var pupil = new Pupil(ann);
        ann.WaitFor(() => pupil.Leaf == talk, "the talk begins");
        ann.CutLink();
        ann.WaitUntilOnline();
        ann.Host.Wait(1);
        Assert.Equal(talk, pupil.Leaf);

        // The talk is now finished. A second cut resumes the same battle, and this time the talk
        // must stay away.
        pupil.FollowUntil(() => pupil.Leaf != talk);
        ann.CutLink();
        ann.WaitUntilOnline();
        ann.Host.Wait(1);
        Assert.NotEqual(talk, pupil.Leaf);
    }

    [Fact]
    public void APlayerWhoLeftBeforeTheFirstFightComesBackToThePrologue()
    {
        var ann = LaunchIntoFirstFight();
        ann.WaitFor<TutorialProloguePopup>();
        var (pupil, steps) = (new Pupil(ann), new List<string>());
        pupil.FollowUntil(() => pupil.Leaf == "EndTurn", leaf =>
        {
            steps.Add(leaf);
            return true;
        });

        // EndTurn is missing from the list, because the pupil stops on reaching it and does not
        // hand it to the callback.
        Assert.Equal(["OpeningAfterPrologue", "FirstThrow", "PickMissile", "AimMissile"], steps.Distinct());
    }

    /// <summary>Whoever skipped the fights has to win them after all.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void WhoeverHasPlayedWithoutTheFirstChestGetsItInTheLobby(bool hasSkipped, bool hasWonAllFights)
    {
        var ann = game.Launch(AccountStage.WeekOld);
        var diamonds = ann.Data.playerDBEntity!.AccountDiamond;
        // The two flags are set independently. In the last row the account has neither of them and
        // still has to receive the chest.
        ann.Change(player =>
        {
            player.playerDBEntity!.tutorialType = GameDefinitions.NewestTutorial;
            player.playerChest = [];
            if (hasSkipped) player.SetFlag(GameDefinitions.Instance.SKIP_BATTLE_TUTORIAL_FLAG, "true");
            if (hasWonAllFights) player.SetFlag(Tutorial_MixTutorial_GetReward_CheatGOP.FLAG_NAME, "true");
        });
        ann.Run(TutorialRuntimeManager.StaticRecheckTutorial);

        // The popup with the hero is awaited only for those who count as having won all fights.
        // The others get the chest without this check.
        if (hasWonAllFights) ann.WaitFor<GetHeroQuibPopup>();
        ann.WaitFor(() => ann.Stored.playerChest!.Count == 1, "the first chest is there");
        // The chest comes together with the starting diamonds, and comparing with the amount
        // before shows that they were paid once.
        Assert.Equal(diamonds + TutorialCheatGOPBase.STARTING_DIAMOND, ann.Stored.playerDBEntity!.AccountDiamond);
    }

    /// <summary>The player has chosen a name and closed the game before the first fight.</summary>
    private TestPlayer LaunchIntoFirstFight()
    {
        var ann = game.AddPlayer();
        ann.Launch();
        ann.WaitFor<NewPlayerEnterNameV2Panel>();
        // The flag is set while the panel still asks for the name, so the next launch takes the
        // naming as done and goes on to the fight.
        ann.Change(static player => player.SetFlag(GameDefinitions.Instance.FIRST_CHANGE_NAME_FLAG, "true"));
        ann.Restart();
        ann.Launch();
        return ann;
    }

    private static bool IsALifeBarFramed()
    {
        var frame = TutorialRuntimeManager.instance!.currentLeaf!.Object.GetComponentInChildren<Tutorial_Guide>()!.frame!.highlightArea!.Object.Rect;
        // The frame's position is its middle, so the rectangle is built around that point from the
        // frame's size.
        var framed = Rects.Around(frame.AnchoredPosition.X, frame.AnchoredPosition.Y, frame.SizeDelta.X, frame.SizeDelta.Y);
        // A life bar has to lie completely within the frame. One such bar is enough, because the
        // step points at one of the players only.
        return DisplayerHandler.Instance.LifeBarAreas().Any(framed.Contains);
    }

    /// <summary>Those of the popup, if one is open.</summary>
    private static List<string> WordsUnderHand()
    {
        // The hand's picture has an empty margin. Inflating by a negative amount takes 15 percent
        // off each side, so a picture 100 wide counts as 70 wide.
        const float EmptyEdge = 0.15f;
        // A step without a guide, or with one that points at nothing, has no hand that could cover
        // words, so the result is empty.
        if (TutorialRuntimeManager.instance!.currentLeaf!.Object.GetComponentInChildren<Tutorial_Guide>() is not { Spot: not null } guide) return [];
        var screens = OverlapUIManager.Instance;
        var scope = screens.currentPopup != null ? screens.currentPopup.Transform : screens.Transform;
        var corners = new Vector3[4];
        guide.hand!.Object.GetComponentInChildren<Image>()!.Rect.GetWorldCorners(corners);
        // The corners may be turned, so the smallest and largest coordinates are taken to get an
        // upright rectangle around them.
        var points = corners.Select(corner => ScreenPoints.FromWorld(corner, screens.myCanvas.Camera)).ToList();
        var (low, high, height) = (points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max), guide.Object.World.Screen.Height);
        // Screen points count upwards from the bottom, while the rectangle counts downwards from
        // the top. With a height of 1000, a hand from 200 to 300 becomes one from 700 to 800,
        // which is why the higher point gives the top edge.
        var hand = new SKRect(low.X, height - high.Y, high.X, height - low.Y);
        hand.Inflate(-EmptyEdge * hand.Width, -EmptyEdge * hand.Height);
        Assert.False(hand.Contains(guide.Spot.Value.X, height - guide.Spot.Value.Y), "The hand stands on what it points at");
        // The guide's own words are left out, as the hand belongs to them. A text counts as
        // covered as soon as its area touches the reduced hand.
        return [.. from shown in guide.Object.World.System<DrawingSystem>().ListTexts()
                   where shown.Text.Transform.IsChildOf(scope) && !shown.Text.Transform.IsChildOf(guide.Transform) && shown.Area.IntersectsWith(hand)
                   select shown.Text.Content];
    }
}
