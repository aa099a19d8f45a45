/*
 * Applies one to three random changes to a copy of the input, with positions and kinds drawn
 * through FuzzValues, so a seed repeats them.
 */
using System.Text;

namespace ZarnGame.Game;

/// <summary>What can happen to stored or sent bytes: changed, lost, doubled, cut off, or replaced by zeros.</summary>
internal static class Damage
{
    public static byte[] Of(byte[] whole)
    {
        // Without a byte there is no position to pick, so empty input becomes a single zero.
        if (whole.Length == 0) return [0];
        var bytes = whole.ToList();
        for (var left = 1 + FuzzValues.Below(3); left > 0 && bytes.Count > 0; left--)
        {
            var at = FuzzValues.Below(bytes.Count);
            // Cut to what is left: at position 7 of 10 bytes, at most 3.
            var length = Math.Min(1 + FuzzValues.Below(8), bytes.Count - at);
            // Of twelve draws, one each cuts off, doubles or zeroes, three remove a stretch and
            // six replace one byte.
            switch (FuzzValues.Below(12))
            {
                case 0:
                    bytes.RemoveRange(at, bytes.Count - at);
                    break;
                case 1:
                    bytes.InsertRange(at, bytes.GetRange(at, length));
                    break;
                case 2:
                    for (var i = at; i < bytes.Count; i++) bytes[i] = 0;
                    break;
                case < 6:
                    bytes.RemoveRange(at, length);
                    break;
                default:
                    bytes[at] = (byte)FuzzValues.Below(256);
                    break;
            }
        }
        return [.. bytes];
    }

    /// <summary>
    /// Latin-1 maps each byte to one character, so any damaged bytes still form a text.
    /// </summary>
    public static string Of(string text) => Encoding.Latin1.GetString(Of(Encoding.Latin1.GetBytes(text)));

    /// <summary>The body of a message, which travels as Base64.</summary>
    public static string OfBody(string text) => Convert.ToBase64String(Of(Convert.FromBase64String(text)));
}
