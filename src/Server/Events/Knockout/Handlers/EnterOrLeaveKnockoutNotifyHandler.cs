/*
 * Adds the sender to the knockout audience or removes them, which decides whether they hear of
 * matches other than their own; repeating either request changes nothing.
 */
namespace ZarnGame.Server;

public sealed class EnterOrLeaveKnockoutNotifyHandler : RequestHandler<EnterOrLeaveKnockoutNotifyRequest, EnterOrLeaveKnockoutNotifyResponse>
{
    protected override GameOPResultCode Handle(EnterOrLeaveKnockoutNotifyRequest request, EnterOrLeaveKnockoutNotifyResponse response, Account sender)
    {
        if (request.isEnter) Get<KnockoutAudience>().Join(sender.Key);
        else Get<KnockoutAudience>().Leave(sender.Key);
        return GameOPResultCode.Success;
    }
}
