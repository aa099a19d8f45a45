/*
 * Draws one page of one board from a cache that is keyed by board and page. ShowLeaderboardOnPage
 * records the choice in chosen, styles the headings, then either draws the cached page or requests
 * it; the answer goes through Store and is drawn by the same SpwanPageContent. The chosen pair
 * ties these steps together: headings, rows and the own row are looked up through it, so it must
 * be set before they are drawn. A panel that has already fetched boards can call Store first and
 * spare the request.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A general board page by page, with its headings and the player's own row. It asks for the pages that it lacks and caches them.</summary>
[NeedsRect]
public class GeneralBoardView : Component
{
    public Sprite? defaultLBTitleBg;
    public Sprite? defaultLBContentBg;
    [Part] private Image titleBackground = null!;
    [Part] private Image contentBackground = null!;
    [Part] private Text rankText = null!;
    [Part] private Text scoreText = null!;
    [Part] private Text rewardText = null!;
    [Part] private RectTransform showInfoTargetRect = null!;
    [Part] private ScrollView list = null!;
    [Part] private GeneralLeaderboardRowUI rowPattern = null!;
    [Part] private SceneObject rotatingImage = null!;
    [Part] private SceneObject noRecordText = null!;
    [Part] private GeneralLeaderboardRowUI selfRowUI = null!;
    [Part] private SceneObject selfRotatingImage = null!;
    [Part] private Text playerNoRecordText = null!;
    [Part] private PageButtonUI pageButtonUI = null!;
    [NotCopied] private readonly List<GeneralLeaderboardRowUI> rows = [];
    [NotCopied] private readonly Dictionary<(string Board, int Page), LeaderboardPageContainer<GeneralLeaderboardItem>> lbIDPageData = [];
    [NotCopied] private readonly Dictionary<string, GeneralLeaderboardItem?> myItem = [];
    [NotCopied] private readonly Dictionary<string, LeaderBoardGeneral_MainDBEntity?> periods = [];
    [NotCopied] private (string Board, int Page) chosen = ("", 0);

    public static int PageSize => GameDefinitions.Instance.LEADERBOARD_COLUMN_COUNT;

    /// <summary>Empty until a board is shown.</summary>
    public string currentLeaderboard => chosen.Board;

    private GeneralLeaderboardUIExcelEntity? Style => GeneralLeaderBoardExcelManager.Instance.GetDataByID(currentLeaderboard)?.GetUIExcel();

    /// <summary>Caches the pages and own rows of an answer.</summary>
    public void Store(Dictionary<string, GeneralLeaderboardData>? boards)
    {
        foreach (var (id, data) in boards ?? [])
        {
            var page = lbIDPageData[(id, data.currentPage)] = new();
            page.currentPage = data.currentPage;
            // Integer division rounded up: with a PageSize of 50, 101 entries give 150 / 50 = 3
            // pages, 100 give 149 / 50 = 2, and 0 give 49 / 50 = 0.
            page.maxPage = (data.totalItemCount + PageSize - 1) / PageSize;
            page.SetData(data.items);
            // Own row and period are kept per board, so an answer for one page replaces them for
            // the whole board.
            myItem[id] = data.myItem;
            periods[id] = data.mainDBEntity;
        }
    }

    /// <summary>
    /// Drops the pages only; myItem and periods keep their last values until Store overwrites them.
    /// </summary>
    public void ClearCache() => lbIDPageData.Clear();

    /// <param name="page">From 0. It is requested unless it is cached, has rows and is still fresh.</param>
    public void ShowLeaderboardOnPage(string boardId, int page)
    {
        // Compared before chosen changes, so that the page count of the former board does not stay
        // on the buttons while the new one loads.
        if (boardId != currentLeaderboard) pageButtonUI.SetPage(1, 0);
        chosen = (boardId, page);
        SetLeaderboardCustomUI();
        // A page that is not cached yields null and fails the pattern just like a stale or empty
        // one, so it is requested too.
        if (lbIDPageData.GetValueOrDefault(chosen) is { ShouldRequest: false }) SpwanPageContent();
        else RequestLeaderboard();
    }

    public void OnClick_ShowInfoRegion()
    {
        if (Style is { } style) showInfoTargetRect.Explain(Localizer.GetLocalization("UIResourceBar", style.scoreInfoId));
    }

    /// <summary>
    /// The buttons count pages from 1, chosen and the cache from 0.
    /// </summary>
    protected override void OnCreated() => pageButtonUI.changePageCallback = page => ShowLeaderboardOnPage(currentLeaderboard, page - 1);

    private void RequestLeaderboard()
    {
        // A copy, because the player may pick another board or page before the answer comes. A
        // late answer is still cached, but drawn only if the choice is the same.
        var asked = chosen;
        rows.Fill<GeneralLeaderboardRowUI, GeneralLeaderboardItem>(rowPattern, [], static (_, _) => { });
        ToggleRotatingImage(true);
        new GeneralLeaderboardRequestHandler([asked.Board], response =>
        {
            if (this == null) return;
            Store(response.leaderboardData);
            // Drawn directly and not through ShowLeaderboardOnPage, which would request an empty
            // page again and again.
            if (chosen == asked) SpwanPageContent();
        }, [asked.Page], [PageSize]).Send();
    }

    private void SpwanPageContent()
    {
        var page = lbIDPageData.GetValueOrDefault(chosen);
        // Comes first: it hides both no-record texts and shows the own row, which the steps below
        // then correct.
        ToggleRotatingImage(false);
        rows.Fill(rowPattern, page?.PageUnionData ?? [], (row, item) => row.Init(currentLeaderboard, item));
        list.VerticalPosition = 1;
        noRecordText.Active = page?.PageUnionData is null;

        // A board can shrink, or close, while one of its later pages is asked for: the buttons must still lead back.
        pageButtonUI.SetPage(chosen.Page + 1, Math.Max(page?.maxPage ?? 0, chosen.Page + 1));
        var own = myItem.GetValueOrDefault(currentLeaderboard);
        selfRowUI.SetSelfRecord(currentLeaderboard, own);
        if (own is not null || Style is not { } style) return;
        // Nobody can join a board any more that is being counted up.
        var invitation = periods.GetValueOrDefault(currentLeaderboard)?.IsBeforeWorkFinishTime(TimeControl.GetNowTime()) == false
            ? Localizer.GetLocalization("UISingleBattleLeaderBoard", "NotJoin")
            : style.GetNoRecordLocalization();
        playerNoRecordText.Content = invitation;
        playerNoRecordText.Object.Active = true;
        selfRowUI.Object.Active = false;
    }

    private void ToggleRotatingImage(bool isWaiting)
    {
        rotatingImage.Active = selfRotatingImage.Active = isWaiting;
        selfRowUI.Object.Active = !isWaiting;
        noRecordText.Active = playerNoRecordText.Object.Active = false;
    }

    private void SetLeaderboardCustomUI()
    {
        if (Style is not { } style) return;
        rankText.Content = style.GetRankLocalization();
        rankText.Color = BoardStyles.ColorOr(style.rankTextColor, rankText.Color);
        scoreText.Content = style.GetScoreLocalization();
        scoreText.Color = BoardStyles.ColorOr(style.scoreTextColor, scoreText.Color);
        rewardText.Content = style.GetRewardLocalization();
        rewardText.Color = BoardStyles.ColorOr(style.rewardTextColor, rewardText.Color);
        SetBackground(titleBackground, style.titleBackgroundImage, defaultLBTitleBg);
        SetBackground(contentBackground, style.contentBackgroundImage, defaultLBContentBg);
    }

    private static void SetBackground(Image image, string path, Sprite? fallback)
    {
        // With neither a sprite at the path nor a fallback, the image is switched off.
        image.Sprite = BoardStyles.SpriteAt(path) is { } sprite ? sprite : fallback;
        image.Enabled = image.Sprite != null;
    }
}
