/*
 * Pins down the order of work within a frame and the rules for fixed steps. Components, routines,
 * posted actions, tweens, clip events and input each write a word to a shared list, and the first
 * test compares that list with the full expected order after a single World.Step. The second
 * counts fixed steps through a routine while frame lengths and the time scale change. Everything
 * is a component that reports from each kind of callback and brings its own animator.
 */
using System.Collections;
using System.Numerics;
using Engine;

/// <summary>What happens in a frame, and when: hundreds of classes rely on it.</summary>
public class FrameOrderTests : InterfaceFixture
{
    [Fact]
    public void AFrameGoesThroughItsPartsInTheirOrder()
    {
        var old = Make("old");
        var all = Make<Everything>("all", 0, 0, 100, 100);
        all.Calls = Calls;
        Step();
        all.StartRoutine(Waits(Wait.FixedStep, "fixed routine"));
        all.StartRoutine(Waits(Wait.NextFrame, "routine"));
        all.StartRoutine(Waits(Wait.EndOfFrame, "end of frame"));
        World.Posted.Add(() => Calls.Add("posted"));
        // The scale is 1 already, so this tween changes nothing and serves only to report its
        // update.
        all.Transform.TweenScale(1, 1).Updated = () => Calls.Add("tween");
        all.GetComponent<Animator>()!.Play("Move");
        all.Late = () =>
        {
            Calls.Add($"late {all.Transform.LocalEulerAngles.Z}");
            // Destroying during the late frame takes effect after it: new.LateFrame still comes
            // before old.Disabled.
            EngineObject.Destroy(old.Object);
        };
        Calls.Clear();
        // Made between frames, it is created and enabled at once but started only within the next
        // frame.
        Make("new");
        World.Input.Move(new Vector2(960, 540));
        World.Input.Press();
        World.Step(0.02);
        Assert.Equal(
            ["new.Created", "new.Enabled", "fixed", "fixed routine", "down", "new.Started", "old.Frame", "frame", "new.Frame", "routine", "posted", "tween",
                "event", "old.LateFrame", "late 90", "new.LateFrame", "old.Disabled", "old.Destroyed", "end of frame"],
            Calls);

        IEnumerator Waits(Wait wait, string name)
        {
            yield return wait;
            Calls.Add(name);
        }
    }

    [Fact]
    public void FixedStepsKeepTheirLengthAndNeverPileUp()
    {
        var all = Make<Everything>("all", 0, 0, 100, 100);
        // A frame of no length starts the component without adding time towards a fixed step.
        Step(seconds: 0);
        var steps = new List<float>();
        all.StartRoutine(Count());

        World.Step(0.05);
        // 0.05 s holds two steps of 0.02 and carries 0.01 over. At half speed the next 0.04 s
        // count as 0.02, which with the rest makes one more step.
        Assert.Equal([0.02f, 0.02f], steps);
        World.Clock.TimeScale = 0.5f;
        World.Step(0.04);
        Assert.Equal(3, steps.Count);
        World.Clock.TimeScale = 1;
        World.Step(60);
        // The frame is cut to 0.25 s and runs only 5 fixed steps, although 12 would fit. The
        // others are dropped, as the single step of the next frame shows.
        Assert.Equal(8, steps.Count);
        Assert.Equal(0.25f, Clock.FrameTime);
        World.Step(0.02);
        Assert.Equal(9, steps.Count);

        IEnumerator Count()
        {
            while (true)
            {
                yield return Wait.FixedStep;
                // Within a fixed step FrameTime is the fixed length, not that of the frame around
                // it.
                steps.Add(Clock.FrameTime);
            }
        }
    }

    private sealed class Everything : Component, IPressHandler
    {
        public List<string> Calls { get; set; } = [];

        public Action? Late { get; set; }

        public void OnPointerDown(PointerEvent e) => Calls.Add("down");

        public void OnPointerUp(PointerEvent e) { }

        protected override void OnCreated()
        {
            // Key and event both lie at time 0, so the first animated frame turns the object and
            // calls Hear. The first state, Rest, has no clip, which keeps the animator quiet until
            // Move is played.
            var clip = new AnimationClip { Curves = { new ClipCurve("rotation", Curve.Parse("0:90")) }, Events = { new ClipEvent(0, "Hear") } };
            var layer = new AnimatorLayer { States = { new AnimatorState { Name = "Rest" }, new AnimatorState { Name = "Move", Clip = clip } } };
            Object.AddComponent(new Animator { Definition = new AnimatorDefinition { Layers = { layer } } });
        }

        protected override void OnFixedStep() => Calls.Add("fixed");

        protected override void OnFrame() => Calls.Add("frame");

        protected override void OnLateFrame() => Late?.Invoke();

        private void Hear() => Calls.Add("event");
    }
}
