namespace Engine;

/// <summary>16-bit stereo samples that a worker makes. What is ready can be played while the rest is still being made.</summary>
internal sealed class SoundSamples(short[] data)
{
    private volatile int ready;
    private volatile int wanted;

    /// <summary>Whoever had them made is the first user.</summary>
    private int users = 1;

    public short[] Data => data;

    /// <summary>How many of the samples can be played.</summary>
    public int Ready
    {
        get => ready;
        set => ready = value;
    }

    /// <summary>Up to here the samples are needed as soon as possible.</summary>
    public int Wanted
    {
        get => wanted;
        set => wanted = value;
    }

    /// <summary>Where a loop goes on after the last sample.</summary>
    public int RepeatFrom { get; init; }

    /// <summary>The frame of the clip with which the samples begin. Only those of a loop begin elsewhere than at its start.</summary>
    public int Start { get; init; }

    public bool IsComplete => ready == data.Length;

    /// <summary>Without users, the rest of a loop isn't made.</summary>
    public bool IsUsed => Volatile.Read(ref users) > 0;

    /// <summary>Where a frame of the clip is found among those of the samples.</summary>
    public int PlaceOf(int frame) => frame >= Start ? frame - Start : frame - Start + (data.Length - RepeatFrom) / 2;

    /// <summary>Ends when all samples are ready.</summary>
    public Task Rendering { get; set; } = Task.CompletedTask;

    /// <summary>Adds a user.</summary>
    /// <returns>False if the rest will never be made.</returns>
    public bool TryUse()
    {
        while (true)
        {
            var before = Volatile.Read(ref users);
            if (before <= 0 && !IsComplete) return false;
            if (Interlocked.CompareExchange(ref users, before + 1, before) == before) return true;
        }
    }

    /// <summary>A user needs them no more.</summary>
    public void Release() => Interlocked.Decrement(ref users);

    /// <summary>Writes frames behind those that are ready. They can be played at once.</summary>
    public void Add(ReadOnlySpan<float> left, ReadOnlySpan<float> right, float gain)
    {
        var at = ready;
        for (var i = 0; i < left.Length && at < data.Length; i++)
        {
            data[at++] = ToSample(left[i] * gain);
            data[at++] = ToSample(right[i] * gain);
        }
        ready = at;
    }

    private static short ToSample(float value) => (short)Math.Clamp(value * short.MaxValue, short.MinValue, short.MaxValue);
}
