/*
 * Checks how texts of markup become scene objects with components. Each test adds named texts to a
 * TemplateLibrary, then takes the template itself with Get or a living copy with Instantiate, and
 * looks at the fields, events and parents of the component found there. Elements name either
 * another text or one of the component classes nested at the end. The constructor adds TestButton
 * and TestScreenBase, on which many of the texts build. Texts with mistakes leave entries in
 * library.Faults and errors in the log, and the latter must be forgotten before the fixture is
 * disposed.
 */
using System.Numerics;
using Engine;

public class TemplateTests : WorldFixture
{
    /// <summary>
    /// The library gets this assembly because the classes that the elements name, such as
    /// TestLabel, are nested here.
    /// </summary>
    private readonly TemplateLibrary library = new(typeof(TemplateTests).Assembly);

    public TemplateTests()
    {
        // {text|OK} takes the attribute "text" of the element that uses the template, or OK where
        // there is none. The children of that element go where Slot stands.
        library.AddText("TestButton", """
            <TestControl size="200 76" caption="{text|OK}">
              <TestLabel id="label" fill="8" words="{text|OK}"/>
              <Slot/>
            </TestControl>
            """);
        // Bears the name of the component class from which TestScreen derives, and that is how a
        // TestScreen comes to stand in this frame. The Slot lies inside the container, so the
        // parts of a screen become children of the container and not of the screen itself.
        library.AddText("TestScreenBase", """
            <TestScreenBase size="1920 1080">
              <Object id="container" fill="0"><Slot/></Object>
            </TestScreenBase>
            """);
    }

    [Fact]
    public void AScreenGetsItsBasesFrameItsPartsAndItsEvents()
    {
        // An id puts the part into the member of that name: txtTitle and row are single fields,
        // while both elements with the id buttons join one list. A click names a method of the
        // class around it, with a constant as in Close(3), or with $ for the value that is sent.
        library.AddText("TestScreen", """
            <TestScreen order="10" colours="Red Green">
              <TestLabel id="txtTitle" words="Hello" at="top 20" size="300 60"/>
              <TestButton id="buttons" text="Close" at="right 16" click="Close(3)"/>
              <TestButton id="buttons" at="bottom 28" click="Hear($)"><TestLabel name="badge"/></TestButton>
              <TestLabel id="row" pattern="true"/>
            </TestScreen>
            """);
        var screen = library.Instantiate("TestScreen")!.GetComponent<TestScreen>()!;

        Assert.Empty(library.Faults);
        Assert.Equal(10, screen.Order);
        Assert.Equal([TestColour.Red, TestColour.Green], screen.Colours);
        Assert.Equal("container", screen.Title.Object.Parent!.Name);
        Assert.Same(screen.Container, screen.Title.Object.Parent);
        // Positions count from the middle of the 1920 by 1080 frame, with y upwards: 1080 / 2 - 20
        // = 520 here and 1920 / 2 - 16 = 944 for the button below. Half the part's own size is not
        // taken off, though the label is 60 high.
        Assert.Equal(new Vector3(0, 520, 0), screen.Title.Transform.Position);
        Assert.Equal(new Vector3(944, 0, 0), screen.Buttons[0].Transform.Position);
        Assert.Equal(["Close", "OK"], screen.Buttons.Select(button => button.Caption));
        Assert.Equal(["Close", "OK"], screen.Buttons.Select(button => button.Label!.Words));
        Assert.NotNull(screen.Buttons[1].Object.Find("badge"));
        // A part marked as a pattern is still put into its field, but its object is switched off.
        Assert.False(screen.Row.Object.Active);

        // The first button has a constant, so "x" is dropped and Close gets 3, turned from text
        // into its int. The second passes on what was sent, so Hear gets "y".
        screen.Buttons[0].Click.Send("x");
        screen.Buttons[1].Click.Send("y");
        Assert.Equal(["3", "y"], screen.Heard);
    }

    [Fact]
    public void AScreenBuiltOnAFinishedOneStandsInTheSameFrame()
    {
        // Three levels meet here: the special screen fills the Slot of this text, which itself
        // stands in the frame of TestScreenBase. The attribute title is no member that can be set
        // but the value for {title|none}, while order="4" reaches the special screen from this
        // text.
        library.AddText("TestScreen", """<TestScreen order="4"><TestLabel id="txtTitle" words="{title|none}"/><Slot/></TestScreen>""");
        library.AddText("TestSpecialScreen", """<TestSpecialScreen title="Special"><TestLabel id="row"/></TestSpecialScreen>""");
        var screen = library.Instantiate("TestSpecialScreen")!.GetComponent<TestSpecialScreen>()!;

        Assert.Empty(library.Faults);
        Assert.Equal((4, "Special"), (screen.Order, screen.Title.Words));
        Assert.Same(screen.Container, screen.Title.Object.Parent);
        Assert.Same(screen.Container, screen.Row.Object.Parent);
    }

