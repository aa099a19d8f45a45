/*
 * Shows a round as countdown, live show or closing view, chosen by the clock. SetData stores the
 * round, fills the machine and the chat, and either calls CheckPage at once or shuts the curtain,
 * which calls CheckPage when it is closed. CheckPage switches the view and joins the show at the
 * right phase. From there clip events and landing balls drive the show, while OnFrame watches for
 * its end, updates the countdowns and asks for numbers that are still missing.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The live draw: a countdown, the show with its two hosts, and then the drawn numbers. A curtain covers the changes between them.</summary>
[NeedsRect]
public partial class LotteryStreamSubPanel : Component
{
    [Part] public LotteryGachaSubPanel gachaSubPanel = null!;
    [Part] public Text Txt_PrepareCountDown = null!;
    [Part] public Animator Anim_Curtain = null!;
    [Part] public Animator Anim_Stream = null!;
    [Part] public AnimationClip AnimClip_Start = null!;
    [Part] public AnimationClip AnimClip_Draw = null!;
    [Part] public AnimationClip AnimClip_End = null!;
    [Part] private SceneObject prepareView = null!;
    [Part] private SceneObject closingView = null!;
    [Part] private Text nextRoundText = null!;
    [Part] private SingleLotteryBallObject closingBallTemplate = null!;
    [Part] private SceneObject collectButton = null!;
    [Part] private LotteryTicketList allTicketOB = null!;

    [NotCopied] private readonly List<SingleLotteryBallObject> allFakeWinBalls = [];
    [NotCopied] private LotteryMainDBEntity currentLottery = new();
    [NotCopied] private ELotteryState lotteryState;
    /// <summary>
    /// Set once the missing numbers have been asked for, so that OnFrame doesn't ask again on the
    /// next frame. SetData clears it.
    /// </summary>
    [NotCopied] private bool UpdateLotteryBlock;

    /// <summary>The key of the round whose result this visit has asked for.</summary>
    [NotCopied] private int askedRound;

    private float StartTalkTime => AnimClip_Start.Length;

    /// <summary>
    /// Phase ends are seconds since the start of the stream, with one draw clip for each number. If
    /// the clips last 10, 4 and 5 seconds and there are 3 numbers, the talk ends at 10, the draw at
    /// 22 and the show at 27.
    /// </summary>
    private float DrawBallTime => StartTalkTime + AnimClip_Draw.Length * currentLottery.drawNumberList.Count;

    private float EndTalkTime => DrawBallTime + AnimClip_End.Length;

    /// <summary>
    /// Negative until the stream starts.
    /// </summary>
    private double SecondsOnAir => (TimeControl.GetNowTime() - currentLottery.startStreamTime).TotalSeconds;

    private bool HasUncollectedTickets => LotteryTickets.OfRound(Player, currentLottery.key).Exists(static ticket => !ticket.hasCheckedToGetReward);

    public void SetData(LotteryMainDBEntity round, List<LotteryTicketDBEntity>? tickets)
    {
        // Tickets start out shown; the player's choice to hide them lasts from the countdown into the draw.
        allTicketOB.SetData(tickets, isShown: round.key == currentLottery.key ? allTicketOB.Object.Active : tickets is [_, ..]);
        // Stored only after the line above has compared it with the previous round, and before Say
        // and the phase times read it.
        currentLottery = round;
        UpdateLotteryBlock = false;
        isThereWinner = false;
        lotteryState = round.GetCurrentState(TimeControl.GetNowTime());
        gachaSubPanel.SetData(round);
        Say("Default");
        SetUpChat();
        // A show in progress is entered through the curtain: the countdown view stays up until the
        // curtain is shut and calls CheckPage.
        if (lotteryState == ELotteryState.Streaming && SecondsOnAir <= EndTalkTime)
        {
            ShowView(ELotteryState.Prepareing);
            Anim_Curtain.SetTrigger("FadeIn");
        }
        else CheckPage();
    }

    /// <summary>Takes the numbers, which the server keeps back until buying has ended.</summary>
    public void UpdateLotteryMain(LotteryMainDBEntity round)
    {
        // Setting the same numbers again would rebuild the balls and restart the show, so only a
        // change for this round passes.
        if (round.key != currentLottery.key || round.AllDrawNumber == currentLottery.AllDrawNumber) return;
        SetData(round, LotteryTickets.OfRound(Player, round.key));
    }

    /// <summary>Sets up the view of the page's state. The curtain calls it when it is shut.</summary>
    public void CheckPage()
    {
        // The round can still count as streaming after the clips have run their length; the page
        // then goes straight to the closing view.
        if (lotteryState == ELotteryState.Streaming && SecondsOnAir >= EndTalkTime) lotteryState = ELotteryState.Closing;
        ShowView(lotteryState);
        Anim_Curtain.SetTrigger(lotteryState == ELotteryState.Streaming ? "FadeOut" : "Close");
        if (lotteryState == ELotteryState.Streaming) JoinTheShow();
        if (lotteryState == ELotteryState.Closing) ShowNumbers();
    }

    /// <summary>A ball has reached its place, and more are to come.</summary>
    public void SA_DrawOneBallDown()
    {
        MarkTickets();
        gachaSubPanel.Anim_StartRollAllBall();
    }

    /// <summary>
    /// Reached when the last ball lands, or directly by a viewer who joins after the draw.
    /// </summary>
    public void SA_DrawAllBallDown()
    {
        MarkTickets();
        Anim_Stream.SetTrigger("EndTalk");
        AskForResult();
    }

    public void OnClick_CheckTicket() => allTicketOB.Toggle();

    public void OnClick_Collect() => new GetLotteryRequestAndResponseHandler(ELotteryOpMode.GetReward, currentLottery.key).Send();

    protected override void OnCreated()
    {
        Anim_Curtain.GetComponent<AnimCallBack>()!.showAnimCallback = CheckPage;
        var stage = Anim_Stream.GetComponent<AnimCallBackPrime>()!;
        stage.AnimCallback_Phase1 = SA_Talk_Phase1;
        stage.AnimCallback_Phase2 = SA_Talk_Phase2;
        stage.AnimCallback_Phase3 = SA_Talk_PhaseEnd_1;
        stage.AnimCallback_Phase4 = SA_Talk_PhaseEnd_2;
    }

    /// <summary>
    /// Lets the next visit ask for the result again.
    /// </summary>
    protected override void OnDisabled() => askedRound = 0;

    protected override void OnFrame()
    {
        if (currentLottery.lotteryID == "" || Player.playerDBEntity is null) return;
        if (lotteryState == ELotteryState.Streaming && SecondsOnAir > EndTalkTime)
        {
            // Changed at once, so that the curtain is triggered a single time and CheckPage finds
            // the new state when it shuts.
            lotteryState = ELotteryState.Closing;
            Anim_Curtain.SetTrigger("FadeIn");
        }
        if (lotteryState == ELotteryState.Prepareing) Txt_PrepareCountDown.Content = LotteryTexts.TimeUntil(currentLottery.startStreamTime);
        if (closingView.Active)
        {
            collectButton.Active = HasUncollectedTickets;
            nextRoundText.Object.Active = TimeControl.GetNowTime() < currentLottery.finishStreamTime;
            nextRoundText.Content = LotteryTexts.Of("NextRound", LotteryTexts.TimeUntil(currentLottery.finishStreamTime));
        }
        // Comes before the return below, so the chat's pause runs down whether or not the numbers
        // are known.
        UpdateChatCoolDown();
        if (currentLottery.AllDrawNumber != "" || UpdateLotteryBlock) return;
        // The answer becomes the player's current round, which the panel passes on to this page.
        UpdateLotteryBlock = true;
        new GetLotteryRequestAndResponseHandler(ELotteryOpMode.GetLotteryMain, currentLottery.key).Send();
    }

    private void ShowView(ELotteryState state)
    {
        // At most one view is active; a state other than these three hides them all.
        prepareView.Active = state == ELotteryState.Prepareing;
        Anim_Stream.Object.Active = state == ELotteryState.Streaming;
        closingView.Active = state == ELotteryState.Closing;
    }

    /// <summary>Enters the show at the phase that the time gives.</summary>
    private void JoinTheShow()
    {
        // With the talk ending at 10 seconds and the draw at 22, a viewer at 4 gets the talk, one
        // at 15 gets a roll and one at 24 finds the balls in place.
        if (SecondsOnAir < StartTalkTime) Anim_Stream.SetTrigger("StartTalk");
        else if (SecondsOnAir < DrawBallTime) gachaSubPanel.Anim_StartRollAllBall();
        else
        {
            // ForceCreateBall places the balls before the given one, hence the plus one: for 3
            // numbers it gets 4.
            gachaSubPanel.ForceCreateBall(currentLottery.drawNumberList.Count + 1);
            SA_DrawAllBallDown();
        }
    }

    private void ShowNumbers()
    {
        var numbers = currentLottery.drawNumberList;
        // Uses ShowNumber because the ball's SetData would hide it.
        allFakeWinBalls.Fill(closingBallTemplate, numbers, static (ball, number) => ball.ShowNumber(number));
        allTicketOB.Mark(numbers);
        // A viewer who came late hasn't seen the last ball arrive.
        if (HasUncollectedTickets && SecondsOnAir >= 0) AskForResult();
    }

    /// <summary>
    /// Marks only what has been released: after 2 of 5 balls, the first two numbers. The count
    /// can't exceed the list, since SetData builds the rows from the same round.
    /// </summary>
    private void MarkTickets() => allTicketOB.Mark(currentLottery.drawNumberList[..gachaSubPanel.drawIndex]);

    private void AskForResult()
    {
        // The last ball and the closing view both lead here, so the round's key limits it to one
        // request in a visit.
        if (askedRound == currentLottery.key) return;
        askedRound = currentLottery.key;
        new GetLotteryRequestAndResponseHandler(ELotteryOpMode.GetRewardInfo, currentLottery.key, AnnounceResult).Send();
    }
}
