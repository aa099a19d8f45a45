/*
 * Runs the card hint operation on the sender's data; a missing ID list counts as empty.
 */
namespace ZarnGame.Server;

public sealed class UpdateCardsHintHandler : RequestHandler<UpdateCardsHintRequest, UpdateCardsHintResponse>
{
    protected override GameOPResultCode Handle(UpdateCardsHintRequest request, UpdateCardsHintResponse response, Account sender) =>
        new UpdateCardsHintGOP(request.cardIDList ?? []).execute(sender.Data);
}
