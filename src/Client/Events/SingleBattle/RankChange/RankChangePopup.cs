/*
 * Animates a rank change among friends. SetData_BeforePopup lays out the rows in their old order
 * and has to return true before the popup is shown; OnShowOver then sets off the layout's clip.
 * While it plays, ShowMove places the rows, and AfterChangeRank ends the move by showing the new
 * ranks and the buttons and storing the board. Until then, the old board remains the one to
 * compare with.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Moves the player's row past the friends whom they have overtaken, or who have overtaken them, since the board was last seen.</summary>
public class RankChangePopup : UIPopupBase
{
    private const float LineHeight = 116;

    [Part] private List<SingleBattle_SNLeaderBoardChangeRankItem> item_list = [];
    [Part] private SceneObject dots = null!;
    [Part] private Animator moveAnimator = null!;
    [Part] private SceneObject buttons = null!;
    [Part] private SceneObject closeBtn = null!;

    [NotCopied] protected GetLeaderBoardResponse storeResponse = new();
    [NotCopied] private RankChangeLayout? layout;
    [NotCopied] private readonly List<RectTransform> lines = [];

    public override bool AutoHideByBlackBackground => false;

    /// <returns>False if the board shows no change against the one last seen.</returns>
    public bool SetData_BeforePopup(GetLeaderBoardResponse? response) =>
        response is not null && FriendsBoardCache.OwnRank is { } before && Prepare(response, before);

    public override void OnShowOver()
    {
        base.OnShowOver();
        if (layout is not null) moveAnimator.SetTrigger(layout.Trigger);
    }

    public override void OnPress_SmartphonePrev()
    {
        // The close button appears only in AfterChangeRank, so a back press during the move does
        // nothing.
        if (closeBtn.Active) OnClick_Close();
    }

    /// <param name="share">From 0 before the move to 1 after it.</param>
    public void ShowMove(float share)
    {
        if (layout is null) return;
        var (from, to) = (layout.OwnFrom, layout.OwnTo);
        foreach (var (index, line) in lines.Index())
        {
            // The player's row goes from its old index to the new one, and the rows it passes
            // shift one place the other way. From 4 to 1, row 4 ends at 1, and rows 1, 2 and 3 end
            // at 2, 3 and 4.
            var end = index == from ? to : index >= Math.Min(from, to) && index <= Math.Max(from, to) ? index + Math.Sign(from - to) : index;
            // Centres the rows on 0 with the first on top: five lines start at 232, 116, 0, -116
            // and -232.
            line.AnchoredPosition = new Vector2(0, ((lines.Count - 1) / 2f - float.Lerp(index, end, share)) * LineHeight);
        }
    }

    public void AfterChangeRank()
    {
        // The rows still show the ranks from before the move; their data holds those of the new
        // board.
        foreach (var item in item_list.Where(static item => item.Object.Active)) item.SetRankBackground(item.GetData().localRank);
        buttons.Active = closeBtn.Active = true;
        FriendsBoardCache.Store(storeResponse);
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly(GetType());

    /// <summary>Plays a move on a made-up board whose rows all show the player.</summary>
    protected void PlayTest(int rowCount, int before, int after)
    {
        var player = Player.GetSmallData();
        var rows = Enumerable.Range(1, rowCount)
            .Select(rank => new LeaderBoard_ToClient_SingleData { localRank = rank, score = 11000 - rank * 1000, smallPlayerData = player }).ToList();
        if (!Prepare(new() { list = rows, myData = rows[after - 1] }, before) || !IsShow) return;

        moveAnimator.SetTrigger("ResetToBefore");
        moveAnimator.SetTrigger(layout!.Trigger);
    }

    private bool Prepare(GetLeaderBoardResponse response, int before)
    {
        if ((layout = RankChangeLayout.Of(response, before)) is null) return false;

        storeResponse = response;
        buttons.Active = closeBtn.Active = dots.Active = false;
        // The items are used again for each layout, so those of an earlier one are hidden first.
        foreach (var item in item_list) item.Object.Active = false;
        lines.Clear();
        var unused = new Queue<SingleBattle_SNLeaderBoardChangeRankItem>(item_list);
        foreach (var (index, line) in layout.Lines.Index())
        {
            // A left-out stretch takes the one dots object, which is enough because a layout has
            // at most one gap. It has up to four real rows, so item_list needs at least four
            // items, or Peek throws.
            var view = line is null ? dots : unused.Peek().Object;
            view.Active = true;
            lines.Add(view.Rect);
            if (line is var (rank, row)) unused.Dequeue().SetData(rank, row, isMe: index == layout.OwnFrom);
        }
        lines[layout.OwnFrom].SiblingIndex = item_list.Count;
        ShowMove(0);
        return true;
    }
}