    [Fact]
    public void CopiesShareNothingButAssetsAndTemplatesStayInert()
    {
        library.AddText("TestScreen",
            """<TestScreen colours="Red"><TestLabel id="txtTitle"/><TestLabel id="row"/><TestButton id="buttons" click="Close(1)"/></TestScreen>""");
        // Get hands out the template itself, so the Order set here shows up in copies made later.
        // Its OnCreated hook has not run, which WasCreated tells.
        var template = library.Get("TestScreen")!.GetComponent<TestScreen>()!;
        template.Order = 7;
        Assert.False(template.WasCreated);

        var first = SceneObject.Instantiate(template);
        first.Colours.Add(TestColour.Green);
        first.Title.Words = "changed";
        // This copies a living, changed object and not the template, so "changed" has to come
        // along.
        var second = SceneObject.Instantiate(first);

        Assert.Equal((7, true), (first.Order, first.WasCreated));
        Assert.Single(template.Colours);
        Assert.NotSame(first.Title, second.Title);
        // The first parent of the title is the container and the second is the screen, so the
        // whole branch was copied and not just the component.
        Assert.Same(second.Object, second.Title.Object.Parent!.Parent);
        Assert.Equal("changed", second.Title.Words);
        Assert.Empty(second.Heard);
        // The click was bound to the Close of the template's screen. Only if each copy turns the
        // target into its own screen does the second hear it and the first stay at 0.
        second.Buttons[0].Click.Send("");
        Assert.Equal((0, 1), (first.Heard.Count, second.Heard.Count));
    }

    [Fact]
    public void AValueGoesThroughItsPropertyAndFollowsALivingCopy()
    {
        library.AddText("TestLight", """<TestLight level="3"/>""");
        var light = library.Instantiate("TestLight")!.GetComponent<TestLight>()!;
        var copy = SceneObject.Instantiate(light);

        // Doubled is set nowhere but in the setter of Level, so 6 proves that the loader went
        // through the property and did not write the field.
        Assert.Equal((3, 6), (light.Level, light.Doubled));
        Assert.Equal(3, copy.Level);
    }

    [Fact]
    public void APieceThatIsUsedTwiceRefersToItsOwnParts()
    {
        // The name "Part" occurs twice in the finished screen, once in each piece, so a reference
        // has to be resolved within its own piece.
        library.AddText("TestPair", """<TestPair size="10 10" other="Part"><Object name="Part"/></TestPair>""");
        library.AddText("TestScreen", """<TestScreen><TestLabel id="txtTitle"/><TestPair/><TestPair/></TestScreen>""");
        Assert.All(library.Instantiate("TestScreen")!.GetComponentsInChildren<TestPair>(), pair => Assert.Same(pair.Object, pair.Other!.Parent));
    }

    [Fact]
    public void ARenamedPieceStillRefersToItself()
    {
        // The piece refers to itself by the name of its template. The screen then calls it Left,
        // so a search by name in the finished screen would find nothing.
        library.AddText("TestPair", """<TestPair size="10 10" other="TestPair"/>""");
        library.AddText("TestScreen", """<TestScreen><TestLabel id="txtTitle"/><TestPair name="Left"/></TestScreen>""");
        var pair = library.Instantiate("TestScreen")!.GetComponentsInChildren<TestPair>().Single();
        Assert.Same(pair.Object, pair.Other);
    }

    [Fact]
    public void TemplatesMayReferToEachOther()
    {
        // Each text refers to the other without containing it, so the circle is allowed, unlike
        // that of TestRing and TestRing2, which are nested in each other. Following Other twice
        // has to end at the very object that Get returns.
        library.AddText("TestHen", """<TestPair other="TestEgg"/>""");
        library.AddText("TestEgg", """<TestPair other="TestHen"/>""");
        var egg = library.Get("TestHen")!.GetComponent<TestPair>()!.Other!;
        Assert.Same(library.Get("TestHen"), egg.GetComponent<TestPair>()!.Other);
        Assert.Empty(library.Faults);
    }

