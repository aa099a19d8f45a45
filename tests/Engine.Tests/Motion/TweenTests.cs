/*
 * Checks tweens and sequences on the transform of one object. A tween is made by a call on its
 * target and runs by itself from the next frame on, so tests create it, pass frames of 1/60 s with
 * Step and read the transform, while callbacks write to Calls to show what was reported and in
 * which order. A kept tween can be played again in both directions after its end.
 */
using System.Numerics;
using Engine;

public class TweenTests : WorldFixture
{
    private readonly Transform place;

    public TweenTests() => place = new SceneObject("thing").Transform;

    [Fact]
    public void ATweenMovesFromTheNextFrameOnAndEndsExactly()
    {
        var tween = place.TweenLocalPosition(new Vector3(8, 0, 0), 0.5f).Then(() => Calls.Add("done"));
        Assert.False(World.IsIdle);
        Step(15);
        // Half of the time gives three quarters of the way, as the default ease slows down towards
        // the end: 8 * 0.75 = 6. The final value is compared without tolerance because a tween
        // must land on it exactly.
        Assert.Equal(6, place.LocalPosition.X, 3);
        Step(15);
        Assert.Equal(8, place.LocalPosition.X);
        Assert.Equal(["done"], Calls);
        Assert.False(tween.IsActive);
        Assert.True(World.IsIdle);
    }

    [Fact]
    public void AKeptSequenceShowsAndHidesAsOftenAsWanted()
    {
        place.LocalPosition = new Vector3(5, 0, 0);
        // From turns a tween round: it runs from the given value to the one the object has now.
        // Join starts the move together with the scaling, so the whole takes 0.4 s and not 0.6 s.
        var show = new Sequence().Append(place.TweenScale(0, 0.2f).From()).Join(place.TweenLocalPosition(new Vector3(5, -40, 0), 0.4f).From());
        show.Completed = () => Calls.Add("shown");
        show.Rewound = () => Calls.Add("hidden");
        show.Killed = () => Calls.Add("killed");
        show.Keep().Pause();
        // The starting values show at once, even though the sequence is paused and no frame has
        // passed.
        Assert.Equal((Vector3.Zero, new Vector3(5, -40, 0)), (place.LocalScale, place.LocalPosition));
        Step(5);
        Assert.Equal(Vector3.Zero, place.LocalScale);

        show.PlayForward();
        Step(12);
        Assert.Equal(1, place.LocalScale.X);
        // The move is half done after 0.2 s, which leaves a quarter of the way: -40 * 0.25 = -10.
        Assert.Equal(-10, place.LocalPosition.Y, 3);
        Step(12);
        Assert.Equal(new Vector3(5, 0, 0), place.LocalPosition);
        show.PlayBackwards();
        Step(24);
        Assert.Equal((Vector3.Zero, new Vector3(5, -40, 0)), (place.LocalScale, place.LocalPosition));
        // Complete and Rewind jump without waiting for a frame, and both report like a normal end.
        show.Complete();
        Assert.Equal(new Vector3(5, 0, 0), place.LocalPosition);
        show.Rewind();
        Assert.Equal(-40, place.LocalPosition.Y);
        EngineObject.Destroy(place.Object);
        Step(2);
        Assert.Equal(["shown", "hidden", "shown", "hidden", "killed"], Calls);
    }

    [Fact]
    public void PartsBeginWhereTheOnesBeforeLeftOffAndRunBackTheSameWay()
    {
        var walk = new Sequence()
            .Append(place.TweenLocalPosition(new Vector3(1, 0, 0), 0.1f))
            .AppendCall(() => Calls.Add("half"))
            .AppendPause(0.1f)
            .Append(place.TweenLocalPosition(new Vector3(3, 0, 0), 0.1f).SetEase(Ease.Linear))
            .Keep();
        Step(15);
        // At 0.25 s the second move is half way from 1 to 3. It must take its start when its turn
        // comes; a start taken at creation would be 0 and give 1.5.
        Assert.Equal(2, place.LocalPosition.X, 3);
        Step(10);
        Assert.Equal(3, place.LocalPosition.X);
        walk.PlayBackwards();
        // Nine frames back from 0.3 s is 0.15 s, inside the pause, where the first move's end
        // still holds. The call passed on the way back is not made again.
        Step(9);
        Assert.Equal(1, place.LocalPosition.X, 3);
        Step(9);
        Assert.Equal(0, place.LocalPosition.X, 3);
        Assert.Equal(["half"], Calls);
    }

