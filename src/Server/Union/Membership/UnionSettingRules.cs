/*
 * Checks founding and editing requests on the server. Check returns the code of the first rule
 * broken, so the order of its tests decides what the player is told. HasUnlockedUnions counts a
 * missing constraint row as not unlocked.
 */
namespace ZarnGame.Server;

/// <summary>The limits that the client's forms keep, checked again for what a request claims.</summary>
internal static class UnionSettingRules
{
    /// <summary>
    /// The limit is inclusive, and an empty text passes. Line breaks and tabs are control
    /// characters, so they are refused.
    /// </summary>
    public static bool IsPlainText(string text, int mostLetters) => text.Length <= mostLetters && !text.Any(char.IsControl);

    public static GameOPResultCode Check(UnionDBEntity settings)
    {
        var definitions = GameDefinitions.Instance;
        if (!TypedText.IsVisible(settings.Name)) return GameOPResultCode.UnionNameTooShortError;
        // Blanks at either end are refused, not trimmed: "Wolves " fails where "Wolves" passes.
        if (!IsPlainText(settings.Name, definitions.MAX_NAME_LENGTH) || settings.Name != settings.Name.Trim()) return GameOPResultCode.UnionNameInvalidError;
        if (!IsPlainText(settings.Description, definitions.MAX_UNION_INTRDUCTION_LETTERS)) return GameOPResultCode.UnionDescriptionInvalidError;
        // Badge, join type, trophies and location share one error code.
        return UnionBadges.Names.Contains(settings.IconName) && Enum.IsDefined((UnionJoinType)settings.JoinType) && settings.TrophyRequired >= 0
            && LocationExcelManager.Instance.GetDataByID(settings.Location) != null
            ? GameOPResultCode.Success
            : GameOPResultCode.ConstraintNotMatchError;
    }

    /// <summary>Whether the player has reached what the lobby's button asks for.</summary>
    public static bool HasUnlockedUnions(Account account) =>
        SystemConstraintExcelManager.Instance.GetDataByID(UnionGOPBase.ConstraintId)?.CheckIfPlayerQualified(account.Data) == true;
}
