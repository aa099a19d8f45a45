namespace ZarnGame.Client;

/// <summary>Texts that the union's screens share.</summary>
internal static class UnionTexts
{
    public static string Get(string id, params object[] values) => Of("UIUnion", id, values);

    public static string Of(string category, string id, params object[] values) =>
        string.Format(Localizer.GetLocalization(category, id, isShowErrorLog: true), values);

    public static string MemberCount(UnionData union) => $"{union.unionMembers.Count}/{GameDefinitions.Instance.MAX_UNION_MEMBER}";

    public static string LocationName(int locationId) => LocationExcelManager.Instance.GetDataByID(locationId)?.Location ?? "";

    /// <summary>
    /// The name or the description of a union in the reader's language, if the game has made it up. What a person has written stays as it is.
    /// </summary>
    public static string Read(string? text)
    {
        const string Category = "ComputerUnion";
        var id = Localizer.Languages.Select(LocalizationConverter.GetLanguage).SelectMany(static texts => texts?.GetValueOrDefault(Category) ?? [])
            .FirstOrDefault(line => line.Value == text).Key;
        return id != null && Localizer.GetLocalization(Category, id) is { Length: > 0 } own ? own : text ?? "";
    }

    public static string JoinRule(UnionDBEntity union) => ((UnionJoinType)union.JoinType).GetLocalization();

    public static void Toast(string message) => Screens.ShowLifeTimeMessage(message, 1.5f);
}
