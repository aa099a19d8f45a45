/// <summary>A copy of the shipped content, for tests that damage it.</summary>
internal static class ContentCopy
{
    public static void Make(string folder)
    {
        var source = ContentFolder.Find().Root;
        foreach (var part in (string[])["tables", "texts", "maps", "art", "tutorial"])
            foreach (var file in Directory.EnumerateFiles(Path.Combine(source, part), "*", SearchOption.AllDirectories))
            {
                // The path relative to the source keeps the subfolders, so a sheet in
                // tables/Battle/Ai lands in tables/Battle/Ai of the copy.
                var target = Path.Combine(folder, Path.GetRelativePath(source, file));
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                // Throws if the target exists, so the folder must not hold these files yet.
                File.Copy(file, target);
            }
    }
}
