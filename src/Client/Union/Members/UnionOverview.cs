/*
 * Fills the view of one union. SetData writes the record, decides which buttons show and gives
 * each member a row by rating, while RefreshRows rewrites the present rows without sorting. Both
 * SetData and StartFromTop use the remembered order in places: the first passes the sorted members
 * through it, the second clears it. A newly opened list therefore needs StartFromTop before
 * SetData.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A union's record and its members by rating, with the buttons of a member. The info tab and the info popup both show it.</summary>
[NeedsRect]
public class UnionOverview : Component
{
    [Part] public Image badgeImage = null!;
    [Part] public Text unionName = null!;
    [Part] public Text description = null!;
    [Part] public Text totalTrophy = null!;
    [Part] public Text totalDonation = null!;
    [Part] public Text joinType = null!;
    [Part] public Text trophyRequired = null!;
    [Part] public Text location = null!;
    [Part] public Text memberCount = null!;
    [Part] public ScrollView scrollRect = null!;
    [Part] public UnionMemberPrefab memberPattern = null!;
    [Part] public SceneObject memberButtons = null!;
    [Part] public SceneObject editSettingButton = null!;
    [Part] public SceneObject messageButton = null!;
    [Part] public SceneObject leaveButton = null!;

    /// <summary>Rows in a popup don't say who is online, and offer nothing that an officer does.</summary>
    public bool isPopup;

    [NotCopied] private readonly List<UnionMemberPrefab> rows = [];
    [NotCopied] private readonly SteadyOrder places = new();

    /// <summary>
    /// Evaluated anew at each enumeration, so it follows the rows that are active at that moment.
    /// </summary>
    public IEnumerable<UnionMemberPrefab> Rows => rows.Where(static row => row.Object.Active);

    public void SetData(UnionData union, bool showsMemberButtons)
    {
        // The title is the player's own, whichever union is shown, and falls back to 0 when they
        // have no member record. The edit, message and leave buttons depend on it.
        var (record, title) = (union.unionDB!, Player.unionMemberData?.memberDBEntity?.Title ?? 0);
        badgeImage.Sprite = StaticDataGetter.LoadUnionBadge(record.IconName);
        unionName.Content = UnionTexts.Read(record.Name);
        description.Content = UnionTexts.Read(record.Description);
        totalTrophy.Content = $"{record.Score}";
        totalDonation.Content = $"{record.DonationPoint}";
        trophyRequired.Content = $"{record.TrophyRequired}";
        joinType.Content = UnionTexts.JoinRule(record);
        location.Content = UnionTexts.LocationName(record.Location);
        memberCount.Content = UnionTexts.MemberCount(union);

        memberButtons.Active = showsMemberButtons;
        editSettingButton.Active = title.CanEditSetting();
        messageButton.Active = title.CanSendClanMail();
        // Applies the leader's limit in a popup alone. There a leader with four other members gets
        // no leave button, since the count is 5, but a leader who is the sole member gets it. Any
        // other title keeps the button.
        leaveButton.Active = !isPopup || title != UnionTitle.Leader || union.unionMembers.Count == 1;
        // A member without tiny data has a null rating and sorts last. The index is attached
        // before Keep arranges the members by key, so the rank follows the rating whatever place
        // the row gets: index 0 becomes rank 1.
        var byRating = union.unionMembers.OrderByDescending(static member => member.Value.memberTinyData?.ELO).Index();
        rows.Fill(memberPattern, places.Keep(byRating, static ranked => ranked.Item.Key), (row, ranked) =>
        {
            row.SetData(record, ranked.Item.Value, isPopup);
            row.SetRank(ranked.Index + 1);
        });
    }

    /// <summary>Refreshes the rows that are there, in their order.</summary>
    public void RefreshRows(UnionData union)
    {
        foreach (var row in Rows)
        {
            // The row of a member who is no longer in the union keeps its old content, and a new
            // member gets no row. Both wait for the next SetData, as do changed ranks.
            if (union.unionMembers.TryGetValue(row.MemberKey, out var member)) row.SetData(union.unionDB!, member, isPopup);
        }
    }

    /// <summary>To be called before the data is set for a newly opened list, which is sorted anew.</summary>
    public void StartFromTop()
    {
        places.Forget();
        // Clears any scrolling still under way, which could otherwise carry the list away from the
        // top again.
        scrollRect.Velocity = Vector2.Zero;
        scrollRect.Content!.AnchoredPosition = Vector2.Zero;
    }

    public void OnClick_InviteToUnion() => ClickPlayerSubPanel.Open(
        SubPanelManager.Instance.GetButtons(Player.GetSmallData(), SubMenuButtonType.InviteUnionByNativeShare, SubMenuButtonType.InviteUnionByChat));

    public void OnClick_EditSetting() => EditUnionSettingPopup.Open();

    public void OnClick_Message() => Screens.PopupDirectly<SendUnionMailPopup>();

    public void OnClick_Leave() => UnionLeaving.Leave();
}
