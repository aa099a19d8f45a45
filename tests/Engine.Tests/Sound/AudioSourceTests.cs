/*
 * Plays a short clip through an AudioSource and steps the world to see when it ends. The clip
 * lasts 0.4 seconds plus a release of 0.1, which is 30 steps of a sixtieth, and the step counts in
 * the tests lie just before and just after such ends. The constructor builds a new source for each
 * test.
 */
using Engine;

public class AudioSourceTests : WorldFixture
{
    private readonly AudioSource source;

    public AudioSourceTests()
    {
        source = new SceneObject("speaker").AddComponent<AudioSource>();
        source.Clip = SoundClip.FromText("beep", "voice a release=0.1\na: A4:0.4");
    }

    [Fact]
    public void WithoutADeviceASoundLastsAsLongAsItWould()
    {
        source.Play();
        Step(29);
        Assert.True(source.IsPlaying);
        Step(2);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void AMutedSoundRunsOnAndAPausedOneStandsStill()
    {
        source.Play();
        source.Mute = true;
        Step(15);
        source.Pause();
        var at = source.Time;
        Step(60);

        Assert.Equal(0.25f, at, 3);
        Assert.Equal((at, false, true), (source.Time, source.IsPlaying, source.IsPaused));
        source.Resume();
        // Half of the 30 steps were played before the pause, so 15 remain: 14 aren't enough and 17
        // are.
        Step(14);
        Assert.True(source.IsPlaying);
        Step(3);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void ALoopGoesOnUntilItsObjectIsSwitchedOff()
    {
        source.Loop = true;
        source.Play();
        Step(45);
        Assert.True(source.IsPlaying);
        // 45 steps are 0.75 seconds, one round of 0.5 and 0.25 of the next.
        Assert.Equal(0.25f, source.Time, 2);

        source.Object.Active = false;
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void VolumeStaysBetweenSilenceAndFull()
    {
        source.Volume = 3;
        Assert.Equal(1, source.Volume);
        source.Volume = -1;
        Assert.Equal(0, source.Volume);
    }
}
