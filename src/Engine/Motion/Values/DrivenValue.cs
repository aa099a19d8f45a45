using System.Numerics;

namespace Engine;

/// <summary>
/// One value of one target in the hands of clips. It remembers what the value was before, to give it back, and
/// keeps its hands off when code has set something else since.
/// </summary>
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

    /// <summary>Does nothing once the value was given back: the clip may just have switched its own object off.</summary>
    public void Write(T value)
    {
        if (Gone || !Taken) return;
        access.Write(target, value);
        left = access.Read(target);
    }

    /// <summary>
    /// Back to the value before any clip, unless somebody else has changed it: false then. Gradually means that
    /// the caller blends from <see cref="Before"/> to <see cref="Rest"/> and releases the value afterwards.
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
