/*
 * Drives the tutorial's RunSubFunction actions through a headless host, advancing time and
 * clicking as a player would. Start wraps one such action in a play-once leaf and hangs follow-up
 * actions on its triggerActions, so a temp flag that appears, or a current leaf that goes away,
 * shows that the sub-function reached its trigger. Flags are removed between steps where a second
 * run has to be told from the first.
 */
using Engine;
using Morvia.Game.Entity;
using static ZarnGame.TutorialFixture;

namespace ZarnGame;

public sealed class SubFunctionTests : IDisposable
{
    private readonly TutorialFixture tutorial = new();

    private HeadlessHost Host => tutorial.Host;

    public void Dispose() => tutorial.Dispose();

    [Fact]
    public void ALineIsTypedLetterByLetterWithEveryWordInItsPlaceFromTheStart()
    {
        Start("RunSubFunction @Conversation Welcome");
        var text = Host.Find<Tutorial_LargeTalkArea>().txtContent;
        // Shown dereferences Letters, which is null while no line is being typed, so it may be
        // called only between this wait and the click that completes the line.
        Host.WaitUntil(() => text.Letters is not null, "the line begins");
        var line = text.Content;
        Assert.InRange(Shown(), 0, 5);
        // The text and its layout already hold the whole line; only the letters' scale changes, so
        // words cannot jump to another row while typing.
        Host.Wait(0.2);
        Assert.InRange(Shown(), 6, text.Layout.Letters.Length - 1);
        Assert.Equal(line, text.Content);
        ClickAnywhere();
        Host.Step(2);
        Assert.Null(text.Letters);

        int Shown() => text.Layout.Letters.ToArray().Count(letter => text.Letters!(letter).ScaleX > 0);
    }

    [Fact]
    public void ASingleLineGoesOnByItselfUnlessThePlayerHasClicked()
    {
        Start("RunSubFunction @Talk ThrowDice", then: "SetTempFlag Said yes");
        // Remove succeeds only once the flag is there and also clears it, so a later Said must
        // come from the second run.
        Host.WaitUntil(() => tutorial.Flags.Remove("Said"), "the line goes on");

        tutorial.Runtime.ForceToNextLeaf();
        Host.Step(2);
        ClickAnywhere();
        // The first part saw the line go on without help; after a click, five seconds pass and the
        // flag still stays away until another click.
        Host.Wait(5);
        Assert.DoesNotContain("Said", tutorial.Flags.Keys);
        ClickAnywhere();
        Assert.Contains("Said", tutorial.Flags.Keys);
    }

    [Fact]
    public void AConversationTakesAClickToCompleteALineAndAnotherForTheNext()
    {
        Start("RunSubFunction @Conversation Welcome", then: "SetTempFlag Said yes");
        var box = Host.Find<Tutorial_LargeTalkArea>();
        foreach (var line in LargeTutorialExcelManager.Instance.GetListOfSingleID("Welcome"))
        {
            // An empty text is a prefix of any line, so it is ruled out first.
            Host.WaitUntil(() => box.txtContent.Content != "" && line.context.StartsWith(box.txtContent.Content, StringComparison.Ordinal), "the line begins");
            ClickAnywhere();
            Host.Step(2);
            Assert.Equal((line.portraitName, line.context), (box.txtLeftName.Content, box.txtContent.Content));
            // The trigger actions run for every line of the conversation, so the flag is taken out
            // here to be set afresh by the next one.
            Assert.True(tutorial.Flags.Remove("Said"));
            ClickAnywhere();
        }
        Host.Wait(0.5);
        Assert.Null(tutorial.Current);
    }

    [Theory]
    [InlineData("DeckLesson_1", "asked")]
    [InlineData("DeckLesson_2", "skipped")]
    public void AnAnswerRunsTheFinishActionsAndThenItsOwn(string answer, string flag)
    {
        Start("RunSubFunction @Question");
        Host.Click(Host.FindText(Localizer.GetLocalization(ITutorialLine.ContextCategory, answer)).Object);
        Host.Wait(0.5);
        Assert.Equal((null, flag), (tutorial.Current, tutorial.Flags["DeckLesson"]));
    }

    [Fact]
    public void OnlyTheHoleOfAHighlightLetsClicksThroughAlsoInAWideWindow()
    {
        Host.World.Screen.Set(2560, 1080);
        // The button is larger than the 2560 by 1080 window, so a click that the highlight lets
        // through anywhere would be counted.
        var below = new SceneObject("Below", tutorial.Screens.panelParentTrans, rect: true);
        below.Rect.Size = new(4000, 4000);
        below.AddComponent<Image>();
        var clicks = 0;
        below.AddComponent<Button>().Click.Add(() => clicks++);
        Start("RunSubFunction @Frame");

        foreach (var (x, y) in new[] { (5, 540), (2555, 540), (1580, 1075), (1580, 5), (1470, 340) }) Host.Click(new System.Numerics.Vector2(x, y));
        Assert.Equal(0, clicks);
        Host.Click(HeadlessHost.MiddleOf(Host.Find("highlightArea")));
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void TheMissilesClipRunsItsTriggerActions()
    {
        Start("RunSubFunction @Missile", then: "FinishCurrentLeaf");
        // The leaf is still current after one second and gone after two, which places the clip's
        // trigger between them.
        Host.Wait(1);
        Assert.NotNull(tutorial.Current);
        Host.Wait(1);
        Assert.Null(tutorial.Current);
    }

    [Fact]
    public void ALineWithoutARowEndsItsLeaf()
    {
        // The missing row logs an error that would otherwise fail the host; it is collected and
        // counted below instead.
        Host.FailsOnErrors = false;
        Start("RunSubFunction @Talk Missing");
        Assert.Null(tutorial.Current);
        Assert.Single(Host.TakeErrors());
    }

    private void ClickAnywhere() => Host.Click(Host.At(960, 540));

    private void Start(string action, string then = "")
    {
        var leaf = Leaf("Sample", start: action, once: true);
        leaf.template = "TutorialSample";
        // Only the first start action receives the follow-ups, so the action text must yield at
        // least one.
        leaf.startActions[0].triggerActions.AddRange(TutorialSyntax.ReadActions(then));
        tutorial.Start(leaf);
        Host.Step(2);
    }
}
