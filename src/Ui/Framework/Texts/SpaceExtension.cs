namespace ZarnGame.Ui;

internal static class SpaceExtension
{
    public const char no_breaking_space = '\u00A0';

    /// <summary>No line ends at a blank of this text.</summary>
    public static string KeepTogether(this string text) => text.Replace(' ', no_breaking_space);
}
