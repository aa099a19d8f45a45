/*
 * Renders short texts through SoundClip and Mixer and judges the samples by comparing them with
 * themselves or with another rendering. Render gives whole rounds of a looped clip as two channels
 * in turn, so a second of sound takes 2 * Rate values and the slices in the tests count in that
 * unit.
 */
using Engine;

public class SynthesiserTests
{
    [Theory]
    [InlineData("sine")]
    [InlineData("soft")]
    [InlineData("triangle")]
    [InlineData("square")]
    [InlineData("saw")]
    [InlineData("bell")]
    [InlineData("wood")]
    [InlineData("pluck")]
    public async Task EveryWavePlaysInTune(string wave)
    {
        var samples = await Render($"voice a wave={wave} cutoff=1500\na: A4:1");

        // How well the sound repeats itself after one turn of A4, against a turn that is a quarter tone off.
        Assert.True(Likeness(samples, 440) > Likeness(samples, 440 * 1.03), wave);
        Assert.True(Likeness(samples, 440) > Likeness(samples, 440 / 1.03), wave);
    }

    [Fact]
    public async Task WhatRingsOverTheEndOfALoopIsHeardWhenItRepeats()
    {
        var samples = await Render("tempo 60\nloop\nroom 0.3\nvoice a wave=sine attack=0.01 release=0.5\na: .:0.9 A4:0.1", rounds: 6);
        // The loop lasts one beat, which is one second at tempo 60, so a round is 2 * Rate values.
        short[] Round(int number) => samples[(number * 2 * Mixer.Rate)..((number + 1) * 2 * Mixer.Rate)];

        Assert.All(Round(0)[..4800], static sample => Assert.Equal(0, sample));
        Assert.Contains(Round(1)[..4800], static sample => Math.Abs((int)sample) > 1000);
        // By now the ringing of earlier rounds has settled, and the rounds are equal to the last
        // sample.
        Assert.Equal(Round(4), Round(5));
    }

    [Fact]
    public async Task ALoopThatBeginsInItsMiddleSoundsLikeTheWholeOneThere()
    {
        const string Loop = "tempo 60\nloop\nroom 0.3\nvoice a wave=keys release=0.5\na: A4:1 C5:2 E5:1";
        var whole = await Render(Loop, rounds: 4);
        var middle = await Render(Loop, rounds: 3, from: 2.5f);

        // The first moment fades in.
        Assert.All(middle.Zip(whole[(5 * Mixer.Rate)..]).Skip(2000), static pair => Assert.InRange(pair.First - pair.Second, -20, 20));
    }

    private static async Task<short[]> Render(string text, int rounds = 1, float from = 0)
    {
        var clip = SoundClip.FromText("test", text);
        var mixer = new Mixer();
        mixer.Play(clip, from).Loop = true;
        // Awaited before Fill, because a clip that isn't ready yet would give silence at the
        // start.
        await clip.Prepare();
        var samples = new short[2 * rounds * (int)(clip.Length * Mixer.Rate)];
        mixer.Fill(samples);
        return samples;
    }

    /// <summary>
    /// Sums the products of the first channel with itself one turn later; the sum is greatest when
    /// the turn fits the pitch. A turn is rarely a whole number of samples, so the later value is
    /// mixed from its two neighbours. The samples must reach one turn beyond 14400 per channel.
    /// </summary>
    private static double Likeness(short[] samples, double frequency)
    {
        var turn = Mixer.Rate / frequency;
        double sum = 0;
        for (var i = 4800; i < 14400; i++)
        {
            var (whole, rest) = ((int)turn, turn - (int)turn);
            var later = samples[2 * (i + whole)] * (1 - rest) + samples[2 * (i + whole + 1)] * rest;
            sum += samples[2 * i] * later;
        }
        return sum;
    }
}
