/*
 * Checks how input that arrives between two frames is spread over the frames that follow. Press,
 * Release and Lose put events in, and Step makes the next frame, in which the state can be asked.
 * A release that comes in the same gap as its press waits one frame longer, so that no press is
 * missed.
 */
using Engine;

public class InputStateTests : WorldFixture
{
    [Fact]
    public void AQuickClickIsSeenAsPressThenRelease()
    {
        World.Input.Press();
        World.Input.Release();
        Step();
        Assert.True(World.Input.PointerDown && World.Input.PointerHeld && !World.Input.PointerUp);
        Assert.Equal(TouchPhase.Began, Assert.Single(World.Input.Touches).Phase);
        Step();
        Assert.True(World.Input.PointerUp && !World.Input.PointerHeld && !World.Input.PointerDown);
        // The touch lasts through the frame of its release and is gone in the one after.
        Step();
        Assert.Empty(World.Input.Touches);
    }

    [Fact]
    public void AHeldKeyGoesDownOnceAndRepeatsForWritersOnly()
    {
        World.Input.Press(Key.Escape);
        Step();
        Assert.True(World.Input.WentDown(Key.Escape) && World.Input.WentDownOrRepeats(Key.Escape));
        // A second press without a release stands for the keyboard's own repeating. It counts for
        // WentDownOrRepeats but not for WentDown, and only in the frame after it.
        World.Input.Press(Key.Escape);
        Step();
        Assert.True(World.Input.IsHeld(Key.Escape) && !World.Input.WentDown(Key.Escape) && World.Input.WentDownOrRepeats(Key.Escape));
        Step();
        Assert.False(World.Input.WentDownOrRepeats(Key.Escape));
    }

    /// <summary>On a slow machine, a whole shortcut falls between two frames.</summary>
    [Fact]
    public void AKeyIsSeenTogetherWithTheModifierThatWasHeldForIt()
    {
        World.Input.Press(Key.Control);
        Step();
        World.Input.Press(Key.A);
        World.Input.Release(Key.Control);
        World.Input.Release(Key.A);
        Step();
        // Control was let go before this frame, but its release has to wait along with that of A.
        // Taken at once, it would turn the shortcut into a plain letter.
        Assert.True(World.Input.WentDown(Key.A) && World.Input.IsHeld(Key.Control));
        Step();
        Assert.False(World.Input.IsHeld(Key.A) || World.Input.IsHeld(Key.Control));
    }

    [Fact]
    public void LosingTheWindowReleasesEverything()
    {
        World.Input.Press();
        World.Input.Press(Key.A);
        Step();
        World.Input.Lose();
        Step();
        // The pointer goes up as usual but is also marked as cancelled, so this can be told from a
        // real release.
        Assert.True(World.Input.PointerUp && World.Input.PointerCancelled && World.Input.WentUp(Key.A));
        Assert.False(World.Input.IsHeld(Key.A));
    }
}
