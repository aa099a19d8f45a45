/*
 * Ties the matchmaking of friendly duels to the waiting rooms. Admit lets in only a sender whose
 * accepted room fits the request; the room's id travels in otherParams, and Accepts pairs entries
 * that carry the same one. If the guest is a computer, MakeOpponent supplies its seat, as no
 * second person will search.
 */
namespace ZarnGame.Server;

/// <summary>The unrated duel of a <see cref="FriendFightRoom"/>. It begins when both have chosen a deck.</summary>
public abstract class FriendFightModeBase(EGameMode gameMode, bool isFair) : BattleMode(gameMode)
{
    public override bool StartsInWaitingRoom => true;

    private FriendFightRooms Rooms => Get<FriendFightRooms>();

    /// <summary>The id of the <see cref="FriendFightRoom"/> in which a person asked for the battle.</summary>
    public static int WaitingRoomOf(RoomSeat seat) => int.Parse(seat.OtherParams[0]);

    /// <summary>
    /// Compares with the room the sender is in now, so a request that names room 7 is refused once
    /// its sender has moved to room 8.
    /// </summary>
    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender) =>
        Rooms.RoomOf(sender.Key) is { IsAccepted: true } room && room.IsFair == isFair && request.mmInputData!.otherParams is [var id] && id == $"{room.Id}"
            ? base.Admit(request, response, sender)
            : GameOPResultCode.WaitingRoomNotExist;

    /// <summary>
    /// Admit demands exactly one parameter, so index 0 exists.
    /// </summary>
    public override bool Accepts(ZezMM_MatchingData searcher, ZezMM_MatchingData other) => searcher.otherParams![0] == other.otherParams![0];

    public override bool FillsSeatsFor(Participant searcher) => Rooms.RoomOf(searcher.Key) is { IsGuestComputer: true };

    public override void OnEntered(BattleRoom room, string playerKey) => Rooms.Return(room, playerKey);

    public override Participant MakeOpponent(IReadOnlyList<Participant> seated)
    {
        var (computers, guest) = (Get<ComputerPlayers>(), Rooms.RoomOf(seated[0].Key)!.Guest);
        // A guest without a profile got its account by being invited, so its personality comes
        // from AIFriendTable.
        return computers.ProfileOf(guest) is { } profile
            ? computers.Seat(profile, this)
            : ComputerPlayers.Seat(Accounts[guest], Get<AIFriendTable>().PersonalityOf(guest), this);
    }
}

public sealed class FriendFightMode() : FriendFightModeBase(EGameMode.PvPFreindFight, isFair: false);

/// <summary>Both play their cards at the standard levels.</summary>
public sealed class FairFriendFightMode() : FriendFightModeBase(EGameMode.PvPFreindFairFight, isFair: true)
{
    public override ZezMM_MatchingData MakeEntry(Account account, int deckKey, List<string> otherParams)
    {
        var entry = base.MakeEntry(account, deckKey, otherParams);
        entry.playerInfo.UseStandardLevels();
        return entry;
    }
}
