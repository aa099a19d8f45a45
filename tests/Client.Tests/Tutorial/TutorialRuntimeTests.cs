/*
 * Checks how the tutorial runtime compares condition values, chooses a leaf, finishes it and moves
 * to the next. The tests build trees of leaves in order of preference and use temp flags both as
 * conditions and as traces of the actions that ran. Stepping the host gives the runtime frames to
 * work in, while a recheck or a click makes it look at conditions again.
 */
using Engine;
using static ZarnGame.TutorialFixture;

namespace ZarnGame;

public sealed class TutorialRuntimeTests : IDisposable
{
    private readonly TutorialFixture tutorial = new();

    public void Dispose() => tutorial.Dispose();

    /// <summary>
    /// Equal compares texts, so "10" and "10.0" differ, yet LargerOrEqual holds because both read
    /// as the number 10. As texts "10" would sort before "9", but it is larger here. A date against
    /// a number fails in both directions, and null fails even NotEqual, while an empty text still
    /// counts as data.
    /// </summary>
    [Theory]
    [InlineData("10", "9", EComapreRule.Larger, true)]
    [InlineData("10", "10.0", EComapreRule.Equal, false)]
    [InlineData("10", "10.0", EComapreRule.LargerOrEqual, true)]
    [InlineData("-1", "0", EComapreRule.LesserOrEqual, true)]
    [InlineData("True", "true", EComapreRule.Equal, false)]
    [InlineData("2026-02-01", "2026-01-31 23:59:59", EComapreRule.Larger, true)]
    [InlineData("2026-02-01", "5", EComapreRule.Larger, false)]
    [InlineData("2026-02-01", "5", EComapreRule.LesserOrEqual, false)]
    [InlineData(null, "5", EComapreRule.NotEqual, false)]
    [InlineData("", null, EComapreRule.Value1_HasData, true)]
    public void ValuesCompareAsTextsNumbersOrDates(string? first, string? second, EComapreRule rule, bool holds) =>
        Assert.Equal(holds, TutorialConditionChecker.CompareFunction(first, second, rule));

    [Fact]
    public void EveryValueCanBeReadWithoutAPlayerAndLoadsNoScreen()
    {
        foreach (var type in Enum.GetValues<ETutorialConditionType>()) TutorialConditionChecker.getValue(type, "1");
        Assert.Null(tutorial.Host.World.FindComponent<UIPanelBase>());
    }

    [Fact]
    public void TheFirstViableLeafStaysUntilItsOwnConditionFailsAtARecheck()
    {
        tutorial.Flags["Open"] = "yes";
        // Open is set, so the first node's "missing" condition fails and its child Hidden is
        // passed over for A.
        tutorial.Start(
            new TutorialDataInternalNode { conditions = Leaf("", "TempFlag[Open] missing").conditions, childList = [Leaf("Hidden")] },
            new TutorialDataInternalNode { conditions = Leaf("", "TempFlag[Open] = yes").conditions, childList = [Leaf("A", "TempFlag[Done] missing")] },
            Leaf("B"));
        Assert.Equal("A", tutorial.Current);

        // The parent's condition now fails, but a recheck asks only the running leaf's own, so A
        // stays. Done then breaks A's own condition, since an empty value is not missing, yet
        // plain frames do not recheck; the click does.
        tutorial.Flags["Open"] = "no";
        tutorial.Runtime.RecheckTutorial();
        tutorial.Flags["Done"] = "";
        tutorial.Host.Step(2);
        Assert.Equal("A", tutorial.Current);

        tutorial.Host.Click(tutorial.Host.At(10, 10));
        tutorial.Host.Step();
        Assert.Equal("B", tutorial.Current);
    }

    [Fact]
    public void AFinishListThatOpensAPopupRunsOnceAndTheNextLeafStartsOnce()
    {
        tutorial.Start(
            Leaf("A", "TempFlag[Done] missing", finish: "OpenPopup CreditsPopup; FinishCurrentLeaf; SetTempFlag Last A"),
            Leaf("B", start: "SetTempFlag Last B"));
        tutorial.Flags["Done"] = "";
        tutorial.Runtime.RecheckTutorial();
        tutorial.Host.Step(3);

        Assert.Equal(("B", "B"), (tutorial.Current, tutorial.Flags["Last"]));
        Assert.Single(tutorial.Runtime.Transform.Children);
        Assert.IsType<CreditsPopup>(tutorial.Screens.currentPopup);
    }

    [Fact]
    public void APlayOnceLeafComesBackAfterALogoutWhichAlsoRestartsTheClock()
    {
        TutorialDataNode[] leaves = [Leaf("Once", start: "SetTempFlag Ran yes; FinishCurrentLeaf", once: true), Leaf("Pause", start: "SetTimeScale 0")];
        tutorial.Start(leaves);
        tutorial.Host.Step();
        Assert.Equal(("Pause", 0), (tutorial.Current, Clock.TimeScale));

        // Logging out must undo the time scale of 0 set by Pause and empty the flags. Starting the
        // same leaf objects again then sets Ran anew, so the memory of played leaves is gone too.
        ConnectionController.Instance.BackToLogin_Base();
        tutorial.Host.Step();
        Assert.Equal((null, 1), (tutorial.Current, Clock.TimeScale));
        Assert.Empty(tutorial.Flags);

        tutorial.Start(leaves);
        Assert.Equal("yes", tutorial.Flags["Ran"]);
    }

    [Fact]
    public void BrokenLeavesAreLoggedOnceAndBlockNothing()
    {
        tutorial.Host.FailsOnErrors = false;
        var withoutTemplate = Leaf("NoTemplate");
        withoutTemplate.template = "Missing";
        // One leaf fails on its template, one in its start actions and one in its finish actions.
        // Exactly three errors after five frames show that none is tried again, and Sound is still
        // reached.
        tutorial.Start(
            withoutTemplate,
            Leaf("FailsAtStart", start: "RebirthWonderPopup; FinishCurrentLeaf"),
            Leaf("FailsAtFinish", start: "FinishCurrentLeaf", finish: "RebirthWonderPopup"),
            Leaf("Sound"));
        tutorial.Host.Step(5);

        Assert.Equal("Sound", tutorial.Current);
        Assert.Equal(3, tutorial.Host.TakeErrors().Count);
    }
}
