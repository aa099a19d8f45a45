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
        timeLineClass.Init(replay.Turns, SetToTurnIndex);
        turnDropdown.Init(replay.Turns, players, SetToTurnIndex);
        foreach (var (slot, button) in sideButtons.Index()) button.SetPlayer(players[slot]);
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
        foreach (var (side, button) in sideButtons.Index()) button.SetState(turn <= turns.LastTurnOf(side), isCurrent: side == Math.Min(slot, 1));
        timeLineClass.RefreshArrow(turn, slot);
        turnDropdown.RefreshArrow(turn, slot);
    }
}
