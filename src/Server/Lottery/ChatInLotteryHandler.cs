/*
 * Lets players enter and leave the lottery's audience and say lines in it. Joining and leaving
 * only change LotteryAudience, while a line goes through the checks in Say and is then sent to the
 * whole audience. The times of the last lines and the line counter live in this handler's memory
 * and are not stored with the round.
 */
namespace ZarnGame.Server;

public sealed class ChatInLotteryHandler : RequestHandler<ChatInLotteryRequest, ChatInLotteryResponse>
{
    private const int LongestLine = 60;

    /// <summary>The client counts its cooldown from sending, so two lines can arrive a little closer than that.</summary>
    private const float ToleranceSeconds = 0.5f;

    /// <summary>
    /// By player key, in server uptime, so a change of the wall clock doesn't affect the cooldown.
    /// </summary>
    private readonly Dictionary<string, TimeSpan> lastLineAt = [];
    private int lastLineKey;

    protected override GameOPResultCode Handle(ChatInLotteryRequest request, ChatInLotteryResponse response, Account sender)
    {
        response.opMode = request.opMode;
        switch (request.opMode)
        {
            case ELotteryChatOpMode.Join:
                Get<LotteryAudience>().Join(sender.Key);
                return GameOPResultCode.Success;
            case ELotteryChatOpMode.Leave:
                Get<LotteryAudience>().Leave(sender.Key);
                return GameOPResultCode.Success;
            case ELotteryChatOpMode.Chat:
                return Say(request.strParam, sender);
            default:
                return GameOPResultCode.Lottery_CantFindData;
        }
    }

    private GameOPResultCode Say(string? text, Account sender)
    {
        if (!TypedText.IsVisible(text) || text.Length > LongestLine || text.Any(char.IsControl)) return GameOPResultCode.Lottery_CantFindData;
        if (Get<LotteryRoundTable>().Current() is not { Main: var round }) return GameOPResultCode.Lottery_HasNoCurrentLottery;
        if (lastLineAt.TryGetValue(sender.Key, out var last)
            && (Server.Uptime - last).TotalSeconds < GameDefinitions.Instance.LOTTERY_CHAT_COOLDOWN - ToleranceSeconds)
            return GameOPResultCode.Lottery_NotTheTime;

        // Written only once the checks are passed, so a refused line doesn't prolong the wait.
        lastLineAt[sender.Key] = Server.Uptime;
        var masked = BanWordExcelManager.Instance.HarmonyString(text);
        var line = new LotteryChatDBEntity(round.key, sender.Key, masked, sender.Player.AccountName, sender.Player.PortraitID)
        {
            key = ++lastLineKey,
            // Not before the last ball, or the colour of a name would give the result away.
            isWinner = Now >= round.ClientFinishStreamTime
                && LotteryTickets.OfRound(sender.Data, round.key).Exists(ticket => LotteryNumbers.Match(ticket.AllDrawNumber, round.AllDrawNumber)),
        };
        // A reconnect has dropped the sender from the audience.
        Get<LotteryAudience>().Join(sender.Key);
        // Sent after the join above, so the sender gets their own line back too.
        Get<LotteryAudience>().Send(new UpdateLotteryChatEvent(GameOPResultCode.Success, [line]));
        return GameOPResultCode.Success;
    }
}
