/*
 * Runs the result as a relay between the animator and the player rows. StartAnim sets the first
 * trigger, and ScrollTextAnimation starts the rows. Their delegates, wired by SetResultActions
 * beforehand, report back: after all the life rolls the ratings roll, and these send the animator
 * to step 1. Animation1Over starts the second rolls, and Animation2Over brings buttons and
 * rewards. OnClick_Skip goes straight to that end.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

// The steps of the result: the rating rolls, then rewards and buttons come. Clip events and the rows take turns to drive them.
public partial class BattleResultPopup
{
    private const string StartTrigger = "BeforeScrollTextAnimation";
    private const string Step1Trigger = "ShowResultStep1";
    private const string Step2Trigger = "ShowResultStep2";

    [Part] public Transform populateSelfCharPlace = null!;
    [Part] public Transform winnerEffectPlace = null!;
    public float CharAnimSpeed = 1;

    /// <summary>
    /// Set by StartAnim, so that the end of the show animation can't start the result twice.
    /// </summary>
    [NotCopied] public bool animationAlreadyShow;
    [NotCopied] protected RigBattleCharacter? selfChar;
    [NotCopied] protected bool clickToClose;
    [NotCopied] private IReadOnlyList<BattleResultPlayerInfo> rows = [];

    /// <summary>Rows that have finished the current step.</summary>
    [NotCopied] private int counter;

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        OnShowAnimationOverGai_InnerFunction();
    }

    protected virtual void OnShowAnimationOverGai_InnerFunction()
    {
        if (animationAlreadyShow) return;
        Screens.Hide(nameof(GameOverBar));
        StartAnim();
    }

    public virtual void StartAnim()
    {
        animationAlreadyShow = resultRoot.Active = true;
        Animator!.SetTrigger(StartTrigger);
    }

    /// <summary>Chains the rolling steps of the rows: a step starts in all of them when the one before has ended in all.</summary>
    protected void SetResultActions(IReadOnlyList<BattleResultPlayerInfo> playerRows)
    {
        rows = playerRows;
        foreach (var row in rows)
        {
            // Each row gets its own closure, but they share one counter, so the last report moves
            // all rows on.
            row.AfterScrollHPDelegate = WhenAllReport(() => ForEachRow(static each => each.AfterShowWinnerAnimation1()));
            row.AfterShowWinnerDelegate = row.ScrollingELO;
            // Not counted: the first row to finish moves the animator on, and Enter ignores later
            // ones once the state is reached.
            row.AfterScrollingAnimation1Delegate = () => Enter("AnimationStep1", Step1Trigger);
            row.AfterScrollingAnimation2Delegate = WhenAllReport(() => Enter("AnimationStep2", Step2Trigger));
        }
    }

    public void ScrollTextAnimation() => ForEachRow(static row => row.ScrollingTextStep1());

    public void Animation1Over()
    {
        ForEachRow(static row => row.ScrollingTextStep2());
        SkipBtn.Active = true;
    }

    public virtual void Animation2Over()
    {
        SetBtnAfterAnimation();
        ShowReward(finishBattleEvent);
        CheckToShowAirplane();
        // A preview has no event to take rewards from, so a win there gets samples.
        if (finishBattleEvent is null && postBar.cheatMode && displayType == EBattleResultForUI.Win) ShowSampleRewards();
    }

    public void DrawAnimationStart() => Enter("AnimationStep1", "Draw");

    public void ShowTiePanel() => tiePanel.Active = true;

    public void GetChar() => postBar.SwitchOff();

    public void InitSelfCharacter()
    {
        // An active place means that this has already run, so a skip after the figure has appeared
        // doesn't create a second one.
        if (selfPlayerBase is null || populateSelfCharPlace.Object.Active) return;
        populateSelfCharPlace.Object.Active = true;
        winnerEffectPlace.RemoveAllChilds();
        if (displayType == EBattleResultForUI.Win) CreateWinnerEffect(winnerEffectPlace);
        selfChar = ScreenFigure.Create(selfPlayerBase, populateSelfCharPlace, getNowCanvasOrder());
        if (selfChar == null) return;
        selfChar.animator!.Speed = CharAnimSpeed;
        // Every result other than a loss plays "Win".
        selfChar.animator.SetTrigger(displayType == EBattleResultForUI.Lose ? "Lose" : "Win");
    }

    public static void CreateWinnerEffect(Transform parent)
    {
        if (StaticDataGetter.LoadEffectObject("BattleResultWinner") is not { } effect) return;
        effect.Transform.SetParent(parent, keepWorldPlace: false);
        effect.Transform.LocalPosition = Vector3.Zero;
        effect.Transform.LocalScale = Vector3.One;
    }

    public void OnClick_Skip()
    {
        ForEachRow(static row => row.SkipScrollingAnim());
        // A trigger still pending would otherwise fire after the skip and play its step again.
        foreach (var trigger in (string[])[StartTrigger, Step1Trigger, Step2Trigger]) Animator!.ResetTrigger(trigger);
        Enter("AfterAnimation", "Skip");
        // From here on the end state is set directly. InitSelfCharacter and ShowReward pass over
        // what they have already done, so it doesn't matter how far the animation had come.
        InitSelfCharacter();
        ShowTiePanel();
        Animation2Over();
    }

    /// <summary>A click anywhere skips the animation.</summary>
    public virtual void OnPointerClick(PointerEvent e)
    {
        if (clickToClose && resultRoot.Active) OnClick_Skip();
    }

    private void ForEachRow(Action<BattleResultPlayerInfo> step)
    {
        foreach (var row in rows) step(row);
    }

    /// <summary>
    /// One counter serves all the steps, which works because a counted step starts only when the
    /// one before has ended in every row. With two rows the first report leaves it at 1, and the
    /// second runs next.
    /// </summary>
    private Action WhenAllReport(Action next) => () =>
    {
        if (++counter < rows.Count) return;
        // Reset before next runs, because a row with nothing to roll can report again within that
        // very call.
        counter = 0;
        next();
    };

    private void Enter(string state, string trigger)
    {
        if (!Animator!.IsInState("Base Layer." + state)) Animator.SetTrigger(trigger);
    }
}
