/*
 * Turns the XML of a board's info row into a list of texts and reward rows. Set picks the board's
 * current period, walks the elements in document order and makes a copy of a pattern for each
 * part, which Add records in built so that the next rebuild can destroy it. The pair in shown
 * tells whether the list already fits the board and period and can be kept.
 */
using System.Xml;
using System.Xml.Linq;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A general board's rules and rewards, built from the "text" and "reward" elements of its info row.</summary>
public class GeneralLeaderboardInfoPopup : UIPopupBase
{
    [Part] private Text titleText = null!;
    [Part] private ScrollView list = null!;
    [Part] private Text textPattern = null!;
    [Part] private RewardInfoRowUI rewardPattern = null!;
    [NotCopied] private readonly List<SceneObject> built = [];

    /// <summary>What <see cref="built"/> shows; the texts name the period's dates.</summary>
    [NotCopied] private (string Board, int Sequence)? shown;

    public static void Open(string boardId)
    {
        if (Screens.PopupDirectly<GeneralLeaderboardInfoPopup>() is { } popup) popup.Set(boardId);
    }

    public void Set(string boardId)
    {
        if (GeneralLeaderBoardExcelManager.Instance.GetDataByID(boardId) is not { } board) return;
        list.VerticalPosition = 1;
        var period = board.MakeMainDBByCurrentTime(TimeControl.GetNowTime()) ?? new(board, 0);
        // A repeated call for the same board and sequence only resets the scroll position.
        if (shown == (boardId, period.sequence)) return;
        shown = (boardId, period.sequence);
        titleText.Content = board.GetLocalization();
        built.ForEach(static part => Destroy(part));
        built.Clear();
        foreach (var element in ElementsOf(board))
        {
            // A reward element becomes one row for each range of the connected board. Elements
            // with other names, such as a wrapping root, are passed over, though their children
            // are still visited.
            if (element.Name == "text") AddText(element, board, period);
            else if (element.Name == "reward") board.GetLeaderboardExcel()?.GetRangeExcelEntities().ForEach(range => Add(rewardPattern).Set(range));
        }
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<GeneralLeaderboardInfoPopup>();

    private static IEnumerable<XElement> ElementsOf(GeneralLeaderBoardExcelEntity board)
    {
        // Parse reads the whole text here, so broken XML fails inside the try and gives an empty
        // list; the lazy walk that the caller makes later runs over a finished tree.
        try
        {
            return board.GetXmlContent() is { } xml ? XElement.Parse(xml).DescendantsAndSelf() : [];
        }
        catch (XmlException fault)
        {
            Log.Warning($"The info text of the board {board.id} is broken: {fault.Message}");
            return [];
        }
    }

    private void AddText(XElement element, GeneralLeaderBoardExcelEntity board, LeaderBoardGeneral_MainDBEntity period)
    {
        var text = Add(textPattern);
        text.Color = BoardStyles.ColorOr((string?)element.Attribute("color"), SKColors.White);
        // A missing or unreadable size fails to parse, and the copy keeps the pattern's font size.
        if (int.TryParse((string?)element.Attribute("size"), out int size)) text.FontSize = size;
        if ((element.Attribute("category"), element.Attribute("id")) is not ({ } category, { } id)) return;
        text.Content = board.FillCardName(Localizer.GetLocalization(category.Value, id.Value))
            .Replace("{lastRank}", $"{board.GetLeaderboardExcel()?.LastRewardedRank}")
            .Replace("{workEndDate}", period.work_finish_time.GetFormatedTime())
            .Replace("{displayEndDate}", period.display_finish_time.GetFormatedTime());
    }

    private T Add<T>(T pattern) where T : Component
    {
        var copy = SceneObject.Instantiate(pattern.Object, pattern.Transform.Parent);
        copy.Active = true;
        built.Add(copy);
        return copy.GetComponent<T>()!;
    }
}
