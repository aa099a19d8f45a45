/*
 * Draws one chest slot from its record and turns clicks into an open request, an info popup or a
 * hint. Init stores the record and draws the phase that CurrentPhase derives from it. Time alone
 * can change that phase, so OnFrame compares it with shownPhase and runs Init again when they
 * differ. An arriving chest takes a detour: InitAndShowGetAnim sets isArriving, which holds off
 * refreshes for the same chest until ChestOver reports the end of the animation.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One chest slot: empty, idle, queued, counting down, or ready. It only shows the record; the chest requests change it.</summary>
[NeedsRect]
public class ChestScript : Component
{
    private const string Category = "UIMainChest";
    private const string FirstChestFlag = "Dot";

    [Part] public PieceImage BGImage = null!;
    [Part] public Image ChestImage = null!;
    [Part] public ButtonAnimationComponent button = null!;
    [Part] public SceneObject anchorForInfo = null!;
    [Part] public SceneObject clickHand = null!;
    [Part] public SceneObject HasChestObject = null!;
    [Part] public SceneObject NoChestObject = null!;
    [Part] public SceneObject GlowChestObject = null!;

    /// <summary>The label over the upper edge, with the whole or the remaining time.</summary>
    [Part] public SceneObject CountDownPanel = null!;
    [Part] public Text countDownText = null!;
    [Part] public SceneObject AlreadyCountingBotPanel = null!;
    [Part] public Text requireDiamondText = null!;
    [Part] public SceneObject CountFinishBotPanel = null!;

    /// <summary>At the foot of an idle or queued chest: what a click offers, or its place in the queue.</summary>
    [Part] public Text statusText = null!;

    [NotCopied] public ChestDBEntity? myChest;
    /// <summary>
    /// The phase last drawn, which may lag behind CurrentPhase until the next frame. It starts as
    /// Empty, so OnFrame does nothing before the first Init.
    /// </summary>
    [NotCopied] private Phase shownPhase;
    /// <summary>
    /// The whole seconds last written to the label; -1 forces the next write, even with 0 seconds
    /// left.
    /// </summary>
    [NotCopied] private long lastStoredSeconds;
    [NotCopied] private float clickHandTimeDelta;
    [NotCopied] private bool isArriving;

    private enum Phase
    {
        Empty,
        Idle,
        Queued,
        Counting,
        Ready,
    }

    public Animator anim => GetComponent<Animator>()!;

    /// <summary>While the fair fight takes the arena's place, no victory brings a chest.</summary>
    private bool PromisesChest => shownPhase == Phase.Empty && !StartPvPFairBattleGOP.IsOpenTo(Player);

    /// <summary>
    /// The order of the arms matters: a queued chest also reports IsCountingDown, so Queued has to
    /// be tested before Counting. Whatever matches no arm is Ready.
    /// </summary>
    private Phase CurrentPhase => myChest switch
    {
        null or { ActiveStatus: EChestActiveStatus.IsOpening } or { mainExcel: null } => Phase.Empty,
        { ActiveStatus: EChestActiveStatus.Cycle_Idle } => Phase.Idle,
        { IsQueued: true } => Phase.Queued,
        { IsCountingDown: true } => Phase.Counting,
        _ => Phase.Ready,
    };

    public void Init(ChestDBEntity? chest, bool isUseMasterKey = false)
    {
        // A refresh during the fall would replace the arrival animation with StopPop or Pop.
        if (isArriving && chest == myChest) return;
        // Read before the fields are overwritten. A ready chest that is already popping keeps its
        // animation instead of restarting it at each refresh.
        var wasReady = shownPhase == Phase.Ready && chest == myChest;
        myChest = chest;
        isArriving = false;
        GlowChestObject.Active = false;
        Show(CurrentPhase);
        if (Object.ActiveInHierarchy && !(wasReady && anim.IsInState("Pop")))
            anim.Play(shownPhase != Phase.Ready ? "StopPop" : isUseMasterKey ? "FinishCountByMasterKey" : "Pop");

        // TryAdd runs only for the tutorial's chest type and succeeds only while the flag is
        // missing, so later refreshes of that chest don't count as the first.
        var isFirstChest = chest?.ChestTypeID == GameDefinitions.Instance.TUTORIAL_FINISH_CHEST_TYPE
            && ClientDataController.Instance.clientLocalData.tempFlagTable.TryAdd(FirstChestFlag, "1");
        if (isFirstChest || shownPhase == Phase.Ready) TutorialRuntimeManager.StaticRecheckTutorial();
    }

    /// <summary>Lets a chest that was just won fall into the slot.</summary>
    public void InitAndShowGetAnim(ChestDBEntity chest)
    {
        Init(chest);
        if (!Object.ActiveInHierarchy) return;
        // Set after Init, which clears both.
        isArriving = GlowChestObject.Active = true;
        anim.JumpTo("GetChest");
        AudioManager.Instance.PlaySound(SoundEvent.ChestEnter);
    }

    /// <summary>Called by <see cref="ChestOver"/>.</summary>
    public void AnimCallAboutToFinishCallBack()
    {
        // The state can also be left after another chest or a disabled slot has ended the arrival;
        // then nothing is redrawn.
        if (!isArriving) return;
        // Cleared first, or Init would return early for the same chest.
        isArriving = false;
        Init(myChest);
    }

    public void Onclick_Me()
    {
        var screens = Screens;
        // Goes by the current phase, not the drawn one, so a countdown that ended since the last
        // frame already opens the chest.
        if (CurrentPhase == Phase.Empty)
        {
            screens.ShowLifeTimeMessage(WayToNextChest());
        }
        else if (CurrentPhase == Phase.Ready)
        {
            if (MainPanel.Loaded is { } lobby) lobby.SetStartPos(ChestImage.Transform.Position);
            ConnectionController.Instance.SendOpenChestRequest(myChest!.Key);
        }
        else if (screens.PopupDirectly<ChestInfoPanel>() is { } info)
        {
            info.Init(anchorForInfo, myChest!, ChestInfoPanel.EChestInfoDisplayType.Normal, ChestInfoPanel.EChestInfoDisplayDir.BotMiddle);
        }
    }

    /// <summary>
    /// A slot switched off in mid-fall gives up the arrival; a flag left set would make Init ignore
    /// this chest.
    /// </summary>
    protected override void OnDisabled() => isArriving = false;

    /// <summary>The fair fight can open or close while the lobby is shown.</summary>
    protected override void OnFixedStep() => NoChestObject.Active = PromisesChest;

    protected override void OnFrame()
    {
        // These two phases don't run out with time; they change through Init.
        if (shownPhase is Phase.Empty or Phase.Idle) return;
        if (CurrentPhase != shownPhase)
        {
            Init(myChest);
            ConnectionController.Instance.UpdateChestList();
        }
        else if (shownPhase == Phase.Counting)
        {
            UpdateCountDown();
        }
        else if (shownPhase == Phase.Ready)
        {
            ShowClickHand();
        }
    }

    private void Show(Phase phase)
    {
        // Stored before PromisesChest is read below, since that property looks at shownPhase.
        shownPhase = phase;
        lastStoredSeconds = -1;
        clickHandTimeDelta = 0;
        clickHand.Active = false;
        BGImage.Piece = "chestslot state=" + phase switch
        {
            Phase.Empty => ChestSlotState.Empty,
            Phase.Counting => ChestSlotState.Opening,
            Phase.Ready => ChestSlotState.Ready,
            _ => ChestSlotState.Waiting,
        };
        NoChestObject.Active = PromisesChest;
        HasChestObject.Active = phase != Phase.Empty;
        // Past this point the phase guarantees a record with its mainExcel, which the lines below
        // dereference. The chest widgets of an empty slot stay as they were under the hidden
        // HasChestObject.
        if (phase == Phase.Empty) return;

        var type = myChest!.mainExcel!;
        ChestImage.Sprite = StaticDataGetter.LoadUIChestSprite(type.closeImageName);
        CountDownPanel.Active = phase != Phase.Ready;
        AlreadyCountingBotPanel.Active = phase == Phase.Counting;
        CountFinishBotPanel.Active = phase == Phase.Ready;
        // The whole opening time; for a counting chest UpdateCountDown replaces it with the
        // remaining time at the end of this method.
        countDownText.Content = TimeControl.GetTimeFormatShort(type.requireTime, showZero: false);
        statusText.Content = phase == Phase.Idle ? IdleText() : phase == Phase.Queued ? QueueText() : "";
        if (phase == Phase.Counting) UpdateCountDown();
    }

    private static string WayToNextChest()
    {
        const string Texts = "UIMainPanel";
        if (!StartPvPFairBattleGOP.IsOpenTo(Player)) return Localizer.GetLocalization(Texts, "WinToGetChestReminder");
        var now = TimeControl.GetNowTime();
        Player.currentPvPFairFightEvent!.GetState(now, out var end);
        return string.Format(Localizer.GetLocalization(Texts, "ChestsAfterFairFight"), TimeControl.GetTimeFormatShort(end - now, showZero: false));
    }

    private string IdleText()
    {
        // With nothing counting, a click offers to unlock. Otherwise it offers the queue if the
        // subscription check passes, and failing that the text only names the chest's arena.
        if (!MainChestPanel.CheckSomeChestIsCounting()) return Localizer.GetLocalization(Category, "ClickToUnlock");
        return new Subscription_ReserveOpenChestGOP(myChest!.Key).check(Player).IsGeneralSuccsess()
            ? Localizer.GetLocalization(Category, "ClickToQueue")
            : string.Format(Localizer.GetLocalization(Category, "Arena"), myChest.ArenaLv);
    }

    private string QueueText()
    {
        // One more than the queued chests that start earlier: if two others start at 10:00 and
        // 13:00 and this one at 16:00, it is third. Places after the third get no text.
        var sequence = 1 + Player.GetSlotChests().Count(other => other.IsQueued && other.ChestStartTime < myChest!.ChestStartTime);
        return sequence <= 3 ? Localizer.GetLocalization(Category, $"QueueSequence{sequence}") : "";
    }

    private void UpdateCountDown()
    {
        var remaining = myChest!.RemainingTime;
        // The cast drops fractions, so 59.9 and 59.2 seconds both count as 59, and the time and
        // diamond price are rewritten once per second rather than per frame.
        if ((long)remaining.TotalSeconds == lastStoredSeconds) return;
        lastStoredSeconds = (long)remaining.TotalSeconds;
        countDownText.Content = TimeControl.GetTimeFormatShort(remaining, showZero: true);
        requireDiamondText.Content = $"{myChest.DiamondPrice}";
    }

    /// <summary>Points new players at a ready chest that they have ignored for a while.</summary>
    private void ShowClickHand()
    {
        var settings = GameDefinitions.Instance;
        // Without a player record the comparison with null is false, so the hand stays hidden.
        if (!settings.SHOW_OPEN_CHEST_FINGER || !(Player.playerDBEntity?.HighestELO < settings.CLOSE_OPEN_CHEST_FINGER_HIGHEST_ELO)) return;
        // Adds up only while the ready chest is drawn; Show sets it back to zero.
        clickHandTimeDelta += Clock.FrameTime;
        clickHand.Active = clickHandTimeDelta > settings.SHOW_HAND_TO_UNOPENCHEST_WAIT_TIME;
    }
}

/// <summary>Tells a slot that its chest has arrived.</summary>
public sealed class ChestOver : StateHook
{
    /// <summary>
    /// Looks on the animator's own object, so the ChestScript must sit beside the Animator.
    /// </summary>
    protected override void OnExit(Animator animator, AnimatorStateInfo state) => animator.GetComponent<ChestScript>()!.AnimCallAboutToFinishCallBack();
}
