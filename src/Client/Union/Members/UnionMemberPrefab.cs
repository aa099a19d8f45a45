/*
 * Shows one member in a row and acts on its clicks. SetData stores the member and the popup flag,
 * which the click handlers read later, so it has to run before MemberKey or a click is used.
 * SetRank is separate because the rank comes from the list's order, which a refresh of the
 * member's data leaves alone.
 */
using Engine;
using static ZarnGame.Client.SubMenuButtonType;

namespace ZarnGame.Client;

/// <summary>A member's row. A click opens what the player can do with them.</summary>
[NeedsRect]
public class UnionMemberPrefab : Component
{
    [Part] public PieceImage back = null!;
    [Part] public Image rankImage = null!;
    [Part] public Text rankText = null!;
    [Part] public Image portrait = null!;
    [Part] public SceneObject leaderFlag = null!;
    [Part] public Text memberName = null!;
    [Part] public Text title = null!;
    [Part] public Text donation = null!;
    [Part] public Text score = null!;
    [Part] public Text lastOnlineTime = null!;
    [Part] public SceneObject InfoBtn = null!;
    [Part] public SceneObject watchBattleBtn = null!;

    [NotCopied] private SmallPlayerData member = null!;
    [NotCopied] private bool isPopup;

    public string MemberKey => member.playerKey;

    public void SetData(UnionDBEntity union, UnionMemberData memberData, bool isPopup)
    {
        member = memberData.GetSmallData(union);
        this.isPopup = isPopup;
        // A member without tiny data gets an empty one, so the row shows default values instead of
        // failing. The database record has no such fallback and must be present.
        var (record, tiny) = (memberData.memberDBEntity!, memberData.memberTinyData ?? new());
        var own = Player.playerDBEntity!;
        // Unknown counts as not online, just like Offline; every other status counts as online.
        bool isOwn = MemberKey == own.PlayerKey, isOnline = tiny.playerStatus is not (PeerCurrentStatus.Offline or PeerCurrentStatus.Unknown);
        back.Piece = isOwn ? "row mine=yes" : "row mine=no";
        InfoBtn.Active = isOwn;
        portrait.Sprite = UnionUIHelper.Instance.GetSmallPortrait(MemberKey, tiny);
        // The player's own name is read from their own record, not from the union's data about
        // them.
        memberName.Content = isOwn ? own.AccountName : tiny.playerName;
        title.Content = record.Title.GetLocalization() ?? "";
        leaderFlag.Active = record.Title is UnionTitle.Leader or UnionTitle.Co_leader;
        donation.Content = $"{record.TotalDonatePoint}";
        score.Content = $"{tiny.ELO}";
        // The watch button and the time text share one place: outside a popup exactly one of them
        // is active, and in a popup neither is. A member whose battle can be watched therefore
        // shows the button and no time.
        watchBattleBtn.Active = !isPopup && SubPanelManager.StateOf(WatchBattle, member) == ShowButtonEnum.Interatable;
        lastOnlineTime.Object.Active = !isPopup && !watchBattleBtn.Active;
        lastOnlineTime.Content = isOnline
            ? UnionTexts.Get("Online")
            : TimeControl.GetTimeFormat_TimePass_MinUnitHour(TimeControl.GetNowTime() - tiny.lastLoginTime);
    }

    public void SetRank(int rank)
    {
        rankImage.Sprite = BoardStyles.RankIconOf(rank);
        rankText.Content = $"{rank}";
    }

    public void OnClick_MemberBrief()
    {
        // In a popup the officer entries are an empty list, so the spread below adds nothing.
        // Elsewhere Promote, Demote and Kick follow the six common entries.
        SubMenuButtonType[] officers = isPopup ? [] : [Promote, Demote, Kick];
        SubMenuButtonType[] entries = [AddFriend, SubMenuButtonType.Battle, FairBattle, WatchBattle, Chat, Information, .. officers];
        ClickPlayerSubPanel.Open(SubPanelManager.Instance.GetButtons(member, entries));
    }

    public void OnClick_DonationPoint()
    {
        // Each available donation row becomes one phrase of rarity and points. The phrases are
        // joined with the localized comma and closed with the localized dot, so the text follows
        // the table without a change here.
        var details = DonationRewardExcelManager.Instance.GetAvailableDonation()
            .Select(static row => UnionTexts.Get("DonationPointDetail", row.donateCardRarityType.GetDisplayString(), row.gainDonationPoint));
        var text = UnionTexts.Get("DonationPointDesc") + string.Join(UnionTexts.Get("comma"), details) + UnionTexts.Get("dot");
        ShopPanel.Explain(InfoBtn.Rect, text, EShowDirection.Vertical);
    }

    public void Onclick_WatchBattle() => new GetInspectRoomRequestAndResponseHandler(MemberKey).Send();
}
