using SkiaSharp;

namespace Engine;

/// <summary>How a <see cref="Visual"/> uses its brush.</summary>
public enum BrushUse
{
    /// <summary>Everything is drawn with the brush's paint.</summary>
    Paint,

    /// <summary>It obeys the brush's alpha, but uses paints of its own: with a tint or look it goes through a layer.</summary>
    Alpha,

    /// <summary>It uses paints of its own: to fade or recolour it, it is drawn into a layer first.</summary>
    OwnPaints,
}

/// <summary>A visible component. It is redrawn only when it or one of its ancestors has changed.</summary>
public abstract class Visual : Component, IAnimatedValues
{
    private SKColor color = SKColors.White;
    private Material? material;
    [NotCopied] private bool ownsMaterial;
    private MaterialProperties? overrides;
    [NotCopied] private SKColorFilter? filter;
    [NotCopied] private long filterStamp;
    [NotCopied] private long failedAt;

    /// <summary>Pictures are multiplied by it.</summary>
    public virtual SKColor Color
    {
        get => color;
        set => Set(ref color, value);
    }

    /// <summary>Shared with others that use it; see <see cref="OwnMaterial"/>.</summary>
    public Material? Material
    {
        get => material;
        set
        {
            if (ReferenceEquals(material, value)) return;
            material = value;
            ownsMaterial = false;
            Redraw();
        }
    }

    /// <summary>A copy of the material for this renderer alone, made when first asked for.</summary>
    public Material OwnMaterial
    {
        get
        {
            if (ownsMaterial && material != null) return material;
            material = material == null ? new Material(Look.Plain) : new Material(material);
            ownsMaterial = true;
            Redraw();
            return material;
        }
    }

    /// <summary>Properties that count for this renderer alone, whatever its material says.</summary>
    public MaterialProperties? Overrides
    {
        get => overrides;
        set
        {
            overrides = value;
            Redraw();
        }
    }

    [field: NotCopied]
    internal long OwnStamp { get; private set; } = ChangeStamp.Next();

    /// <summary>The latest change of anything this visual draws.</summary>
    internal virtual long Stamp
    {
        get
        {
            var stamp = OwnStamp;
            if (material != null) stamp = Math.Max(stamp, material.Stamp);
            if (overrides is not null) stamp = Math.Max(stamp, overrides.Stamp);
            return stamp;
        }
    }

    /// <summary>Has workers read the pictures that the next drawing needs and that aren't in memory.</summary>
    /// <param name="plane">From the visual's own plane to pixels.</param>
    internal virtual void ReadAhead(in SKMatrix plane) { }

    /// <summary>Mirrored along x and y, or 1 and 1.</summary>
    internal virtual SKPoint Flip => new(1, 1);

    /// <summary>Its drawing threw; it is skipped until it changes.</summary>
    internal bool HasFailed => failedAt == Stamp;

    /// <summary>The place of the drawing's origin in the object's own plane, y up.</summary>
    internal virtual SKPoint Origin => default;

    /// <summary>What the drawing covers at most, in its own plane, y down. Outside of it, it may be cut off.</summary>
    protected internal abstract SKRect DrawnArea { get; }

    protected internal virtual BrushUse BrushUse => BrushUse.Paint;

    /// <summary>It changes in every frame, so no picture of it is kept.</summary>
    protected internal virtual bool IsMoving => false;

    /// <summary>The tint that the brush applies; a visual that colours itself returns white.</summary>
    private protected virtual SKColor BrushTint => color;

    /// <summary>Draws in the object's own plane: x right, y down, one unit of the canvas being one of the object.</summary>
    protected internal abstract void Draw(Brush brush);

    /// <summary>Lets clips and tweens animate the material's properties by name, as overrides of this visual.</summary>
    public virtual ValueAccess<System.Numerics.Vector4>? FindValue(string name) => name.StartsWith('_') ? PropertyValues.Of(name) : null;

    /// <summary>To be called when something has changed that the drawing shows.</summary>
    public void Redraw() => OwnStamp = ChangeStamp.Next();

    /// <summary>Sets a field and requests a redraw if the value changed.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Redraw();
    }

    /// <summary>True for 3D solids, false for drawings on one plane.</summary>
    internal virtual bool IsSolid => false;

    /// <summary>The pixels it covers at most. A solid covers more than its own plane shows.</summary>
    internal virtual SKRect CoverIn(in CameraView view, in SKMatrix plane) =>
        view.Cover(plane, material == null ? DrawnArea : material.Look.Reach(DrawnArea, Values));

    internal LookValues Values => new(overrides, material == null ? null : material.Properties, Object.World.Clock.GameTime);

    internal Look Look => material == null ? Look.Plain : material.Look;

    internal bool ChangesByItself => IsMoving || Look.MovesByItself(Values);

    /// <summary>Reports a failure once, not in every frame.</summary>
    internal void Fail(Exception fault)
    {
        failedAt = Stamp;
        Log.Error($"Drawing {this} failed; it is left out until it changes", fault);
    }

    /// <summary>The colour filter for tint and look, made again only when one of them changed.</summary>
    internal SKColorFilter? FilterFor(in LookValues values)
    {
        var stamp = Stamp;
        if (filterStamp == stamp && !Look.MovesByItself(values)) return filter;
        filterStamp = stamp;
        filter?.Dispose();
        var change = Look.Colors(values);
        var tint = BrushTint.WithAlpha(255);
        if (change is not null) filter = SKColorFilter.CreateColorMatrix(tint == SKColors.White ? change : ColorMatrices.Tint(tint).Then(change));
        else filter = tint == SKColors.White ? null : SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
        return filter;
    }

    internal float BrushAlpha => BrushTint.Alpha / 255f;
}
