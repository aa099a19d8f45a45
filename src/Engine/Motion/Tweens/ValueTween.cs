using System.Numerics;

namespace Engine;

/// <summary>Moves one value of an object to another. It begins at the value found when it first moves.</summary>
public sealed class ValueTween : Tween
{
    private readonly EngineObject target;
    private readonly ValueAccess<Vector4> value;
    private readonly Func<Vector4, Vector4, float, Vector4> mix;
    private readonly float seconds;
    private Vector4 from;
    private Vector4 to;
    private bool begun;

    internal ValueTween(EngineObject target, ValueAccess<Vector4> value, Vector4 to, float seconds, Func<Vector4, Vector4, float, Vector4>? mix = null)
        : base(Ease.QuadOut)
    {
        this.target = target;
        this.value = value;
        this.to = to;
        this.seconds = seconds;
        this.mix = mix ?? Vector4.Lerp;
        SetOwner(target);
    }

    private protected override double Length => seconds;

    /// <summary>Reverses the tween: the object jumps to the given value now and moves back to its current one.</summary>
    public ValueTween From()
    {
        from = to;
        to = Present();
        begun = true;
        value.Write(target, from);
        return this;
    }

    private protected override void Show(double time)
    {
        if (target.Destroyed) return;
        if (!begun) from = Present();
        begun = true;
        value.Write(target, seconds <= 0 ? to : mix(from, to, (float)(time / seconds)));
    }

    private protected override void ShowStart()
    {
        if (begun && !target.Destroyed) value.Write(target, from);
    }

    /// <summary>A look's property that nobody has set counts as 0, or as white.</summary>
    private Vector4 Present()
    {
        var now = value.Read(target);
        if (!float.IsNaN(now.X)) return now;
        return value.Width == 4 ? Vector4.One : Vector4.Zero;
    }
}
