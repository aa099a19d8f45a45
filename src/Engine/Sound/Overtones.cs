/*
 * Adds up sines at fixed multiples of one base pitch; for waves not built this way, Of returns
 * null. The caller counts the cycles and passes them to At, while Fade lowers each sine by its own
 * factor. Fade changes the loudness in place, so notes that sound together need separate
 * instances.
 */
namespace Engine;

/// <summary>A tone made of sines. For struck instruments the higher ones decay sooner.</summary>
internal sealed class Overtones
{
    private static readonly Partial[] Plain = [new(1, 1, 0)];
    private static readonly Partial[] Flute = [new(1, 0.78f, 0), new(2, 0.16f, 0), new(3, 0.06f, 0)];
    private static readonly Partial[] Metal = [new(1, 0.6f, 3), new(2.01f, 0.28f, 5), new(3.02f, 0.16f, 8), new(5.43f, 0.08f, 16), new(8.1f, 0.03f, 30)];
    private static readonly Partial[] Bar = [new(1, 0.75f, 7), new(3.93f, 0.2f, 24), new(9.2f, 0.05f, 60)];

    private static readonly Partial[] Tines = [new(1, 0.75f, 1.2f), new(2, 0.14f, 2.5f), new(3, 0.05f, 5), new(7.02f, 0.06f, 18)];

    private readonly Partial[] partials;
    private readonly float[] loudness;
    private readonly float[] fade;

    private Overtones(Partial[] all, float frequency)
    {
        // Drop partials above the Nyquist frequency, which would alias.
        partials = [.. all.Where(partial => partial.Ratio * frequency < Synthesiser.Rate * 0.45f)];
        loudness = [.. partials.Select(partial => partial.Share)];
        // The factor for one sample, so Fade has to run once per sample: a Fall of 3 then leaves
        // exp(-3), about 5 percent, after a second.
        fade = [.. partials.Select(partial => MathF.Exp(-partial.Fall / Synthesiser.Rate))];
    }

    public static Overtones? Of(Wave wave, float highest) => wave switch
    {
        Wave.Sine => new Overtones(Plain, highest),
        Wave.Soft => new Overtones(Flute, highest),
        Wave.Bell => new Overtones(Metal, highest),
        Wave.Wood => new Overtones(Bar, highest),
        Wave.Keys => new Overtones(Tines, highest),
        _ => null,
    };

    public void Fade()
    {
        for (var i = 0; i < loudness.Length; i++) loudness[i] *= fade[i];
    }

    public float At(double turns)
    {
        var sum = 0f;
        for (var i = 0; i < partials.Length; i++)
        {
            // Only the fraction of a cycle matters. It is taken in double, since a float would
            // lose precision as the turns grow.
            var phase = turns * partials[i].Ratio;
            sum += loudness[i] * SineTable.At((float)(phase - (long)phase));
        }
        return sum;
    }

    private readonly record struct Partial(float Ratio, float Share, float Fall);
}