    /// <summary>
    /// Lines count from 1 and each \n in the text adds one. The file is TestScreen except for the
    /// circle, which is noticed in the text of TestRing2.
    /// </summary>
    [Theory]
    [InlineData("<TestScreen>\n<Unknown/></TestScreen>", 2, "Unknown is neither a template nor a component class")]
    [InlineData("<TestScreen>\n\n<TestLabel colour=\"red\"/></TestScreen>", 3, "TestLabel has no colour")]
    [InlineData("<TestScreen colours=\"Blue\"/>", 1, "\"Blue\" is no TestColour; there are Red, Green")]
    [InlineData("<TestScreen><TestButton click=\"Open\"/></TestScreen>", 1, "no class around this element has a method Open")]
    [InlineData("<TestScreen><Image><TestButton click=\"Wish\"/></Image></TestScreen>", 1, "no class around this element has a method Wish")]
    [InlineData("<TestScreen><TestLabel id=\"txtTilte\"/></TestScreen>", 1, "no class around this element has a field txtTilte that it fits")]
    [InlineData("<TestScreen/>", 1, "TestScreen needs its txtTitle")]
    [InlineData("<TestScreen>\n<Object></TestScreen>", 2, "end tag")]
    [InlineData("<TestScreen><TestRing/></TestScreen>", 1, "circle", "TestRing2")]
    [InlineData("<TestScreen>\n<LayoutGroup/></TestScreen>", 2, "abstract")]
    [InlineData("<TestScreen>\n<Object layer=\"99999999999\" scale=\"1 2\"/></TestScreen>", 2, "2 numbers instead of 3")]
    [InlineData("<TestScreen>\n<ParticleSystem sizeOverLife=\"\"/></TestScreen>", 2, "needs a key")]
    public void FaultsNameFileAndLine(string text, int line, string words, string file = "TestScreen")
    {
        library.AddText("TestRing", "<TestLabel><TestRing2/></TestLabel>");
        library.AddText("TestRing2", "<TestLabel><TestRing/></TestLabel>");
        library.AddText("TestScreen", text);
        library.Get("TestScreen");
        // Contains lets other faults stand beside the expected one.
        Assert.Contains(library.Faults, fault => fault.File == file && fault.Line == line && fault.Text.Contains(words));
        // Also demands that the fault reached the log, since it fails when there was no error.
        ForgetErrors();
    }

    [Fact]
    public void AFaultInALineOfAnotherFileNamesThatLine()
    {
        library.AddText("TestScreen", "<Unknown/>", "Names.art", line: 7);
        library.Get("TestScreen");
        Assert.Contains(library.Faults, fault => fault is { File: "Names.art", Line: 7 });
        ForgetErrors();
    }

    public enum TestColour
    {
        Red,
        Green,
    }

    public class TestScreenBase : Component
    {
        /// <summary>
        /// Filled through id="container", although it is private and belongs to the base class.
        /// </summary>
        private SceneObject? container = null;

        public SceneObject? Container => container;
    }

    public class TestSpecialScreen : TestScreen;

    public class TestScreen : TestScreenBase
    {
        /// <summary>
        /// [Part] makes the field a must: a bare TestScreen yields the fault "needs its txtTitle".
        /// The field row has no such mark and may be left out.
        /// </summary>
        [Part] private readonly TestLabel txtTitle = null!;
        private readonly TestLabel row = null!;
        private readonly List<string> heard = [];

        public int Order { get; set; }

        public List<TestColour> Colours { get; private set; } = [];

        public List<TestControl> Buttons { get; private set; } = [];

        public TestLabel Title => txtTitle;

        public TestLabel Row => row;

        public List<string> Heard => heard;

        public bool WasCreated { get; private set; }

        protected override void OnCreated() => WasCreated = true;

        /// <summary>
        /// Private, yet within reach of a click attribute.
        /// </summary>
        private void Close(int code) => heard.Add(code.ToString());

        private void Hear(string value) => heard.Add(value);
    }

    public class TestControl : Component
    {
        private TestLabel? label = null;

        public string Caption { get; set; } = "";

        public TestLabel? Label => label;

        public TestEvent Click { get; private set; } = new();
    }

    public class TestLight : Component
    {
        private int level;

        public int Level
        {
            get => level;
            set
            {
                level = value;
                Doubled = value * 2;
            }
        }

        public int Doubled { get; private set; }
    }

    public class TestPair : Component
    {
        public SceneObject? Other { get; set; }
    }

    public class TestLabel : Component
    {
        public string Words { get; set; } = "";
    }

    public class TestEvent : ITemplateEvent, ICopiedWithObject
    {
        /// <summary>
        /// PassValue chooses what the method gets: the value sent if true, otherwise Constant.
        /// </summary>
        private readonly List<(Component Target, string Method, string? Constant, bool PassValue)> bound = [];

        public void Bind(Component target, string method, string? constant, bool passValue) => bound.Add((target, method, constant, passValue));

        public void Send(object value)
        {
            foreach (var (target, method, constant, passValue) in bound) MessageTable.Call(target, method, passValue ? value : constant);
        }

        /// <summary>
        /// Builds a new event whose targets are what map gives for the old ones, so that a copied
        /// button calls its own screen. The map has to return a Component for every bound target.
        /// </summary>
        public object CopyFor(Func<object?, object?> map)
        {
            var copy = new TestEvent();
            foreach (var (target, method, constant, passValue) in bound) copy.Bind((Component)map(target)!, method, constant, passValue);
            return copy;
        }
    }
}
