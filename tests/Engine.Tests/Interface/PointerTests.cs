/*
 * Checks which objects hear of the pointer, and in what order: hover, press, click and drag, also
 * when objects appear, vanish or fail in between. The tests put ears on the canvas, which note
 * each event as "name.Event" in the fixture's list of calls. They then move, press and release
 * through the fixture, where each action lets a frame pass, and compare the whole list. TakeCalls
 * empties the list, so each comparison covers only what came since the last one.
 */
using Engine;

public class PointerTests : InterfaceFixture
{
    [Fact]
    public void APressIsEnterThenDownAndAReleaseIsUpThenClickBeforeAnyFrameStep()
    {
        var a = AddEar<PressEar>("a", 0, 0);
        // Notes its own frame steps in the same list, which shows that the pointer events of a
        // frame come before them.
        var probe = Make("frame");
        Step();
        TakeCalls();
        Press(0, 0);
        Assert.Equal(["a.Enter", "a.Down", "frame.Frame", "frame.LateFrame"], TakeCalls());
        Release();
        Assert.Equal(["a.Up", "a.Click", "frame.Frame", "frame.LateFrame"], TakeCalls());
        probe.Object.DestroyNow();
        // Drops whatever the probe has noted up to its end.
        TakeCalls();

        // Released elsewhere: the pressed object hears of it, but nothing was clicked.
        Press(0, 0);
        // The cover is added later and so lies on top of a at the same place. The release then
        // finds the pointer over the cover: hover moves on first, and only then does a get its Up.
        AddEar<PressEar>("cover", 0, 0);
        Release();
        Assert.Equal(["a.Down", "a.Exit", "cover.Enter", "a.Up"], TakeCalls());
        Assert.True(Pointer.IsOverInterface);
        Move(400, 400);
        Assert.False(Pointer.IsOverInterface);
        Assert.Equal(["cover.Exit"], TakeCalls());
        Assert.NotNull(a);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(12, false)]
    public void AButtonThatShrinksAwayFromThePointerIsClickedUnlessThePointerMoves(float moved, bool isClicked)
    {
        var a = AddEar<PressEar>("a", 0, 0);
        Press(20, 0);
        // The button now reaches only 5 to each side, so the pointer at 20 is beside it. Without a
        // movement the click still counts; after 12 it is a real departure.
        a.Transform.LocalScale = new(0.1f);
        Move(20 + moved, 0);
        Release();
        Assert.Equal(isClicked, TakeCalls().Contains("a.Click"));
    }

    [Fact]
    public void TheNearestHandlerAboveTheHitObjectGetsTheEvent()
    {
        var panel = AddEar<PressEar>("panel", 0, 0);
        // The label has an image that is hit but no handler, so the search goes up to the panel.
        var label = Make("label", panel.Transform, 0, 0, 20, 20);
        Click(0, 0);
        Assert.Equal(["panel.Enter", "panel.Down", "panel.Up", "panel.Click"], TakeCalls());

        // A part that takes the press itself keeps the click from the panel.
        label.AddComponent(new HoldEar { Calls = Calls });
        // Without this pause the next click could pass for part of a run that began before the
        // label took presses.
        Step(1, PointerSystem.TimeToPause);
        // The label takes the press and has no click handler, and the panel gets no click because
        // it was never the pressed object. Hover stays with the panel, which is why there is no
        // Enter or Exit.
        Click(0, 0);
        Assert.Equal(["label.Down", "label.Up"], TakeCalls());
    }

    [Theory]
    [InlineData(0, 0.4, false)]
    [InlineData(0, PointerSystem.TimeToPause, true)]
    [InlineData(20, 0.4, false)]
    [InlineData(45, 0.1, true)]
    public void TheSecondHalfOfADoubleClickDoesNothingToWhatHasAppearedSince(float moved, double seconds, bool counts)
    {
        var below = AddEar<PressEar>("below", 0, 0);
        var above = AddEar<PressEar>("above", 0, 0);
        Click(0, 0);
        Click(0, 0);
        // Two quick clicks on an object that was there all along both count.
        Assert.Equal(2, TakeCalls().Count(static call => call == "above.Click"));

        above.Object.SetActive(false);
        // The selection shows whether a press had an effect: one that counts clears it, an ignored
        // one leaves it.
        Pointer.Selected = above.Object;
        Step(1, seconds);
        TakeCalls();
        // Both 20 and 45 are still on the object below, which reaches 50 to each side. So only the
        // distance from the earlier clicks and the time since decide whether the press counts.
        Press(moved, 0);
        Assert.Equal(!counts, Pointer.IgnoresPress);
        Release();
        Assert.False(Pointer.IgnoresPress);
        Assert.Equal(counts ? ["below.Down", "below.Up", "below.Click"] : [], TakeCalls());
        Assert.Equal(counts, Pointer.Selected is null);

        // Whoever clicks on and on isn't held up for longer.
        Step(1, 0.1);
        Click(moved, 0);
        Assert.Equal(["below.Down", "below.Up", "below.Click"], TakeCalls());
        Assert.NotNull(below);
    }

