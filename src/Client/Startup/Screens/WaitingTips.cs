namespace ZarnGame.Client;

/// <summary>Tips for players who wait.</summary>
internal static class WaitingTips
{
    private const string Texts = "MatchMakingTip";
    private const string Start = "Tip_";

    /// <returns>A random tip other than the one that is shown.</returns>
    public static string DrawOtherThan(string shown)
    {
        var tips = Localizer.GetLocalizationStartingWith(Texts, Start).Select(static tip => tip.Replace("\\n", "\n", StringComparison.Ordinal));
        return RandomGenerator.GetRandomOneElementFromList([.. tips.Where(tip => tip != shown)]) ?? shown;
    }
}
