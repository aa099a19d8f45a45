namespace ZarnGame.Client;

/// <summary>Joins or leaves the chat of the live draw, or writes a line. The line comes back as an event, like everybody else's.</summary>
public sealed class ChatInLotteryRequestAndResponseHandler(ELotteryChatOpMode mode, string text = "", Action<ChatInLotteryResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ChatInLotteryResponse>(callback)
{
    public override void Send() => Send(new ChatInLotteryRequest(mode, text));
}
