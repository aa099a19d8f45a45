/*
 * Packs pairs of name and text into a zip archive in memory, which the tests use as a bundle.
 */
using System.IO.Compression;
using System.Text;

namespace ZarnGame;

internal static class Bundles
{
    public static byte[] Pack(params (string Name, string Text)[] assets)
    {
        using var bytes = new MemoryStream();
        // A zip gets its directory only on disposal, so the archive closes before the bytes are
        // taken.
        using (var archive = new ZipArchive(bytes, ZipArchiveMode.Create))
        {
            foreach (var (name, text) in assets)
            {
                using var entry = archive.CreateEntry(name).Open();
                entry.Write(Encoding.UTF8.GetBytes(text));
            }
        }
        return bytes.ToArray();
    }
}
