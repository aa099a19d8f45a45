using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// One online battle and the people connected to it. Its setting and accepted inputs are stored as they come; the battle in memory is
/// derived from them, and is built again after a restart or a failed transaction.
/// </summary>
public sealed partial class BattleRoom
{
    /// <summary>After this many failed transactions the room is closed without a result, so that it can't hold its players for ever.</summary>
    private const int MostFailures = 3;

    private static readonly TimeSpan WaitForFirstPlayer = TimeSpan.FromSeconds(30);
    private static readonly TimeSpan WaitForOtherPlayers = TimeSpan.FromSeconds(8);
    private static readonly TimeSpan WaitAfterRestart = TimeSpan.FromMinutes(10);
    private static readonly TimeSpan OpenAfterEnd = TimeSpan.FromMinutes(10);

    private readonly GameServer server;

    /// <summary>The people who have entered and are still connected, by seat.</summary>
    private readonly SortedDictionary<int, Attendant> attendants = [];

    private RoomRecord record = null!;

    /// <summary>As they were sent. They are never run; battles run copies.</summary>
    private List<PlayerInputActionBase> inputs = [];

    /// <summary><c>null</c> until the battle begins or is rebuilt, and again once it has been concluded.</summary>
    private RoomBattle? battle;

    /// <summary>What <see cref="MissingBattle"/> has made for the battle to begin with.</summary>
    private RoomBattle? replayed;

    /// <summary>Gives the room a random source of its own.</summary>
    private GameContext? context;

    private ServerTimer? timer;
    private int failures;
    private bool isStale;

    internal BattleRoom(GameServer server, int id) => (this.server, Id) = (server, id);

    public int Id { get; }

    /// <summary>With the password, so for the room's players only.</summary>
    public ZezBattleRoomSetting Setting => record.Setting;

    public IReadOnlyList<RoomSeat> Seats => record.Seats;

    public bool IsFinished => record.FinishedAt != null;

    public bool CanBeWatched => Seats.Count == 2 && Setting.battleSetting.gameMode.GetExcel() is { canBeInspect: true };

    public BattleMode Mode => server.Get<MatchQueue>().ModeOf(Setting.battleSetting.gameMode)!;

    /// <summary>The game has been updated since, and its rules would make another battle of the stored inputs.</summary>
    private bool IsOutdated => !new APKVersion(Setting.battleSetting.gameVersion).isEqualTo(GameContent.Version);

    /// <summary>All people have left for good, so nothing has to keep a pace that can be watched. A battle that never had any waits for its watchers.</summary>
    private bool IsAbandoned => PeopleSeated == 0 && Seats.Any(static seat => seat.IsPerson) && server.Get<Watchers>().Of(Id).Count == 0;

    private int PeopleSeated => Seats.Count(static seat => seat is { IsPerson: true, HasLeft: false });

    private float RemainingSeconds => Math.Max(0, battle?.GetActionTime() ?? 0);

    /// <returns>-1 if the player has no seat here or has left it.</returns>
    public int SeatOf(string playerKey) => record.Seats.FindIndex(seat => seat.PlayerKey == playerKey && !seat.HasLeft);

    /// <summary>
    /// Runs the stored inputs again before a request needs the battle, since a long one would hold the loop; <c>null</c> if it is in memory or over.
    /// </summary>
    public Preparation? MissingBattle()
    {
        if (battle != null || replayed != null || isStale || IsFinished || inputs.Count == 0) return null;
        List<PlayerInputActionBase> stored = [.. inputs];
        return Preparation.OnPool($"battle of room {Id}", TryReplay, ready =>
        {
            if (battle != null || inputs.Count != stored.Count) return;
            replayed = ready;
            if (ready == null) Abandon();
        });

        RoomBattle? TryReplay()
        {
            try
            {
                return Replay(stored);
            }
            catch (Exception)
            {
                // The rules or the board have changed since, so it would fail again.
                return null;
            }
        }
    }

    /// <summary>Connects a person to their seat. From here on they get every new input; the earlier ones are in the result.</summary>
    public ResumeBattleRoomData Enter(int seat)
    {
        var hasBegun = inputs.Count > 0;
        attendants.Remove(seat, out var before);
        if (hasBegun)
        {
            Change(() =>
            {
                NoteDelayOf(seat, before);
                Begin();
            });
        }

        var resume = new ResumeBattleRoomData { resumeType = GameOPResultCode.EnterRoom_AtPreStart };
        var attendant = attendants[seat] = new Attendant();
        if (hasBegun)
        {
            resume.resumeType = GameOPResultCode.EnterRoom_RunningWithPIA;
            resume.pastPIA = [.. inputs];
            resume.turnRemainSeconds = RemainingSeconds;
            resume.battleRecordKey = record.ReplayKey;
            resume.storedFinishBattleEvent = Seats[seat].Conclusion is { } conclusion ? new FinishBattleEvent(conclusion) : null;
            // A resuming client shows none of the past actions, so it has nothing to acknowledge.
            attendant.Acks.UnionWith(Enum.GetValues<EAckType>());
            Change();
            TellAbsences(Seats[seat].PlayerKey);
        }
        else if (attendants.Count == PeopleSeated) Change(Begin);
        else if (timer?.Remaining > WaitForOtherPlayers) WakeAfter(WaitForOtherPlayers, Begin);
        return resume;
    }

    /// <summary>The battle so far, for somebody who gets the new inputs from now on as a watcher.</summary>
    public void Show(EnterInspectRoomResponse response)
    {
        Change();
        response.roomSetting = SettingForWatchers();
        response.pastPIA = [.. inputs];
        response.turnRemainSeconds = RemainingSeconds;
    }

