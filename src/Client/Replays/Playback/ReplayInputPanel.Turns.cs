using Engine;

namespace ZarnGame.Client;

// Where playback stands, and jumps to other turns.
public partial class ReplayInputPanel
{
    [Part] public ReplayPanelTimeLine timeLineClass = null!;
    [Part] public ReplayTurnDropdown turnDropdown = null!;
    [Part] public Text turnText = null!;
    [Part] public ButtonAnimationComponent preTurnButton = null!;
    [Part] public ButtonAnimationComponent nextTurnButton = null!;
    /// <summary>The left player's part of the current turn, then the right player's.</summary>
    [Part] public List<ReplaySideButton> sideButtons = [];

    /// <summary>The same in battles of more than two.</summary>
    [Part] public List<ReplaySideButton> partyButtons = [];

    /// <summary>Holds all controls; more players need more room.</summary>
    [Part] public RectTransform controls = null!;
    public float duelWidth = 772;
    public float partyWidth = 936;

    [NotCopied] private bool isJumping;

    [field: NotCopied]
    public int turnCount { get; private set; }

    /// <summary>The player slot that the controls point at.</summary>
    [field: NotCopied]
    public int playerCount { get; private set; }

    public void OnClick_PreTurn() => SetToTurnIndex(turnCount - 1, playerCount);

    public void OnClick_NextTurn() => SetToTurnIndex(turnCount + 1, playerCount);

    public void OnClick_Player0() => SetToTurnIndex(turnCount, 0);

    public void OnClick_Player1() => SetToTurnIndex(turnCount, 1);

    public void OnClick_Player(int slot) => SetToTurnIndex(turnCount, slot);

    public void OnClick_ToggleTurnDropdown() => turnDropdown.Object.Active = !turnDropdown.isShow;

    /// <summary>Jumps to the start of a player's part of a turn, and pauses there.</summary>
    public void SetToTurnIndex(int turn, int slot)
    {
        if (Replay is not { IsOverOnScreen: false } replay || replay.Turns.maxTurnPlayer0 == 0) return;
        turn = Math.Clamp(turn, 1, Math.Max(1, replay.Turns.LastTurnOf(slot)));
        SetAutoPlay(false);
        // The rebuilt battle stands at the end of the turn before, which must not move the controls back.
        turnCount = turn;
        playerCount = slot;
        isJumping = true;
        replay.JumpToTurn(turn, slot);
        isJumping = false;
    }

    private void SetUpTurns(ClientReplayBattleController replay)
    {
        var players = replay.runtimeModel.players;
        var isParty = players.Count > 2;
        controls.Width = turnDropdown.Object.Rect.Width = isParty ? partyWidth : duelWidth;
        timeLineClass.Init(replay.Turns, players, SetToTurnIndex);
        turnDropdown.Init(replay.Turns, players, SetToTurnIndex);
        sideButtons.ShowPlayers(isParty ? [] : players);
        partyButtons.ShowPlayers(isParty ? players : []);
        PointAt(isJumping ? turnCount : 1, isJumping ? playerCount : 0);
    }

    private void PointAt(int turn, int slot)
    {
        turnCount = turn;
        playerCount = slot;
        var turns = Replay!.Turns;
        turnText.Content = ReplayTexts.Get("Turn", turn);
        preTurnButton.SetInteractableAndGrey(turn > 1);
        nextTurnButton.SetInteractableAndGrey(turn < turns.LastTurnOf(slot));
        foreach (var (side, button) in sideButtons.Index().Concat(partyButtons.Index()))
            button.SetState(turn <= turns.LastTurnOf(side), isCurrent: side == slot);
        timeLineClass.RefreshArrow(turn, slot);
        turnDropdown.RefreshArrow(turn, slot);
    }
}
