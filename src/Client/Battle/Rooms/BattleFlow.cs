using Engine;

namespace ZarnGame.Client;

/// <summary>Where the player is between the lobby and a battle. The README beside this file draws the transitions.</summary>
public sealed class BattleFlow
{
    private static readonly WorldLocal<BattleFlow> Current = new(static () => new());

    /// <summary><see cref="PlayerPlace.Searching"/>, <see cref="PlayerPlace.Entering"/>, or <c>null</c> if no battle is asked for.</summary>
    private PlayerPlace? search;
    private bool isResultAway;

    public static BattleFlow Instance => Current.Value;

    public PlayerPlace Place => search ?? (IsLobbyAway ? PlayerPlace.Battle : PlayerPlace.Lobby);

    /// <summary>The lobby's screens are saved, because a battle or its result has taken the screen.</summary>
    public bool IsLobbyAway { get; private set; }

    /// <summary>The waiting room that the player shares with a friend. It outlasts their battles.</summary>
    public FriendFightWaitingRoomEvent? FriendRoom { get; set; }

    /// <summary>Why the last <see cref="FriendRoom"/> has ended. A player who was in a battle hears it afterwards.</summary>
    public GameOPResultCode FriendRoomEnd { get; set; }

    /// <summary>The server is asked for a battle.</summary>
    public void Search() => search = PlayerPlace.Searching;

    /// <summary>The server has formed a room.</summary>
    public void Enter() => search = PlayerPlace.Entering;

    /// <summary>No battle comes of it: the player is back where the search began.</summary>
    public void EndSearch() => search = null;

    public void BeginBattle()
    {
        search = null;
        IsLobbyAway = true;
    }

    public void EndBattle() => IsLobbyAway = false;

    /// <summary>A result is put away for a visit to the lobby.</summary>
    /// <returns>False if there was none: the player is in the lobby already.</returns>
    public bool StepOut()
    {
        isResultAway = IsLobbyAway;
        IsLobbyAway = false;
        return isResultAway;
    }

    /// <summary>Ends the visit that <see cref="StepOut"/> has begun.</summary>
    public void StepBack() => IsLobbyAway = isResultAway;

    /// <summary>At a logout.</summary>
    public void Reset()
    {
        search = null;
        IsLobbyAway = false;
        FriendRoom = null;
    }
}

public enum PlayerPlace
{
    Lobby,

    /// <summary>The server has been asked for a battle and hasn't formed a room yet.</summary>
    Searching,

    /// <summary>The room is there, and its battle is being prepared.</summary>
    Entering,

    /// <summary>A battle, a replay or a result has the screen.</summary>
    Battle,
}
