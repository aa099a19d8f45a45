using Engine;

public class SoundReaderTests
{
    private const string Voice = "voice a wave=wood release=0.25 step=0.5\n";

    [Fact]
    public void NotesOfAVoiceFollowOneAnotherOverSeveralLines()
    {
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

        Assert.Equal(4, sound.Length);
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
    public void MistakesAreNamedWithTheirLine(string text, string message) =>
        Assert.Equal(message, Assert.Throws<FormatException>(() => SoundReader.Read("test", text)).Message);
}
