/*
 * Checks the animator: states and transitions, triggers, clip events, hooks and what is left of a
 * pose when a state ends. The constructor builds a popup with a container that the clips move, and
 * Definition gives it the states Open, Show, Hide and Moved. Clip events call methods of Popup and
 * hooks note Enter and Exit, all in one list of calls, so a test can compare their order. Most
 * checks count frames: six of them make 0.1 seconds.
 */
using System.Numerics;
using Engine;

public class AnimatorTests : WorldFixture
{
    private readonly SceneObject container;
    private readonly Animator animator;
    private readonly Popup popup;

    /// <summary>A popup as the interface uses it: in and out on triggers, hooks that wait for both ends.</summary>
    public AnimatorTests()
    {
        var root = new SceneObject("popup");
        container = new SceneObject("container", root.Transform);
        // Shares the fixture's list, so clip events and hooks end up there in the order in which
        // they ran.
        popup = (Popup)root.AddComponent(new Popup { Calls = Calls });
        animator = (Animator)root.AddComponent(new Animator { Definition = Definition() });
    }

    [Fact]
    public void AShowStateRunsItsClipTellsItsEndsAndRests()
    {
        Assert.True(animator.IsInState("Base Layer.Open"));
        animator.SetTrigger("PopUp");
        Step();
        // The frame that takes the trigger shows the clip at time 0, where the scale is 0.5, and
        // already runs the event at 0.
        Assert.Equal(0.5f, container.Transform.LocalScale.X);
        Assert.Equal(["Enter Show", "Started(1)"], Calls);
        Step(6);
        // After 0.1 of 0.2 seconds the scale is halfway from 0.5 to 1. The curve has one number,
        // which goes to all axes.
        Assert.Equal(0.75f, container.Transform.LocalScale.Y, 3);
        Assert.DoesNotContain("Exit Show", Calls);
        Step(6);
        Assert.Equal(["Enter Show", "Started(1)", "Middle(x)", "Exit Show"], Calls);
        Assert.True(animator.IsInState("Open"));
        Assert.Equal(Vector3.One, container.Transform.LocalScale);
    }

    [Fact]
    public void ALongFrameSkipsNoEventAndCarriesItsRestOn()
    {
        animator.SetTrigger("PopUp");
        Step();
        // Longer than the whole clip of 0.2 seconds, so the event at 0.15 and the end fall into a
        // single frame.
        Step(seconds: 0.25);
        Assert.Equal(["Enter Show", "Started(1)", "Middle(x)", "Exit Show"], Calls);
    }

    [Fact]
    public void TriggersAreUsedInTheOrderInWhichTheyWereSetAndEachStateThatWasEnteredIsLeft()
    {
        animator.SetTrigger("Close");
        animator.SetTrigger("PopUp");
        // Close was set first and is used first. PopUp then takes the popup out of Hide at once,
        // and Hide still gets its Exit.
        Step(2);
        Assert.Equal(["Enter Hide", "Exit Hide", "Enter Show", "Started(1)"], Calls);
        Step(20);
        Assert.True(animator.IsInState("Open"));
        Assert.True(World.IsIdle);
    }

    [Fact]
    public void ATriggerMayTakeOthersBack()
    {
        animator.Definition = Definition(new AnimatorParameter("Close", ParameterKind.Trigger) { Clears = ["PopUp"] });
        animator.SetTrigger("PopUp");
        // PopUp is still waiting here, and Close takes it back, so Show is never entered.
        animator.SetTrigger("Close");
        Step(30);
        Assert.Equal(["Enter Hide", "Exit Hide"], Calls);
    }

    [Fact]
    public void SwitchingTheObjectOffBeginsAnewWhileSwitchingTheAnimatorOffPauses()
    {
        animator.SetTrigger("PopUp");
        Step(5);
        var scale = container.Transform.LocalScale;
        animator.Enabled = false;
        // A disabled animator still accepts triggers and keeps them until it runs again.
        animator.SetTrigger("Close");
        Step(30);
        Assert.Equal(scale, container.Transform.LocalScale);
        Assert.True(animator.IsInState("Show"));
        animator.Enabled = true;
        Step();
        Assert.True(animator.IsInState("Hide"));

        animator.Object.SetActive(false);
        // Switching the object off puts the container back to its template within the call,
        // without a frame.
        Assert.Equal(Vector3.One, container.Transform.LocalScale);
        // Refused while the object is off, and not kept for later: the two frames after switching
        // on stay silent.
        Assert.False(animator.SetTrigger("PopUp"));
        Calls.Clear();
        animator.Object.SetActive(true);
        Assert.True(animator.IsInState("Open"));
        Step(2);
        Assert.Empty(Calls);

        // Off and on again while the component is disabled counts, too.
        animator.SetTrigger("PopUp");
        Step();
        animator.Enabled = false;
        animator.Object.SetActive(false);
        animator.Object.SetActive(true);
        Assert.True(animator.IsInState("Open"));
    }

