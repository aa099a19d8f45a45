namespace ZarnGame;

/// <summary>Whether the player is free to join. The union's own terms are checked by the server.</summary>
public sealed class JoinUnionGOP : UnionGOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (IsFeatureOff) return GameOPResultCode.SystemNotFinishedError;
        return HasUnion(playerData) ? GameOPResultCode.AlreadyInUnionError : GameOPResultCode.Success;
    }
}
