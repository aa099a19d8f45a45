/*
 * Turns a share of the time into a share of the way for curves, and reads an ease's name from
 * text. Formulas exist for the "in" eases alone, in In; At mirrors them to get "out" and "in-out".
 * Curve.Parse calls TryParse for a key's own ease, and Curve.VectorAt calls At between two keys.
 */
namespace Engine;

/// <summary>The eases' formulas, and their names as templates write them: "back-out", "cubic-in-out".</summary>
public static class Eases
{
    private const float Overshoot = 1.70158f;

    /// <summary>The share of the way covered at a share of the time, both from 0 to 1; some eases leave that range on the way.</summary>
    public static float At(this Ease ease, float time)
    {
        if (ease == Ease.Linear) return time;
        if (ease == Ease.Hold) return time < 1 ? 0 : 1;

        // From QuadIn on, the enum must run in threes: in, out, in-out. CubicOut stands 4 after
        // QuadIn, so family and end are both 1, and gentle becomes CubicIn.
        var (family, end) = Math.DivRem(ease - Ease.QuadIn, 3);
        var gentle = (Ease)(Ease.QuadIn + family * 3);
        return end switch
        {
            0 => In(gentle, time),
            1 => 1 - In(gentle, 1 - time),
            _ => time < 0.5f ? In(gentle, 2 * time) / 2 : 1 - In(gentle, 2 - 2 * time) / 2,
        };
    }

    /// <summary>
    /// The digit test refuses "3", which Enum.TryParse would take as a value; an empty name fails
    /// before name[0] is read.
    /// </summary>
    public static bool TryParse(string name, out Ease ease) =>
        Enum.TryParse(name.Replace("-", ""), ignoreCase: true, out ease) && Enum.IsDefined(ease) && !char.IsDigit(name[0]);

    private static float In(Ease ease, float t)
    {
        switch (ease)
        {
            case Ease.QuadIn: return t * t;
            case Ease.CubicIn: return t * t * t;
            case Ease.QuartIn: return t * t * t * t;
            case Ease.QuintIn: return t * t * t * t * t;
            case Ease.SineIn: return 1 - MathF.Cos(t * MathF.PI / 2);
            // At 0 the power alone would still give about 0.001.
            case Ease.ExpoIn: return t <= 0 ? 0 : MathF.Pow(2, 10 * t - 10);
            case Ease.CircIn: return 1 - MathF.Sqrt(Math.Max(0, 1 - t * t));
            case Ease.BackIn: return t * t * ((Overshoot + 1) * t - Overshoot);
            case Ease.ElasticIn: return t is <= 0 or >= 1 ? t : -MathF.Pow(2, 10 * t - 10) * MathF.Sin((10 * t - 10.75f) * 2 * MathF.PI / 3);
            case Ease.BounceIn: return 1 - Bounce(1 - t);
            default: return t;
        }
    }

    /// <summary>
    /// Four parabolas that meet at height 1, where the bounces touch.
    /// </summary>
    private static float Bounce(float t)
    {
        const float steepness = 7.5625f;
        if (t < 1 / 2.75f) return steepness * t * t;
        if (t < 2 / 2.75f) return steepness * Square(t - 1.5f / 2.75f) + 0.75f;
        if (t < 2.5f / 2.75f) return steepness * Square(t - 2.25f / 2.75f) + 0.9375f;
        return steepness * Square(t - 2.625f / 2.75f) + 0.984375f;

        static float Square(float x) => x * x;
    }
}
