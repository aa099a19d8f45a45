/*
 * Shows the shopping event's fights as pages of rows. OnShow fills the sort tabs and asks for the
 * first page; a tab choice or a page button asks again through SendGetShoppingEventReplayRequest,
 * which hides the list until GetReplayListResponse refills it. Pages count from 0 here but from 1
 * in the page buttons, and the server is asked by start index. Without a shopping activity nothing
 * is requested.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The fights of the union's members in the shopping event, page by page, sorted by time or by one of the ingredients.</summary>
public class GuildEvent_ReplayPopup : LeaderBoardPopupBase
{
    [Part] public SingleGuildRecordPre_ShoppingEvent shoppingActGuildRecord = null!;
    [Part] public ReplayFilter tabs = null!;
    [Part] public SingleGuildMemberReplayPre_ShoppingEvent memberReplayRecordTemplate = null!;
    [Part] public ScrollView recordListScrollRect = null!;
    [Part] public PageButtonUI btnPageButtons = null!;
    [Part] public SceneObject waitingCircle = null!;
    [Part] public SceneObject emptyState = null!;

    [NotCopied] private readonly List<SingleGuildMemberReplayPre_ShoppingEvent> replayList = [];
    /// <summary>The latest request; answers to others are dropped.</summary>
    [NotCopied] private GetUnionActivityReplayListRequest? awaited;
    [NotCopied] private int nowPage;

    /// <summary>Sends the request for an activity key; scenes and tests answer it themselves.</summary>
    [field: NotCopied]
    public Action<int, GetUnionActivityReplayListRequest, Action<GetUnionShopActLeaderboardResponse>> SendRequest { get; set; } =
        static (activityKey, page, callback) => new GetShoppingEventReplayRequestAndResponseHandler(activityKey, page, callback).Send();

    private static ShoppingActivityDBEntity? Activity => Player.unionShoppingActivity;

    /// <summary>
    /// At least 1, because page numbers are found by dividing by it.
    /// </summary>
    private static int PageSize => Math.Max(1, GameDefinitions.Instance.LEADERBOARD_COLUMN_COUNT);

    public override void OnShow()
    {
        base.OnShow();
        shoppingActGuildRecord.SetData(ClientDataController.Instance.fromServerData.shoppingActUnionRecord);
        if (Activity is not { } activity) return;
        // The chosen tab's index is later cast to UnionActReplaySortType, so time comes first and
        // the ingredients follow in that enum's order; the number of thirdItem also caps how many
        // get a tab.
        var ingredients = ShoppingActComponentExcelManager.Instance.GetComponentList(activity.shoppingActivityTargetId)
            .Take((int)UnionActReplaySortType.thirdItem).Select(static row => ShoppingActComponentExcelManager.GetIngredientName(row.ingredientType));
        tabs.Init([Localizer.GetLocalization("UIGuildShoppingEvent", "ReplayTab_Time"), .. ingredients], () => SendGetShoppingEventReplayRequest(page: 0));
        // Init doesn't call back for its first choice, so the first page is asked for here.
        SendGetShoppingEventReplayRequest(page: 0);
    }

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<GuildEvent_ReplayPopup>();

    protected override void OnCreated() => btnPageButtons.changePageCallback = page => SendGetShoppingEventReplayRequest(page - 1);

    private void SendGetShoppingEventReplayRequest(int page)
    {
        if (Activity is not { } activity) return;
        // With a page size of 10, page 2 starts at entry 20.
        var request = awaited = new(page * PageSize, PageSize, (UnionActReplaySortType)tabs.Chosen);
        waitingCircle.Active = true;
        emptyState.Active = false;
        recordListScrollRect.Object.Active = false;
        SendRequest(activity.ActivityKey, request, response =>
        {
            if (this != null && request == awaited) GetReplayListResponse(response);
        });
    }

    /// <summary>After a refusal the rows from before stay.</summary>
    private void GetReplayListResponse(GetUnionShopActLeaderboardResponse response)
    {
        waitingCircle.Active = false;
        recordListScrollRect.Object.Active = true;
        if (!response.resultCode.IsGeneralSuccsess())
        {
            // nowPage changes only on success, so this puts the buttons back on the page whose
            // rows are still shown.
            btnPageButtons.SetPage(nowPage + 1, btnPageButtons.maxPage);
            return;
        }
        var list = response.replayResponse ?? new();
        nowPage = list.startIndex / PageSize;
        replayList.Fill(memberReplayRecordTemplate, list.recordList ?? [], static (row, record) => row.SetData(record));
        // Rows of members who have left hide themselves in SetData, so a page with records can
        // still be empty to the eye.
        emptyState.Active = !replayList.Exists(static row => row.Object.Active);
        // Rounds up: at 10 a page, 20 entries give 19 / 10 + 1 = 2 pages, 21 give 3, and 0 still
        // give 1.
        btnPageButtons.SetPage(nowPage + 1, ((list.totalCount - 1) / PageSize) + 1);
        recordListScrollRect.VerticalPosition = 1;
    }
}
