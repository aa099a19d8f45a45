using Engine;

public class LifeCycleTests : WorldFixture
{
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
    }

    private sealed class Ear : Component
    {
        public float Sum { get; private set; }

        private void Hear(float value) => Sum += value;
    }
}
