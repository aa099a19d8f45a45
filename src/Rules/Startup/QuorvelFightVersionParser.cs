namespace ZarnGame;

/// <summary>Version numbers as they are printed: 2030405 is "1.3.4e".</summary>
public static class QuorvelFightVersionParser
{
    private const string BuildLetters = "0abcdefghijklmnopqrstuvwxyz";

    /// <summary>The printed form is not read back: always 0.</summary>
    public static int GetIntVersion(string version) => 0;

    public static string GetStrVersion(int version)
    {
        var parts = new APKVersion(version);
        var build = parts.revision >= 0 && parts.revision < BuildLetters.Length ? $"{BuildLetters[parts.revision]}" : $"+{parts.revision}";
        return $"{parts.first - 1}.{parts.second}.{parts.third}{build}";
    }
}
