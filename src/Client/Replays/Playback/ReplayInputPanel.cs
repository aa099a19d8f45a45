/*
 * Decides when ClientReplayBattleController takes the next batch from its record. OnFrame checks
 * whether the battle is idle and an input is left, then feeds it by itself or waits for a click;
 * both ways end in MakeControllerFetchNextPIA, which refuses while something is still being shown.
 * SetUp runs for a freshly started replay and again for the battle that a jump puts in its place,
 * and isJumping tells the two apart.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The screen of a replay: every player's cards, and the controls that decide when the next recorded input is fed.</summary>
public partial class ReplayInputPanel : SpectatorPanel
{
    /// <summary>Seconds of game time that a player seems to think.</summary>
    private const float ThinkingTime = 1.2f;
    private const float FastestSpeed = 4;
    private const int ViewsWithHint = 4;

    [Part] public Image playIcon = null!;
    [Part] public Sprite playSprite = null!;
    [Part] public Sprite pauseSprite = null!;
    [Part] public Text speedText = null!;
    [Part] public SceneObject professionalModeHint = null!;
    [Part] public BattleOwnedIngredientArea ownedIngredientArea = null!;
    [Part] public SingleBattle_ScoreArea singleBattleArea = null!;
    [Part] public Territory_ScoreArea territoryBattleArea = null!;

    /// <summary>
    /// Grows only while the battle is idle with an input left, and returns to zero with each feed.
    /// </summary>
    [NotCopied] private float idleTime;

    [field: NotCopied]
    public bool isAutoPlay { get; private set; }

    private static ClientReplayBattleController? Replay => ClientBattleControllerBase.Instance as ClientReplayBattleController;

    public void OnClick_AutoPlay()
    {
        SetAutoPlay(!isAutoPlay);
        // Feeds at once, so that resuming doesn't wait for the thinking time.
        if (isAutoPlay) MakeControllerFetchNextPIA();
        turnDropdown.Hide();
    }

    public void OnClick_NextAction()
    {
        MakeControllerFetchNextPIA();
        turnDropdown.Hide();
    }

    /// <summary>Doubles the speed, and starts again from normal after the fastest.</summary>
    public void OnClick_Speed()
    {
        if (Replay is not { } replay) return;
        // Clicks from normal speed give 2, 4, then 1 again.
        replay.SetSpeed(replay.PlaybackSpeed >= FastestSpeed ? 1 : replay.PlaybackSpeed * 2);
        ShowSpeed(replay);
    }

    public void OnClick_Option()
    {
        professionalModeHint.Active = false;
        Screens.PopupDirectly<ReplayOptionPanel>();
    }

    public void OnClick_FinishReplay()
    {
        // Once the result is open, another call would play the fanfare again, as
        // ShowBattleResult's own check comes after it.
        if (Replay is not { IsOverOnScreen: false } replay) return;
        SetAutoPlay(false);
        replay.PlayFanfare();
        replay.ShowBattleResult();
    }

    /// <summary>Does nothing while the battle is still showing an input.</summary>
    public void MakeControllerFetchNextPIA()
    {
        if (Replay is not { IsIdle: true, IsOverOnScreen: false } replay) return;
        idleTime = 0;
        replay.DequeueReplayPIAToReal();
    }

    public override void OnPress_SmartphonePrev()
    {
        if (turnDropdown.isShow) turnDropdown.Hide();
        else OnClick_FinishReplay();
    }

    protected override void SetUp(ClientBattleControllerBase battle)
    {
        base.SetUp(battle);
        var replay = (ClientReplayBattleController)battle;
        SetUpIngredients(replay);
        territoryBattleArea.ShowFor(replay, seat: 0);
        // The last player who isn't an AI is the one whose score is shown.
        singleBattleArea.ShowFor(replay, replay.dataModel.players.FindLast(static player => !player.info.isAI));
        turnDropdown.Hide();
        SetUpTurns(replay);
        ShowSpeed(replay);
        // After a jump the panel keeps the pause that SetToTurnIndex has set; going on would
        // switch autoplay back on.
        if (isJumping) return;
        // Without a player entity the comparison with null is false, so the hint stays hidden.
        professionalModeHint.Active = Player.playerDBEntity?.totalReplayView < ViewsWithHint;
        SetAutoPlay(true);
    }

    protected override void RefreshShared(ClientBattleControllerBase battle, EUIType parts)
    {
        base.RefreshShared(battle, parts);
        // A negative currentPlayerIndex counts as slot 0, since PointAt compares the slot with
        // button positions.
        if (parts.HasFlag(EUIType.StartTurn) && !isJumping) PointAt(battle.runtimeModel.turnCount, Math.Max(0, battle.runtimeModel.currentPlayerIndex));
        if (ownedIngredientArea.Object.Active) ownedIngredientArea.Refresh();
        if (singleBattleArea.Object.Active) singleBattleArea.Refresh();
        if (territoryBattleArea.Object.Active) territoryBattleArea.Refresh();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!IsSeated || Replay is not { IsIdle: true, NextInput: { } next } replay) return;
        idleTime += Clock.FrameTime;
        // Turn starts and the battle's end need no click, so a pause always rests before a player's decision.
        var isThinking = replay.runtimeModel.modelState
            is EBattleModelState.AcceptInputAction or EBattleModelState.AcceptBuildingWonder or EBattleModelState.AcceptDiscard;
        // Server inputs and those after hasPlayedEnd are fed even in a pause. Autoplay in
        // AcceptDiscard, for example, holds at 0.7 idle seconds and feeds from 1.2; in a state
        // that asks for no decision it feeds at once.
        if (next.IsServerSendOnly || hasPlayedEnd || isAutoPlay && (!isThinking || idleTime >= ThinkingTime)) MakeControllerFetchNextPIA();
    }

    private void SetAutoPlay(bool isOn)
    {
        isAutoPlay = isOn;
        playIcon.Sprite = isOn ? pauseSprite : playSprite;
    }

    private void ShowSpeed(ClientReplayBattleController replay) => speedText.Content = Counts.Times(replay.PlaybackSpeed);

    private void SetUpIngredients(ClientReplayBattleController replay)
    {
        var (stage, gatherer) = (UnionBossFightExcelManager.StageOf(replay.dataModel), replay.dataModel.players.FindLast(static player => !player.info.isAI));
        // The area needs both a boss stage and a player who isn't an AI; without either it is
        // hidden and not initialised.
        ownedIngredientArea.Object.Active = stage is not null && gatherer is not null;
        if (stage is not null && gatherer is not null) ownedIngredientArea.Init(stage.ingredientType, gatherer.playerIndex, canShowReceipe: false);
        DisplayerHandler.Instance.InitialShopIngredientUIPlace(ownedIngredientArea);
    }
}
