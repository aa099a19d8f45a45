/*
 * Lists the player's friends and shows their own card, invitation code and hints beside them.
 * Refresh redraws all of it from the player's data. Between refreshes, OnFrameWhileShown watches
 * whether another battle invitation is allowed and refills the rows when that changes. The
 * remaining buttons lead on to other popups.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The player's friends, beside their own card and invitation code.</summary>
public class FriendPanel : SocialPopupBase
{
    [Part] private SingleFriendPrefabNew friendPre = null!;
    [Part] private Text onlineCountText = null!;
    [Part] private Text totalCountText = null!;
    [Part] private SceneObject noFriendText = null!;
    [Part] private SceneObject pendingHint = null!;
    [Part] private Image selfPortrait = null!;
    [Part] private Text selfName = null!;
    [Part] private NotFilledImgProgressBarPanel selfEloBar = null!;
    [Part] private SceneObject invitationCodeObjs = null!;
    [Part] private Text invitationCodeText = null!;
    [Part] private ButtonAnimationComponent enterCodeButton = null!;

    [NotCopied] public readonly List<SingleFriendPrefabNew> rows = [];
    /// <summary>
    /// Remembers the friends' places by player key between two fillings, so that rows do not move
    /// under the player's finger.
    /// </summary>
    [NotCopied] private readonly SteadyOrder places = new();

    /// <summary>As the rows were last filled.</summary>
    [NotCopied] private bool couldInvite;

    /// <summary>
    /// The profile is watched as well, since the name, portrait, rating and arena shown or tested
    /// here belong to it.
    /// </summary>
    protected override PlayerChange Watched => PlayerChange.Friends | PlayerChange.Profile;

    /// <summary>
    /// The highest permitted arena is itself included.
    /// </summary>
    private static bool CanEnterCode => Player.playerDBEntity!.ArenaLV <= GameDefinitions.Instance.MAX_ENTER_INVITATION_CODE_ARENA_LV;

    public override void OnShow()
    {
        // Comes before the base call, so that no order from an earlier opening reaches the newly
        // filled list.
        places.Forget();
        base.OnShow();
    }

    public void OnClick_Portrait() => PlayerInfoPanel.OpenOwn();

    public void OnClick_AddFriend() => Screens.PopupDirectly<AddFriendPanel>();

    public void OnClick_EnterCode()
    {
        if (CanEnterCode) Screens.PopupDirectly<FriendEnterInvitationCodePopup>();
        else Screens.ShowErrorMessage(new EnterInvitationCodeGOP("").check(Player));
    }

    public void OnClick_CodeInfo() => Screens.PopupDirectly<InvitationCodeEventInfoPopup>();

    public void UpdateFriendList()
    {
        var friends = places.Keep(Player.GetFriends(), static friend => friend.playerKey);
        // Stored with each filling, as OnFrameWhileShown compares against it; without this the
        // rows would be filled again on every frame after a change.
        couldInvite = SubPanelManager.MayInviteAgain;
        rows.Fill(friendPre, friends, static (row, friend) => row.UpdateFriendData(friend, EFriendPrefabType.AlreadyFriend));
        noFriendText.Active = friends.Count == 0;
        totalCountText.Content = FriendTexts.Get(FriendTexts.Panel, "TotalCount", friends.Count, Player.MaxFriendNum);
        onlineCountText.Content = FriendTexts.Get(FriendTexts.Panel, "OnlineCount", Player.OnlineFriendCount, friends.Count);
    }

    public void UpdateHavePendingFriendHint() => pendingHint.Active = Player.pendingFriend?.Count > 0;

    public void UpdateSelfPlayerInfo()
    {
        var own = Player.playerDBEntity!;
        selfName.Content = own.AccountName;
        selfPortrait.ShowPortrait(own.PortraitID);
        new RatingBar(selfEloBar, EArenaType.Standard).Show(own.ELO, own.ELO);
        invitationCodeText.Content = own.invitationCode;
    }

    /// <summary>
    /// Uses the same id as the lobby's invitation button, so a constraint on that id governs this
    /// part too.
    /// </summary>
    public void SetInvitationCodeObjs() => invitationCodeObjs.Active = SystemConstraintExcelManager.Instance.IsSystemAvalible(InvitationFeature.Id);

    /// <summary>The button to enter a friend's code stays clickable, to say why it is grey.</summary>
    public void CheckCanOpenInvitationCodePopup() => enterCodeButton.SetInteractable(interactable: true, showInteractable: CanEnterCode);

    /// <summary>After an invitation to a battle the rows' buttons rest for a moment.</summary>
    protected override void OnFrameWhileShown()
    {
        // Refills twice for an invitation: once when the rest begins and once when it ends.
        if (SubPanelManager.MayInviteAgain != couldInvite) UpdateFriendList();
    }

    protected override void Refresh()
    {
        // Each of these calls reads its data anew and none needs the result of another, so they
        // can also be called singly.
        UpdateFriendList();
        UpdateHavePendingFriendHint();
        SetInvitationCodeObjs();
        UpdateSelfPlayerInfo();
        CheckCanOpenInvitationCodePopup();
    }
}
