using SkiaSharp;

namespace Engine;

/// <summary>The engine's built-in looks.</summary>
public static class CommonLooks
{
    public static Look Plain { get; } = new PlainLook("Plain", SKBlendMode.SrcOver);

    public static Look Additive { get; } = new PlainLook("Particles/Additive", SKBlendMode.Plus);

    /// <summary>Cut off outside of "_ClipRect" (left, bottom, right, top in the world) while "_UseClipRect" is 1.</summary>
    public static Look ClippedAdditive { get; } = new ClippedLook("Particles/Additive(Clip)", SKBlendMode.Plus);

    /// <summary>"_GrayScale" 1 takes all colour away.</summary>
    public static Look Grey { get; } = new GreyLook();

    /// <summary>Figures: "_GrayScale" 1 is full light, less is dimmer and paler; "_Color" tints.</summary>
    public static Look Dimmed { get; } = new DimmedLook();

    /// <summary>"_Color" laid over with "_BaseStrength", swinging by "_BlinkStrength" at "_BlinkSpeed".</summary>
    public static Look Blinking { get; } = new BlinkingLook();

    /// <summary>"_FlashAmount" 1 is all white.</summary>
    public static Look Flash { get; } = new FlashLook();

    /// <summary>The picture's halves stand apart by "_LeaveOffset", as a share of its width.</summary>
    public static Look Split { get; } = new SplitLook();

    /// <summary>Texts draw their outline and shadow from these properties, see <see cref="Text"/>.</summary>
    public static Look TextOutline { get; } = new PlainLook("UI/UIOutline", SKBlendMode.SrcOver);

    public static Look Ticks { get; } = new TicksLook();

    /// <summary>For copies of the screen, see <see cref="DrawingSystem.Copy"/>.</summary>
    public static Look Blur { get; } = new BlurLook();

    public static Look Outline { get; } = new OutlineLook();

    public static Look Clear { get; } = new ClearLook();

    internal static IEnumerable<Look> All =>
        [Plain, Additive, ClippedAdditive, Grey, Dimmed, Blinking, Flash, Split, TextOutline, Ticks, Blur, Outline, Clear];

    private class PlainLook(string name, SKBlendMode blend) : Look(name)
    {
        protected internal override SKBlendMode Blend => blend;

        /// <summary>Additive light can be too bright; a dark "_Color" weakens it.</summary>
        protected internal override float[]? Colors(in LookValues values)
        {
            if (blend != SKBlendMode.Plus) return null;
            var tint = values.Color("_Color", SKColors.White);
            return tint == SKColors.White ? null : ColorMatrices.Tint(tint);
        }
    }

    private sealed class ClippedLook(string name, SKBlendMode blend) : PlainLook(name, blend)
    {
        protected internal override System.Numerics.Vector4? ClipInWorld(in LookValues values) =>
            values.Float("_UseClipRect") > 0.5f ? values.Vector("_ClipRect") : null;
    }

    private sealed class GreyLook() : Look("Unlit/GrayScaleAndMask")
    {
        protected internal override float[]? Colors(in LookValues values)
        {
            var amount = Math.Clamp(values.Float("_GrayScale"), 0, 1);
            return amount == 0 ? null : ColorMatrices.Grey(amount);
        }
    }

    private sealed class DimmedLook() : Look("Dimmed")
    {
        protected internal override float[]? Colors(in LookValues values)
        {
            var light = Math.Clamp(values.Float("_GrayScale", 1), 0, 1);
            var tint = values.Color("_Color", SKColors.White);
            if (light == 1 && tint == SKColors.White) return null;
            // Only a little colour and light go: more makes figures muddy, and dark ones lose their shape.
            return ColorMatrices.Tint(tint).Then(ColorMatrices.Grey((1 - light) / 6)).Then(ColorMatrices.Brightness(1 - (1 - light) / 8));
        }
    }

    private sealed class BlinkingLook() : Look("Blinking")
    {
        protected internal override bool MovesByItself(in LookValues values) =>
            values.Float("_BlinkStrength") != 0 && values.Float("_BlinkSpeed") != 0;

        protected internal override float[]? Colors(in LookValues values)
        {
            var color = values.Color("_Color", SKColors.White);
            var swing = MathF.Sin((float)(values.Time * values.Float("_BlinkSpeed")));
            var strength = Math.Clamp(values.Float("_BaseStrength") + (values.Float("_BlinkStrength") * swing), 0, 1);
            return strength == 0 ? null : ColorMatrices.MixWith(color, strength * color.Alpha / 255f);
        }
    }

    private sealed class FlashLook() : Look("Flash")
    {
        protected internal override float[]? Colors(in LookValues values)
        {
            var amount = Math.Clamp(values.Float("_FlashAmount"), 0, 1);
            return amount == 0 ? null : ColorMatrices.MixWith(values.Color("_FlashColor", SKColors.White), amount);
        }
    }

    private sealed class SplitLook() : Look("Split")
    {
        protected internal override SKRect Reach(SKRect area, in LookValues values)
        {
            area.Inflate(MathF.Abs(values.Float("_LeaveOffset")) * area.Width, 0);
            return area;
        }

        protected internal override void DrawImage(Brush brush, SKImage image, SKRect from, SKRect to)
        {
            var apart = brush.Values.Float("_LeaveOffset") * to.Width;
            var (middle, center) = (from.MidX, to.MidX);
            base.DrawImage(brush, image, new SKRect(from.Left, from.Top, middle, from.Bottom), new SKRect(to.Left - apart, to.Top, center - apart, to.Bottom));
            base.DrawImage(brush, image, new SKRect(middle, from.Top, from.Right, from.Bottom),
                new SKRect(center + apart, to.Top, to.Right + apart, to.Bottom));
        }
    }
}
