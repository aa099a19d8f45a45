namespace ZarnGame;

/// <summary>Whether the player may give a member this title. Nobody acts on an equal, or grants a title above their own.</summary>
public sealed class ChangeTitleGOP(string targetPlayerKey, UnionTitle targetTitle) : UnionGOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (IsFeatureOff) return GameOPResultCode.SystemNotFinishedError;
        if (MemberOf(playerData, targetPlayerKey) is not { } target) return GameOPResultCode.NoSuchMemberError;
        var own = OwnTitle(playerData);
        if (own >= target.Title || !own.CanChangeTitle()) return GameOPResultCode.NoAuthorityError;
        if (targetTitle == target.Title) return GameOPResultCode.TitleIsTheSameError;
        if (!Enum.IsDefined(targetTitle)) return GameOPResultCode.CantPromoteError;
        return targetTitle < own ? GameOPResultCode.NoAuthorityError : GameOPResultCode.Success;
    }
}
