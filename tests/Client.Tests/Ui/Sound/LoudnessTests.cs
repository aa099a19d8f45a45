/*
 * Plays the game's clips through a mixer into memory and has a LoudnessMeter judge the samples, so
 * no sound device is involved. Measure does this for one clip, and the tests compare its result
 * with the range of the clip's folder, with the same clip on a small loudspeaker, or with the
 * other speakers. The last test checks the meter itself against sine waves of known level.
 */
using System.Collections.Concurrent;
using Engine;

namespace ZarnGame;

/// <summary>Nobody listens to every sound after a change, so a meter does.</summary>
public sealed class LoudnessTests : IDisposable
{
    /// <summary>By their folders under content/sounds: LUFS of the loudest moment, for music of the whole piece.</summary>
    private static readonly Dictionary<string, (double Least, double Most)> Kinds = new()
    {
        ["buttons"] = (-25, -20),
        ["board"] = (-24, -20),
        ["moments"] = (-20, -16),
        ["blows"] = (-16, -12),
        ["fanfares"] = (-18, -16),
        ["music"] = (-28, -26),
    };

    private readonly HeadlessHost host = new(320, 180);

    public void Dispose() => host.Dispose();

    [Fact]
    public void EverySoundIsAsLoudAsItsKindAtTheDefaultVolumes()
    {
        // Both volumes are read once before the loop, so the parallel workers share two plain
        // numbers.
        var musicVolume = AudioManager.Instance.GetVolume(EAudioType.Music);
        var soundVolume = AudioManager.Instance.GetVolume(EAudioType.SoundFx);
        ConcurrentBag<string> faults = [];
        Parallel.ForEach(Directory.EnumerateFiles(ArtFiles.Path("sounds"), "*.sound", SearchOption.AllDirectories), file =>
        {
            var (kind, name) = (Path.GetFileName(Path.GetDirectoryName(file)!), Path.GetFileNameWithoutExtension(file));
            // A sound in a folder without an entry in Kinds throws here, so a new folder needs its
            // range first.
            var (least, most) = Kinds[kind];
            var meter = Measure(GameSounds.Library.Find(name)!, kind is "music" or "fanfares" ? musicVolume : soundVolume);
            var loudness = kind == "music" ? meter.Whole : meter.Loudest;
            if (loudness < least || loudness > most) faults.Add($"{kind}/{name}: {loudness:0.0} LUFS, not {least} to {most}");
        });
        // The workers add faults in any order; sorting keeps the message the same from run to run.
        Assert.Empty(faults.Order());
    }

    [Fact]
    public void EveryEffectKeepsWeightOnALaptop()
    {
        // Each clip is measured in full and again without what lies below 250 Hz. At -18 and -22
        // LUFS it would lose 4, which is within the 6 allowed.
        const double lowest = 250, mostLost = 6;
        var names = Kinds.Keys.Where(static kind => kind != "music").SelectMany(static kind => Directory.EnumerateFiles(ArtFiles.Path("sounds", kind)));
        Assert.All(names.Select(static file => GameSounds.Library.Find(Path.GetFileNameWithoutExtension(file))!), static clip =>
            Assert.InRange(Measure(clip, 1).Loudest - Measure(clip, 1, lowest).Loudest, 0, mostLost));
    }

    [Fact]
    public void EveryHeroSpeaksAsLoudAsTheOthersAndAboveTheMusic()
    {
        var volume = AudioManager.Instance.GetVolume(EAudioType.Voice);
        // Groups the rows by their first word and keeps the second, so one key can hold many
        // values. Rows of fewer than two words are dropped.
        var rows = File.ReadLines(ArtFiles.Path("sounds", "Heroes.voices"))
            .Select(static row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            .Where(static row => row.Length > 1).ToLookup(static row => row[0], static row => row[1]);
        // The average over a speaker's lines has to fit, so a single line may lie outside of the
        // range.
        Assert.All(rows["speaker"], speaker =>
            Assert.InRange(rows["line"].Average(line => Measure(GameSounds.Voices.Find($"{speaker}/{line}")!, volume).Loudest), -19, -17));
    }

    [Theory]
    [InlineData(1000, -20)]
    [InlineData(100, -21.8)]
    [InlineData(12000, -16.6)]
    public void TheMeterWeighsFrequenciesAndFindsPeaksBetweenTheSamples(double frequency, double loudness)
    {
        const double level = -20;
        // The halved index gives left and right the same value. At 48 kHz, 12000 Hz has four
        // samples a period, and the shift by an eighth puts each at 0.71 of the peak, about 3 dB
        // too low, so TruePeak must look between them.
        var samples = Enumerable.Range(0, 2 * Mixer.Rate).Select(i => Math.Sin(Math.Tau * frequency * (i / 2) / Mixer.Rate + Math.PI / 4))
            .Select(static value => (short)(short.MaxValue * Math.Pow(10, level / 20) * value)).ToArray();
        var meter = new LoudnessMeter();
        meter.Add(samples);
        Assert.Equal(loudness, meter.Whole, 0.1);
        Assert.Equal(loudness, meter.Loudest, 0.1);
        Assert.Equal(level, meter.TruePeak, 0.5);
    }

    private static LoudnessMeter Measure(SoundClip clip, float volume, double lowest = 1)
    {
        clip.Prepare().GetAwaiter().GetResult();
        var mixer = new Mixer();
        mixer.Play(clip).Volume = volume;
        // Silence before and after it: a short sound is measured over a longer moment.
        var samples = new short[2 * (int)((clip.Length + 1) * Mixer.Rate)];
        // The offset counts shorts, two to a frame, so the clip starts after half a second and has
        // its length plus another half second left.
        mixer.Fill(samples.AsSpan(Mixer.Rate));
        var meter = new LoudnessMeter(lowest);
        meter.Add(samples);
        return meter;
    }
}