    [Fact]
    public void ACrossFadeInNoTimeShowsThePoseWithinTheCall()
    {
        ShowAtOnce("Show");
        Assert.Equal(0.5f, container.Transform.LocalScale.X);
        // Starts halfway through the clip. Elapsed counts in lengths of the clip and not in
        // seconds, so 0.5 is 0.1 seconds here.
        animator.Play("Show", 0.5f);
        animator.Update(0);
        Assert.Equal(0.75f, container.Transform.LocalScale.X, 3);
        Assert.Equal(0.5f, animator.State().Elapsed, 3);
        ShowAtOnce("Base Layer.Open");
        Assert.Equal(Vector3.One, container.Transform.LocalScale);
    }

    [Theory]
    [InlineData("nothing")]
    [InlineData("disable")]
    [InlineData("cross-fade")]
    [InlineData("switch off")]
    [InlineData("destroy")]
    [InlineData("cross-fade at once")]
    public void AnEventThatEndsItsStateDropsTheLaterOnes(string how)
    {
        animator.SetTrigger("PopUp");
        // Runs inside the event at time 0, while the state is still being stepped.
        popup.OnStart = () =>
        {
            if (how == "disable") animator.Enabled = false;
            if (how == "cross-fade") animator.Play("Open");
            if (how == "switch off") animator.Object.SetActive(false);
            if (how == "destroy") EngineObject.Destroy(animator.Object);
            if (how == "cross-fade at once") ShowAtOnce("Open");
        };
        // Stands at the same time as Started but after it in the list, so it runs only if the
        // state has survived the first event. Three frames don't reach the other Middle at 0.15.
        animator.Definition!.Clips[0].Events.Add(new ClipEvent(0, "Middle", "late"));
        Step(3);
        Assert.Equal(how == "nothing", Calls.Contains("Middle(late)"));
        // Only a change to another state leaves Show with an Exit. Disabling, switching off and
        // destroying tell the hook nothing.
        Assert.Equal(how.StartsWith("cross-fade"), Calls.Contains("Exit Show"));
    }

    [Fact]
    public void AStateShowsTheTemplateAndItsClipButLeavesWhatCodeHasSet()
    {
        animator.Play("Hide");
        Step(4);
        Assert.NotEqual(0, container.Transform.LocalPosition.X);
        animator.SetTrigger("PopUp");
        Step();
        // Show has no curve for the position, so entering it puts back the template's 0 instead of
        // leaving what Hide had reached.
        Assert.Equal(0, container.Transform.LocalPosition.X);

        Step(30);
        animator.Play("Moved");
        Step(2);
        // Set by code in the middle of the clip. Neither entering Show nor going back to Open may
        // replace it with the template's 0.
        container.Transform.LocalPosition = new Vector3(3, 0, 0);
        animator.SetTrigger("PopUp");
        Step(30);
        Assert.Equal(3, container.Transform.LocalPosition.X);
    }

    [Fact]
    public void BoolsFloatsSpeedsAndLoops()
    {
        var definition = new AnimatorDefinition();
        var layer = new AnimatorLayer();
        // The number 2 of this event reaches a method that takes a string, and arrives there as
        // "2".
        var walk = new AnimationClip { Length = 0.1f, Loop = true, Events = { new ClipEvent(0.05f, "Middle", 2) } };
        layer.States.Add(new AnimatorState { Name = "Stand",
            Transitions = { new AnimatorTransition { To = "Walk", Conditions = { new("Speed", ConditionTest.Above, 0.1f) } } } });
        layer.States.Add(new AnimatorState { Name = "Walk", Clip = walk, SpeedFrom = "Speed",
            Transitions = { new AnimatorTransition { To = "Stand", AtEnd = true, Conditions = { new("Tired", ConditionTest.IsTrue) } } } });
        definition.Layers.Add(layer);
        animator.Definition = definition;
        // No start is named, so the layer begins in its first state. Speed isn't above 0.1 yet,
        // and it stays there.
        Step(10);
        Assert.True(animator.IsInState("Stand"));

        animator.SetFloat("Speed", 2);
        Step();
        // At speed 2 the clip of 0.1 seconds takes 0.05.
        Assert.Equal(0.05f, animator.State().Length, 4);
        Step(6);
        // Six frames are 0.1 seconds, or 0.2 of the clip at speed 2: two rounds, with one event in
        // each.
        Assert.Equal(["Middle(2)", "Middle(2)"], Calls);
        Assert.Equal(2, animator.State().Elapsed, 3);
        Assert.True(World.IsIdle);

        animator.Speed = 0;
        animator.SetFloat("Speed", 0);
        animator.SetBool("Tired", true);
        // At speed 0 the state comes to no end, so Tired alone doesn't lead out of Walk.
        Step(10);
        Assert.True(animator.IsInState("Walk"));
        animator.Speed = 1;
        animator.SetFloat("Speed", 1);
        Step(6);
        Assert.True(animator.IsInState("Stand"));
    }

