/*
 * Raises a card by the requested number of levels through LevelUpCardGOP, whose result is the
 * answer.
 */
namespace ZarnGame.Server;

public sealed class LevelUpCardHandler : RequestHandler<LevelUpCardRequest, LevelUpCardResponse>
{
    protected override GameOPResultCode Handle(LevelUpCardRequest request, LevelUpCardResponse response, Account sender) =>
        new LevelUpCardGOP(request.cardID, request.levelOffset).execute(sender.Data);
}
