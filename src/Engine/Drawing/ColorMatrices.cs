using SkiaSharp;

namespace Engine;

/// <summary>Colour matrices of 4 x 5 numbers, which can be combined into one filter.</summary>
public static class ColorMatrices
{
    private const float Red = 0.299f, Green = 0.587f, Blue = 0.114f;

    /// <summary>Multiplies each part by the colour's.</summary>
    public static float[] Tint(SKColor color) =>
    [
        color.Red / 255f, 0, 0, 0, 0,
        0, color.Green / 255f, 0, 0, 0,
        0, 0, color.Blue / 255f, 0, 0,
        0, 0, 0, 1, 0,
    ];

    public static float[] Brightness(float amount) =>
    [
        amount, 0, 0, 0, 0,
        0, amount, 0, 0, 0,
        0, 0, amount, 0, 0,
        0, 0, 0, 1, 0,
    ];

    /// <summary>0 keeps the colours, 1 is fully grey.</summary>
    public static float[] Grey(float amount)
    {
        var keep = 1 - amount;
        var (r, g, b) = (Red * amount, Green * amount, Blue * amount);
        return
        [
            r + keep, g, b, 0, 0,
            r, g + keep, b, 0, 0,
            r, g, b + keep, 0, 0,
            0, 0, 0, 1, 0,
        ];
    }

    /// <summary>0 leaves the colours, 1 fills the shape with the given one.</summary>
    public static float[] MixWith(SKColor color, float amount)
    {
        var keep = 1 - amount;
        return
        [
            keep, 0, 0, 0, color.Red / 255f * amount,
            0, keep, 0, 0, color.Green / 255f * amount,
            0, 0, keep, 0, color.Blue / 255f * amount,
            0, 0, 0, 1, 0,
        ];
    }

    /// <summary>The change that does first one, then the other.</summary>
    public static float[] Then(this float[] first, float[] second)
    {
        var result = new float[20];
        for (var row = 0; row < 4; row++)
        {
            for (var column = 0; column < 5; column++)
            {
                var sum = column == 4 ? second[(row * 5) + 4] : 0;
                for (var k = 0; k < 4; k++) sum += second[(row * 5) + k] * first[(k * 5) + column];
                result[(row * 5) + column] = sum;
            }
        }
        return result;
    }
}
