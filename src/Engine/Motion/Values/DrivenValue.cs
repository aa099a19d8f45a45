namespace Engine;

/// <summary>One animated value of one target. It remembers the original value in order to restore it, unless code has set another value since.</summary>
internal sealed class DrivenValue<T>(ValueAccess<T> access, object target, string name, int askedWidth)
{
    private T left = default!;

    /// <summary>As clips write it.</summary>
    public string Name => name;

    /// <summary>How many numbers the clips give: a rotation means something else with one than with four.</summary>
    public int AskedWidth => askedWidth;

    public bool Taken { get; private set; }

    /// <summary>The value before any clip moved it.</summary>
    public T Rest { get; private set; } = default!;

    /// <summary>The value when the present clip began, for blending.</summary>
    public T Before { get; private set; } = default!;

    public int Width => access.Width;

    public bool Scales => access.Scales;

    public bool InSteps => access.InSteps;

    public bool Gone => target is EngineObject { Destroyed: true };

    public void Take()
    {
        if (Gone) return;
        Before = access.Read(target);
        if (!Taken) Rest = left = Before;
        Taken = true;
    }

    /// <summary>Does nothing once the value was restored: the clip may just have deactivated its own object.</summary>
    public void Write(T value)
    {
        if (Gone || !Taken) return;
        access.Write(target, value);
        left = access.Read(target);
    }

    /// <summary>
    /// Restores the original value; returns false if other code has changed it. If gradual, the caller blends from <see cref="Before"/> to
    /// <see cref="Rest"/> and releases the value afterwards.
    /// </summary>
    public bool GiveBack(bool gradually = false)
    {
        var mine = Taken && !Gone && EqualityComparer<T>.Default.Equals(access.Read(target), left);
        Before = left;
        if (mine && gradually) return true;
        if (mine) access.Write(target, Rest);
        Taken = false;
        return mine;
    }

    public void Release() => Taken = false;
}
