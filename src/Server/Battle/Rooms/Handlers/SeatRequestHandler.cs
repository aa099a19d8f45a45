namespace ZarnGame.Server;

/// <summary>A request that names a room in which the sender must have a seat. These are frequent, so the account isn't opened.</summary>
public abstract class SeatRequestHandler<TRequest, TResponse> : ConnectionRequestHandler<TRequest, TResponse>
    where TRequest : RequestBase
    where TResponse : ResponseBase
{
    protected internal sealed override bool ServesStrangers => false;

    protected abstract int RoomIdOf(TRequest request);

    protected abstract GameOPResultCode? Handle(TRequest request, Reply reply, BattleRoom room, int seat);

    protected sealed override GameOPResultCode? Handle(TRequest request, Reply<TResponse> reply)
    {
        if (Get<BattleRooms>().Find(RoomIdOf(request)) is not { } room) return GameOPResultCode.BattlePIA_RoomDoesNotExist;
        var seat = room.SeatOf(reply.Connection.PlayerKey!);
        return seat < 0 ? GameOPResultCode.BattlePIA_YouAreNotInThisRoom : Handle(request, reply, room, seat);
    }
}
