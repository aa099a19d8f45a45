/*
 * Shows one application to the union and sends the decision on it. Init stores the log entry,
 * which both button handlers need for the applicant's key and the log's key.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>An application in the chat, with buttons for those who may decide on it.</summary>
[NeedsRect]
public class UnionPendingLogPrefab : Component
{
    [Part] public Text pendingNameText = null!;
    [Part] public Text pendingMessage = null!;
    [Part] public SceneObject buttons = null!;
    [Part] public ButtonAnimationComponent acceptButton = null!;

    [NotCopied] private UnionPendingLogData logData = null!;

    public void Init(UnionPendingLogData log)
    {
        logData = log;
        pendingNameText.Content = UnionTexts.Of("UIUnionChat", "WantsToJoin", log.SenderName);
        pendingMessage.Content = log.TextFor(log.PendingMessage);
        // A full union can still turn an applicant down.
        buttons.Active = MayDecide(isAccepted: false);
        // Accepting is checked separately from rejecting: if only rejecting is allowed, both
        // buttons are visible and this one looks disabled.
        acceptButton.SetInteractable(interactable: true, showInteractable: MayDecide(isAccepted: true));
    }

    public void AcceptRequest() => ConnectionController.Instance.SendDetermineUnionMemberRequest(logData.SenderKey, logData.LogKey, accept: true);

    public void RejectRequest() => ConnectionController.Instance.SendDetermineUnionMemberRequest(logData.SenderKey, logData.LogKey, accept: false);

    /// <summary>
    /// Asks the rule for the local player without sending a request. Init alone calls it, so the
    /// buttons keep their state until the next Init.
    /// </summary>
    private bool MayDecide(bool isAccepted) =>
        new DeterminePendingMemberGOP(logData.SenderKey, isAccepted).check(Player).IsGeneralSuccsess();
}
