/*
 * Decodes a WAV file held in memory with SDL and returns its samples as an array of shorts in the
 * format of SoundDevice. Read loads the file and owns the decoded buffer, while Convert makes the
 * samples from it.
 */
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Reads recorded sounds of any rate and sample size into the mixer's form.</summary>
internal static unsafe class WaveFile
{
    public static short[] Read(string name, byte[] file)
    {
        fixed (byte* bytes = file)
        {
            SDL_AudioSpec from;
            byte* data = null;
            uint size;
            // The length is tested first, so SDL never sees an empty file. Passing true makes SDL
            // close the stream.
            if (file.Length == 0 || !SDL_LoadWAV_IO(SDL_IOFromConstMem((nint)bytes, (nuint)file.Length), true, &from, &data, &size))
            {
                throw new FormatException($"{name}: this is no WAV sound ({SDL_GetError()})");
            }
            try
            {
                return Convert(name, from, data, (int)size);
            }
            finally
            {
                // Runs when Convert throws, too.
                SDL_free(data);
            }
        }
    }

    private static short[] Convert(string name, SDL_AudioSpec from, byte* data, int size)
    {
        var to = SoundDevice.Format;
        byte* converted = null;
        int length;
        using var held = SoundDevice.SdlAudio.EnterScope();
        if (!SDL_ConvertAudioSamples(&from, data, size, &to, &converted, &length))
        {
            throw new FormatException($"{name}: this WAV sound can't be converted ({SDL_GetError()})");
        }
        // The length counts bytes, so 8 bytes give 4 samples. ToArray must copy them before the
        // buffer is freed.
        var samples = new ReadOnlySpan<short>(converted, length / sizeof(short)).ToArray();
        SDL_free(converted);
        return samples;
    }
}