    [Theory]
    [InlineData(0, 0.4, false)]
    [InlineData(0, PointerSystem.TimeToPause, true)]
    [InlineData(20, 0.4, false)]
    [InlineData(45, 0.4, true)]
    public void WhoeverGoesOnClickingIsIgnoredByWhatHasComeSinceUntilTheyPauseOrPointElsewhere(float moved, double seconds, bool counts)
    {
        var choice = AddEar<PressEar>("choice", 0, 0).Object.AddComponent<CanvasGroup>();
        Click(0, 0);
        // From this moment on, a run of clicks that began earlier means nothing to the group,
        // however long it goes on.
        choice.TakesRunsFrom = World.Clock.RealTime;
        TakeCalls();
        // Each ignored click carries the run on, so the next one, 0.4 seconds later, is ignored as
        // well. In the test before, a single ignored press was enough.
        for (var click = 0; click < 3; click++)
        {
            Step(1, 0.4);
            Click(0, 0);
        }
        Assert.Empty(TakeCalls());

        Step(1, seconds);
        Click(moved, 0);
        Assert.Equal(counts, TakeCalls().Contains("choice.Click"));
        // The verdict lasts: a click that counted has begun a new run, and one that was ignored is
        // followed by another ignored one.
        Step(1, 0.1);
        Click(moved, 0);
        Assert.Equal(counts, TakeCalls().Contains("choice.Click"));
    }

    [Fact]
    public void ADragBeginsAtTheThresholdAndEndsAfterTheClick()
    {
        AddEar<DragEar>("a", 0, 0);
        Press(0, 0);
        // The threshold is 10 at first: 9 is still a press, and exactly 10 begins the drag, with
        // Begin and the first Drag in one frame.
        Move(9, 0);
        Assert.Equal(["a.Enter", "a.Down"], TakeCalls());
        Move(10, 0);
        Move(12, 0);
        // A frame without movement sends no Drag.
        Step();
        Release();
        Assert.Equal(["a.Begin", "a.Drag", "a.Drag", "a.Up", "a.Click", "a.End"], TakeCalls());

        Pointer.DragThreshold = 30;
        Press(0, 0);
        Move(29, 0);
        Release();
        Assert.DoesNotContain("a.Begin", TakeCalls());

        // Moved and released within one frame, it was a drag all the same.
        Press(0, 0);
        // Goes to the input directly, as the fixture's Move would let a frame pass before the
        // release. The middle of the screen is at 960,540.
        World.Input.Move(new(960 + 40, 540));
        Release();
        Assert.Equal(["a.Down", "a.Begin", "a.Drag", "a.Up", "a.Click", "a.End"], TakeCalls());
    }

    [Fact]
    public void AListCanBeFlickedAgainAtOnceThoughAnotherRowIsThereByNow()
    {
        var list = AddEar<DragEar>("list", 0, 0);
        var rows = Array.ConvertAll(["next", "row"], name => Make(name, list.Transform, 0, 0, 50, 50));
        foreach (var row in rows) row.AddComponent(new PressEar { Calls = Calls });
        Press(0, 0);
        Move(50, 0);
        Release();
        // The row on top goes, which uncovers the other one at the same place. After a plain
        // click, a quick press on it would be ignored; the drag before it must not have that
        // effect.
        rows[1].SetActive(false);
        TakeCalls();

        Press(0, 0);
        Move(50, 0);
        Assert.Equal(["next.Enter", "next.Down", "next.Exit", "next.Up", "list.Begin", "list.Drag"], TakeCalls());
    }

    [Fact]
    public void WhenAnotherObjectTakesTheDragThePressedOneGetsExitAndUpButNoClick()
    {
        var list = AddEar<DragEar>("list", 0, 0);
        var row = Make("row", list.Transform, 0, 0, 50, 50);
        row.AddComponent(new PressEar { Calls = Calls });
        Press(0, 0);
        TakeCalls();
        // The row handles no drag, so the list above it takes over. The row is let go at that
        // moment, and the later release concerns the list alone.
        Move(0, 20);
        Move(0, 21);
        Assert.Equal(["row.Exit", "row.Up", "list.Begin", "list.Drag", "list.Drag"], TakeCalls());
        Release();
        Assert.Equal(["list.End"], TakeCalls());
        Press(0, 0);
        Assert.Equal(["row.Enter", "row.Down"], TakeCalls());
    }

