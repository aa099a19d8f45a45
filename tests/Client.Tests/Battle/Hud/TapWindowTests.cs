/*
 * Sends text events through the global EventSystem and counts the windows that are active in the
 * scene afterwards. Held words open a detail window until a second event releases them, while a
 * text over the board disappears by itself. Frames must be stepped between sending and counting.
 */
namespace ZarnGame;

public sealed class TapWindowTests : InterfaceFixture
{
    /// <summary>
    /// One object serves for both events; Send only flips its IsShow before sending it again.
    /// </summary>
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
        // No frame passes between press and release, so the release may come before the window has
        // appeared and must still prevent it.
        Send(isHeld: false);
        Host.Step(5);
        Assert.Equal(0, Shown);
    }

    [Fact]
    public void AWordOverTheBoardGoesAwayByItself()
    {
        int Words() => Host.World.AllObjects().Count(static thing => thing.ActiveInHierarchy && thing.GetComponent<UITapShowText>() is not null);
        // The second time the window is used again.
        for (var time = 0; time < 2; time++)
        {
            EventSystem<UITapShowTextInfo>.Instance.SendEvent(new() { Text = "Nobody is hit" });
            Host.Step(10);
            Assert.Equal(1, Words());
            // Still visible after 10 frames, the text has to be gone after 160.
            Host.Step(150);
            Assert.Equal(0, Words());
        }
    }

    private void Send(bool isHeld)
    {
        word.IsShow = isHeld;
        EventSystem<UITapInfoTextDesc>.Instance.SendEvent(word);
    }
}
