/*
 * Plays clips on a Mixer without a device and inspects the samples that Fill writes. The buffer
 * holds two channels in turn, so Rate / 5 values are a tenth of a second, and each Fill moves the
 * playing channels on by that much. Prepare is awaited where the samples must be there from the
 * first Fill; the music test leaves it out and fills until sound arrives.
 */
using Engine;

public class MixerTests
{
    private readonly Mixer mixer = new();
    private readonly short[] output = new short[Mixer.Rate / 5];

    [Fact]
    public async Task ManyLoudSoundsAtOnceAreTurnedDownWithoutLosingTheirShape()
    {
        var clip = await Loud();
        for (var i = 0; i < 4; i++) mixer.Play(clip, from: 0.1f);
        mixer.Fill(output);

        var alone = new short[output.Length];
        var quiet = new Mixer();
        // At half volume a single sound serves as the measure of the undisturbed shape.
        quiet.Play(clip, from: 0.1f).Volume = 0.5f;
        quiet.Fill(alone);
        Assert.InRange(output.Max(), 0.78 * short.MaxValue, 0.83 * short.MaxValue);
        var gain = (double)output.Max() / alone.Max();
        // If the four are only turned down, they equal the single sound times one constant gain.
        // The first 200 values are left out of the comparison.
        Assert.All(output.Zip(alone).Skip(200), pair => Assert.InRange(pair.First - gain * pair.Second, -200, 200));
    }

    [Fact]
    public async Task ASoundThatVariesIsNeverQuiteTheSame()
    {
        var clip = SoundClip.FromText("step", "vary 1\nvoice a wave=wood\na: A4:0.1");
        await clip.Prepare();
        // Joined to text because Distinct would compare arrays by reference. The sequence is lazy,
        // so the sounds are played while Distinct runs through it.
        var takes = Enumerable.Range(0, 3).Select(_ =>
        {
            mixer.Play(clip);
            mixer.Fill(output);
            return string.Join(' ', output[..2000]);
        });
        Assert.Equal(3, takes.Distinct().Count());
    }

    [Fact]
    public async Task MutePauseAndStopFadeInsteadOfClicking()
    {
        var clip = await Loud();
        foreach (var quiet in new Action<MixerChannel>[] { channel => channel.Muted = true, channel => channel.Paused = true, channel => channel.Stop() })
        {
            var channel = mixer.Play(clip, from: 0.1f);
            mixer.Fill(output);
            quiet(channel);
            mixer.Fill(output);

            Assert.NotEqual(0, output[20]);
            Assert.All(output[2000..], sample => Assert.Equal(0, sample));
            // A muted or paused channel still belongs to the mixer, so it is stopped and faded out
            // before the next round uses the same mixer.
            channel.Stop();
            mixer.Fill(output);
        }
    }

    [Fact]
    public void MusicThatWasLeftEarlyIsMadeAgainWhenItComesBack()
    {
        var clip = SoundClip.FromText("music", "tempo 60\nloop\nvoice a wave=sine\na: A4:60");
        var left = mixer.Play(clip);
        mixer.Fill(output);
        left.Stop();
        mixer.Fill(output);

        mixer.Play(clip);
        var heard = 0;
        // Only buffers with sound in them count. More than 30 seconds of them, about 300 fills,
        // must come within 30 seconds of real time.
        Assert.True(SpinWait.SpinUntil(() => (heard += Fill() ? output.Length : 0) > 2 * 30 * Mixer.Rate, TimeSpan.FromSeconds(30)));

        bool Fill()
        {
            mixer.Fill(output);
            return output.Any(static sample => sample != 0);
        }
    }

    private static async Task<SoundClip> Loud()
    {
        var clip = SoundClip.FromText("loud", "volume 1\nvoice a wave=sine\na: A4:2");
        await clip.Prepare();
        return clip;
    }
}
