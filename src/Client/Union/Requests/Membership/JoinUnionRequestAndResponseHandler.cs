/*
 * Applies to join a union. TrySend checks the player against the constraint table before sending,
 * and success stores what the answer holds. The panel switches to the new union only if there is
 * one.
 */
namespace ZarnGame.Client;

/// <summary>The answer is either the union, or that an application has been filed.</summary>
public sealed class JoinUnionRequestAndResponseHandler(
    int unionKey, string pendingMessage, bool isInvited, string inviterKey, Action<JoinUnionResponse>? callback = null)
    : UnionRequestHandler<JoinUnionResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => TrySend();

    /// <returns>False if the player can't join, and has been told why.</returns>
    public bool TrySend()
    {
        // A missing constraint row lets the player pass. A row they don't meet stops the request
        // and gives the reason for the toast.
        if (SystemConstraintExcelManager.Instance.GetDataByID(UnionGOPBase.ConstraintId) is { } row && !row.CheckIfPlayerQualified(Player, out var why, out _))
        {
            UnionTexts.Toast(why);
            return false;
        }
        return SendChecked(new JoinUnionRequest(unionKey, pendingMessage, isInvited, inviterKey), new JoinUnionGOP());
    }

    protected override void OnSuccess(JoinUnionResponse response)
    {
        // An answer without a union, as for a filed application, stores empty objects instead of
        // null, so hasUnionData can still be read in Show.
        Player.playerUnion = response.unionData ?? new();
        Player.unionMemberData = response.memberData ?? new();
        if (OverlapUIManager.HasInstance) UnionTexts.Toast(response.Result.getDisplayString());
        // Reports a direct join only. An application accepted later is reported by
        // UpdateUnionDataEventHandler.
        if (response.Result == GameOPResultCode.SuccessDirectJoinUnion) InstallTrackerManager.Instance.SendJoinUnionEvent();
    }

    protected override void Show(UnionPanel panel)
    {
        if (UnionPanel.unionData.hasUnionData) panel.ShowNewUnion();
    }
}
