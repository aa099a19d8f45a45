namespace ZarnGame.Server;

/// <summary>The testers' request with three free texts. The only command that it knows raises the party rating.</summary>
public sealed class CustomLogHandler : RequestHandler<CustomLogRequest, CustomLogResponse>
{
    protected override GameOPResultCode Handle(CustomLogRequest request, CustomLogResponse response, Account sender) =>
        request is { param1: AddPartyRatingGOP.Topic, param2: AddPartyRatingGOP.Command }
            ? new AddPartyRatingGOP().execute(sender.Data)
            : GameOPResultCode.ThisFunctionIsNotExist;
}
