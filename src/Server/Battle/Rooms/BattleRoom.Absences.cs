namespace ZarnGame.Server;

// Players who have lost the connection. The battle goes on without them, and the others are told why they wait.
public sealed partial class BattleRoom
{
    /// <summary>Nobody is told of a link that is back within this time.</summary>
    private static readonly TimeSpan ShortAbsence = TimeSpan.FromSeconds(3);

    /// <summary>The server's uptime at which a person in this seat was found missing.</summary>
    private readonly SortedDictionary<int, TimeSpan> missingSince = [];

    /// <summary>As the others were told last.</summary>
    private List<int> absentSeats = [];

    /// <summary>For somebody who has just entered, or begun to watch.</summary>
    public void TellAbsences(string playerKey)
    {
        if (absentSeats.Count > 0) server.Send(playerKey, new AbsentPlayersEvent(absentSeats));
    }

    private void TellNewAbsences()
    {
        foreach (var (index, seat) in Seats.Index())
        {
            if (attendants.ContainsKey(index) || seat is not { IsPerson: true, HasLeft: false }) missingSince.Remove(index);
            else if (missingSince.TryAdd(index, server.Uptime))
            {
                server.OnRollback(() => missingSince.Remove(index));
                server.After(ShortAbsence, () => Change());
            }
        }
        var before = absentSeats;
        List<int> now = [.. missingSince.Where(seat => server.Uptime - seat.Value >= ShortAbsence).Select(static seat => seat.Key)];
        if (now.SequenceEqual(before)) return;
        absentSeats = now;
        server.OnRollback(() => absentSeats = before);
        SendToAll(new AbsentPlayersEvent(now));
    }
}
