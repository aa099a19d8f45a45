using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A button beside a battle of two that opens its history: one page for each turn of each player.</summary>
public class BattleHistoryPopup : UIBarBase
{
    /// <summary>Above the battle's panel and below its popups.</summary>
    private const int OrderInBattle = 4;

    /// <summary>The open history covers the battle's other controls, which the button lies among.</summary>
    private const int SheetAboveButton = 5;

    /// <summary>Below the battle's options; on a result, the corner.</summary>
    private static readonly Vector2 PlaceInBattle = new(110, -238), PlaceOnResult = new(40, -40);

    /// <summary>Holds the open history, and takes the clicks beside it.</summary>
    [Part] public SceneObject mask = null!;
    [Part] public Transform history_container = null!;
    [Part] public SingleHistroyItem template = null!;
    [Part] public ScrollView scroll_rect = null!;
    [Part] public Text text_turn = null!;
    [Part] public SceneObject emptyText = null!;
    [Part] private RectTransform historyButton = null!;

    /// <summary>By player index.</summary>
    [Part] public List<HistoryIcon> playerButtons = [];

    [NotCopied] private readonly List<SingleHistroyItem> all_Item = [];
    [NotCopied] private ClientBattleControllerBase battle = null!;
    [NotCopied] private int now_turn_index = 1;
    [NotCopied] private int now_player_index;

    /// <summary>How many actions the page had when it was drawn.</summary>
    [NotCopied] private int drawnActions;

    public bool nowShow => mask.Active;

    private int max_turn_index => battle.runtimeModel.turnCount;

    private int max_player_index => battle.runtimeModel.currentPlayerIndex;

    /// <summary>Shows the button if the battle has a history to read.</summary>
    public static void OfferFor(ClientBattleControllerBase battle)
    {
        if (!battle.HasHistory || battle.dataModel.players.Count != 2) return;
        var bar = OverlapUIManager.Instance.ShowBar<BattleHistoryPopup>();
        bar.battle = battle;
        bar.mask.Active = false;
        bar.Place(OrderInBattle, PlaceInBattle);
    }

    /// <summary>Until the result: beside the other controls it would stay alone over the board. An open history stays until then.</summary>
    public void HideButton() => historyButton.Object.Active = false;

    public void Close() => mask.Active = false;

    public void MoveOntoResult(int order) => Place(order, PlaceOnResult);

    /// <summary>The bar if it is on the screen, else <c>null</c>.</summary>
    public static BattleHistoryPopup? Shown =>
        OverlapUIManager.Instance.FindLoaded(nameof(BattleHistoryPopup)) is BattleHistoryPopup { IsShow: true } bar ? bar : null;

    /// <summary>Redraws the open page if something has been added to it.</summary>
    public void CallUpdateData()
    {
        if (nowShow && ActionsOf(now_turn_index, now_player_index)?.Count > drawnActions) ShowContain(now_turn_index, now_player_index);
    }

    /// <summary>Opens on the latest page that has entries: at the start of a turn, that is what the rival just did.</summary>
    public void OnClick_OnOff()
    {
        mask.Active = !nowShow && ActionsOf(max_turn_index, max_player_index) is not null;
        if (!nowShow) return;
        var (turn, player) = PagesFromLatest().FirstOrDefault(HasEntries, (max_turn_index, max_player_index));
        ShowContain(turn, player);
    }

    public void OnClick_Begin() => ShowContain(1, now_player_index);

    public void OnClick_Pre() => ShowContain(now_turn_index - 1, now_player_index);

    public void OnClick_Next() => ShowContain(now_turn_index + 1, now_player_index);

    public void OnClick_End() => ShowUpTo(max_turn_index, now_player_index);

    public void OnClick_Player(int index) => ShowUpTo(now_turn_index, index);

    /// <summary>Does nothing for a page that hasn't been played.</summary>
    public void ShowContain(int turn, int player)
    {
        if (ActionsOf(turn, player) is not { } actions) return;
        now_turn_index = turn;
        now_player_index = player;
        drawnActions = actions.Count;
        text_turn.Content = HistoryText.Format("Round", turn);
        foreach (var (index, button) in playerButtons.Index())
        {
            button.ShowPlayer(battle.dataModel.players[index]);
            button.GetComponent<CanvasGroup>()!.Alpha = index == player ? 1 : 0.45f;
        }

        var entries = 0;
        foreach (var row in BattleHistoryPage.Read(battle, player, actions))
        {
            if (row.isSub && entries > 0) all_Item[entries - 1].InsertSub(row);
            else Entry(entries++).SetData(row);
        }
        foreach (var unused in all_Item.Skip(entries)) unused.Object.Active = false;
        emptyText.Active = entries == 0;
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(scroll_rect.Object.Rect);
        scroll_rect.VerticalPosition = 0;
    }

    protected override void OnFrame()
    {
        if (IsShow && nowShow && Object.World.Input.TakeDown(Key.Escape)) Close();
    }

    private void Place(int order, Vector2 button)
    {
        setCanvasOrder(order);
        mask.GetComponent<Canvas>()!.Order = order + SheetAboveButton;
        historyButton.AnchoredPosition = button;
        historyButton.Object.Active = true;
    }

    /// <summary>A player who hasn't had this turn yet is shown with the one before.</summary>
    private void ShowUpTo(int turn, int player) => ShowContain(ActionsOf(turn, player) is null ? turn - 1 : turn, player);

    private IEnumerable<(int Turn, int Player)> PagesFromLatest()
    {
        for (var turn = max_turn_index; turn >= 1; turn--)
        {
            for (var player = playerButtons.Count - 1; player >= 0; player--) yield return (turn, player);
        }
    }

    private bool HasEntries((int Turn, int Player) page) =>
        ActionsOf(page.Turn, page.Player) is { } actions && BattleHistoryPage.Read(battle, page.Player, actions).Any();

    private List<DisplayActionBase>? ActionsOf(int turn, int player) =>
        turn < 1 || player < 0 || turn > max_turn_index ? null : battle.recordBattleDADic.GetValueOrDefault(turn)?.GetValueOrDefault(player);

    private SingleHistroyItem Entry(int index)
    {
        if (index == all_Item.Count) all_Item.Add(SceneObject.Instantiate(template.Object, history_container).GetComponent<SingleHistroyItem>()!);
        all_Item[index].Object.Active = true;
        return all_Item[index];
    }
}
