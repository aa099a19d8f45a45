/*
 * Plays cuts through CutSystem and through DummyCut, which reaches a real cut by name, and checks
 * order, failure, grouping and lifetime. NotingCut writes its name into the shared `played` list
 * as soon as Play is called and completes after its seconds, so the list shows who started and the
 * returned task shows when the run is over. Time moves on through the host's Wait, WaitUntil and
 * Step. Cuts registered directly with AddRealCut are static entries, so the tests that add them
 * also remove them by the same name.
 */
using Engine;

namespace ZarnGame;

public sealed class CutTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly List<string> played = [];

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The real cuts are registered in the opposite order to show that the list of steps decides.
    /// "first" lasts 0.2 seconds, so after 0.1 it stands alone in `played`.
    /// </summary>
    [Fact]
    public void StepsArePlayedInOrderAndOneThatNobodyPerformsIsSkipped()
    {
        ICut[] cuts = [new DummyCut("first"), new DummyCut("nobody"), new DummyCut("last")];
        DummyCut.AddRealCut("last", Note("last"));
        DummyCut.AddRealCut("first", Note("first", seconds: 0.2));

        var run = CutSystem.Instance.ExecuteCuts([.. cuts], CancellationToken.None);
        host.Wait(0.1);
        Assert.Equal(["first"], played);
        host.WaitUntil(() => run.IsCompleted, "the end of the cuts");
        Assert.Equal(["first", "last"], played);

        DummyCut.RemoveRealCut("first");
        DummyCut.RemoveRealCut("last");
    }

    [Fact]
    public void AStepThatFailsEndsTheRun()
    {
        DummyCut.AddRealCut("failing", new FailingCut());
        var run = CutSystem.Instance.ExecuteCuts([new DummyCut("failing"), Note("after")], CancellationToken.None);
        host.Wait(0.1);
        Assert.True(run.IsFaulted);
        Assert.Empty(played);
        DummyCut.RemoveRealCut("failing");
    }

    /// <summary>
    /// The three members start together, which gives 3 notes at once, and the group lasts as long
    /// as its slowest: unfinished at 0.25 seconds, done at 0.35. With one member destroyed the next
    /// play adds 2 notes, making 5, and with none left it adds nothing.
    /// </summary>
    [Fact]
    public void AGroupPlaysTogetherAndSurvivesItsFirstMember()
    {
        var members = new[] { 0.1, 0.3, 0.2 }.Select(seconds => Member("group", seconds)).ToList();
        var run = new DummyCut("group").Play(CancellationToken.None);
        Assert.Equal(3, played.Count);
        host.Wait(0.25);
        Assert.False(run.IsCompleted);
        host.Wait(0.1);
        Assert.True(run.IsCompleted);

        EngineObject.Destroy(members[0].Object);
        host.Step();
        new DummyCut("group").Play(CancellationToken.None).Forget();
        Assert.Equal(5, played.Count);

        foreach (var member in members.Skip(1)) EngineObject.Destroy(member.Object);
        host.Step();
        new DummyCut("group").Play(CancellationToken.None).Forget();
        Assert.Equal(5, played.Count);
    }

    /// <summary>
    /// Both components register under "bars". Destroying the earlier one must not take away the
    /// entry that now belongs to the later one, so exactly one note follows.
    /// </summary>
    [Fact]
    public void AFollowerOfTheSameNameOutlivesTheOneBefore()
    {
        var before = Single("bars");
        Single("bars");
        EngineObject.Destroy(before.Object);
        host.Step();
        new DummyCut("bars").Play(CancellationToken.None).Forget();
        Assert.Single(played);
    }

    [Fact]
    public void ABattleOpensWithTheListedSteps()
    {
        CutHelperManager.Instance.InitDatas().Forget();
        host.Step(3);
        Assert.Equal(3, InBattleCutCreater.Instance.CreateCut().Count);
    }

    private DummyCutComponent Single(string name) => Add(new DummyCutComponent { _cutName = name }, 0);

    private DummyCutComponent Member(string name, double seconds) => Add(new DummyCutGroupComponent { _cutName = name }, seconds);

    /// <summary>
    /// `_cut` is filled before the component joins the object, so it never sits there without
    /// something to play.
    /// </summary>
    private DummyCutComponent Add(DummyCutComponent component, double seconds)
    {
        var thing = new SceneObject(component._cutName);
        component._cut = (SceneObjectCut)thing.AddComponent(new NotingCut { Notes = played, Seconds = seconds });
        return (DummyCutComponent)thing.AddComponent(component);
    }

    private NotingCut Note(string name, double seconds = 0) =>
        (NotingCut)new SceneObject(name).AddComponent(new NotingCut { Notes = played, Seconds = seconds });

    private sealed class NotingCut : SceneObjectCut
    {
        public List<string> Notes { get; init; } = [];

        public double Seconds { get; init; }

        public override Task Play(CancellationToken cancel)
        {
            // Noted before the delay begins, so the entry is there when Play returns.
            Notes.Add(Name);
            return Delay.Seconds(Seconds, cancel);
        }
    }

    private sealed class FailingCut : ICut
    {
        public void Refresh() { }

        public Task Play(CancellationToken cancel) => Task.FromException(new InvalidOperationException("broken"));
    }
}
