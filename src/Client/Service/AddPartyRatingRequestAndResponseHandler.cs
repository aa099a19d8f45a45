namespace ZarnGame.Client;

/// <summary>For testers: raises the party rating.</summary>
public sealed class AddPartyRatingRequestAndResponseHandler() : TemplateRequestAndResponseHandler<CustomLogResponse>(null)
{
    public override void Send() => Send(new CustomLogRequest(AddPartyRatingGOP.Topic, AddPartyRatingGOP.Command, ""), new AddPartyRatingGOP());

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);
}
