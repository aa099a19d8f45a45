namespace Engine;

/// <summary>The scripts of which the game's fonts have the common letters, but not all.</summary>
internal static class Scripts
{
    /// <summary>A letter that every font for the character's script has; it also stands for the script. <c>null</c> for other scripts and for signs.</summary>
    public static int? CommonLetterOf(int codePoint) => codePoint switch
    {
        (>= 'A' and <= 'Z') or (>= 'a' and <= 'z') or (>= 0xC0 and <= 0x24F) or (>= 0x1E00 and <= 0x1EFF) => 'a',
        >= 0x370 and <= 0x3FF => 'α',
        >= 0x400 and <= 0x52F => 'и',
        (>= 0x3400 and <= 0x9FFF) or (>= 0x20000 and <= 0x3FFFF) => '一',
        _ => null,
    };
}
