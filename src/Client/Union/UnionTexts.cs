namespace ZarnGame.Client;

/// <summary>Texts that the union's screens share.</summary>
internal static class UnionTexts
{
    public static string Get(string id, params object[] values) => Of("UIUnion", id, values);

    public static string Of(string category, string id, params object[] values) =>
        string.Format(Localizer.GetLocalization(category, id, isShowErrorLog: true), values);

    public static string MemberCount(UnionData union) => $"{union.unionMembers.Count}/{GameDefinitions.Instance.MAX_UNION_MEMBER}";

    public static string LocationName(int locationId) => LocationExcelManager.Instance.GetDataByID(locationId)?.Location ?? "";

    /// <summary>Unions of computer players describe themselves in the reader's language, until an officer changes the text.</summary>
    public static string DescriptionOf(UnionDBEntity union)
    {
        const string Category = "ComputerUnion";
        var id = $"Description{union.UnionKey}";
        return TextIn(Localizer.LanguageName) is { } own && GameLanguage.All.Any(language => TextIn(language) == union.Description) ? own : union.Description;

        string? TextIn(string language) => LocalizationConverter.GetLanguage(language)?.GetValueOrDefault(Category)?.GetValueOrDefault(id);
    }

    public static string JoinRule(UnionDBEntity union) => ((UnionJoinType)union.JoinType).GetLocalization();

    public static void Toast(string message) => Screens.ShowLifeTimeMessage(message, 1.5f);
}
