/*
 * Gives three log operations one check, which asks for nothing but a union. The subclasses add no
 * behaviour and differ only by type.
 */
namespace ZarnGame;

/// <summary>Every member may use the union's log.</summary>
public abstract class UnionLogGOPBase : UnionGOPBase
{
    public override GameOPResultCode check(PlayerData playerData) => HasUnion(playerData) ? GameOPResultCode.Success : GameOPResultCode.NotUnionMemberError;
}

public sealed class AddUnionLogGOP : UnionLogGOPBase;

public sealed class GetUnionLogGOP : UnionLogGOPBase;

public sealed class ReadUnionMsgGOP : UnionLogGOPBase;
