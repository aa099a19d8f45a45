/*
 * Leaves the result code to an operation that gets only the skin model IDs and the sender's data.
 */
namespace ZarnGame.Server;

public sealed class UpdateNewDiceSkinHintHandler : RequestHandler<UpdateNewDiceSkinHintRequest, UpdateNewDiceSkinHintResponse>
{
    protected override GameOPResultCode Handle(UpdateNewDiceSkinHintRequest request, UpdateNewDiceSkinHintResponse response, Account sender) =>
        new UpdateNewDiceSkinHintGOP(request.skinModelIDs).execute(sender.Data);
}
