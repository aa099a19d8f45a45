namespace ZarnGame;

public sealed class TapWindowTests : InterfaceFixture
{
    private readonly UITapInfoTextDesc word = new() { Title = "Secret", Context = "secret", Position = new(300, 300, 0) };

    private int Shown => Host.World.AllObjects().Count(static thing => thing.ActiveInHierarchy && thing.GetComponent<UITapTextDetail>() is not null);

    [Fact]
    public void AWordIsExplainedWhileItIsHeld()
    {
        Send(isHeld: true);
        Host.Step(3);
        Assert.Equal(1, Shown);
        Send(isHeld: false);
        Host.Step(3);
        Assert.Equal(0, Shown);
    }

    [Fact]
    public void AShortTouchLeavesNothingBehind()
    {
        Send(isHeld: true);
        Send(isHeld: false);
        Host.Step(5);
        Assert.Equal(0, Shown);
    }

    private void Send(bool isHeld)
    {
        word.IsShow = isHeld;
        EventSystem<UITapInfoTextDesc>.Instance.SendEvent(word);
    }
}
