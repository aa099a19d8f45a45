/*
 * Fills a temporary folder with sound files and asks a SoundLibrary for them by name without
 * extension. Both recorded waves and written .sound texts are found this way. A name that can't be
 * served gives null and a logged error, which the tests fetch with TakeError.
 */
using Engine;

public sealed class SoundLibraryTests : WorldFixture, IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("sounds").FullName;

    /// <summary>
    /// Takes the place of the fixture's Dispose when called through the interface, so it must call
    /// that one itself or the world would not be cleaned up.
    /// </summary>
    void IDisposable.Dispose()
    {
        Directory.Delete(folder, recursive: true);
        Dispose();
    }

    [Fact]
    public void RecordedSoundsOfAnyRateKeepTheirLength()
    {
        File.WriteAllBytes(Path.Combine(folder, "Bark.wav"), HalfASecondOfWave(rate: 8000));

        Assert.Equal(0.5f, new SoundLibrary(folder).Find("Bark")!.Length, 2);
    }

    [Fact]
    public void WhatIsBrokenOrMissingIsLoggedOnceAndStaysSilent()
    {
        File.WriteAllText(Path.Combine(folder, "Meow.sound"), "voice a\na: Z4");
        File.WriteAllText(Path.Combine(folder, "Bark.wav"), "not a wave");
        var sounds = new SoundLibrary(folder);

        Assert.Null(sounds.Find("Moo"));
        Assert.Equal($"There is no sound 'Moo' in {folder}", TakeError());
        Assert.Null(sounds.Find("Meow"));
        Assert.EndsWith("Meow.sound:2: 'Z4' is no note", TakeError());
        Assert.Null(sounds.Find("Meow"));
        // Counts the two broken files, Meow and Bark; Moo is no file at all.
        Assert.Equal(2, sounds.Check().Count());
    }

    private static byte[] HalfASecondOfWave(int rate)
    {
        using var stream = new MemoryStream();
        using var file = new BinaryWriter(stream);
        // One byte per sample, so half a second is half the rate: 4000 bytes at 8000.
        var size = rate / 2;
        file.Write("RIFF"u8);
        // The size of what follows: 4 bytes for WAVE, 24 for the format block and 8 for the head
        // of the data, then the samples.
        file.Write(36 + size);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        // Plain samples, one channel of 8 bits.
        file.Write((short)1);
        file.Write((short)1);
        file.Write(rate);
        // Bytes per second, equal to the rate only because a sample of one channel takes one byte.
        file.Write(rate);
        file.Write((short)1);
        file.Write((short)8);
        file.Write("data"u8);
        file.Write(size);
        file.Write(new byte[size]);
        return stream.ToArray();
    }
}
