/*
 * Gives the union's operations their shared tests: whether the feature is on, whether the player
 * has a union, which title they hold and whether typed texts are acceptable. The subclasses call
 * these from check in an order of their own, and that order decides which error the player sees.
 */
namespace ZarnGame;

/// <summary>The checks that the union's operations share.</summary>
public abstract class UnionGOPBase : GameOPBase
{
    public const string ConstraintId = "union";

    protected static GameDefinitions Definitions => GameDefinitions.Instance;

    protected static bool IsFeatureOff => !SystemConstraintExcelManager.Instance.IsSystemAvalible(ConstraintId);

    /// <summary>
    /// A UnionData object alone is not enough; its hasUnionData flag must be set as well.
    /// </summary>
    protected static bool HasUnion(PlayerData playerData) => playerData.playerUnion is { hasUnionData: true };

    /// <summary>
    /// Compares the stored member key with the player's own key, so member data kept under another
    /// key does not count.
    /// </summary>
    protected static bool HasOwnMembership(PlayerData playerData) => playerData.unionMemberData?.memberDBEntity?.MemberKey == KeyOf(playerData);

    /// <summary>
    /// Falls back to 0 without member data, so the returned title is no proof of membership;
    /// HasOwnMembership tests that.
    /// </summary>
    protected static UnionTitle OwnTitle(PlayerData playerData) => playerData.unionMemberData?.memberDBEntity?.Title ?? 0;

    /// <summary>
    /// Null stands both for a player without a union and for a key that is not among its members.
    /// </summary>
    protected static UnionMemberDBEntity? MemberOf(PlayerData playerData, string playerKey) =>
        playerData.playerUnion?.unionMembers.GetValueOrDefault(playerKey)?.memberDBEntity;

    /// <summary>
    /// Reports the first failure only: a name without visible text, then a name the ban list
    /// refuses, then the description.
    /// </summary>
    protected static GameOPResultCode CheckTexts(UnionDBEntity settings)
    {
        if (!TypedText.IsVisible(settings.Name)) return GameOPResultCode.UnionNameTooShortError;
        if (!BanWordExcelManager.Instance.IsValidString(settings.Name)) return GameOPResultCode.UnionNameInvalidError;
        return BanWordExcelManager.Instance.IsValidString(settings.Description) ? GameOPResultCode.Success : GameOPResultCode.UnionDescriptionInvalidError;
    }
}
