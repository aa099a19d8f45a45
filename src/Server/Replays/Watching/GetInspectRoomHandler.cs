namespace ZarnGame.Server;

/// <summary>Finds the battle of a friend. For a computer account that has none, one is played up to a random round and goes on from there.</summary>
public sealed class GetInspectRoomHandler : RequestHandler<GetInspectRoomRequest, GetInspectRoomResponse>
{
    private const int LatestFirstRound = 3;

    /// <summary>Preparing a battle is costly, so each player can have only one prepared in this time.</summary>
    private static readonly TimeSpan Interval = TimeSpan.FromSeconds(1);

    private readonly Dictionary<string, TimeSpan> allowedFrom = [];

    protected override Preparation? Missing(GetInspectRoomRequest request, Account sender)
    {
        var (computers, rooms, playerKey) = (Get<ComputerPlayers>(), Get<BattleRooms>(), request.playerToInspect ?? "");
        if (!Get<Watchers>().MayWatch(sender, playerKey) || rooms.RunningBattleOf(playerKey) != null
            || computers.ProfileOf(playerKey) is not { } profile || Server.Uptime < allowedFrom.GetValueOrDefault(sender.Key)) return null;
        if (computers.Missing(profile.Arena.arenaLv) is { } account) return account;

        allowedFrom[sender.Key] = Server.Uptime + Interval;
        var (setting, seated) = computers.ArrangeDuel(profile);
        var round = RandomGenerator.nextInt(1, LatestFirstRound + 1);
        return Preparation.OnPool($"battle of {playerKey}", () => ComputerBattle.Play(setting, seated, round).Inputs, inputs =>
        {
            if (rooms.RunningBattleOf(playerKey) == null) rooms.Open(setting, seated, inputs);
        });
    }

    protected override GameOPResultCode Handle(GetInspectRoomRequest request, GetInspectRoomResponse response, Account sender)
    {
        var playerKey = request.playerToInspect ?? "";
        if (!Get<Watchers>().MayWatch(sender, playerKey) || Get<BattleRooms>().RunningBattleOf(playerKey) is not { CanBeWatched: true } room)
            return GameOPResultCode.BattleRoom_CannotInspect;
        response.roomSetting = room.SettingForWatchers();
        return GameOPResultCode.Success;
    }
}
