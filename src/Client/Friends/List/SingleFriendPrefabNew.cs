/*
 * Fills one row of a player list and routes its clicks. UpdateFriendData must run before the row
 * is clicked or asked for its player, because it stores the card, type, rival and callback that
 * the rest reads. EntryOf supplies the state of the battle, watch and add buttons as well as the
 * entries of the context menu, so both follow the same rules. A click on the row hands the
 * player's key to the callback or opens that menu, while OnClick_Entry runs an entry without it.
 */
using Engine;
using static ZarnGame.Client.SubMenuButtonType;

namespace ZarnGame.Client;

/// <summary>
/// Picks the parts of a row: friend buttons for AlreadyFriend, the add button for SearchPlayer and
/// RecentOpponent, the reply panel for PendingFriend, the select box for the last two.
/// </summary>
public enum EFriendPrefabType
{
    AlreadyFriend,
    SearchPlayer,
    RecentOpponent,
    PendingFriend,
    ShareReplay,
    SendShareGift,
}

/// <summary>A player in a list. Its type decides the buttons, and whether a click opens the context menu or selects it.</summary>
[NeedsRect]
public class SingleFriendPrefabNew : Component
{
    [Part] private Image portrait = null!;
    [Part] private Text nameText = null!;
    [Part] private Text detailText = null!;
    [Part] private Text eloText = null!;
    [Part] private PieceImage statusTag = null!;
    [Part] private SceneObject offlineCover = null!;
    [Part] private SceneObject friendButtons = null!;
    [Part] private ButtonAnimationComponent battleButton = null!;
    [Part] private SceneObject watchButton = null!;
    [Part] private ButtonAnimationComponent addFriendButton = null!;
    [Part] private SceneObject replyPanel = null!;
    [Part] private SceneObject selectBox = null!;
    [Part] private List<SceneObject> selectedMarks = [];
    [Part] private SceneObject redHint = null!;
    [Part] private SceneObject invitationCodeBadge = null!;

    [NotCopied] private SmallPlayerData card = null!;
    [NotCopied] private PastBattleRivalsDBEntity? rival;
    [NotCopied] private EFriendPrefabType type;
    [NotCopied] private Action<string>? onSelect;

    /// <summary>
    /// The first mark speaks for all, since SetSelected switches them together. The list must not
    /// be empty.
    /// </summary>
    public bool IsSelected => selectedMarks[0].Active;

    private bool IsSelectable => type is EFriendPrefabType.ShareReplay or EFriendPrefabType.SendShareGift;

    public string GetPlayerKey() => card.playerKey;

    public string GetPlayerName() => card.tinyData?.playerName ?? "";

