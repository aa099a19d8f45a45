using Engine;

public class MixerTests
{
    private readonly Mixer mixer = new();
    private readonly short[] output = new short[Mixer.Rate / 5];

    [Fact]
    public async Task TwoLoudSoundsAtOnceStayWithinBounds()
    {
        var clip = await Loud();
        for (var i = 0; i < 4; i++) mixer.Play(clip, from: 0.1f);

        mixer.Fill(output);

        Assert.InRange(output.Max(), 30000, short.MaxValue);
        Assert.All(Pairs(), pair => Assert.InRange(Math.Abs(pair.Second - pair.First), 0, 12000));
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
            channel.Stop();
            mixer.Fill(output);
        }
    }

    private static async Task<SoundClip> Loud()
    {
        var clip = SoundClip.FromText("loud", "volume 1\nvoice a wave=sine\na: A4:2");
        await clip.Prepare();
        return clip;
    }

    private IEnumerable<(int First, int Second)> Pairs() =>
        Enumerable.Range(0, output.Length / 2 - 1).Select(i => ((int)output[2 * i], (int)output[2 * i + 2]));
}
