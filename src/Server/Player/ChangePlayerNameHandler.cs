namespace ZarnGame;

public sealed class ChangePlayerNameHandler : RequestHandler<ChangePlayerNameRequest, ChangePlayerNameResponse>
{
    protected override GameOPResultCode Handle(ChangePlayerNameRequest request, ChangePlayerNameResponse response, Account sender) =>
        request.nameToChange is { } name && (name.Length > GameDefinitions.Instance.MAX_NAME_LENGTH || name.Any(char.IsControl))
            ? GameOPResultCode.NameNotValidError
            : new PlayerChangeNameGOP(request.nameToChange).execute(sender.Data);
}
