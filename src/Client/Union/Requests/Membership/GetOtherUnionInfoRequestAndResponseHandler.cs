namespace ZarnGame.Client;

/// <param name="isForceOpen">Opens the info popup of the first union in the answer.</param>
/// <param name="inviterKey">The member who has invited the player to it, for the popup.</param>
public sealed class GetOtherUnionInfoRequestAndResponseHandler(
    List<int> unionKey, bool isForceOpen, Action<GetOtherUnionInfoResponse>? callback = null, string? inviterKey = null)
    : TemplateRequestAndResponseHandler<GetOtherUnionInfoResponse>(callback)
{
    public override bool BlocksInput => isForceOpen;

    public override void Send() => Send(new GetOtherUnionInfoRequest(unionKey));

    protected override void OnSuccess(GetOtherUnionInfoResponse response)
    {
        if (!isForceOpen || ConnectionController.IsInBattle) return;
        if (response.OtherUnionData?.Values.FirstOrDefault() is { } union) UnionInfoPopup.Open(union, inviterKey);
        else Screens.ShowErrorMessage(GameOPResultCode.NoSuchUnionError);
    }
}
