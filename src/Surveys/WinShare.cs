using System.Globalization;

namespace ZarnGame.Surveys;

/// <summary>A measured share of wins.</summary>
/// <param name="Value">From 0 to 1.</param>
/// <param name="Error">Its standard error.</param>
public readonly record struct WinShare(double Value, double Error)
{
    /// <summary>Nineteen of twenty measurements are right to that many errors.</summary>
    private const double Certainty = 2;

    public static WinShare Of(int wins, int battles)
    {
        var value = (double)wins / battles;
        return new(value, Math.Sqrt(value * (1 - value) / battles));
    }

    /// <summary>Whether it surely lies within the band, or surely not.</summary>
    public bool IsSettled(Band band) => IsFarFrom(band.Low) && IsFarFrom(band.High);

    public bool IsOutside(Band band) => Value < band.Low || Value > band.High;

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{100 * Value:0.0} %, right to {100 * Certainty * Error:0.0} %");

    private bool IsFarFrom(double end) => Math.Abs(Value - end) > Certainty * Error;
}

/// <summary>The shares of wins that are good.</summary>
public readonly record struct Band(double Low, double High);
