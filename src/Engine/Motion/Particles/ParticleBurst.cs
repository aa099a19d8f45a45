/*
 * Reads a burst such as "0.2:6", 6 particles at 0.2 seconds, with a decimal point in every
 * culture; a part that is no number throws too.
 */
using System.Globalization;

namespace Engine;

/// <summary>Particles that come all at once, written "time:count": "0:12 0.2:6".</summary>
public readonly record struct ParticleBurst(float Time, int Count)
{
    public static ParticleBurst Parse(string text)
    {
        var parts = text.Split(':');
        if (parts.Length != 2) throw new FormatException($"\"{text}\" is no burst; write time:count");
        return new ParticleBurst(float.Parse(parts[0], CultureInfo.InvariantCulture), int.Parse(parts[1], CultureInfo.InvariantCulture));
    }
}
