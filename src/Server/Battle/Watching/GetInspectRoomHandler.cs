namespace ZarnGame;

/// <summary>Finds the battle of a friend. For a computer account that has none, one is played up to a random round and goes on from there.</summary>
public sealed class GetInspectRoomHandler : ConnectionRequestHandler<GetInspectRoomRequest, GetInspectRoomResponse>
{
    private const int LatestFirstRound = 4;

    /// <summary>Preparing a battle is costly, so each player can have only one prepared in this time.</summary>
    private static readonly TimeSpan Interval = TimeSpan.FromSeconds(1);

    private readonly Dictionary<string, TimeSpan> allowedFrom = [];

    protected override GameOPResultCode? Handle(GetInspectRoomRequest request, Reply<GetInspectRoomResponse> reply)
    {
        var (sender, playerKey) = (reply.Sender, request.playerToInspect ?? "");
        if (!Get<Watchers>().MayWatch(sender, playerKey))
            return GameOPResultCode.BattleRoom_CannotInspect;
        var rooms = Get<BattleRooms>();
        if (rooms.RunningBattleOf(playerKey) is { } running)
            return Answer(reply, running);
        if (Get<ComputerPlayers>().ProfileOf(playerKey) is not { } profile || Server.Uptime < allowedFrom.GetValueOrDefault(sender.Key))
            return GameOPResultCode.BattleRoom_CannotInspect;

        allowedFrom[sender.Key] = Server.Uptime + Interval;
        var (setting, seated) = Get<ComputerPlayers>().ArrangeDuel(profile, sender.Player.lastGameVersion);
        int round = RandomGenerator.nextInt(1, LatestFirstRound + 1);
        return reply.SendAfter(
            () => ComputerBattle.Play(setting, seated, round).Inputs,
            inputs => Answer(reply, rooms.RunningBattleOf(playerKey) ?? rooms.Open(setting, seated, inputs)));
    }

    private static GameOPResultCode Answer(Reply<GetInspectRoomResponse> reply, BattleRoom room)
    {
        if (!room.CanBeWatched)
            return GameOPResultCode.BattleRoom_CannotInspect;
        reply.Response.roomSetting = room.SettingForWatchers();
        return GameOPResultCode.Success;
    }
}
