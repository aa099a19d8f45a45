namespace ZarnGame;

/// <summary>Texts that the union's screens share.</summary>
internal static class UnionTexts
{
    public static string Get(string id, params object[] values) => Of("UIUnion", id, values);

    public static string Of(string category, string id, params object[] values) =>
        string.Format(Localizer.GetLocalization(category, id, isShowErrorLog: true), values);

    public static string MemberCount(UnionData union) => $"{union.unionMembers.Count}/{GameDefinitions.Instance.MAX_UNION_MEMBER}";

    public static string LocationName(int locationId) => LocationExcelManager.Instance.GetDataByID(locationId)?.Location ?? "";

    public static string JoinRule(UnionDBEntity union) => ((UnionJoinType)union.JoinType).GetLocalization();

    public static void Toast(string message) => OverlapUIManager.Instance.ShowLifeTimeMessage(message, 1.5f);
}
