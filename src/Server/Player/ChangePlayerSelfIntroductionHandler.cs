/*
 * Stores the sender's self-introduction through its operation unless it is too long. A null text
 * has no length to compare, so it goes on to the operation.
 */
namespace ZarnGame.Server;

public sealed class ChangePlayerSelfIntroductionHandler : RequestHandler<ChangePlayerSelfIntroductionRequest, ChangePlayerSelfIntroductionResponse>
{
    protected override GameOPResultCode Handle(
        ChangePlayerSelfIntroductionRequest request, ChangePlayerSelfIntroductionResponse response, Account sender) =>
        request.selfInroductionToChange?.Length > GameDefinitions.Instance.MAX_SELF_INTRDUCTION_LETTERS
            ? GameOPResultCode.SelfIntroductionNotValidError
            : new ChangePlayerSelfIntroductionGOP(request.selfInroductionToChange).execute(sender.Data);
}