    [Fact]
    public void LoopsRunBackAndForthOrStartOverAndMissNoCall()
    {
        place.TweenScale(2, 0.5f).SetLoops(6, LoopKind.BackAndForth).Then(() => Calls.Add("pulsed"));
        Step(30);
        Assert.Equal(2, place.LocalScale.X, 3);
        // Six rounds of 30 frames are 180, so after 179 nothing may be reported. An even number of
        // rounds ends at the starting scale.
        Step(149);
        Assert.Empty(Calls);
        Step();
        Assert.Equal(["pulsed"], Calls);
        Assert.Equal(1, place.LocalScale.X, 3);

        Calls.Clear();
        new Sequence().AppendCall(() => Calls.Add("a")).AppendPause(0.1f).AppendCall(() => Calls.Add("b")).SetLoops(3);
        Step(18);
        Assert.Equal(["a", "b", "a", "b", "a", "b"], Calls);
    }

    [Fact]
    public void TweensWithoutLengthEndAndRewindLikeOthers()
    {
        var jump = new Sequence().Append(place.TweenScale(3, 0)).AppendPause(0.1f).Append(place.TweenScale(5, 0)).Keep();
        Step();
        Assert.Equal(3, place.LocalScale.X);
        Step(6);
        Assert.Equal(5, place.LocalScale.X);
        jump.PlayBackwards();
        Step(3);
        // Back at 0.05 s the jump to 5 is undone and the one to 3 still stands. Only on reaching 0
        // does the first jump give back the scale of 1.
        Assert.Equal(3, place.LocalScale.X);
        Step(6);
        Assert.Equal(1, place.LocalScale.X);
        place.TweenScale(2, 0).SetLoops(2, LoopKind.BackAndForth);
        Step();
        Assert.Equal(1, place.LocalScale.X);
    }

    [Fact]
    public void WaitersGoOnHoweverTheTweenEnded()
    {
        Wait(place.TweenScale(2, 0.1f), "ended").Forget();
        Wait(place.TweenScale(2, 9), "killed").Forget();
        Wait(new SceneObject("other").Transform.TweenScale(2, 0), "none").Forget();
        Step(3);
        Assert.Equal(["none"], Calls);
        Step(6);
        Assert.Equal(["none", "ended"], Calls);
        // A killed tween must release its waiter as well, or the awaiting method would never go
        // on.
        place.Object.KillTweens();
        Step(2);
        Assert.Equal(["none", "ended", "killed"], Calls);

        async Task Wait(Tween tween, string name)
        {
            await tween;
            Calls.Add(name);
        }
    }

    [Fact]
    public void TurnsTakeTheShortestWayAndAShakeComesToRest()
    {
        place.LocalEulerAngles = new Vector3(0, 350, 0);
        place.TweenLocalRotation(new Vector3(0, 30, 0), 0.2f).SetEase(Ease.Linear);
        place.TweenShake(new Vector3(5, 0, 0), 0.2f);
        Step(6);
        // From 350 to 30 the short way is 40 degrees through 360, so half of it ends at 370, which
        // reads as 10.
        Assert.Equal(10, place.LocalEulerAngles.Y, 2);
        Assert.NotEqual(0, place.LocalPosition.X);
        Step(10);
        Assert.Equal(Vector3.Zero, place.LocalPosition);
    }

    [Fact]
    public void ACallbackMayPutRunningTweensIntoASequence()
    {
        Tween[] parts = [];
        // The lambda captures the variable and not the empty array, so it sees the tweens assigned
        // below. It runs after 3 frames, while both are already under way.
        place.TweenShake(Vector3.Zero, 0.05f).Then(() => new Sequence().Append(parts[0]).Append(parts[1]));
        parts = [place.TweenLocalPosition(new Vector3(6, 0, 0), 0.1f), place.TweenScale(9, 0.1f)];
        Step(3);
        // Now the sequence drives both parts, one after the other: 6 frames finish the move and
        // the scale needs 6 more.
        Assert.False(parts[0].IsPlaying);
        Step(6);
        Assert.Equal(6, place.LocalPosition.X, 3);
        Assert.NotEqual(9, place.LocalScale.X);
        Step(6);
        Assert.Equal(9, place.LocalScale.X);
    }
}
