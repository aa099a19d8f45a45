namespace Engine;

/// <summary>Turns a recipe into samples. Slow enough to belong on a worker, and the same on every machine.</summary>
internal static class Synthesiser
{
    public const int Rate = 48000;

    /// <summary>After this time nothing of the reverb is left.</summary>
    private const float RoomFade = 2;

    /// <summary>Music is made this far ahead at full speed, and the rest with pauses that leave the processor to the game.</summary>
    private const int HeadStart = 5 * 2 * Rate;

    /// <summary>A loop that begins in its middle is played from this much earlier, so that what still sounds there is heard.</summary>
    private const int RunUp = 2 * Rate;

    public static int Frames(double seconds) => (int)Math.Ceiling(seconds * Rate);

    /// <summary>As many samples as the recipe needs, all of them silent.</summary>
    /// <param name="start">The frame with which the samples of a loop begin.</param>
    public static SoundSamples Allocate(SoundRecipe recipe, int start)
    {
        if (!recipe.Loop) return new SoundSamples(new short[2 * Frames(recipe.Length)]);
        // A loop's second round begins with what still rings of the first, so the repeat starts behind that.
        var ringing = Frames(recipe.Notes.Max(static note => note.Instrument.Release) + (recipe.Room > 0 ? RoomFade : 0));
        return new SoundSamples(new short[2 * (Frames(recipe.Length) + ringing)]) { RepeatFrom = 2 * ringing, Start = start % Frames(recipe.Length) };
    }

    /// <summary>Whether this frame of a loop can be played almost at once.</summary>
    public static bool IsSoonReady(SoundSamples samples, int frame) => 2 * samples.PlaceOf(frame) <= samples.Ready + HeadStart;

    public static void Render(SoundRecipe recipe, SoundSamples samples)
    {
        if (recipe.Loop) RenderLoop(recipe, samples);
        else RenderOnce(recipe, samples);
    }

    /// <summary>The first moment of a loop can be played long before the last one is made. A loop that is left early isn't made to its end.</summary>
    private static void RenderLoop(SoundRecipe recipe, SoundSamples samples)
    {
        var runUp = Math.Min(samples.Start, RunUp);
        var performance = new Performance(recipe, samples.Start - runUp);
        performance.Fill(new float[runUp], new float[runUp]);
        var left = new float[Rate / 10];
        var right = new float[Rate / 10];
        while (!samples.IsComplete && samples.IsUsed)
        {
            performance.Fill(left, right);
            samples.Add(left, right, recipe.Volume);
            if (samples.Ready - HeadStart > samples.Wanted) Thread.Sleep(10);
        }
    }

    /// <summary>Brings the loudest moment to the recipe's volume, so that its gains only balance its voices.</summary>
    private static void RenderOnce(SoundRecipe recipe, SoundSamples samples)
    {
        var left = new float[samples.Data.Length / 2];
        var right = new float[samples.Data.Length / 2];
        new Performance(recipe).Fill(left, right);
        FadeEnd(left);
        FadeEnd(right);
        var loudest = 1e-6f;
        foreach (var value in left) loudest = Math.Max(loudest, Math.Abs(value));
        foreach (var value in right) loudest = Math.Max(loudest, Math.Abs(value));
        samples.Add(left, right, Math.Clamp(recipe.Volume, 0, 1) / loudest);
    }

    private static void FadeEnd(float[] side)
    {
        var count = Math.Min(side.Length, Rate / 50);
        for (var i = 0; i < count; i++) side[^(i + 1)] *= (float)i / count;
    }
}
