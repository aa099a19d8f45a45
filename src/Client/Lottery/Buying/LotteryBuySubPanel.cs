/*
 * Keeps the picked numbers in rememberSelectNum and redraws balls, price and buy button from them
 * in ShowSelection. SetData comes first: it stores the round, looks up its settings and fills the
 * balls. A click on a ball arrives in SelectNumber, which checks the limits. AskToBuy sends an
 * order once the player confirms, and OnBought starts a new ticket and shows those bought. Without
 * usable settings excel is null, and picking and buying do nothing.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The page on which the player picks numbers and buys tickets.</summary>
[NeedsRect]
public class LotteryBuySubPanel : Component
{
    [Part] public Text txt_cost = null!;
    [Part] public Text txt_poolAmount = null!;
    [Part] public Text txt_CountDown = null!;
    [Part] public Text txt_CountRemain = null!;
    [Part] public Text txt_SelectTitle = null!;
    [Part] public ButtonAnimationComponent btn_buy = null!;
    [Part] private LotteryNumberTemplate numberTemplate = null!;
    [Part] private LotteryTicketList allTicketOB = null!;
    [Part] private SceneObject makerButton = null!;

    [NotCopied] private readonly List<LotteryNumberTemplate> allNumberItems = [];
    /// <summary>
    /// In the order of picking, each number once and no more than the round draws. The balls' own
    /// selected state is a copy that ShowSelection rewrites.
    /// </summary>
    [NotCopied] private readonly List<int> rememberSelectNum = [];
    [NotCopied] private LotteryMainDBEntity currentLottery = new();
    [NotCopied] private LotteryActivityExcelEntity? excel;

    /// <summary>
    /// False while excel is null, because a count never equals null; the buy button then stays
    /// disabled.
    /// </summary>
    private bool IsSelectionFull => rememberSelectNum.Count == excel?.DrawNumberCount;

    public void SetData(LotteryMainDBEntity round, List<LotteryTicketDBEntity>? tickets)
    {
        UpdateLotteryMain(round);
        // The pattern needs at least one ticket, so null and an empty list both keep the list
        // hidden.
        allTicketOB.SetData(tickets, isShown: tickets is [_, ..]);
        makerButton.Active = Player.playerDBEntity!.IsMakerData;
        excel = round.GetExcel();
        // Needs exactly two bounds, both included: 1 and 36 make 36 balls. Anything else clears
        // excel, which switches the page's actions off.
        if (excel is { NumberArea: [var lowest, var highest] })
        {
            allNumberItems.Fill(numberTemplate, [.. Enumerable.Range(lowest, highest - lowest + 1)], (item, number) => item.SetData(this, number));
            txt_SelectTitle.Content = LotteryTexts.Of("SelectNumber", excel.DrawNumberCount);
        }
        else excel = null;
        // Picks from an earlier round may lie outside the new range, so they are dropped.
        StartNewTicket();
    }

    /// <summary>
    /// Can be called alone to refresh the round and its pool without losing the picks.
    /// </summary>
    public void UpdateLotteryMain(LotteryMainDBEntity round)
    {
        currentLottery = round;
        txt_poolAmount.Content = round.TotalPoolAmount.ToString("N0");
    }

    public void SelectNumber(int number, bool isChosen)
    {
        if (excel is null) return;
        // Removal comes before the limits, so a pick can be taken back even when the ticket is
        // full or the day's tickets are used up.
        if (!isChosen) rememberSelectNum.Remove(number);
        else if (LotteryTickets.LeftForDraw(Player, excel) <= 0)
            LotteryTexts.Toast("DailyLimit", excel.DailyBuyCount, LotteryTexts.TimeUntil(currentLottery.finishStreamTime));
        else if (IsSelectionFull) LotteryTexts.Toast("NumberLimit");
        else if (!rememberSelectNum.Contains(number)) rememberSelectNum.Add(number);
        ShowSelection();
    }

    public void OnClick_AutoSelect()
    {
        if (excel is null) return;
        rememberSelectNum.Clear();
        // Each number goes through SelectNumber, so the daily limit holds here too.
        foreach (var number in LotteryMainDBEntity.GetNonDuplicateNum(excel.NumberArea[0], excel.NumberArea[1], excel.DrawNumberCount))
            SelectNumber(number, isChosen: true);
    }

    /// <summary>
    /// Hands over a copy, so that later picks do not change an order that waits for confirmation.
    /// </summary>
    public void OnClick_Buy() => AskToBuy([.. rememberSelectNum]);

    /// <summary>Buys a ticket without numbers, for which the server picks them.</summary>
    public void OnClick_BuyAll() => AskToBuy([]);

    public void OnClick_CheckTicket() => allTicketOB.Toggle();

    public void OnClick_Info()
    {
        if (excel is null) return;
        var popup = Screens.GetPopup<InformationDetailPopup>();
        // Set before the popup opens, while its content follows after.
        popup.SetShrinkPivot(new Vector2(0.05f, 0.9f));
        Screens.PopupDirectly<InformationDetailPopup>();
        popup.InitWithComtent(
            null, LotteryTexts.Of("InfoTitle"), LotteryTexts.Of("InfoContent", excel.DrawNumberCount, excel.ConsolationPrize, excel.loopingTime.TotalMinutes));
    }

    public void OnClick_History()
    {
        // The history is that of the round before, so round 5 asks for 4, and round 1 has none to
        // ask for.
        if (currentLottery.key <= 1)
        {
            LotteryTexts.Toast("NoHistory");
            return;
        }
        new GetLotteryRequestAndResponseHandler(ELotteryOpMode.GetHistory, currentLottery.key - 1, static response =>
        {
            if (response.Result.IsGeneralSuccsess() && Screens.PopupDirectly<LotteryHistoryPopup>() is { } popup)
                popup.SetData(response.lotteryMain ?? [], response.winnerCount ?? []);
        }) { BlocksInput = true }.Send();
    }

    /// <summary>
    /// SetData shows its button only to players with IsMakerData. The pattern ignores a missing or
    /// empty answer.
    /// </summary>
    public void OnClick_Maker() => new GetLotteryRequestAndResponseHandler(ELotteryOpMode.GetLotteryMainCheat, currentLottery.key, static response =>
    {
        if (response.lotteryMain is [var round, ..]) Screens.ShowLifeTimeMessage(round.AllDrawNumber);
    }).Send();

    protected override void OnFrame()
    {
        // In other states the last text stays as it is.
        if (currentLottery.GetCurrentState(TimeControl.GetNowTime()) == ELotteryState.Opening)
            txt_CountDown.Content = LotteryTexts.Of("CountDown", LotteryTexts.TimeUntil(currentLottery.finishBuyingTime));
    }

    private void AskToBuy(List<int> numbers)
    {
        if (excel is null) return;
        // Round and numbers are fixed when the question is asked. An empty list leaves the picking
        // to the server.
        var order = new Lottery_Opera { editMode = ELotteryOpMode.Buy, lotteryIndex = currentLottery.key, BuyNumber = numbers };
        Screens.Ask(LotteryTexts.Of("BuyConfirm", excel.TicketPrice), new GetLotteryRequestAndResponseHandler(order, OnBought).Send);
    }

    private void OnBought(GetLotteryTicketResponse response)
    {
        // The answer may come after the page is gone.
        if (this == null) return;
        if (response.Result.IsGeneralSuccsess()) AudioManager.Instance.PlaySound("CardDraw");
        // Runs after a failure too: the picks are cleared and the remaining count is read again,
        // while the sound is kept for success.
        StartNewTicket();
        // The tickets come from the player's data, not from this response.
        allTicketOB.SetData(Player.currentLotteryTickets, isShown: true);
    }

    private void StartNewTicket()
    {
        rememberSelectNum.Clear();
        ShowSelection();
        if (excel is not null) txt_CountRemain.Content = LotteryTexts.Of("DailyRemain", LotteryTickets.LeftForDraw(Player, excel));
    }

    private void ShowSelection()
    {
        foreach (var item in allNumberItems) item.SetSelected(rememberSelectNum.Contains(item.number));
        txt_cost.Content = $"{excel?.TicketPrice}";
        btn_buy.SetInteractableAndGrey(IsSelectionFull);
    }
}
