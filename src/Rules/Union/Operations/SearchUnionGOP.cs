namespace ZarnGame;

/// <summary>Only players without a union search for one.</summary>
public sealed class SearchUnionGOP : UnionGOPBase
{
    public override GameOPResultCode check(PlayerData playerData) => HasUnion(playerData) ? GameOPResultCode.AlreadyInUnionError : GameOPResultCode.Success;
}
