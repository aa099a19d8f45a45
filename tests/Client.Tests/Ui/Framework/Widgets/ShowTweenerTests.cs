/*
 * Tests tweeners that bring an element in from a hidden pose, send it back, or pulse it in place.
 * Each test has its own headless host, and most use the one tweener built in the constructor. Play
 * and Hide start a motion and return a task, the host's time moves it on, and Pose reads activity,
 * position and scale in one go. Rewind and Complete jump to an end pose instead.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public sealed class ShowTweenerTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly UIShowTweener tweener;

    public ShowTweenerTests() => tweener = Make(new UIShowTweener { _hideEndPos = new Vector3(300, 0, 0), _posDuring = 0.5f, _scaleDuring = 0.4f });

    private (bool On, float X, float Scale) Pose => (tweener.Object.Active, tweener.Object.Rect.AnchoredPosition.X, tweener.Transform.LocalScale.X);

    public void Dispose() => host.Dispose();

    [Fact]
    public void AnElementComesFromItsHiddenPoseAndGoesBack()
    {
        // The rest place 20 plus the hidden offset 300 gives 320. The hidden pose is taken on when
        // the component is added, before a frame has run.
        Assert.Equal((true, 320, 0), Pose);
        var way = tweener.Play(CancellationToken.None);
        host.Wait(.2);
        Assert.InRange(Pose.X, 25, 315);
        Assert.False(way.IsCompleted);
        host.WaitUntilQuiet();
        Assert.Equal((true, 20, 1), Pose);
        // Playing an element that is already shown has nothing to wait for, so its task is
        // complete on return.
        Assert.True(way.IsCompletedSuccessfully && tweener.Play(CancellationToken.None).IsCompleted);

        way = tweener.Hide(CancellationToken.None);
        host.WaitUntilQuiet();
        Assert.Equal((false, 320, 0), Pose);
        Assert.True(way.IsCompletedSuccessfully && tweener.Hide(CancellationToken.None).IsCompleted);
    }

    [Fact]
    public void ASecondShowGoesOnAndACancelledOneStopsOnItsWay()
    {
        var first = tweener.Play(CancellationToken.None);
        host.Wait(.1);
        // A second Play ends the first one's task but not the motion, which the new task now
        // follows.
        var second = tweener.Play(CancellationToken.None);
        host.Step(3);
        Assert.True(first.IsCompleted && !second.IsCompleted);
        host.WaitUntilQuiet();
        Assert.Equal((true, 20, 1), Pose);

        using var source = new CancellationTokenSource();
        var hiding = tweener.Hide(source.Token);
        host.Wait(.2);
        source.Cancel();
        host.Step(3);
        Assert.True(hiding.IsCompleted);
        // A cancelled hide still switches the element off, but leaves it where it was on its way.
        Assert.False(Pose.On);
        Assert.InRange(Pose.X, 25, 315);
    }

    [Fact]
    public void AJumpOvertakesTheMotion()
    {
        tweener.Play(CancellationToken.None);
        host.Wait(.1);
        tweener.Rewind();
        host.WaitUntilQuiet();
        Assert.Equal((false, 320, 0), Pose);

        tweener.Play(CancellationToken.None);
        host.WaitUntilQuiet();
        tweener.Hide(CancellationToken.None);
        host.Wait(.1);
        // Complete means the shown pose, even when it interrupts a hide.
        tweener.Complete();
        host.WaitUntilQuiet();
        Assert.Equal((true, 20, 1), Pose);
    }

    [Fact]
    public void APulseEndsWhereItBegan()
    {
        var pulse = Make(new UISimpleScaleTweener { _repeatTime = 3, _scaleSize = new Vector3(2) });
        var way = pulse.Play(CancellationToken.None);
        // The pulse is still large at 2.75 seconds and over by 3.05, back at exactly its first
        // scale.
        host.Wait(2.75);
        Assert.InRange(pulse.Transform.LocalScale.X, 1.5f, 2);
        host.Wait(.3);
        Assert.True(way.IsCompleted);
        Assert.Equal(Vector3.One, pulse.Transform.LocalScale);
    }

    private static T Make<T>(T tweener) where T : UITweener
    {
        var thing = new SceneObject("Thing", rect: true);
        // The place must be set before the tweener is added, because the tweener reads it then as
        // its rest place.
        thing.Rect.AnchoredPosition = new Vector2(20, 0);
        thing.AddComponent(tweener);
        return tweener;
    }
}