    [Fact]
    public void AClipMaySwitchItsOwnObjectOffAndLeavesTheTemplateBehind()
    {
        var leave = new AnimationClip { Name = "Leave" };
        leave.Curves.Add(new ClipCurve("active", Curve.Parse("0:1 0.1:0:hold")));
        leave.Curves.Add(new ClipCurve("container.scale", Curve.Parse("0:1 0.1:0")));
        leave.Events.Add(new ClipEvent(0.1f, "Middle", "gone"));
        animator.Definition!.Layers[0].States.Add(new AnimatorState { Name = "Leave", Clip = leave });
        // Sets a new definition around the same layer, so that the animator takes up the state
        // just added.
        animator.Definition = new AnimatorDefinition { Layers = { animator.Definition.Layers[0] } };
        animator.Play("Leave");
        Step(10);
        Assert.False(animator.Object.Active);
        // The clip had shrunk the container and then switched off its own object. Switched on
        // again, the object must show the template and not the last pose.
        animator.Object.SetActive(true);
        Assert.Equal(Vector3.One, container.Transform.LocalScale);
    }

    [Fact]
    public void WithoutADefinitionItIsInNoState()
    {
        var bare = new SceneObject("bare").AddComponent<Animator>();
        Assert.False(bare.HasDefinition || bare.SetTrigger("PopUp") || bare.IsInState("Open") || bare.State().Is("Base Layer.Open"));
        // Has nothing to do without a definition and must not throw.
        bare.Update(0);
    }

    [Fact]
    public void AFailingHookStopsNobodyAndHooksBelongToOneAnimator()
    {
        // Changes the hooks of this animator only. The last check reads the hook in the
        // definition, which must not have changed.
        animator.GetHooks<Ends>().ForEach(hook => hook.Fails = hook.What == "Show");
        animator.SetTrigger("PopUp");
        Step(20);
        Assert.Contains("popup", TakeError());
        // The hook threw while Show was being left, and the transition was completed all the same.
        Assert.True(animator.IsInState("Open"));
        Assert.False(animator.Definition!.Layers[0].States[1].Hooks.OfType<Ends>().Single().Fails);
    }

    [Fact]
    public void ACopyMadeInMidMotionMovesItsOwnParts()
    {
        animator.SetTrigger("PopUp");
        Step(3);
        var copy = SceneObject.Instantiate(animator);
        // The copy begins in the start state, although the animator it was made from is in the
        // middle of Show.
        Assert.True(copy.IsInState("Open"));
        copy.Play("Hide");
        // Keeps the first animator still, so that any movement can only come from the copy.
        animator.Enabled = false;
        Step(4);
        Assert.Equal(0, container.Transform.LocalPosition.X);
        Assert.NotEqual(0, copy.Object.Find("container")!.Transform.LocalPosition.X);
    }

    [Fact]
    public void AHookThatStepsTheAnimatorLetsTheNextStateBeginOnce()
    {
        // Steps the animator from within its own transition, after Show was left and before Hide
        // was entered. Hide must still be entered only once.
        animator.GetHooks<Ends>()[0].OnLeaving = () => animator.Update(0);
        animator.SetTrigger("PopUp");
        Step();
        animator.SetTrigger("Close");
        Step();
        Assert.Equal(["Enter Show", "Started(1)", "Exit Show", "Enter Hide"], Calls);
    }

    [Fact]
    public void AStateThatRunsBackwardsDoesSoAlsoWhenItWasEnteredFrozen()
    {
        animator.Definition!.Layers[0].States[1].Speed = -1;
        animator.Speed = 0;
        animator.SetTrigger("PopUp");
        Step(5);
        // Running backwards starts at the end of the clip, where the scale is 1, even though no
        // time passes at speed 0.
        Assert.Equal(1, container.Transform.LocalScale.X);
        animator.Speed = 1;
        Step(6);
        Assert.Equal(0.75f, container.Transform.LocalScale.X, 3);
        Step(6);
        // The events come in reverse: the one at 0.15 first, the one at 0 last.
        Assert.Equal(["Enter Show", "Middle(x)", "Started(1)", "Exit Show"], Calls);
    }

