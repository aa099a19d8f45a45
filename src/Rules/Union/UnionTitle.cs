/*
 * Ranks the members of a union and answers what each rank may do. The checks look at a single
 * title, so they can't compare a member with the one being acted on. Steps between ranks rely on
 * the values 1 to 4 having no gaps.
 */
namespace ZarnGame;

/// <summary>A member's rank in the union; a lower number is a higher rank, 0 is none.</summary>
public enum UnionTitle
{
    Leader = 1,
    Co_leader = 2,
    Elder = 3,
    Member = 4,
}

/// <summary>What each rank may do.</summary>
public static class UnionTitleExtensions
{
    private const UnionTitle None = 0;

    /// <summary>Accept or refuse those who want to join.</summary>
    public static bool CanDeterminePendingMember(this UnionTitle title) => title is UnionTitle.Leader or UnionTitle.Co_leader or UnionTitle.Elder;

    public static bool CanEditSetting(this UnionTitle title) => title is UnionTitle.Leader or UnionTitle.Co_leader;

    public static bool CanEditName(this UnionTitle title) => title == UnionTitle.Leader;

    public static bool CanKickMember(this UnionTitle title) => title is UnionTitle.Leader or UnionTitle.Co_leader or UnionTitle.Elder;

    public static bool CanChangeTitle(this UnionTitle title) => title is UnionTitle.Leader or UnionTitle.Co_leader;

    public static bool CanSendClanMail(this UnionTitle title) => title is UnionTitle.Leader or UnionTitle.Co_leader;

    /// <summary>
    /// The range covers all four ranks, and refuses 0 and undefined numbers.
    /// </summary>
    public static bool CanInvite(this UnionTitle title) => title is >= UnionTitle.Leader and <= UnionTitle.Member;

    /// <summary>
    /// A promotion lowers the number: Elder (3) becomes Co_leader (2). Leader gives None, as
    /// nothing is above it.
    /// </summary>
    public static UnionTitle NextLevel(this UnionTitle title) => title is > UnionTitle.Leader and <= UnionTitle.Member ? title - 1 : None;

    /// <summary>
    /// A demotion raises the number: Co_leader (2) becomes Elder (3). Member gives None.
    /// </summary>
    public static UnionTitle PrevLevel(this UnionTitle title) => title is >= UnionTitle.Leader and < UnionTitle.Member ? title + 1 : None;

    /// <summary>
    /// The enum has no name for 0, so ToString would make "0" the lookup key; null is returned
    /// instead.
    /// </summary>
    public static string? GetLocalization(this UnionTitle title) =>
        title == None ? null : Localizer.GetLocalization("UnionTitleCategory", title.ToString(), isShowErrorLog: true);
}
