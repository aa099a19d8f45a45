/*
 * Fills one list of rows from three sources, chosen by the open tab: strangers, recent opponents,
 * or waiting invitations. Opening the popup, switching tabs and new strangers go through
 * ShowFromTop, which forgets the kept invitations and scrolls up. A change of the player's friends
 * calls for Refresh alone, which leaves both as they are. Strangers are held in cacheStrangers,
 * and isRecommend tells whether they are recommendations or the finds of a search.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Where friends come from: recommendations and the search, recent opponents, and the invitations that wait.</summary>
public class AddFriendPanel : SocialPopupBase
{
    private const int Strangers = 0;
    private const int Recent = 1;
    private const int Pending = 2;
    private const int MostRows = 20;
    /// <summary>
    /// Below MostRows, so on the pending tab this is the limit that takes effect.
    /// </summary>
    private const int MostInvitations = 19;

    [Part] private SingleFriendPrefabNew friendPre = null!;
    [Part] private ScrollView list = null!;
    [Part] private List<Tab> tabs = [];
    [Part] private SceneObject searchPart = null!;
    [Part] private InputField searchInput = null!;
    [Part] private SceneObject refreshButton = null!;
    [Part] private SceneObject cancelSearchButton = null!;
    [Part] private Text headerText = null!;
    [Part] private Text totalCountText = null!;
    [Part] private SceneObject emptyPart = null!;
    [Part] private Text emptyText = null!;

    [NotCopied] public readonly List<SingleFriendPrefabNew> rows = [];

    /// <summary>Those that have waited since the tab was opened. An answered one keeps its place, or a second click would answer the next.</summary>
    [NotCopied] private readonly OrderedDictionary<string, SmallPlayerData?> invitations = [];

    /// <summary>What the first tab shows; <c>null</c> while the first recommendations are on their way.</summary>
    [NotCopied] private List<SmallPlayerData>? cacheStrangers;
    /// <summary>
    /// Also decides whether recommendations that arrive late may still be shown.
    /// </summary>
    [NotCopied] private bool isRecommend;
    [NotCopied] private int page;

    protected override PlayerChange Watched => PlayerChange.Friends;

    public override void OnShow()
    {
        searchInput.Limit = GameDefinitions.Instance.MAX_NAME_LENGTH;
        // Waiting invitations come first; without them the popup opens on the strangers.
        page = Player.pendingFriend?.Count > 0 ? Pending : Strangers;
        cacheStrangers = null;
        // Besides emptying the search, this fills the whole popup, as each of its paths ends in
        // ShowFromTop.
        Onclick_CancelSearch();
    }

    public void SwitchPanel(int index)
    {
        page = index;
        AudioManager.Instance.PlaySound(SoundEvent.TabClick);
        ShowFromTop();
    }

    public void OnSearchEditEnded()
    {
        if (searchInput.EndedBy == EditEnd.Enter) Onclick_FindPlayersByName();
    }

    public void Onclick_FindPlayersByName()
    {
        // Searching for nothing but spaces leads back to the recommendations.
        if (string.IsNullOrWhiteSpace(searchInput.Value)) Onclick_CancelSearch();
        else ConnectionController.Instance.SendSearchOtherPlayerByNameRequest(searchInput.Value, response =>
        {
            // The popup may have been closed or destroyed by the time the answer comes. An answer
            // without players gives an empty list, not null, so the empty text can appear.
            if (this != null && IsOpen) UpdateStrangerList([.. (response.OtherPlayerDatas ?? []).Values], isRecommend: false);
        });
    }

    public void Onclick_CancelSearch()
    {
        searchInput.Value = "";
        if (Player.serverRecommendPlayer?.Count > 0) UpdateRecommendFriendList();
        else
        {
            // Shows the list as still loading first, because the request answers only later.
            UpdateStrangerList(null, isRecommend: true);
            Onclick_RefreshRecommendFriend();
        }
    }

    public void Onclick_RefreshRecommendFriend()
    {
        // A large enough stock is drawn from without asking the server. A missing one compares as
        // false and is fetched.
        if (Player.serverRecommendPlayer?.Count >= GameDefinitions.Instance.RECOMMEND_FRIEND_FETCH_NUM) UpdateRecommendFriendList();
        else new GetServerRecommendFriendDataRequestAndResponseHandler(_ =>
        {
            // If a search result has been shown meanwhile, isRecommend is false and the late
            // recommendations do not replace it.
            if (this != null && IsOpen && isRecommend) UpdateRecommendFriendList();
        }).Send();
    }

    public void UpdateRecommendFriendList() =>
        UpdateStrangerList(Player.GetRandomRecommendPlayer(GameDefinitions.Instance.RECOMMEND_FRIEND_SHOW_NUM), isRecommend: true);

    /// <param name="strangers"><c>null</c> while they are on their way.</param>
    public void UpdateStrangerList(List<SmallPlayerData>? strangers, bool isRecommend)
    {
        // Friends are left out here and not in Refresh, so somebody who becomes a friend while
        // listed keeps their row. A null list stays null and still means loading.
        cacheStrangers = strangers?.FindAll(static card => !Player.IsFriend(card.playerKey));
        this.isRecommend = isRecommend;
        ShowFromTop();
    }

    protected override void Refresh()
    {
        tabs.Open(page);
        tabs[Pending].redHint!.Active = Player.pendingFriend?.Count > 0;
        searchPart.Active = page == Strangers;
        refreshButton.Active = isRecommend;
        cancelSearchButton.Active = !isRecommend;
        totalCountText.Content = FriendTexts.Get(FriendTexts.Panel, "TotalCount", Player.friendStatus?.Count ?? 0, Player.MaxFriendNum);

        // The topic forms the ids of both texts below: "Found" leads to "FoundHeader" and
        // "FoundEmpty".
        var (topic, type, entries) = page switch
        {
            Strangers => (isRecommend ? "Recommended" : "Found", EFriendPrefabType.SearchPlayer, StrangerEntries()),
            Recent => ("Recent", EFriendPrefabType.RecentOpponent, RecentEntries()),
            _ => ("Pending", EFriendPrefabType.PendingFriend, PendingEntries()),
        };
        // Entries without a card are dropped before the limit, so they use up none of the 20 rows;
        // the row update below relies on the card being there.
        List<(SmallPlayerData? Card, PastBattleRivalsDBEntity? Rival)> shown = [.. entries.Where(static entry => entry.Item1 is not null).Take(MostRows)];
        rows.Fill(friendPre, shown, (row, entry) => row.UpdateFriendData(entry.Card!, type, entry.Rival));
        headerText.Content = FriendTexts.Get(FriendTexts.Panel, $"{topic}Header");
        emptyText.Content = FriendTexts.Get(FriendTexts.Panel, $"{topic}Empty");
        // While the first recommendations are on their way the list is blank but not known to be
        // empty, so the text waits.
        emptyPart.Active = shown.Count == 0 && (page != Strangers || cacheStrangers is not null);
    }

    private void ShowFromTop()
    {
        // Only here do answered invitations disappear; it must come before Refresh, which collects
        // the waiting ones again.
        invitations.Clear();
        Refresh();
        list.VerticalPosition = 1;
    }

    private IEnumerable<(SmallPlayerData?, PastBattleRivalsDBEntity?)> StrangerEntries() =>
        from card in cacheStrangers ?? [] select ((SmallPlayerData?)card, (PastBattleRivalsDBEntity?)null);

    /// <summary>Whoever was met last for the first time comes first, and is shown as in the latest battle.</summary>
    private static IEnumerable<(SmallPlayerData?, PastBattleRivalsDBEntity?)> RecentEntries() => (Player.pastBattleRivals ?? []).Values
        .OrderBy(static rival => rival.BattleTime).GroupBy(static rival => (rival.Player2_Key, rival.Player2_Name)).Reverse()
        .Select(static battles => (battles.Last().rivalSmallData, (PastBattleRivalsDBEntity?)battles.Last()));

    private IEnumerable<(SmallPlayerData?, PastBattleRivalsDBEntity?)> PendingEntries()
    {
        // TryAdd leaves known senders in place and appends new ones. If A and B are listed, A is
        // answered and C arrives, the list reads A, B, C.
        foreach (var (sender, invitation) in Player.pendingFriend ?? []) invitations.TryAdd(sender, invitation.SendPlayerSmallData);
        return from sender in invitations.Values.Take(MostInvitations) select (sender, (PastBattleRivalsDBEntity?)null);
    }
}