    public ZezBattleRoomSetting SettingForWatchers() => new()
    {
        roomId = Id,
        // Once the battle has begun, its result counts from the first input.
        battleStartTime = inputs is [var first, ..] ? first.time : Setting.battleStartTime,
        battleSetting = Setting.battleSetting,
    };

    /// <summary>The person keeps the seat and may resume. Meanwhile the battle doesn't wait for their acknowledgements.</summary>
    public void Disconnect(string playerKey)
    {
        var seat = SeatOf(playerKey);
        if (attendants.Remove(seat, out var attendant)) server.Post(() => Change(() => NoteDelayOf(seat, attendant)));
    }

    /// <summary>The person gives up the seat for good. If they are still fighting, they concede.</summary>
    public void Leave(int seat) => Change(() =>
    {
        Release(seat);
        Save();
        if (!IsFinished && (inputs.Count > 0 || attendants.Count == PeopleSeated)) BeginWhenReplayed();
    });

    /// <summary>Reads the room from the tables. A stored battle rests until somebody enters, so a restart costs no turn.</summary>
    /// <param name="played">The inputs of a new room, which needn't be read.</param>
    internal void Load(List<PlayerInputActionBase>? played = null)
    {
        record = Serializer.DeepClone(server.Get<RoomTable>()[Id]);
        inputs = played ?? server.Get<RoomInputTable>().InputsOf(Id);
        battle = null;
        replayed = null;
        isStale = false;
        if (record.FinishedAt is { } end) WakeAfter(TimeSpan.FromTicks(Math.Clamp((end + OpenAfterEnd - server.Now).Ticks, 0, OpenAfterEnd.Ticks)), Close);
        else if (attendants.Count > 0 || PeopleSeated == 0) WakeAfter(TimeSpan.Zero, BeginWhenReplayed);
        else WakeAfter(played != null ? WaitForFirstPlayer : WaitAfterRestart, BeginWhenReplayed);
    }

    internal void CloseIfOutdated()
    {
        if (IsOutdated) Abandon();
    }

    internal void AnnounceStatuses()
    {
        foreach (var (index, seat) in Seats.Index())
        {
            if (!Setting.battleSetting.playerInfoList[index].isAI) server.Presence.AnnounceStatus(seat.PlayerKey);
        }
    }

    /// <summary>Every change of the room goes through here: it brings the battle's clock up to date, and afterwards lets the battle go on.</summary>
    private void Change(Action? change = null)
    {
        if (server.Get<BattleRooms>().Find(Id) != this) return;
        server.OnRollback(RecoverSoon);
        if (isStale) Load();
        using var entered = (context ??= GameContext.Current.WithRandom(RandomGenerator.Instance.Branch())).Enter();
        battle?.clock.Step(Math.Max(0, (server.Uptime - begunAt).TotalSeconds - battle.clock.Now));
        change?.Invoke();
        if (battle != null) Advance(battle);
        if (battle != null) TellNewAbsences();
        if (IsFinished && PeopleSeated == 0) Close();
    }

    /// <summary>The battle in memory may be ahead of the tables now.</summary>
    private void RecoverSoon()
    {
        // One transaction can change the room several times, and each change registers this.
        if (isStale) return;
        battle = null;
        isStale = true;
        failures++;
        server.Post(() =>
        {
            if (server.Get<BattleRooms>().Find(Id) != this) return;
            Load();
            if (failures >= MostFailures) Abandon();
        });
    }

    /// <summary>Closes a room whose battle can't be built again or finished, and tells everybody in it. If the battle is over, nothing is lost.</summary>
    private void Abandon()
    {
        if (!IsFinished)
        {
            server.Get<BattleRooms>().NoteAbandoned(Id);
            foreach (var seat in Seats.Where(static seat => seat.IsPerson))
            {
                var notice = new RoomClosedEvent { roomId = Id };
                Mode.ReturnFee(this, seat, notice);
                server.Send(seat.PlayerKey, notice);
                // Whoever is away keeps the room's number, and learns of the end when they want to come back.
                seat.HasLeft |= !server.Presence.IsOnline(seat.PlayerKey);
            }
            server.Send(server.Get<Watchers>().Of(Id), new RoomClosedEvent { roomId = Id });
            Mode.OnAbandoned(this);
        }
        Close();
    }

    private void Close()
    {
        if (server.Get<BattleRooms>().Find(Id) != this) return;
        timer?.Cancel();
        battle = null;
        server.Get<BattleRooms>().Remove(this);
        foreach (var (index, _) in Seats.Index().Where(static seat => seat.Item is { IsPerson: true, HasLeft: false }))
            Release(index);
    }

    private void Release(int seat)
    {
        attendants.Remove(seat);
        Seats[seat].HasLeft = true;
        // The opponents of a campaign have no accounts.
        if (!server.Accounts.TryFind(Seats[seat].PlayerKey, out var account)) return;
        account.Player.RoomID = -1;
        server.Presence.AnnounceStatus(Seats[seat].PlayerKey);
    }

    private void Save() => server.Get<RoomTable>().Put(Id, Serializer.DeepClone(record));

    /// <summary>A room has one timer; this replaces it.</summary>
    private void WakeAfter(TimeSpan delay, Action? change = null)
    {
        timer?.Cancel();
        timer = server.After(delay, () => Change(change));
    }

    private void SendToAll(EventBase message) =>
        server.Send([.. attendants.Keys.Select(seat => Seats[seat].PlayerKey), .. server.Get<Watchers>().Of(Id)], message);

    private sealed class Attendant
    {
        /// <summary>What the client has acknowledged since the latest input.</summary>
        public HashSet<EAckType> Acks { get; } = [];
    }
}