    /// <param name="onSelect">Gets the player's key when a selectable row is clicked.</param>
    public void UpdateFriendData(SmallPlayerData card, EFriendPrefabType type, PastBattleRivalsDBEntity? rival = null, Action<string>? onSelect = null)
    {
        // The entry in friendStatus wins over the passed card. Below, plain "card" is still the
        // parameter, while "this.card" may be the friend's entry.
        this.card = Player.friendStatus?.GetValueOrDefault(card.playerKey) ?? card;
        this.type = type;
        this.rival = rival;
        this.onSelect = onSelect;
        var tiny = this.card.tinyData ?? new();
        // A friend among the recent opponents keeps the face from the battle, too.
        portrait.ShowPortrait((rival is null ? tiny : card.tinyData ?? tiny).portraitID);
        nameText.Content = tiny.playerName;
        eloText.Content = $"{tiny.ELO}";
        detailText.Content = UnionTexts.Read(this.card.unionDBEntity?.Name);
        invitationCodeBadge.Active = Player.invitationCodeList?.Contains(card.playerKey) == true;
        // Unknown counts as Offline. ShowStatus reads the type, card and rival, so they must be
        // set by now.
        ShowStatus(tiny.playerStatus == PeerCurrentStatus.Unknown ? PeerCurrentStatus.Offline : tiny.playerStatus);

        friendButtons.Active = type == EFriendPrefabType.AlreadyFriend;
        // The panel also needs an invitation that is still pending, so it goes away on the next
        // update after the key has left pendingFriend.
        replyPanel.Active = type == EFriendPrefabType.PendingFriend && Player.pendingFriend?.ContainsKey(card.playerKey) == true;
        redHint.Active = type == EFriendPrefabType.AlreadyFriend && tiny.haveNewMessage;
        // NotShow hides the button; any other state except Interatable leaves it visible but grey.
        var add = type is EFriendPrefabType.SearchPlayer or EFriendPrefabType.RecentOpponent ? EntryOf(AddFriend).State : ShowButtonEnum.NotShow;
        addFriendButton.Object.Active = add != ShowButtonEnum.NotShow;
        addFriendButton.SetInteractableAndGrey(add == ShowButtonEnum.Interatable);
        // An AI opponent is looked up by key and name together, a human by key alone. A missing
        // list gives null, which counts as not invited.
        var isInvited = rival is { Player2IsAI: true }
            ? Player.pendingAIFriend?.Contains((rival.Player2_Key, rival.Player2_Name))
            : Player.waitingFriend?.Contains(card.playerKey);
        var caption = isInvited == true ? "Invited" : "Add";
        addFriendButton.GetComponentInChildren<Text>(includeInactive: true)!.Content = Localizer.GetLocalization("UIFriendPanel", caption);
        selectBox.Active = IsSelectable;
        // Each update clears the selection, so a caller that wants to keep it must set it again
        // afterwards.
        SetSelected(false);
    }

    public void SetSelected(bool isSelected) => selectedMarks.ForEach(mark => mark.Active = isSelected);

    public void OnClick_Row()
    {
        if (IsSelectable) onSelect?.Invoke(card.playerKey);
        else if (type == EFriendPrefabType.AlreadyFriend) OpenMenu(SubMenuButtonType.Battle, FairBattle, WatchBattle, Chat, Information, Guild, Unfriend);
        else OpenMenu(AddFriend, Information, Guild);
    }

    /// <summary>Does what the context menu's entry would do now.</summary>
    public void OnClick_Entry(SubMenuButtonType entryType)
    {
        // The state is looked up at the click, not taken from the drawn button, so an entry that
        // has become unavailable does nothing.
        if (EntryOf(entryType) is { State: ShowButtonEnum.Interatable } entry) entry.buttonCallBack!(entry);
    }

    public void OnClick_Reply(bool accept) => ConnectionController.Instance.SendReplyFriendRequest(card.playerKey, accept);

    private void OpenMenu(params SubMenuButtonType[] types) => ClickPlayerSubPanel.Open([.. types.Select(EntryOf)]);

    private SubMenuButton EntryOf(SubMenuButtonType entryType) => entryType == AddFriend && rival is { Player2IsAI: true }
        ? AddFriendAction.ForAI(card, rival.Player2_Key, rival.Player2_Name)
        : SubPanelManager.Instance.GetButtonStruct(entryType, card)!;

    private void ShowStatus(PeerCurrentStatus status)
    {
        // Rows of other types get neither tag nor cover: an offline player found by a search looks
        // like one who is online.
        statusTag.Object.Active = type == EFriendPrefabType.AlreadyFriend || IsSelectable;
        offlineCover.Active = statusTag.Object.Active && status == PeerCurrentStatus.Offline;
        statusTag.Piece = $"tag color={status switch { PeerCurrentStatus.Online => "green", PeerCurrentStatus.Offline => "off", _ => "violet" }}";
        statusTag.GetComponentInChildren<Text>(includeInactive: true)!.Content = Localizer.GetLocalization("UIFriendStatus", $"{status}");
        // Exactly one of the two buttons shows. If watching is not possible, the battle button
        // takes over, grey unless a battle can be started.
        watchButton.Active = EntryOf(WatchBattle).State == ShowButtonEnum.Interatable;
        battleButton.Object.Active = !watchButton.Active;
        battleButton.SetInteractableAndGrey(EntryOf(SubMenuButtonType.Battle).State == ShowButtonEnum.Interatable);
    }
}
