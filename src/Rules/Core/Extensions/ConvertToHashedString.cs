/*
 * Digests a text's UTF-8 bytes with SHA-256 and writes the hash as Base64.
 */
using System.Security.Cryptography;
using System.Text;

namespace ZarnGame;

public static class ConvertToHashedString
{
    /// <summary>
    /// The 32 hash bytes give 44 characters, which may include '/' and '+'; null throws.
    /// </summary>
    public static string StringToSha256ToB64(string text) =>
        Convert.ToBase64String(SHA256.HashData(Encoding.UTF8.GetBytes(text)));
}