    [Fact]
    public void ATransitionIntoNowhereIsReportedOnceAndNeverTaken()
    {
        // A state without a clip is at its end right away, so the transition is due from the
        // start.
        var layer = new AnimatorLayer { States =
            { new AnimatorState { Name = "a", Transitions = { new AnimatorTransition { To = "nowhere", AtEnd = true } } } } };
        animator.Definition = new AnimatorDefinition { Layers = { layer } };
        Step(5);
        Assert.Contains("nowhere", TakeError());
        Assert.True(animator.IsInState("a"));
    }

    [Fact]
    public void ACircleWithoutTimeEndsTheFrame()
    {
        // Neither state has a clip, so each is over as soon as it begins. Without a limit, the
        // first frame would go round for ever.
        var layer = new AnimatorLayer { States = { Hop("a", "b"), Hop("b", "a") } };
        animator.Definition = new AnimatorDefinition { Layers = { layer } };
        Step(3);
        Assert.True(animator.IsInState("a"));

        static AnimatorState Hop(string name, string to) => new() { Name = name, Transitions = { new AnimatorTransition { To = to, AtEnd = true } } };
    }

    /// <summary>
    /// A fade of no length picks the state, and a step of no time applies its pose, so the result
    /// can be read without a frame.
    /// </summary>
    private void ShowAtOnce(string state)
    {
        animator.CrossFade(state, 0);
        animator.Update(0);
    }

    /// <summary>
    /// Builds a new definition on each call, so a test may change its states and clips without
    /// touching those of another. Tests reach into it by index: Clips[0] is the way in and
    /// States[1] is Show, so the order has to stay.
    /// </summary>
    private static AnimatorDefinition Definition(params AnimatorParameter[] parameters)
    {
        var clipIn = new AnimationClip { Name = "In", Length = 0.2f };
        clipIn.Curves.Add(new ClipCurve("container.scale", Curve.Parse("0:0.5 0.2:1")));
        clipIn.Events.Add(new ClipEvent(0, "Started", 1));
        clipIn.Events.Add(new ClipEvent(0.15f, "Middle", "x"));
        var clipOut = new AnimationClip { Name = "Out" };
        clipOut.Curves.Add(new ClipCurve("container.position", Curve.Parse("0:0,0 0.1:50,0")));

        var layer = new AnimatorLayer { Start = "Open" };
        layer.States.Add(new AnimatorState { Name = "Open" });
        layer.States.Add(new AnimatorState { Name = "Show", Clip = clipIn, Hooks = { new Ends { What = "Show" } },
            Transitions = { new AnimatorTransition { To = "Open", AtEnd = true } } });
        layer.States.Add(new AnimatorState { Name = "Hide", Clip = clipOut, Hooks = { new Ends { What = "Hide" } },
            Transitions = { new AnimatorTransition { To = "Open", AtEnd = true } } });
        // Has no transition of its own and keeps the pose of its clip until a trigger takes it
        // away.
        layer.States.Add(new AnimatorState { Name = "Moved", Clip = clipOut });
        // Holds in whatever state the layer is, which lets PopUp interrupt Hide and Close
        // interrupt Show.
        layer.FromAnywhere.Add(new AnimatorTransition { To = "Show", Conditions = { new("PopUp", ConditionTest.Triggered) } });
        layer.FromAnywhere.Add(new AnimatorTransition { To = "Hide", Conditions = { new("Close", ConditionTest.Triggered) } });
        var definition = new AnimatorDefinition { Layers = { layer }, Clips = { clipIn, clipOut } };
        definition.Parameters.AddRange(parameters);
        return definition;
    }

    private sealed class Popup : Component
    {
        public List<string> Calls { get; init; } = [];

        public Action? OnStart { get; set; }

        /// <summary>
        /// Called by clip events through its name, as is Middle, so a new name here needs the same
        /// change in Definition.
        /// </summary>
        private void Started(int number)
        {
            Calls.Add($"Started({number})");
            // Comes after the note, so the call is on record whatever the action does to the
            // animator.
            if (OnStart is { } act) act();
        }

        private void Middle(string text) => Calls.Add($"Middle({text})");
    }

    private sealed class Ends : StateHook
    {
        public string What { get; init; } = "";

        public bool Fails { get; set; }

        public Action? OnLeaving { get; set; }

        protected override void OnEnter(Animator animator, AnimatorStateInfo state) => Note(animator, "Enter");

        /// <summary>
        /// Notes first, then acts, then fails: Exit is on record even when the hook throws.
        /// </summary>
        protected override void OnExit(Animator animator, AnimatorStateInfo state)
        {
            Note(animator, "Exit");
            if (OnLeaving is { } act) act();
            if (Fails) throw new InvalidOperationException("on purpose");
        }

        private void Note(Animator animator, string what)
        {
            // Finds the list through the animator it is given, so a hook needs no reference of its
            // own. Without a Popup on that object, nothing is noted.
            if (animator.GetComponent<Popup>() is { } popup) popup.Calls.Add($"{what} {What}");
        }
    }
}
