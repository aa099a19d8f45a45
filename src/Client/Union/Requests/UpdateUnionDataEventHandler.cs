/*
 * Replaces the player's union and membership together, with an empty object for whichever is
 * missing, so that neither is null afterwards.
 */
namespace ZarnGame;

public sealed class UpdateUnionDataEventHandler : UnionEventHandler<UpdateUnionDataEvent>
{
    protected override bool Store(UpdateUnionDataEvent update)
    {
        (Player.playerUnion, Player.unionMemberData) = (update.unionData ?? new(), update.memberData ?? new());
        if (update.type is UnionEventType.KickMember or UnionEventType.AcceptJoin) Player.unionAskingCard = null;
        return true;
    }
}
