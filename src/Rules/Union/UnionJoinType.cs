/*
 * Names the ways into a union and steps through them in a circle, which relies on values that run
 * from 0 without gaps.
 */
namespace ZarnGame;

/// <summary>How a union admits players.</summary>
public enum UnionJoinType
{
    AcceptAll = 0,
    NeedAdmission = 1,
    RejectAll = 2,
}

public static class UnionJoinTypeExtensions
{
    /// <summary>
    /// Must equal the number of values in the enum, or the circle skips some or yields undefined
    /// ones.
    /// </summary>
    private const int Count = 3;

    public static string GetLocalization(this UnionJoinType type) =>
        Localizer.GetLocalization("UnionJoinTypeCategory", type.ToString(), isShowErrorLog: true);

    public static UnionJoinType Next(this UnionJoinType type) => (UnionJoinType)(((int)type + 1) % Count);

    /// <summary>
    /// Adding Count - 1 keeps the remainder from going negative: AcceptAll gives (0 + 3 - 1) % 3 =
    /// 2, RejectAll.
    /// </summary>
    public static UnionJoinType Previous(this UnionJoinType type) => (UnionJoinType)(((int)type + Count - 1) % Count);
}
