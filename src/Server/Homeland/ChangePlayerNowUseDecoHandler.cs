/*
 * Runs ChangePlayerNowUseDecoGOP with the requested edit on the sender's own data and answers with
 * its result.
 */
namespace ZarnGame.Server;

public sealed class ChangePlayerNowUseDecoHandler : RequestHandler<ChangePlayerNowUseDecoRequest, ChangePlayerNowUseDecoResponse>
{
    protected override GameOPResultCode Handle(ChangePlayerNowUseDecoRequest request, ChangePlayerNowUseDecoResponse response, Account sender) =>
        new ChangePlayerNowUseDecoGOP(request.editData).execute(sender.Data);
}
