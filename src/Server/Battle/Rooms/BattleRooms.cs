using System.Security.Cryptography;

namespace ZarnGame.Server;

/// <summary>The open rooms. A room stays open after its battle until every person has left it, or for ten minutes.</summary>
public sealed class BattleRooms : ServerService, IStartHook, ILogoutHook, IStatusSource
{
    private const int PasswordLength = 32;

    private readonly SortedDictionary<int, BattleRoom> rooms = [];

    /// <summary>Since the server's start.</summary>
    private readonly HashSet<int> abandoned = [];

    public BattleRoom? Find(int roomId) => rooms.GetValueOrDefault(roomId);

    /// <summary>What to tell somebody who wants to enter a room that doesn't exist.</summary>
    public GameOPResultCode WhyMissing(int roomId) =>
        abandoned.Contains(roomId) ? GameOPResultCode.EnterRoom_RoomCannotResume : GameOPResultCode.EnterRoom_RoomIsNotExist;

    /// <summary>The room that a person sits in and hasn't left; its battle may be over.</summary>
    public BattleRoom? RoomOf(string playerKey) => Find(Accounts.Peek(playerKey)?.Player.RoomID ?? -1);

    /// <summary>A running battle of a person or a computer account. Computer accounts can sit in several rooms, so they have no <c>RoomID</c>.</summary>
    public BattleRoom? RunningBattleOf(string playerKey) => rooms.Values.FirstOrDefault(room => !room.IsFinished && room.SeatOf(playerKey) >= 0);

    /// <summary>Others still fight in a battle that this person has left for good.</summary>
    public bool HasLeftRunningBattle(string playerKey) =>
        rooms.Values.Any(room => !room.IsFinished && room.Seats.Any(seat => seat.IsPerson && seat.HasLeft && seat.PlayerKey == playerKey));

    /// <summary>Fills the free seats with the mode's opponents, stores the room and sends the people the match-found event.</summary>
    public BattleRoom Open(BattleMode mode, List<Participant> players)
    {
        List<Participant> seated = [.. players];
        while (seated.Count < mode.SeatCount) seated.Add(mode.MakeOpponent(seated));
        return Open(MakeSetting(mode, seated), seated, []);
    }

    /// <summary>Puts <paramref name="seated"/> into seat order and describes their battle.</summary>
    public static BattleSetting MakeSetting(BattleMode mode, List<Participant> seated)
    {
        var setting = new BattleSetting
        {
            gameMode = mode.GameMode,
            arenaType = mode.Ladder,
            gameVersion = GameContent.Version.fullIntVersion,
            mapSeed = RandomGenerator.nextInt(0, int.MaxValue),
            turnTimeSetting = mode.GameMode.GetExcel() is { } row ? new BattleSetting_TurnTimeSetting(row) : null,
        };
        mode.Arrange(setting, seated);
        HomelandLayouts.Host(setting, seated.Select(static seat => seat.Entry.playerHomeLand));
        foreach (var (index, participant) in seated.Index())
        {
            var info = participant.Entry.playerInfo;
            info.belongRace = index % mode.TeamCount;
            info.thisBattleArenaLv = setting.arenaLevel;
            setting.playerInfoList.Add(info);
        }
        return setting;
    }

    public void OnStart()
    {
        foreach (var roomId in Get<RoomTable>().Keys($"ORDER BY key"))
        {
            var room = Add(roomId);
            room.Load();
            room.CloseIfOutdated();
        }
    }

    public void OnLoggedOut(Account account) => RoomOf(account.Key)?.Disconnect(account.Key);

    public PeerCurrentStatus? StatusOf(string playerKey)
    {
        if (RunningBattleOf(playerKey) is not { } room)
            return Server.Presence.IsOnline(playerKey) && RoomOf(playerKey) != null ? PeerCurrentStatus.InBattleResult : null;
        if (room.Seats[room.SeatOf(playerKey)].IsPerson && !Server.Presence.IsOnline(playerKey)) return null;
        return room.CanBeWatched ? PeerCurrentStatus.InBattle : PeerCurrentStatus.InSingleBattle;
    }

    /// <param name="playedInputs">The part of the battle that has been played elsewhere.</param>
    internal BattleRoom Open(BattleSetting setting, List<Participant> seated, List<PlayerInputActionBase> playedInputs)
    {
        var roomId = setting.roomId = Get<RoomTable>().NextKey();
        var record = Get<RoomTable>().Put(roomId, new RoomRecord
        {
            Setting = new() { roomId = roomId, password = RandomNumberGenerator.GetHexString(PasswordLength), battleStartTime = Now, battleSetting = setting },
            Seats = seated.ConvertAll(static player => new RoomSeat
            {
                PlayerKey = player.Key, DeckKey = player.DeckKey, PersonalityId = player.PersonalityId, OtherParams = player.Entry.otherParams ?? [],
            }),
        });
        foreach (var input in playedInputs) Get<RoomInputTable>().Add(roomId, input);

        var room = Add(roomId);
        Server.OnRollback(() => rooms.Remove(roomId));
        room.Load(playedInputs);
        foreach (var person in seated.Where(static player => player.IsPerson))
        {
            var account = Accounts[person.Key];
            account.Player.RoomID = roomId;
            if (setting.CountsForAccount) account.Data.playerLastBattleDeck = new LastBattleDeckDBEntity(new DeckDBEntity(person.Entry.playerInfo.playerDeck));
            foreach (var other in seated.Where(other => other != person && !other.Entry.playerInfo.isAI))
                account.Data.AddBlockPlayer(setting.gameMode, other.Key);
            Get<Watchers>().Remove(person.Key);
            Server.Send(person.Key, new StartMatchmakingEvent(GameOPResultCode.Success, record.Setting));
        }
        room.AnnounceStatuses();
        room.Mode.OnOpened(room);
        return room;
    }

    /// <summary>Call it once the player knows that their room was closed while they were away.</summary>
    internal void ForgetClosedRoom(string playerKey)
    {
        if (RoomOf(playerKey) == null) Accounts[playerKey].Player.RoomID = -1;
    }

    internal void NoteAbandoned(int roomId) => abandoned.Add(roomId);

    internal void Remove(BattleRoom room)
    {
        Get<RoomTable>().Remove(room.Id);
        Get<RoomInputTable>().RemoveAll(room.Id);
        Get<Watchers>().RemoveAll(room.Id);
        rooms.Remove(room.Id);
        Server.OnRollback(() => rooms[room.Id] = room);
    }

    private BattleRoom Add(int roomId) => rooms[roomId] = new BattleRoom(Server, roomId);
}
