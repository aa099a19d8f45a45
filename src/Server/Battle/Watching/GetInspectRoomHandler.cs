namespace ZarnGame;

/// <summary>Finds the battle of a friend. For a computer account that has none, one is played up to a random round and goes on from there.</summary>
public sealed class GetInspectRoomHandler : ConnectionRequestHandler<GetInspectRoomRequest, GetInspectRoomResponse>
{
    private const int LatestFirstRound = 4;

    /// <summary>The players for whom a battle is being prepared.</summary>
    private readonly HashSet<string> waiting = [];

    protected override GameOPResultCode? Handle(GetInspectRoomRequest request, Reply<GetInspectRoomResponse> reply)
    {
        var (sender, playerKey) = (reply.Sender, request.playerToInspect ?? "");
        if (!Get<Watchers>().MayWatch(sender, playerKey))
            return GameOPResultCode.BattleRoom_CannotInspect;
        var rooms = Get<BattleRooms>();
        if (rooms.RunningBattleOf(playerKey) is { } running)
            return Answer(reply, running);
        if (Get<ComputerPlayers>().ProfileOf(playerKey) is not { } profile || !waiting.Add(sender.Key))
            return GameOPResultCode.BattleRoom_CannotInspect;

        string senderKey = sender.Key;
        var (setting, seated) = Get<ComputerPlayers>().ArrangeDuel(profile, sender.Player.lastGameVersion);
        int round = RandomGenerator.nextInt(1, LatestFirstRound + 1);
        return reply.SendAfter(() => ComputerBattle.Play(setting, seated, round).Inputs, inputs =>
        {
            waiting.Remove(senderKey);
            return Answer(reply, rooms.RunningBattleOf(playerKey) ?? rooms.Open(setting, seated, inputs));
        });
    }

    private static GameOPResultCode Answer(Reply<GetInspectRoomResponse> reply, BattleRoom room)
    {
        if (!room.CanBeWatched)
            return GameOPResultCode.BattleRoom_CannotInspect;
        reply.Response.roomSetting = room.SettingForWatchers();
        return GameOPResultCode.Success;
    }
}
