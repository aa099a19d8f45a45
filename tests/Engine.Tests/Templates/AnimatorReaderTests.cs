/*
 * Adds animators and windows as text to a TemplateLibrary and either plays them or looks at the
 * faults it names. A window refers to its animator by the template's name, so both are added
 * before the window is instantiated or checked. TestEar and TestHook stand at the end and are
 * found by name through the assembly given to the library. Faults are also logged as errors, which
 * the tests clear with ForgetErrors once they have looked at them.
 */
using Engine;

public class AnimatorReaderTests : WorldFixture
{
    private readonly TemplateLibrary library = new(typeof(AnimatorReaderTests).Assembly);

    [Fact]
    public void APopupsAnimatorComesInAndGoesOutAndTheLastWishCounts()
    {
        library.AddText("TestPopup", """
            <Animator start="Open">
              <State name="Open"/>
              <State name="Show" on="PopUp" clears="Close" clip="In" then="Open" hook="TestHook"/>
              <State name="Hide" on="Close" clip="Out" then="Open"><Hook is="TestHook" tag="hide"/></State>
              <Clip name="In"><Curve of="container.scale" keys="0:0.5 0.2:1" ease="back-out"/></Clip>
              <Clip name="Out" time="0.1"><Event at="0.05" call="Hear" with="3"/></Clip>
            </Animator>
            """);
        library.AddText("TestWindow",
            """<Object is="TestEar" size="10 10"><With is="Animator" definition="TestPopup"/><Object name="container" fill="0"/></Object>""");
        var window = library.Instantiate("TestWindow")!;
        Assert.Empty(library.Faults);
        var animator = window.GetComponent<Animator>()!;

        // Both wishes are set before a step is taken. Show clears Close on entry, so the popup
        // comes in and isn't sent away again when it gets back to Open.
        animator.SetTrigger("Close");
        animator.SetTrigger("PopUp");
        Step();
        Assert.True(animator.IsInState("Show"));
        // Looked at after one step, while the scale is still on its way from 0.5. The back-out
        // ease overshoots, so later it may be above 1.
        Assert.True(window.Find("container")!.Transform.LocalScale.X < 1);
        // Twenty steps are a third of a second, more than the 0.2 of the clip In and the 0.1 of
        // Out.
        Step(20);
        Assert.True(animator.IsInState("Open"));
        animator.SetTrigger("Close");
        Step(20);
        // Show names its hook by attribute and gives no tag, so its exit adds the empty one. Hide
        // sets the tag through a Hook element.
        Assert.Equal(["", "hide"], TestHook.Left);
        Assert.Equal(3, window.GetComponent<TestEar>()!.Heard);
    }

    [Theory]
    [InlineData("<State name=\"A\" clip=\"B\"/>", "there is no clip B")]
    [InlineData("<State name=\"A\" then=\"B\"/>", "there is no state B")]
    [InlineData("<State name=\"A\" clip=\"C\" hook=\"TestHook\"/><Clip name=\"C\" time=\"1\"/>", "never ends")]
    [InlineData("<Clip name=\"C\"><Curve of=\"scale\" keys=\"1\"/></Clip>", "is no key")]
    [InlineData("<Stat/>", "an animator has no Stat")]
    [InlineData("<State/>", "State needs name")]
    [InlineData("<Layer/>", "Layer needs name")]
    [InlineData("<State name=\"A\"/><Go on=\"Run\" to=\"B\"/>", "there is no state B")]
    [InlineData("<Clip name=\"C\" loops=\"true\"/>", "Clip has no loops")]
    public void FaultsAreNamedAndTheGameGoesOn(string inner, string words)
    {
        library.AddText("TestFault", $"<Animator>\n{inner}</Animator>");
        library.AddText("TestWindow", """<Object is="Animator" definition="TestFault"/>""");
        library.Check();
        Assert.Contains(library.Faults, fault => fault.Line == 2 && fault.Text.Contains(words));
        ForgetErrors();

        var animator = library.Instantiate("TestWindow")!.GetComponent<Animator>()!;
        animator.SetTrigger("Run");
        // One and a half seconds, longer than the clip of one second, so a faulty animator also
        // gets past the end of its clip. Run is the trigger of the row whose Go leads to a missing
        // state.
        Step(90);
        // It may have told once more what it lacks.
        TakeErrors();
    }

    [Fact]
    public void TheCheckNamesWhatClipsCallAndMoveInVain()
    {
        library.AddText("TestMoves", """
            <Animator>
              <State name="A" clip="C"/>
              <Clip name="C"><Event at="0" call="Hear"/><Event at="0" call="Haer"/><Curve of="door.scale" keys="0:1"/><Curve of="dor.scale" keys="0:1"/></Clip>
            </Animator>
            """);
        library.AddText("TestWindow", """
            <Object>
              <With is="Animator" definition="TestMoves"/>
              <Object name="door"/>
            </Object>
            """);

        // Both faults carry the line where the window takes up the animator, since only the window
        // shows which objects there are to move. Hear passes although the window has no TestEar:
        // it is enough that some class has the method.
        Assert.Equal(
            ["TestWindow:2: the clip C calls Haer, which no class has", "TestWindow:2: the clip C moves dor.scale, which isn't here"],
            library.Check().Select(fault => $"{fault}"));
        ForgetErrors();
    }

    public class TestEar : Component
    {
        public int Heard { get; private set; }

        /// <summary>
        /// Private, and called by the clip's event through its name; the text 3 of the event
        /// arrives as an int.
        /// </summary>
        private void Hear(int value) => Heard = value;
    }

    public class TestHook : StateHook
    {
        /// <summary>
        /// Filled from the tag attribute of the Hook element, in spite of being private and
        /// readonly.
        /// </summary>
        private readonly string tag = "";

        /// <summary>
        /// Static because the hooks are made by the library and the test has no hold on them. It is
        /// never emptied, so another test in which a TestHook leaves its state would add to the
        /// expected list.
        /// </summary>
        public static List<string> Left { get; } = [];

        protected override void OnExit(Animator animator, AnimatorStateInfo state) => Left.Add(tag);
    }
}
