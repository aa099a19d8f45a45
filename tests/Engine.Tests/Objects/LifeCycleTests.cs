using Engine;

public class LifeCycleTests : WorldFixture
{
#if DEBUG
    [Fact]
    public void OnlyTheWorldsThreadMayTouchItsObjects()
    {
        var probe = Make("a");
        Exception? fault = null;
        var worker = new Thread(() => fault = Record.Exception(() => probe.Transform.Position = default));
        worker.Start();
        worker.Join();
        Assert.Contains("thread", Assert.IsType<InvalidOperationException>(fault).Message);
    }
#endif

    [Fact]
    public void HooksRunInTheirOrderAndOnlyWhileActive()
    {
        var a = Make("a");
        Assert.Equal(["a.Created", "a.Enabled"], Calls);
        Calls.Clear();

        Step();
        a.Object.SetActive(false);
        Step();
        a.Object.SetActive(true);
        Assert.Equal(["a.Started", "a.Frame", "a.LateFrame", "a.Disabled", "a.Enabled"], Calls);
    }

    [Fact]
    public void AnObjectMadeInactiveIsCreatedWhenItFirstBecomesActiveParentsFirst()
    {
        var top = new SceneObject("top");
        top.SetActive(false);
        Make("b", Make("a", top.Transform).Transform);
        Assert.Empty(Calls);
        top.SetActive(true);
        Assert.Equal(["a.Created", "a.Enabled", "b.Created", "b.Enabled"], Calls);
    }

    [Fact]
    public void ADestroyedObjectAnswersUntilTheFrameEndsAndIsAbsentAfterwards()
    {
        var a = Make("a");
        Step();
        Calls.Clear();
        EngineObject.Destroy(a.Object);
        Assert.True(a != null);
        Assert.NotNull(World.FindObject("a"));
        Step();
        Assert.Equal(["a.Disabled", "a.Destroyed"], Calls);
        Assert.True(a == null);
        object hidden = a!;
        Assert.False(EngineObject.Exists(hidden));
        Assert.Null(World.FindObject("a"));

        var b = Make("b");
        EngineObject.Destroy(b.Object, 0.1f);
        Step(5);
        Assert.Contains("b.Frame", Calls);
        Assert.True(b != null);
        Step(2);
        Assert.True(b == null);
    }

    [Fact]
    public void HooksMaySwitchMoveAndDestroyObjectsAroundThem()
    {
        var top = new SceneObject("top");
        top.SetActive(false);
        var a = Make("a", top.Transform);
        var b = Make("b", top.Transform);
        a.Then["Enabled"] = () => top.SetActive(false);
        top.SetActive(true);
        Assert.Equal(["a.Created", "a.Enabled", "a.Disabled"], Calls);
        Assert.False(b.Object.ActiveInHierarchy);

        top.SetActive(true);
        Step();
        Calls.Clear();
        a.Then["Frame"] = () =>
        {
            b.Object.DestroyNow();
            Make("c", top.Transform);
        };
        Step();
        Assert.Equal(["a.Frame", "b.Disabled", "b.Destroyed", "c.Created", "c.Enabled", "a.LateFrame"], Calls);
        Step();
        Assert.Contains("c.Started", Calls);
    }

    [Fact]
    public void SiblingsThatChangePlacesWhileTheyComeOnAreAllReached()
    {
        var top = new SceneObject("top");
        top.SetActive(false);
        var (a, b, c) = (Make("a", top.Transform), Make("b", top.Transform), Make("c", top.Transform));
        a.Then["Enabled"] = a.Transform.SetAsLastSibling;
        b.Then["Created"] = b.Object.DestroyNow;
        top.SetActive(true);
        Assert.Equal([c.Transform, a.Transform], top.Transform.Children);
        Assert.True(a.IsActiveAndEnabled && c.IsActiveAndEnabled);
        Assert.Single(Calls, "a.Enabled");
        c.Then["Disabled"] = () => c.Transform.SetParent(null);
        top.SetActive(false);
        Assert.False(a.IsActiveAndEnabled);
        Assert.True(c.IsActiveAndEnabled);
    }

