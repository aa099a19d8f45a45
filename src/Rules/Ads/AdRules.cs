namespace ZarnGame;

/// <summary>Decides whether a feature may go ahead without an ad. The server decides by the same rules and believes no flag of the client.</summary>
public static class AdRules
{
    /// <summary>The ad key of a request for which no ad was watched.</summary>
    public const int NoAdKey = -1;

    public static bool IsAdKitEnable => GameDefinitions.Instance is { ADKIT_USING_OLD_MODE: false, ADKIT_DEFAULT_RETURN: true };

    /// <summary>Why the player needn't watch an ad for this token; <c>null</c> if they do, provided that one can be shown.</summary>
    public static EAdHandleResultType? FindExemption(AdTokenExcelEntity token, PlayerData playerData)
    {
        if (!IsAdKitEnable) return EAdHandleResultType.Success_AdKitIsNotEnable;
        if (!token.needAd) return EAdHandleResultType.Success_ThisFunctionDontNeedAD;
        var isPrivileged = token.canPrivilegeReplace && new Subscription_SkipAdGOP().check(playerData).IsGeneralSuccsess();
        return isPrivileged ? EAdHandleResultType.Success_PriviledgeDontNeedAD : null;
    }
}
