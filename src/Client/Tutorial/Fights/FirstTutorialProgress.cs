/*
 * Shows the tutorial's fights as stops and moves the bar, its glow and the hero to the first stop
 * after the last win. InitOnce must run first, as it binds the stops to the account's rows; Init
 * then places everything at once, and RefreshProgressBar animates the way on after a win. Both end
 * in FinishCallBack, which sets the stops, texts and button from lastPassedIndex. The same index
 * decides through NextStop whether a click starts a fight or takes the reward.
 */
using System.Collections;
using Engine;
using static ZarnGame.Client.SingleItemInTutorProgress.TutorMissionState;

namespace ZarnGame.Client;

/// <summary>The tutorial's fights as stops on a bar, along which the player's hero walks. Its button starts the next fight or takes the reward.</summary>
[NeedsRect]
public class FirstTutorialProgress : Component
{
    public const string Category = "UITutorialFightsPanel";

    private const float WalkingSpeed = 0.1f;

    /// <summary>The share of the hero's cheer after which they walk on.</summary>
    private const float CheerEnd = 0.9f;

    [Part] public NotFilledImgProgressBarPanel progressBar = null!;
    [Part] public StoryFigure progressChar = null!;
    [Part] public Animator glowBarAnim = null!;
    [Part] public Animator collectRewardBtnAnimator = null!;
    [Part] public ButtonAnimationComponent interactButton = null!;
    [Part] public PieceImage buttonImage = null!;
    [Part] public Text buttonText = null!;
    [Part] public Text nextFightText = null!;
    [Part] public SceneObject rewardButtonFlashCover = null!;
    [Part] public List<SingleItemInTutorProgress> levelList = [];
    [Part] public SingleItemInTutorProgress finalReward = null!;

    /// <summary>Seconds of one move of the bar.</summary>
    public float animationTime = 1;

    /// <summary>
    /// Seconds for which the button ignores further clicks after one that counted.
    /// </summary>
    public float reuseButtonTime = 5;
    public float winAnimSpeed = 2;

    /// <summary>A fight that is shown as not won yet, whatever the records say, until <see cref="RefreshProgressBar"/> walks past it.</summary>
    [NotCopied] public string? justWon;

    /// <summary>
    /// The stops in use, in the order of the account's rows. lastPassedIndex counts in this list.
    /// </summary>
    [NotCopied] private List<SingleItemInTutorProgress> fights = [];
    [NotCopied] private Action? RewardCallBack;
    /// <summary>
    /// -1 while no fight is won.
    /// </summary>
    [NotCopied] private int lastPassedIndex = -1;
    /// <summary>
    /// Where the bar stands now, as a distance from its left end; a new move starts from here.
    /// </summary>
    [NotCopied] private float currentValue;
    [NotCopied] private double buttonRestsUntil;
    [NotCopied] private Routine? move;
    [NotCopied] private bool isCheering;

    /// <summary>
    /// With three fights, index -1 gives the first and index 2 gives finalReward. An account
    /// without fights is at the reward from the start.
    /// </summary>
    private SingleItemInTutorProgress NextStop => fights.ElementAtOrDefault(lastPassedIndex + 1) is { } fight ? fight : finalReward;

    /// <summary>The rows of the account's tutorial; empty if it has none.</summary>
    public static List<CampaignMissionChainExcelEntity> SeriesOf(PlayerDBEntity account) =>
        CampaignMissionChainExcelManager.Instance.GetAllTutorialByTypeAndFightLine(account.tutorialType, account.tutorialFightLine) ?? [];

    public void InitOnce(Action rewardCallBack)
    {
        var series = SeriesOf(Player.playerDBEntity!);
        RewardCallBack = rewardCallBack;
        // With five stops and three rows, the first three stops are used and the others hidden.
        // The last row also supplies the final reward.
        fights = [.. levelList.Take(series.Count)];
        foreach (var (index, stop) in levelList.Index()) stop.Object.Active = index < series.Count;
        foreach (var (stop, row) in fights.Zip(series)) stop.Init(row, showImageFromIconOrReward: true);
        finalReward.Object.Active = series.Count > 0;
        if (series.Count > 0) finalReward.Init(series[^1], showImageFromIconOrReward: false);
        var hero = CharacterModelExcelManager.Instance.GetDefaultModelExcel(GameDefinitions.Instance.TUTORIAL_REWARD_CHAR1_ID);
        progressChar.Show(hero.wholeCharImageName, StoryButtonState.Open);
        // The cheer's progress comes from the figure's animation. Without a receiver, only the end
        // of the move ends the cheer.
        if (progressChar.charGO is { eventReciever: { } receiver }) receiver.OnUpdate = OnAnimationReport;
    }

    /// <summary>Shows the progress at once.</summary>
    public void Init()
    {
        StopRoutine(move);
        lastPassedIndex = CalculateLastPassIndex();
        buttonRestsUntil = 0;
        Place(ValueOf(NextStop));
        // Must come before FinishCallBack, which starts the "Win" animation when all fights are
        // won; "Idle" would otherwise replace it.
        EndCheer();
        FinishCallBack();
    }

    /// <summary>Walks on to the fight after the last one that is won.</summary>
    public void RefreshProgressBar()
    {
        // Cleared first, so that the index calculated next includes the new win.
        justWon = null;
        if (Player.playerDBEntity!.tutorialType == GameDefinitions.NewestTutorial) MoveTo(CalculateLastPassIndex());
        else PlayerWinAnimAndChangeState(CalculateLastPassIndex());
    }

