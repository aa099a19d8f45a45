using Engine;

namespace ZarnGame.Client;

// The panel as the waiting room of a friendly battle.
public partial class DoubleNewMatchMakingPanel
{
    [NotCopied] private int friendRoomId = -1;

    /// <summary>The room that the panel was last shown for.</summary>
    [NotCopied] private FriendFightWaitingRoomEvent? enteredRoom;

    [NotCopied] private List<string> opponents = [];
    [NotCopied] private bool isOpponentShownReady;

    public bool IsFriendFight => matchMakingPanelMode is MatchMakingPanelMode.FriendFight or MatchMakingPanelMode.FairFriendFight;

    public void SetFriendRoomId(int roomId) => friendRoomId = roomId;

    public void SetOppenentsNameList(List<string>? names)
    {
        if (names is null) return;
        opponents = names;
        ShowOpponents(IsOpponentReady());
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (BattleFlow.Instance is not { FriendRoom: { } room, Place: PlayerPlace.Lobby }) return;
        if (Screens.currentPanel is not { IsShow: true } panel || panel == this) return;
        // The program was restarted during the battle, so no screen leads back here.
        if (enteredRoom != room) Screens.ShowPanel<DoubleNewMatchMakingPanel>();
        // The deck editor leads back here, but from there the player can also go elsewhere, and then finds no way back to a room that they have left.
        else if (Screens.previousPanelStack.Top != this)
        {
            ConnectionController.Instance.SendLeaveWaitingRoomRequest();
            Screens.previousPanelStack.Remove(this);
        }
    }

    protected override void OnFrameWhileShown()
    {
        enteredRoom = BattleFlow.Instance.FriendRoom;
        arenaMap.Sprite = Ladders.MiniMapInTurn(Boards);
        if (IsFriendFight && IsOpponentReady() != isOpponentShownReady) ShowOpponents(!isOpponentShownReady);
        // The friend may have left during the battle that leads back here.
        if (IsFriendFight && !ConnectionController.InFriendFightRoom && BattleFlow.Instance.Place == PlayerPlace.Lobby)
            FriendFightWaitingRoomEventHandler.ShowLobby(BattleFlow.Instance.FriendRoomEnd);
    }

    /// <summary>A friend who has pressed "Battle" searches until the player does the same. The room tells names only.</summary>
    private bool IsOpponentReady() => Player.friendStatus?.Values.Any(friend =>
        friend.tinyData is { playerStatus: PeerCurrentStatus.IsMatchMaking } data && opponents.Contains(data.playerName)) == true;

    private void ShowOpponents(bool areReady)
    {
        isOpponentShownReady = areReady;
        oppentsNamesText.ID = areReady ? "OpponentIsReady" : "Opponents";
        oppentsNamesText.Init(string.Join(",", opponents));
    }
}
