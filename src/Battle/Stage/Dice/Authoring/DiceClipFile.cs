/*
 * Turns an animation clip into a small XML text file: Write makes a Curve element for each curve,
 * and the helpers flatten its keys to "time:x,y,z" groups parted by spaces.
 */
using System.Globalization;
using System.Xml.Linq;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Writes a recorded throw as a <c>Clip</c> element, the way animators list their clips.</summary>
public static class DiceClipFile
{
    public const string Extension = ".anim";

    public static void Write(string folder, AnimationClip clip)
    {
        Directory.CreateDirectory(folder);
        var curves = clip.Curves.Select(static curve => new XElement("Curve", new XAttribute("of", curve.Of), new XAttribute("keys", KeysOf(curve.Curve))));
        File.WriteAllText(Path.Combine(folder, clip.Name + Extension), $"{new XElement("Clip", new XAttribute("name", clip.Name), curves)}\n");
    }

    private static string KeysOf(Curve curve) => string.Join(' ', curve.Keys.Select(key => $"{Number(key.Time)}:{ValueOf(key, curve.Width)}"));

    /// <summary>
    /// Takes just the first width numbers of the four, so a position key loses its unused last one.
    /// </summary>
    private static string ValueOf(CurveKey key, int width) => string.Join(',', Enumerable.Range(0, width).Select(i => Number(key.Value[i])));

    /// <summary>
    /// The invariant culture keeps the decimal point a dot, since a comma would split the number;
    /// 0.03604 becomes 0.036.
    /// </summary>
    private static string Number(float value) => value.ToString("0.####", CultureInfo.InvariantCulture);
}
