using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The machine's loudspeaker. SDL asks for samples on a thread of its own, so a long frame is not heard.</summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    public static readonly SDL_AudioSpec Format = new() { format = SDL_AUDIO_S16, channels = 2, freq = Mixer.Rate };

    /// <summary>
    /// Held while SDL's audio starts or ends, and while samples are converted. A conversion uses a stream, and the end of SDL's audio
    /// frees the streams of all threads.
    /// </summary>
    public static readonly Lock SdlAudio = new();

    private readonly SDL_AudioStream* stream;
    private readonly GCHandle self;
    private readonly Mixer mixer;
    private short[] buffer = [];
    private bool failed;

    private SoundDevice(Mixer mixer, out bool opened)
    {
        this.mixer = mixer;
        self = GCHandle.Alloc(this);
        var format = Format;
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, GCHandle.ToIntPtr(self));
        opened = stream != null;
    }

    /// <summary>Returns <c>null</c> on a machine without sound; the game then plays silently.</summary>
    public static SoundDevice? TryOpen(Mixer mixer)
    {
        if (OperatingSystem.IsLinux()) AlsaMessages.Silence();
        using var held = SdlAudio.EnterScope();
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            var device = new SoundDevice(mixer, out var opened);
            if (opened)
            {
                SDL_ResumeAudioStreamDevice(device.stream);
                return device;
            }
            device.Dispose();
        }
        Log.Info($"Playing without sound: {SDL_GetError()}");
        return null;
    }

    public void Dispose()
    {
        using var held = SdlAudio.EnterScope();
        if (stream != null) SDL_DestroyAudioStream(stream);
        self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    /// <summary>An exception must not leave the sound thread: it would end the game.</summary>
    private void Fill(Span<short> samples)
    {
        if (!failed)
        {
            try
            {
                mixer.Fill(samples);
                return;
            }
            catch (Exception fault)
            {
                failed = true;
                Log.Error("The mixer failed; the game goes on without sound", fault);
            }
        }
        samples.Clear();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint self, SDL_AudioStream* stream, int missing, int total)
    {
        if (missing <= 0) return;
        var device = (SoundDevice)GCHandle.FromIntPtr(self).Target!;
        var count = (missing / sizeof(short) + 1) & ~1;
        if (device.buffer.Length < count) device.buffer = new short[count];
        var samples = device.buffer.AsSpan(0, count);
        device.Fill(samples);
        fixed (short* data = samples) SDL_PutAudioStreamData(stream, (nint)data, count * sizeof(short));
    }
}
