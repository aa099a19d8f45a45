/*
 * Decides whether a menu entry is live, grey or hidden for a given player. StateOf first derives
 * the relation between that player and our own, as friend, union fellow and titles, and then picks
 * the state by entry type. A null player is allowed and counts as neither other, friend nor
 * fellow.
 */
using static ZarnGame.Client.ShowButtonEnum;
using static ZarnGame.Client.SubMenuButtonType;

namespace ZarnGame.Client;

public sealed partial class SubPanelManager
{
    /// <summary>The standard show check of an entry.</summary>
    public static ShowButtonEnum StateOf(SubMenuButtonType type, SmallPlayerData? player)
    {
        var isOther = player is not null && player.playerKey != Own.playerDBEntity?.PlayerKey;
        var isFriend = isOther && Own.friendStatus?.ContainsKey(player!.playerKey) == true;
        var status = player?.tinyData?.playerStatus ?? PeerCurrentStatus.Unknown;
        var hasUnion = player?.unionDBEntity is not null;
        // hasUnion is needed here: two players without a union would otherwise compare null with
        // null and pass as fellows.
        var isFellow = hasUnion && player!.unionDBEntity!.UnionKey == Own.playerUnion?.unionDB?.UnionKey;
        var (title, ownTitle) = (player?.memberDBEntity?.Title ?? 0, Own.unionMemberData?.memberDBEntity?.Title ?? 0);
        // A lower title value ranks higher, so titles can be changed only for fellows below our
        // own rank.
        var mayChangeTitle = isFellow && ownTitle.CanChangeTitle() && ownTitle < title;
        var mayKick = isFellow && ownTitle.CanKickMember() && title == UnionTitle.Member;

        // The guarded AddFriend arm must stay before the plain one. For Battle, a stranger gives
        // NotShow, a friend in a battle NotInteractable, and an online friend Interatable once
        // MayInviteAgain allows it. A plain member who can be kicked gets Kick instead of Demote.
        return type switch
        {
            AddFriend when !isOther || isFriend => NotShow,
            AddFriend => LiveIf(Own.waitingFriend?.Contains(player!.playerKey) != true),
            SubMenuButtonType.Battle or FairBattle => isFriend ? LiveIf(status == PeerCurrentStatus.Online && MayInviteAgain) : NotShow,
            WatchBattle => ShownIf(isOther && status is PeerCurrentStatus.InBattle or PeerCurrentStatus.InFriendFight && (isFriend || isFellow)),
            Chat or Unfriend => ShownIf(isFriend),
            Guild => player is null ? NotShow : LiveIf(hasUnion),
            Promote => ShownIf(mayChangeTitle),
            Demote => ShownIf(mayChangeTitle && !mayKick),
            Kick => ShownIf(mayKick),
            ShareReplayToGuild or ShareDeckToGuild or InviteUnionByChat => hasUnion ? Interatable : GrayButInteractable,
            InviteUnionByNativeShare => title.CanInvite() ? Interatable : GrayButInteractable,
            EditUnionSetting => ShownIf(title.CanEditSetting()),
            SendUnionMsg => ShownIf(title.CanSendClanMail()),
            Block => ShownIf(isOther),
            _ => Interatable,
        };

        static ShowButtonEnum ShownIf(bool condition) => condition ? Interatable : NotShow;

        // Unlike ShownIf, keeps the entry visible but disabled when the condition fails.
        static ShowButtonEnum LiveIf(bool condition) => condition ? Interatable : NotInteractable;
    }

    /// <summary>False for a few seconds after an invitation to a battle.</summary>
    internal static bool MayInviteAgain => ClientDataController.Instance.clientLocalData.lastInviteTime
        .CanRequestNew(TimeSpan.FromSeconds(GameDefinitions.Instance.FRIEND_FIGHT_INVITE_INTERVAL_TIME));
}
