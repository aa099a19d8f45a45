/*
 * Shows how a round ended for the player and sends the request that collects its payout. Open
 * fills the popup before showing it, and SetData expects tickets that are already judged.
 * Collecting uses the round that SetData stored last; its callback closes the popup and asks for
 * the next waiting round.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Tells whether the player's tickets of a round won, and collects the payout.</summary>
public class LotteryRewardPopup : UIPopupBase
{
    [Part] public SceneObject winArea = null!;
    [Part] public SceneObject loseArea = null!;
    [Part] public Text txt_Amount_win = null!;
    [Part] public Text txt_Amount_lose = null!;
    [Part] private LotteryTicketTemplate drawnNumbers = null!;
    [Part] private LotteryTicketList ticketList = null!;

    [NotCopied] private LotteryMainDBEntity currentLottery = new();

    public override bool AutoHideByBlackBackground => false;

    public static void Open(LotteryMainDBEntity round, List<LotteryTicketDBEntity>? tickets)
    {
        var screens = Screens;
        var popup = screens.GetPopup<LotteryRewardPopup>();
        popup.SetData(round, tickets);
        // A popup that is already open has just been refilled, so it is not opened again and plays
        // no sound.
        if (popup.IsOpen) return;
        screens.PopupDirectly<LotteryRewardPopup>();
        AudioManager.Instance.PlaySound(popup.winArea.Active ? "RevealLegendary" : "Coin");
    }

    public void SetData(LotteryMainDBEntity round, List<LotteryTicketDBEntity>? tickets)
    {
        currentLottery = round;
        tickets ??= [];
        // A single winning ticket makes the whole round a win.
        var isWin = tickets.Exists(static ticket => ticket.isWin);
        winArea.Active = isWin;
        loseArea.Active = !isWin;
        // The payout is worked out for a lost round too, and its quantities are summed: rewards of
        // 20 and 5 show as 25.
        var payout = MissionRewardFunction.GenerateRewardsByLottery(Player, tickets, round.GetExcel());
        (isWin ? txt_Amount_win : txt_Amount_lose).Content =
            LotteryTexts.Of(isWin ? "WinAmountDesc" : "LoseAmountDesc", payout.rewards.Sum(static reward => reward.quantity));
        drawnNumbers.SetNumbers(round.drawNumberList);
        drawnNumbers.Mark(round.drawNumberList);
        ticketList.SetData(tickets, isShown: true);
        ticketList.Mark(round.drawNumberList);
    }

    /// <summary>
    /// An answer without tickets ends the chain. Nothing was paid out then, so asking again could
    /// bring back the same round.
    /// </summary>
    public void OnClick_Collect() => new GetLotteryRequestAndResponseHandler(ELotteryOpMode.GetReward, currentLottery.key, static response =>
    {
        Screens.ClosePopupDirectly<LotteryRewardPopup>();
        if (response.reward is [_, ..]) GetLotteryRequestAndResponseHandler.ShowUncollectedResult();
    }).Send();

    /// <summary>Closing it without collecting would only bring it back in the lobby.</summary>
    public override void OnPress_SmartphonePrev() => OnClick_Collect();
}