    [Fact]
    public void AnObjectThatIsSwitchedOffWhilePressedIsLeftAndReleased()
    {
        var a = AddEar<DragEar>("a", 0, 0);
        Press(0, 0);
        Move(20, 0);
        TakeCalls();
        a.Object.SetActive(false);
        // The release is noticed by the frame, without any input: hover, press and drag all end,
        // and there is no click.
        Step();
        Assert.Equal(["a.Exit", "a.Up", "a.End"], TakeCalls());
        a.Object.SetActive(true);
        // The button was still down while the object came back, so letting go gives it an Enter
        // but no Up or Click.
        Release();
        Assert.Equal(["a.Enter"], TakeCalls());

        // On again before anybody looked, it was off all the same.
        Press(0, 0);
        a.Object.SetActive(false);
        a.Object.SetActive(true);
        Release();
        Assert.Equal(["a.Down", "a.Exit", "a.Up", "a.Enter"], TakeCalls());

        Press(0, 0);
        // A destroyed object hears nothing more, not even Exit or Up.
        a.Object.DestroyNow();
        Release();
        Assert.Equal(["a.Down"], TakeCalls());
    }

    [Fact]
    public void LosingTheWindowEndsThePressWithoutAClick()
    {
        AddEar<DragEar>("a", 0, 0);
        Press(0, 0);
        Move(20, 0);
        TakeCalls();
        World.Input.Lose();
        // Three frames, to show that the end of the press is told once and not again in each
        // frame.
        Step(3);
        Assert.Equal(["a.Exit", "a.Up", "a.End"], TakeCalls());
        Assert.False(Pointer.IsOverInterface);
        // The pointer is back, but the old press and drag aren't taken up again.
        Move(21, 0);
        Assert.Equal(["a.Enter"], TakeCalls());
    }

    [Fact]
    public void EventsCanBePassedOnAndAFailingHandlerStopsOnlyItself()
    {
        // Far from the pointer, so whatever the list hears must have come through the row.
        var list = AddEar<DragEar>("list", 500, 0);
        var row = AddEar<PassingRow>("row", 0, 0);
        row.List = list.Object;
        Press(0, 0);
        Move(20, 0);
        Release();
        Assert.Equal(["list.Begin", "list.Drag", "list.End"], TakeCalls());
        row.Fails = true;
        Press(0, 0);
        Move(20, 0);
        Assert.Contains("canvas/row", TakeError());
        Release();
        // Begin failed before it was passed on, so the list misses that event only. The drag goes
        // on with the same row.
        Assert.Equal(["list.Drag", "list.End"], TakeCalls());
    }

    private T AddEar<T>(string name, float x, float y) where T : Ear, new()
    {
        // Reaches 50 to each side of its place. An ear added later at the same place lies on top.
        var ear = Make<T>(name, x, y, 100, 100);
        ear.Calls = Calls;
        return ear;
    }

    private abstract class Ear : Component
    {
        /// <summary>
        /// Has to be set to the fixture's list, or the notes go to a list that no test reads.
        /// </summary>
        public List<string> Calls { get; set; } = [];

        protected void Note(string what) => Calls.Add($"{Name}.{what}");
    }

    /// <summary>
    /// Takes presses but neither hover nor clicks, so it can keep a click from its parent without
    /// getting one itself.
    /// </summary>
    private sealed class HoldEar : Ear, IPressHandler
    {
        public void OnPointerDown(PointerEvent e) => Note("Down");

        public void OnPointerUp(PointerEvent e) => Note("Up");
    }

    private class PressEar : Ear, IHoverHandler, IPressHandler, IClickHandler
    {
        public void OnPointerEnter(PointerEvent e) => Note("Enter");

        public void OnPointerExit(PointerEvent e) => Note("Exit");

        public void OnPointerDown(PointerEvent e) => Note("Down");

        public void OnPointerUp(PointerEvent e) => Note("Up");

        public void OnPointerClick(PointerEvent e) => Note("Click");
    }

    private sealed class DragEar : PressEar, IDragHandler
    {
        public void OnBeginDrag(PointerEvent e) => Note("Begin");

        public void OnDrag(PointerEvent e) => Note("Drag");

        public void OnEndDrag(PointerEvent e) => Note("End");
    }

    private sealed class PassingRow : Ear, IDragHandler
    {
        public SceneObject? List { get; set; }

        public bool Fails { get; set; }

        public void OnBeginDrag(PointerEvent e)
        {
            // Throws before passing the event on, so the list never hears of this Begin.
            if (Fails) throw new InvalidOperationException("broken");
            e.Send<IDragHandler>(List, static (to, e) => to.OnBeginDrag(e));
        }

        public void OnDrag(PointerEvent e) => e.Send<IDragHandler>(List, static (to, e) => to.OnDrag(e));

        public void OnEndDrag(PointerEvent e) => e.Send<IDragHandler>(List, static (to, e) => to.OnEndDrag(e));
    }
}
