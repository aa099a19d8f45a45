namespace ZarnGame.Server;

// Players who have lost the connection. The battle goes on without them, and the others are told why they wait.
public sealed partial class BattleRoom
{
    private List<int> absentSeats = [];

    /// <summary>For somebody who has just entered, or begun to watch.</summary>
    public void TellAbsences(string playerKey)
    {
        if (absentSeats.Count > 0)
            server.Send(playerKey, new AbsentPlayersEvent(absentSeats));
    }

    private void TellNewAbsences()
    {
        var before = absentSeats;
        List<int> now = [.. Seats.Index().Where(seat => seat.Item is { IsPerson: true, HasLeft: false } && !attendants.ContainsKey(seat.Index))
            .Select(static seat => seat.Index)];
        if (now.SequenceEqual(before))
            return;
        absentSeats = now;
        server.OnRollback(() => absentSeats = before);
        SendToAll(new AbsentPlayersEvent(now));
    }
}