    [Fact]
    public void WhatDestroysItselfWhileItIsCreatedNeverComesOn()
    {
        var top = new SceneObject("top");
        top.SetActive(false);
        var a = Make("a", top.Transform);
        Make("b", a.Transform);
        a.Then["Created"] = () => EngineObject.Destroy(a.Object);
        top.SetActive(true);
        Assert.True(a.Object.ActiveInHierarchy);
        Step();
        Assert.Equal(["a.Created", "a.Destroyed"], Calls);
    }

    [Fact]
    public void AChildTakenOutOfADestroyedParentLivesOn()
    {
        var parent = new SceneObject("parent");
        var (child, late) = (Make("child", parent.Transform), Make("late"));
        Step();
        EngineObject.Destroy(parent);
        child.Transform.SetParent(null);
        late.Transform.SetParent(parent.Transform);
        Calls.Clear();
        Step();
        Assert.Equal(["child.Frame", "child.LateFrame", "late.Disabled", "late.Destroyed"], Calls);
        new SceneObject("orphan", parent.Transform);
        Assert.NotNull(World.FindObject("orphan"));
        child.Transform.SetParent(parent.Transform);
        Assert.NotNull(World.FindObject("child"));
    }

    [Fact]
    public void DestroyingInAHookOfTheEndEndsNothingTwice()
    {
        var a = Make("a");
        a.Then["Disabled"] = a.DestroyNow;
        a.DestroyNow();
        var b = Make("b");
        b.Then["Disabled"] = b.Object.DestroyNow;
        b.Object.DestroyNow();
        Assert.Single(Calls, "a.Destroyed");
        Assert.Single(Calls, "b.Destroyed");

        var c = Make("c");
        var child = Make("child", c.Transform);
        child.Then["Disabled"] = c.Object.DestroyNow;
        child.Object.DestroyNow();
        Assert.True(c == null && child == null);
        Assert.Null(World.FindObject("c"));
    }

    [Fact]
    public void AFailingHookIsLoggedWithItsPathAndStopsOnlyItself()
    {
        var a = Make("a", new SceneObject("top").Transform);
        var b = Make("b");
        a.Then["Frame"] = () => throw new InvalidOperationException("broken");
        Step();
        Assert.Contains("top/a", TakeError());
        Assert.Contains("b.Frame", Calls);
        Assert.True(b.IsActiveAndEnabled);
    }

    [Fact]
    public void TheNextSceneComesAtTheEndOfTheFrameAndFindsWhatIsKept()
    {
        var old = Make("old");
        Make("kept").Object.KeepOnSceneChange = true;
        old.Then["Frame"] = () =>
        {
            World.ChangeScene(() => Make("next"));
            Make("late");
            Assert.True(old != null);
        };
        Step();
        Assert.Equal(["kept", "next"], World.Roots.Select(root => root.Name));
        Step();
        Assert.Contains("next.Started", Calls);
    }

    [Fact]
    public void EverybodyHearsOfTheEndBeforeAnythingIsDestroyed()
    {
        Make("a");
        Make("b");
        Calls.Clear();
        World.Dispose();
        Assert.Equal(["a.Quit", "b.Quit", "a.Disabled", "a.Destroyed", "b.Disabled", "b.Destroyed"], Calls);
    }

    [Fact]
    public void MessagesReachPrivateMethodsAndFitTheirArgument()
    {
        var ear = new SceneObject("ear").AddComponent<Ear>();
        Assert.True(ear.Object.SendMessage("Hear", 3));
        Assert.True(ear.Object.SendMessage("Hear", "4"));
        Assert.False(ear.Object.SendMessage("Unknown"));
        Assert.Equal(7f, ear.Sum);
        ear.Object.SendMessage("Hear", "many");
        Assert.Contains("many", TakeError());
        ear.Object.SendMessage("Forget");
        Assert.Equal(0, ear.Sum);
        ear.Object.SendMessage("Forget", 2);
        Assert.Equal(-2, ear.Sum);
    }

    private sealed class Ear : Component
    {
        public float Sum { get; private set; }

        private void Hear(float value) => Sum += value;

        private void Forget() => Sum = 0;

        private void Forget(int value) => Sum -= value;
    }
}
