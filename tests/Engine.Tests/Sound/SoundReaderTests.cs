/*
 * Feeds short texts to SoundReader.Read and compares the notes, the length or the message of the
 * FormatException. Starts and lengths in the text are beats, those in the result seconds, so the
 * tempo decides how they relate. Pitches are numbered in semitones with C4 as 60.
 */
using Engine;

public class SoundReaderTests
{
    private const string Voice = "voice a wave=wood release=0.25 step=0.5\n";

    [Fact]
    public void NotesOfAVoiceFollowOneAnotherOverSeveralLines()
    {
        // At tempo 120 a beat is half a second. C4 and the rest take the voice's step of half a
        // beat each, the bar line takes no time, and the second line goes on at 1.5 where the
        // first ended. The notes joined by a plus share start, length and loudness, but only C5
        // glides. The last ends at 2.5, and the release of 0.25 makes 2.75.
        var sound = SoundReader.Read("test", "tempo 120\n" + Voice + "a: C4 . | 2x( E4:1 )\na: A4+C5>G4:2%50");

        (double Start, double Length, float Pitch, float EndPitch, float Loudness)[] expected =
        [
            (0, 0.25, 60, 60, 1),
            (0.5, 0.5, 64, 64, 1),
            (1, 0.5, 64, 64, 1),
            (1.5, 1, 69, 69, 0.5f),
            (1.5, 1, 72, 67, 0.5f),
        ];
        Assert.Equal(expected, sound.Notes.Select(note => (note.Start, note.Length, note.Pitch, note.EndPitch, note.Loudness)));
        Assert.Equal(2.75, sound.Length, 3);
    }

    [Fact]
    public void ALoopIsAsLongAsItsBeats()
    {
        var sound = SoundReader.Read("test", "tempo 60\nloop\n" + Voice + "a: C4:3 .:1");

        // Three beats and one of rest. The release isn't added, or the rounds would drift from the
        // beat.
        Assert.Equal(4, sound.Length);
    }

    [Fact]
    public void ASectionRepeatsItsLinesUntilItIsFullAndAnotherOneMayBuildOnIt()
    {
        const string text = """
            tempo 60
            loop
            voice bass low=A1
            voice harp low=F3
            section A
            chords: F:2 Dm7/C:2
            bass: r:2
            harp: 1 3
            section B like A
            harp%50: C5:4
            """;
        // The chords make the section four beats long, and the harp's two notes are repeated to
        // fill it. The bass plays the note after the slash, C at 36, and not the D of the chord.
        // Section B keeps the chords and bass of A and replaces only the harp.
        var sound = SoundReader.Read("test", text);

        (double Start, float Pitch, float Loudness)[] bass = [(0, 41, 1), (2, 36, 1), (4, 41, 1), (6, 36, 1)];
        (double Start, float Pitch, float Loudness)[] harp = [(0, 53, 1), (1, 60, 1), (2, 53, 1), (3, 60, 1), (4, 72, 0.5f)];
        Assert.Equal(8, sound.Length);
        Assert.Equal(bass.Concat(harp).Order(), sound.Notes.Select(static note => (note.Start, note.Pitch, note.Loudness)).Order());
    }

    [Theory]
    [InlineData("F", "F3 A3 C4 F4")]
    [InlineData("Bbmaj7", "F3 A3 Bb3 D4")]
    [InlineData("Dm7", "F3 A3 C4 D4")]
    [InlineData("Csus4/E", "F3 G3 C4 F4")]
    public void TheNotesOfAChordAreCountedUpwardsFromTheVoicesLowest(string chord, string notes)
    {
        // Both lines are read under the same chord and voice, once by note name and once by
        // number.
        Assert.Equal(Pitches(notes), Pitches("1 2 3 4"));

        IEnumerable<float> Pitches(string line) =>
            SoundReader.Read("test", $"voice a low=F3\nchords: {chord}\na: {line}").Notes.Select(static note => note.Pitch);
    }

    [Theory]
    [InlineData("a: C4", "test:1: there is no voice 'a'")]
    [InlineData(Voice + "a: H4", "test:2: 'H4' is no note")]
    [InlineData(Voice + "\na: 2x( C4", "test:3: a bracket is not closed")]
    [InlineData(Voice + "a: C4:0", "test:2: '0' must be above zero")]
    [InlineData("voice a wave=tuba", "test:1: there is no wave 'tuba'")]
    [InlineData("voice a pitch=3", "test:1: a voice has no 'pitch'")]
    [InlineData("play C4", "test:1: 'play' is not known here")]
    [InlineData("volume 0.5", "test:1: the sound plays no note")]
    [InlineData("loop\nvoice a\nvoice b\na: C4:8\nb: C4:2", "test:5: 'b' ends 6 beats before the loop")]
    [InlineData("loop\nvoice a\na: C4:8 .:6", "test:3: the loop ends with 6 silent beats")]
    [InlineData("voice a\nvoice b\nsection A\na: C4:4\nb: C4:3", "test:5: 'b' ends 2 beats after the section of 4")]
    [InlineData("voice a\nchords: H", "test:2: 'H' is no chord")]
    public void MistakesAreNamedWithTheirLine(string text, string message) =>
        Assert.Equal(message, Assert.Throws<FormatException>(() => SoundReader.Read("test", text)).Message);
}
