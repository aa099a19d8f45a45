/*
 * Fills lists, maps and records of a component from template text and checks the values or the
 * faults. A Value element names the member, and its Item elements become the entries, whose type
 * comes from the member unless is= names a derived one. Names of objects are looked up inside the
 * instantiated copy, and a clip is named by its animator's template and its own name.
 */
using Engine;

public class RecordTests : WorldFixture
{
    private readonly TemplateLibrary library = new(typeof(RecordTests).Assembly);

    [Fact]
    public void ListsMapsAndRecordsAreFilledAndEachCopyHasItsOwn()
    {
        // Has to be in the library for the cut's clip to be found; its time of 0.4 is the length
        // expected below.
        library.AddText("TestMoves", """<Animator><State name="A"/><Clip name="Turn" time="0.4"/></Animator>""");
        library.AddText("TestCuts", """
            <TestCutList size="10 10" marks="one two">
              <Value of="cuts">
                <Item name="Fire" seconds="0.5" target="one" clip="TestMoves/Turn"/>
                <Item is="TestLongCut" name="Storm">
                  <Value of="parts"><Item name="Wind"/><Item name="Rain"><Value of="parts"><Item name="Drop"/></Value></Item></Value>
                </Item>
              </Value>
              <Value of="prices"><Item key="Red" value="1 2"/><Item key="Blue" value="3"/></Value>
              <Object name="one"/>
              <Object name="two"/>
            </TestCutList>
            """);
        var first = library.Instantiate("TestCuts")!.GetComponent<TestCutList>()!;
        var second = library.Instantiate("TestCuts")!.GetComponent<TestCutList>()!;

        Assert.Empty(library.Faults);
        Assert.Equal(["one", "two"], first.Marks.Select(mark => mark.Name));
        Assert.Equal(("Fire", 0.5f, 0.4f), (first.Cuts[0].Name, first.Cuts[0].Seconds, first.Cuts[0].Clip!.Length));
        // Each copy must point to its own child called one. A target shared between them would
        // move the wrong object.
        Assert.Same(first.Object.Find("one"), first.Cuts[0].Target);
        Assert.Same(second.Object.Find("one"), second.Cuts[0].Target);
        // The parts need no is=, since the list already says TestLongCut, and they may hold parts
        // of their own.
        Assert.Equal(["Wind", "Rain"], ((TestLongCut)first.Cuts[1]).Parts.Select(part => part.Name));
        Assert.Equal("Drop", ((TestLongCut)first.Cuts[1]).Parts[1].Parts[0].Name);
        Assert.Equal([1, 2], first.Prices[TestHue.Red]);
        // Changed after both copies were made: the second would show it if they shared the record.
        first.Cuts[0].Name = "changed";
        Assert.Equal("Fire", second.Cuts[0].Name);
    }

    /// <summary>
    /// The value stands after a line break, so the expected line is 2. The rows go from a wrong
    /// member over a wrong element, attribute, number, object and type to a map entry without its
    /// key.
    /// </summary>
    [Theory]
    [InlineData("<Value of=\"cust\"/>", "nothing here has a field cust")]
    [InlineData("<Value of=\"cuts\"><Cut/></Value>", "here stands an Item, not a Cut")]
    [InlineData("<Value of=\"cuts\"><Item nam=\"A\"/></Value>", "TestCut has no nam")]
    [InlineData("<Value of=\"cuts\"><Item seconds=\"soon\"/></Value>", "seconds: ")]
    [InlineData("<Value of=\"cuts\"><Item target=\"three\"/></Value>", "target: nothing here is called three")]
    [InlineData("<Value of=\"cuts\"><Item is=\"TestCutList\"/></Value>", "cuts: TestCutList is no TestCut")]
    [InlineData("<Value of=\"prices\"><Item value=\"1\"/></Value>", "needs key=")]
    public void FaultsNameTheirLine(string value, string words)
    {
        library.AddText("TestCuts", $"<TestCutList>\n{value}</TestCutList>");
        // Getting the template is enough to find the faults; nothing is instantiated.
        library.Get("TestCuts");
        Assert.Contains(library.Faults, fault => fault.Line == 2 && fault.Text.Contains(words));
        ForgetErrors();
    }

    public enum TestHue
    {
        Red,
        Blue,
    }

    public class TestCutList : Component
    {
        /// <summary>
        /// The setter is private here and below, and the library fills the members all the same.
        /// </summary>
        public List<TestCut> Cuts { get; private set; } = [];

        public Dictionary<TestHue, int[]> Prices { get; private set; } = [];

        /// <summary>
        /// Filled from a plain attribute, where a space parts the names of the objects.
        /// </summary>
        public List<SceneObject> Marks { get; private set; } = [];
    }

    [TemplateRecord]
    public class TestCut
    {
        public string Name { get; set; } = "";

        public float Seconds { get; set; }

        public SceneObject? Target { get; set; }

        public AnimationClip? Clip { get; set; }
    }

    /// <summary>
    /// Has no TemplateRecord of its own, yet may stand wherever a TestCut is expected when is=
    /// names it.
    /// </summary>
    public class TestLongCut : TestCut
    {
        public List<TestLongCut> Parts { get; set; } = [];
    }
}
