using System.Diagnostics;

namespace ZarnGame;

/// <summary>Two clients who fight each other with random play, as fast as the room lets them.</summary>
internal static class BenchDuel
{
    /// <returns>For each input, the milliseconds from sending it until both players have heard of it.</returns>
    public static List<double> Play(BenchClient[] clients)
    {
        foreach (var client in clients) client.Ask(new StartMatchmakingRequest(0, EGameMode.PvP, []));
        var room = clients.Select(static client => client.Next<StartMatchmakingEvent>()).ToList()[0].roomSetting!;
        clients = [.. room.battleSetting.playerInfoList.Select(info => clients.First(client => client.Key == info.playerAccountId))];
        foreach (var client in clients) client.Ask(new EnterBattleRoomRequest(room.roomId, room.password, client.Key));

        var battle = new FollowingBattle(room.battleSetting);
        battle.OnAck = ack => Array.ForEach(clients, client => client.Ask(new SCAckRequest(room.roomId, client.Key, ack)));
        var random = new SeededRandom(1);
        List<double> times = [];
        while (battle.dataModel.modelState != EBattleModelState.Finish)
        {
            var seat = Math.Max(0, battle.dataModel.currentPlayerIndex);
            PlayerInputActionBase? answer = null;
            if (battle.AskedSeats.Contains(seat))
                battle.PassQuestionTo(battle.Attach(new RandomSeat(random) { Concedes = false }, seat, input => answer = input));

            var start = Stopwatch.GetTimestamp();
            if (answer != null)
            {
                var response = clients[seat].Ask<BattlePlayerInputResponse>(new BattlePlayerInputRequest(room.roomId, "", answer));
                // Random play includes choices that no card offers, and nobody hears of those. The player is asked again.
                if (!response.result.IsGeneralSuccsess()) continue;
            }
            var arrived = clients[1 - seat].Next<BattlePlayerInputEvent>();
            if (answer != null) times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            clients[seat].Next<BattlePlayerInputEvent>();
            battle.EnqueuePlayerInputAction(arrived.pia!);
        }
        foreach (var client in clients) client.Ask(new PlayerLeaveBattleRoomRequest());
        return times;
    }
}
