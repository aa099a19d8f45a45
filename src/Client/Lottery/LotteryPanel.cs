/*
 * Chooses between the buying page and the live draw, and passes the round, tickets and chat on to
 * them. Opening the panel joins the chat's audience and begins the current round. From then on
 * OnFrame compares the player's round and the clock with what is on show, and ChangePage switches
 * pages and refills the new one. Hiding the panel drops the round, which stops these checks.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The lottery: the buying page while tickets are sold, and the live draw at all other times.</summary>
public class LotteryPanel : UIPanelBase
{
    [Part] public LotteryBuySubPanel buySubPanel = null!;
    [Part] public LotteryStreamSubPanel streamSubPanel = null!;
    /// <summary>
    /// While false, OnFrame follows neither the clock nor the player's data.
    /// </summary>
    public bool needToCheckTime = true;

    [NotCopied] private LotteryMainDBEntity? lotteryActivity;
    [NotCopied] private ELotteryState lotteryState;
    /// <summary>
    /// The player object that the audience was last joined with; a different one means joining
    /// again.
    /// </summary>
    [NotCopied] private PlayerData? joinedAs;

    /// <summary>The panel while it is open.</summary>
    public static LotteryPanel? Shown => OverlapUIManager.HasInstance && Screens.currentPanel is LotteryPanel { IsOpen: true } panel ? panel : null;

    private static List<LotteryTicketDBEntity>? playerSelectNumber => Player.currentLotteryTickets;

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        Init();
    }

    /// <summary>
    /// Without a current round no page is set up and the stored round stays as it was.
    /// </summary>
    public void Init()
    {
        JoinAudience();
        if (Player.currentLottery is { } round) Begin(round);
    }

    public void GetNewChat(List<LotteryChatDBEntity> lines)
    {
        // Lines that come while the draw page is inactive are dropped.
        if (streamSubPanel.IsActiveAndEnabled) streamSubPanel.GetNewChat(lines);
    }

    /// <summary>Takes the round's new pool or its numbers, or moves on to the next round.</summary>
    public void UpdateLotteryMain(LotteryMainDBEntity round)
    {
        if (lotteryActivity is null) return;
        if (round.key != lotteryActivity.key)
        {
            Begin(round);
            return;
        }
        // The same round goes to the page for the remembered state; a change of state is left to
        // OnFrame.
        lotteryActivity = round;
        if (lotteryState == ELotteryState.Opening) buySubPanel.UpdateLotteryMain(round);
        else streamSubPanel.UpdateLotteryMain(round);
    }

    public void UpdateTickets() => buySubPanel.SetData(Player.currentLottery!, playerSelectNumber);

    public void OnClick_Close() => Screens.ShowPanel<MainPanel>();

    public override void OnPress_SmartphonePrev() => OnClick_Close();

    public override void OnHide()
    {
        base.OnHide();
        lotteryActivity = null;
        // After a logout there is no player to leave the chat for or to show balances of.
        if (Player.playerDBEntity is null) return;
        new ChatInLotteryRequestAndResponseHandler(ELotteryChatOpMode.Leave).Send();
        // Brings back the three balances, since the buying page shows one and the draw page hides
        // the bar.
        Screens.GetPanel<NewPlayerDataBarPanel>(EUIPanelType.Bar).ShowBar([FinalRewardType.Diamond, FinalRewardType.Money, FinalRewardType.Soul]);
    }

    protected override void OnFrame()
    {
        if (!IsOpen || !needToCheckTime || lotteryActivity is null || Player.playerDBEntity is null) return;
        // A reconnect replaces the player's data: the server has forgotten this viewer, and the round has come without an event.
        if (joinedAs != Player) JoinAudience();
        // UpdateLotteryMain stores the round it gets, so a change is handled once.
        if (Player.currentLottery is { } known && known != lotteryActivity) UpdateLotteryMain(known);
        // Any change of state comes through here, so the draw page gets SetData again when the
        // countdown turns into the show.
        if (lotteryActivity.GetCurrentState(TimeControl.GetNowTime()) != lotteryState) ChangePage(lotteryActivity);
    }

    private void JoinAudience()
    {
        joinedAs = Player;
        new ChatInLotteryRequestAndResponseHandler(ELotteryChatOpMode.Join).Send();
    }

    private void Begin(LotteryMainDBEntity round)
    {
        ChangePage(lotteryActivity = round);
        // Relies on the order of the enum: a missed result is shown only before the stream, so it
        // doesn't cover a running draw. ChangePage has to set the state first.
        if (lotteryState < ELotteryState.Streaming) GetLotteryRequestAndResponseHandler.ShowUncollectedResult();
    }

    private void ChangePage(LotteryMainDBEntity round)
    {
        lotteryState = round.GetCurrentState(TimeControl.GetNowTime());
        var isSelling = lotteryState == ELotteryState.Opening;
        buySubPanel.Object.Active = isSelling;
        streamSubPanel.Object.Active = !isSelling;
        if (isSelling)
        {
            Screens.ShowBar<NewPlayerDataBarPanel>().ShowBar([FinalRewardType.Diamond]);
            ConnectionController.Instance.UpdatePlayerStat();
            buySubPanel.SetData(round, playerSelectNumber);
        }
        else
        {
            Screens.HideBar<NewPlayerDataBarPanel>();
            streamSubPanel.SetData(round, playerSelectNumber);
        }
    }
}