    /// <summary>
    /// Takes the last won fight even if an earlier one is still open. With fights 0 and 1 won and
    /// justWon naming fight 1, the result is 0.
    /// </summary>
    public int CalculateLastPassIndex() =>
        fights.FindLastIndex(fight => fight.selectedCampaignID != justWon && Player.hasCompleteCampaign(fight.selectedCampaignID));

    /// <summary>
    /// Greys the button until FinishCallBack enables it again at the end of the move.
    /// </summary>
    public void PlayerWinAnimAndChangeState(int nowLevel)
    {
        interactButton.SetInteractableAndGrey(false);
        MoveTo(nowLevel);
        SetCheering(true);
        progressChar.Play("Win");
    }

    public void Onclick_Button()
    {
        // A click at second 12 with a reuse time of 5 blocks the button until second 17. Init
        // lifts the block.
        if (Clock.GameTime < buttonRestsUntil) return;
        buttonRestsUntil = Clock.GameTime + reuseButtonTime;
        if (NextStop == finalReward) RewardCallBack?.Invoke();
        else NextStop.OnclickBattle();
    }

    protected override void OnFrame()
    {
        if (!GameDefinitions.Instance.AI_TEST_IS_ON) return;
        // In test mode B, C and D show the progress as -1, 0 and 1, without touching the account's
        // records.
        foreach (var (index, key) in ((Key[])[Key.B, Key.C, Key.D]).Index())
        {
            if (Object.World.Input.WentDown(key)) PlayerWinAnimAndChangeState(index - 1);
        }
    }

    private void OnAnimationReport(float ratio)
    {
        // Reports go on after the cheer, so isCheering lets just one of them restart the move. If
        // the move ended first, FinishCallBack has already cleared it.
        if (!isCheering || ratio < CheerEnd) return;
        EndCheer();
        MoveTo(lastPassedIndex);
    }

    private void EndCheer()
    {
        SetCheering(false);
        progressChar.Play("Idle");
    }

    private void SetCheering(bool isOn)
    {
        isCheering = isOn;
        // The speed belongs to the whole animator, so it must return to 1 or walking and idling
        // would run fast too.
        if (progressChar.charGO is { animator: { } animator }) animator.Speed = isOn ? winAnimSpeed : 1;
    }

    private static void Trigger(Animator animator, string name)
    {
        // A trigger for an inactive animator is dropped, not kept for later.
        if (animator.IsActiveAndEnabled) animator.SetTrigger(name);
    }

    private void MoveTo(int lastWon)
    {
        // Two moves at once would both set the bar's place.
        StopRoutine(move);
        lastPassedIndex = lastWon;
        // The won stop changes at once, the others when the move ends. Index -1 finds no stop
        // here.
        if (fights.ElementAtOrDefault(lastWon) is { } won) won.SetState(completed);
        move = StartRoutine(Moving(currentValue, ValueOf(NextStop)));
    }

    private IEnumerator Moving(float from, float to)
    {
        Walk(WalkingSpeed);
        Trigger(glowBarAnim, "Glow");
        for (var time = 0f; time < animationTime; time += Clock.FrameTime)
        {
            Place(float.Lerp(from, to, time / animationTime));
            yield return null;
        }
        // The loop ends before the share reaches 1, so this puts the bar exactly on the stop. With
        // an animationTime of 0 it is the only placement.
        Place(to);
        FinishCallBack();
    }

    private void Walk(float speed)
    {
        if (progressChar.charGO is { animator.IsActiveAndEnabled: true } hero) hero.SetDirectSpeed(speed);
    }

    /// <summary>The stop's distance from the bar's left end. Stops, bar and hero share their anchors.</summary>
    private float ValueOf(SingleItemInTutorProgress stop) => stop.Object.Rect.AnchoredPosition.X - Left;

    /// <summary>
    /// Subtracting half the width assumes that the bar's pivot is at its centre. A bar at X 0 with
    /// width 800 has its left end at -400, so a stop at X 100 has the value 500, and Place turns
    /// that back into X 100.
    /// </summary>
    private float Left => progressBar.Object.Rect.AnchoredPosition.X - (progressBar.Object.Rect.Width / 2);

    private void Place(float value)
    {
        progressBar.UpdateBar(currentValue = value, (int)progressBar.Object.Rect.Width, alsoUpdateText: false);
        foreach (var follower in (RectTransform[])[progressChar.Object.Rect, glowBarAnim.Object.Rect])
            follower.AnchoredPosition = follower.AnchoredPosition with { X = Left + value };
    }

    private void FinishCallBack()
    {
        Walk(0);
        SetCheering(false);
        Trigger(glowBarAnim, "Normal");
        // With the first of three fights won, the states are completed, prepareToFight and yetMet.
        foreach (var (index, fight) in fights.Index()) fight.SetState(index <= lastPassedIndex ? completed : fight == NextStop ? prepareToFight : yetMet);
        finalReward.SetState(FinalReward);
        var isDone = rewardButtonFlashCover.Active = NextStop == finalReward;
        buttonText.Content = Localizer.GetLocalization(Category, isDone ? "GetRewardText" : "BattleButtonText");
        buttonImage.Piece = isDone ? "button color=gold" : "button color=green";
        // Each fight's campaign must exist in the table, or this throws when the fight is next.
        nextFightText.Content =
            isDone ? Localizer.GetLocalization(Category, "AllWon") : CampaignExcelManager.Instance.GetDataByID(NextStop.selectedCampaignID)!.desc;
        interactButton.SetInteractableAndGrey(true);
        Trigger(collectRewardBtnAnimator, isDone ? "Pop" : "StopPop");
        if (isDone) progressChar.Play("Win");
    }
}
