/*
 * Applies the sent skin model IDs for one character to the sender's data through an operation
 * whose result code is returned.
 */
namespace ZarnGame.Server;

public sealed class UpdateNewCharSkinHintHandler : RequestHandler<UpdateNewCharSkinHintRequest, UpdateNewCharSkinHintResponse>
{
    protected override GameOPResultCode Handle(UpdateNewCharSkinHintRequest request, UpdateNewCharSkinHintResponse response, Account sender) =>
        new UpdateNewCharSkinHintGOP(request.charId, request.skinModelIDs).execute(sender.Data);
}
