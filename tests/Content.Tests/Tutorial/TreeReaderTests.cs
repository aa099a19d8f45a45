/*
 * Checks how the text of tutorial trees is read and compiled, and which mistakes are reported.
 * Read writes the given texts as numbered files into a temporary folder, reads that folder as
 * content and passes on the faults about the tutorial. Compile builds on Read, insists that there
 * are no such faults and returns the compiled tree. Tests of mistakes therefore call Read, and
 * tests of good trees call Compile.
 */
namespace ZarnGame;

public sealed class TreeReaderTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("tree").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void FilesAddLeavesToEachOthersGroupsInTheGivenOrder()
    {
        var tree = Compile(
            """
            group Late order=2
              when CurrentUI = MainPanel
              leaf Second order=5 once template=Tip
                when ServerFlag[Seen] missing
                when PlayerLevel >= LevelConstraintMin[shop]
                start RunSubFunction @Talk "two words"
                  then FinishCurrentLeaf
            """,
            """
            group Late
              leaf First
                when PlayerWinCount = 1
            leaf Early order=1
              when PlayerWinCount > 3
            """);

        // Early has order 1 and so precedes Late with order 2. Within Late, First gives no order
        // and precedes Second with order 5, though its file is read later. The prefix is the place
        // in the whole tree, counted from 0.
        Assert.Equal(["000_Early", "001_First", "002_Second"], tree.Leaves.Select(static leaf => leaf.prefabName));
        // Late is the second child of the root, after Early. Its condition comes from the first
        // file only, as the second merely adds a leaf.
        Assert.Equal("CurrentUI[]  Equal  FixedValue[MainPanel]", $"{Assert.Single(tree.treeRoot!.childList[1].conditions)}");
        var second = tree.Leaves.Last();
        Assert.Equal(
            ["ServerFlag[Seen]  Value1_HasNoData  FixedValue[]", "PlayerLevel[]  LargerOrEqual  LevelConstraintMin[shop]"],
            second.conditions.Select(static condition => $"{condition}"));
        // The word after @ becomes objParam, and the quoted text becomes one strParam1 with its
        // space kept.
        Assert.True(second is { OnlyPlayOnce: true, template: "Tip", startActions: [{ objParam: "Talk", strParam1: "two words" }] });
        Assert.Equal(ETutorialActionType.FinishCurrentLeaf, Assert.Single(second.startActions[0].triggerActions).actionType);
    }

    /// <summary>
    /// The number before the colon is the line in the text, counted from 1. A faulty line is named
    /// itself, but a fault of the leaf as a whole, such as a time scale that ends at 0.5 instead of
    /// 1, is reported at the line where the leaf begins.
    /// </summary>
    [Theory]
    [InlineData("leaf A\n  when PlayerLevl > 1", "2: PlayerLevl is no condition type")]
    [InlineData("leaf A\n  when PlayerLevel 1", "2: a condition is")]
    [InlineData("leaf A\n  start Explode", "2: \"Explode\" is no action")]
    [InlineData("group A\n  start None", "2: \"start None\" can't stand here")]
    [InlineData("leaf A twice\n  when PlayerLevel > 1", "1: A has no option twice")]
    [InlineData("group G\n  when PlayerLevel > 1\n  leaf A\n    when TrueValue = True", "3: A can't end")]
    [InlineData("leaf A\n  start FinishCurrentLeaf", "1: A starts again")]
    [InlineData("leaf A\n  when PlayerLevel > 1\nleaf A\n  when PlayerLevel > 2", "3: A is the name of another leaf")]
    [InlineData("leaf A\n  when PlayerLevel > 1\n  start SetTimeScale 0\n  finish SetTimeScale 0.5", "1: A needs SetTimeScale 1")]
    [InlineData("leaf A\n  when PlayerLevel > 1\n  start ResumeDAHandler\n  finish SuspendDAHandler", "1: A needs ResumeDAHandler")]
    public void AMistakeIsNamedWithItsLine(string text, string fault)
    {
        List<ContentFault> faults = [];
        Read(faults, text);
        Assert.StartsWith($"tutorial/0.tree:{fault}", $"{Assert.Single(faults)}");
    }

    /// <summary>
    /// Leaf A alone leaves the map objects frozen. Compile fails on any tutorial fault, so reaching
    /// the count already shows that leaf B's action is accepted as the counterpart.
    /// </summary>
    [Fact]
    public void ALaterLeafOfTheGroupMayUndoAFreeze() =>
        Assert.Equal(2,
            Compile("group G\n leaf A\n  when PlayerLevel = 1\n  start FreezeMapObject\n leaf B\n  when PlayerLevel = 2\n  start DisFreezeMapObject")
            .GetLeafCount());

    private TutorialDataContainer Compile(params string[] files)
    {
        List<ContentFault> faults = [];
        var source = Read(faults, files);
        Assert.Empty(faults);
        return ContentCompiler.Compile(source).ToTableSet().TutorialData.Value;
    }

    private ContentSource Read(List<ContentFault> faults, params string[] files)
    {
        var trees = Directory.CreateDirectory(Path.Combine(folder, "tutorial")).FullName;
        // The index gives the files their order and their names, which is why the expected faults
        // begin with tutorial/0.tree.
        foreach (var (index, text) in files.Index()) File.WriteAllText(Path.Combine(trees, $"{index}.tree"), text);
        List<ContentFault> all = [];
        var source = ContentSource.Read(new ContentFolder(folder), all);
        // The folder holds nothing but trees, so faults about other content say nothing about the
        // text under test and are dropped.
        faults.AddRange(all.Where(static fault => fault.File.StartsWith("tutorial", StringComparison.Ordinal)));
        return source;
    }
}
