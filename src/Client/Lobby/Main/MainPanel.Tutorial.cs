using Engine;

namespace ZarnGame.Client;

// What the tutorial's conditions and actions keep on the lobby.
public partial class MainPanel
{
    [NotCopied] public DateTime SingleBattleTimer;
    [NotCopied] public DateTime SNLeaderBoardTimer;
    [NotCopied] public DateTime RecheckExcelTimer;
    [NotCopied] public DateTime KnockoutTimer;
    [NotCopied] public GetSingleBattleInfoResponse? storeGetSingleBattleInfoResponse;
    [NotCopied] public GetLeaderBoardResponse? storeSNLeaderBoardDataResponse;

    [NotCopied] private float tutorialUpdateTimer;
    [NotCopied] private LobbyState stateInLastFrame;

    /// <summary>The animation that brings the lobby in is running. Stored rewards are shown after it.</summary>
    [NotCopied] private bool isComingIn;

    /// <summary>Busy until a frame after it ends, so that no prompt starts between two steps of another screen's change.</summary>
    public LobbyState State => (LobbyState)Math.Min((int)stateInLastFrame, (int)FindState());

    /// <summary>A notice, a tip or another popup has been open since the player came to the lobby.</summary>
    [field: NotCopied]
    public bool HadPopup { get; private set; }

    private LobbyState FindState()
    {
        var isInFront = IsOpen && Screens.GetTopUIType() == typeof(MainPanel) && Player.playerDBEntity is not null;
        if (!isInFront || Screens.IsShowingMessage || connection is not { commandCanRunImmediately: true, HasQueuedMessages: false }) return LobbyState.Busy;
        if (ButtonAnimationComponent.IsAnyDown) return LobbyState.Busy;
        if (MPClientWrapperBase.Instance is { IsWaiting: true } or { GetMasterClient: not { State: RelayClientState.LoggedIn } }) return LobbyState.Busy;
        var willShowRewards = isComingIn && Stored is { HasRewards: true } or { NextELO: not null };
        return willShowRewards || waitingAnimations.Exists(static routine => routine.IsRunning) ? LobbyState.ShowingRewards : LobbyState.Idle;
    }

    /// <summary>Rechecks when the lobby becomes free, and then at intervals for the conditions that depend on time.</summary>
    private void UpdateTutorial(float frameTime)
    {
        HadPopup = IsOpen && (HadPopup || Screens.currentPopup is not null || TutorialRuntimeManager.instance is { currentLeaf: not null });
        var before = stateInLastFrame;
        stateInLastFrame = FindState();
        if (stateInLastFrame == LobbyState.Busy) return;
        tutorialUpdateTimer += frameTime;
        if (before == stateInLastFrame && changes == 0 && tutorialUpdateTimer <= GameDefinitions.Instance.MAIN_PANEL_TUTORIAL_UPDATE_TIMER) return;
        tutorialUpdateTimer = 0;
        TutorialRuntimeManager.StaticRecheckTutorial();
    }
}

public enum LobbyState
{
    /// <summary>Covered by another screen or a toast, offline, about to answer a click, or waiting for an answer or a queued command.</summary>
    Busy,
    ShowingRewards,
    Idle,
}
