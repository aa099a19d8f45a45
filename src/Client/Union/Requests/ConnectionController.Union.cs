/*
 * Gives callers one method for each request, which builds a new handler from the arguments and
 * sends it at once. The methods return nothing, so a caller learns the outcome through the
 * callback, where there is one, or from the data that the handler changes.
 */
namespace ZarnGame.Client;

/// <summary>Shortcuts for the union's requests.</summary>
public partial class ConnectionController
{
    public void SendCreateUnionRequest(UnionDBEntity dbEntity) => new CreateUnionRequestAndResponseHandler(dbEntity).Send();

    /// <summary>
    /// Drops the result of the handler's TrySend. A caller that must know whether the player was
    /// turned away has to use the handler directly.
    /// </summary>
    public void SendJoinUnionRequest(int unionKey, string pendingMessage, bool isInvited, string inviterKey, Action<JoinUnionResponse>? callback = null) =>
        new JoinUnionRequestAndResponseHandler(unionKey, pendingMessage, isInvited, inviterKey, callback).Send();

    public void SendLeaveUnionRequest(string playerKey, Action<LeaveUnionResponse>? callback = null) =>
        new LeaveUnionRequestAndResponseHandler(playerKey, callback).Send();

    public void SendChangeTitleRequest(string targetPlayerKey, UnionTitle targetTitle) =>
        new ChangeTitleRequestAndResponseHandler(targetPlayerKey, targetTitle).Send();

    public void SendKickMemberRequest(string targetPlayerKey) => new KickMemberRequestAndResponseHandler(targetPlayerKey).Send();

    /// <summary>
    /// The callback is required because the handler itself does nothing with the unions found.
    /// </summary>
    public void SendSearchUnionRequest(string targetText, SearchUnionConstraintData constraintData, Action<SearchUnionResponse> callback) =>
        new SearchUnionRequestAndResponseHandler(targetText, constraintData, callback).Send();

    /// <summary>
    /// With isEditName the settings popup stays open and shows the new name after a success;
    /// without it the popup closes.
    /// </summary>
    public void SendEditUnionSettingRequest(UnionDBEntity dbEntity, bool isEditName) =>
        new EditUnionSettingRequestAndResponseHandler(dbEntity, isEditName).Send();

    /// <summary>
    /// Several unions can be asked for, but isForceOpen shows just the first in the answer, and
    /// none during a battle. The inviter's key matters only for that popup.
    /// </summary>
    public void SendGetOtherUnionData(
        List<int> unionKey, bool isForceOpen, Action<GetOtherUnionInfoResponse>? callback = null, string? inviterKey = null) =>
        new GetOtherUnionInfoRequestAndResponseHandler(unionKey, isForceOpen, callback, inviterKey).Send();

    /// <summary>
    /// The log key goes to the server with the request; the local check gets just the player's key
    /// and the decision.
    /// </summary>
    public void SendDetermineUnionMemberRequest(string playerKey, int logKey, bool accept) =>
        new DeterminePendingUnionMemberRequestAndResponseHandler(playerKey, logKey, accept).Send();

    public void SendAddUnionLogRequest(UnionLogData content, Action<AddUnionLogResponse>? callback = null) =>
        new AddUnionLogRequestAndResponseHandler(content, callback).Send();

    /// <summary>
    /// Without a callback the fetched logs are lost, as the handler doesn't store them.
    /// </summary>
    public void SendGetUnionLogRequest(Action<GetUnionLogResponse>? callback = null) => new GetUnionLogRequestAndResponseHandler(callback).Send();

    public void SendReadUnionMsgRequest() => new ReadUnionMsgRequestAndResponseHandler().Send();

    /// <summary>
    /// The methods ending in New use the UnionCard messages. SendAskCardRequest,
    /// SendDonateCardRequest and SendResetCardRequestCooldownRequest further down send the messages
    /// of the earlier scheme, with different handlers and operations, so the two sets aren't
    /// interchangeable.
    /// </summary>
    public void SendUnionAskCardRequestNew(int cardId) => new UnionCard_AskCardRequestAndResponseHandler(cardId).Send();

    public void SendUnionDonateCardRequestNew(int recordId, Action<UnionCard_DonateCardResponse>? callback = null) =>
        new UnionCard_DonateCardRequestAndResponseHandler(recordId, callback).Send();

    public void SendUnionReceiveRewardRequestNew(int recordId, Action<UnionCard_ReceiveCardResponse>? callback = null) =>
        new UnionCard_ReceiveCardRequestAndResponseHandler(recordId, callback).Send();

    public void SendUnionResetCoolDownRequestNew(Action<UnionCard_ResetCooldownResponse>? callback = null) =>
        new UnionCard_ResetCooldownRequestAndResponseHandler(callback).Send();

    public void SendReadUnionCardMsgRequest() => new ReadUnionCardMsgRequestAndResponseHandler().Send();

    public void SendAskCardRequest(int cardId) => new AskForCardRequestAndResponseHandler(cardId).Send();

    public void SendDonateCardRequest(int recordKey, Action<DonateCardResponse>? callback = null) =>
        new DonateCardRequestAndResponseHandler(recordKey, callback).Send();

    public void SendResetCardRequestCooldownRequest() => new ResetCardRequestCooldownRequestAndResponseHandler().Send();
}
