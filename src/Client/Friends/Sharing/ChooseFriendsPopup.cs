/*
 * Runs the shared part of a popup that picks receivers: a subclass supplies the candidates, the
 * row type and the sending, and this class keeps the ticks, the search and the share button.
 * Refresh rebuilds the rows from Candidates on show, on a search edit and when the friends change.
 * OnClick_Share hands the ticked keys to Share, and the subclass must bring the answer to Finish,
 * which closes the popup or lets the player try again.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Sends something, with a few words, to players who are ticked in a searchable list. Ticks survive a search.</summary>
public abstract class ChooseFriendsPopup : SocialPopupBase
{
    [Part] protected InputField messageInputField = null!;
    [Part] protected Image itemImage = null!;
    [Part] protected Text itemText = null!;
    [Part] protected ButtonAnimationComponent shareButton = null!;
    [Part] private SingleFriendPrefabNew friendPre = null!;
    [Part] private InputField searchFriendInputField = null!;
    [Part] private SceneObject emptyPart = null!;

    [NotCopied] public readonly List<SingleFriendPrefabNew> friendPrefabList = [];
    [NotCopied] protected readonly List<string> selectedKeys = [];
    [NotCopied] private readonly SteadyOrder places = new();

    protected override PlayerChange Watched => PlayerChange.Friends;

    protected abstract EFriendPrefabType RowType { get; }

    /// <summary>
    /// Asks the connection instead of keeping a flag, so there is nothing to reset after an answer.
    /// The two request types are those the gift and the message popups send.
    /// </summary>
    private static bool IsSending =>
        ConnectionController.Instance is var connection && (connection.IsAnswerDue<UserSendShareGiftRequest>() || connection.IsAnswerDue<SendMessageRequest>());

    /// <summary>
    /// Ticks are dropped here, so a subclass can't tick anyone in advance before the popup is
    /// shown.
    /// </summary>
    public override void OnShow()
    {
        selectedKeys.Clear();
        places.Forget();
        searchFriendInputField.Value = "";
        Refresh();
    }

    public void OnSearchChanged() => Refresh();

    public void OnClick_CancelSelectAll()
    {
        selectedKeys.Clear();
        Refresh();
    }

    public void OnClick_Share()
    {
        if (IsSending) return;
        // The keys are copied, so ticks changed while the answer is due don't alter the list being
        // sent.
        if (selectedKeys.Count == 0) FriendTexts.Toast(FriendTexts.Common, "PleaseSelectFriends");
        else Share([.. selectedKeys], messageInputField.Value);
        shareButton.SetInteractableAndGrey(!IsSending);
    }

    protected abstract IEnumerable<SmallPlayerData> Candidates();

    /// <summary>Sends it; <see cref="Finish"/> is to be called with the answer.</summary>
    protected abstract void Share(List<string> receiverKeys, string message);

    protected virtual bool MaySelectAnother() => true;

    /// <summary>After a success the toast is shown and the popup closes; after a refusal the player can try again.</summary>
    protected void Finish(GameOPResultCode result, string toastCategory, string toastId)
    {
        if (this == null) return;
        shareButton.SetInteractableAndGrey(!IsSending);
        if (!result.IsGeneralSuccsess()) return;
        FriendTexts.Toast(toastCategory, toastId);
        OnClick_Close();
    }

    protected override void Refresh()
    {
        var candidates = places.Keep(Candidates(), static card => card.playerKey);
        // Checked against all candidates, not the search result: a ticked player hidden by the
        // search stays ticked, but one who is no longer a candidate is dropped.
        selectedKeys.RemoveAll(key => !candidates.Exists(card => card.playerKey == key));
        // An empty search matches every name, but a card without tinyData is never listed.
        var shown = candidates.FindAll(card => card.tinyData?.playerName.Contains(searchFriendInputField.Value, StringComparison.OrdinalIgnoreCase) == true);
        friendPrefabList.Fill(friendPre, shown, (row, card) =>
        {
            row.UpdateFriendData(card, RowType, onSelect: Toggle);
            row.SetSelected(selectedKeys.Contains(card.playerKey));
        });
        emptyPart.Active = shown.Count == 0;
        shareButton.SetInteractableAndGrey(!IsSending);
    }

    private void Toggle(string playerKey)
    {
        // Remove succeeds for a ticked key, so unticking never asks MaySelectAnother. With a limit
        // of 2 and both used, a third player is refused until one is unticked.
        if (!selectedKeys.Remove(playerKey) && MaySelectAnother()) selectedKeys.Add(playerKey);
        foreach (var row in friendPrefabList) row.SetSelected(selectedKeys.Contains(row.GetPlayerKey()));
    }
}
