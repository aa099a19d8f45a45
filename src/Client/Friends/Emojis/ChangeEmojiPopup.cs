/*
 * Shows the collection's emojis page by page and edits the loadout that the player takes into
 * battle. InitData first builds the list and the loadout, then draws the slots and the first page
 * from them. A tile that is let go calls Check_UsingIndex, which picks a slot, and AddAtIndex then
 * changes selectedEmojis, sends it and redraws both areas. If the server refuses, the loadout is
 * read from the player's data again, so the page shows what is in force.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The collection's page of emojis. Owned ones are dragged into the slots that the battle offers; each change goes to the server at once.</summary>
[NeedsRect]
public class ChangeEmojiPopup : Component, ICollectionChooser
{
    private const int PerPage = 8;

    [Part] private SingleChangeEmojiObject ownEmojiTemplate = null!;
    [Part] private SingleEmojiObject emojiTemplate = null!;
    [Part] private RectTransform slotArea = null!;
    [Part] private Text OwnCountDesc = null!;
    [Part] private Text pageDesc = null!;
    [Part] private Animator pageAnimator = null!;
    [Part] private SceneObject shopButton = null!;

    [NotCopied] public readonly List<SingleChangeEmojiObject> own_Emoji = [];
    [NotCopied] public readonly List<SingleEmojiObject> selectedEmoji = [];

    /// <summary>The listed emojis in showing order, the owned ones first.</summary>
    [NotCopied] private List<string> allAllowEmoji = [];

    /// <summary>The loadout by slot, without gaps.</summary>
    [NotCopied] private List<string> selectedEmojis = [];
    /// <summary>
    /// Counts from 0, while the label shows it plus one.
    /// </summary>
    [NotCopied] private int nowPage;

    /// <summary>
    /// Rounds up and is at least 1, so the page arithmetic never divides by zero: 0 or 8 emojis
    /// give 1 page, 9 give 2.
    /// </summary>
    private int maxPage => Math.Max(0, allAllowEmoji.Count - 1) / PerPage + 1;

    void ICollectionChooser.Init() => InitData();

    public void InitData()
    {
        // The order matters: the tiles need the list for their page and the loadout for their mark
        // of use.
        LoadAllEmoji();
        CheckLegalEmoji();
        GenerateUsingEmoji();
        GenerateOwnEmoji(0);
        OwnCountDesc.Content = string.Format(Localizer.GetLocalization("UICard", "OwnRemain"), allAllowEmoji.Count(Player.hasEmojiByID), allAllowEmoji.Count);
        // The way to the shop shows only while an emoji on sale is still missing from the player's
        // collection.
        shopButton.Active = MotionEmojiExcelManager.Instance.GetSaleingEmojis().Exists(static emoji => !Player.hasEmojiByID(emoji.emojiID));
    }

    /// <summary>
    /// Adding maxPage first keeps the number from going below 0: from page 0 of 3 it is (0 + 3 - 1)
    /// % 3 = 2, the last page.
    /// </summary>
    public void OnClick_LastPage() => TurnTo((nowPage + maxPage - 1) % maxPage);

    public void OnClick_NextPage() => TurnTo((nowPage + 1) % maxPage);

    public void OnClick_GoToShop() => Screens.GoToShop(EShopPanelAction.GoToEmoji);

    /// <summary>Puts a dropped emoji into the slot under the pointer, or into the first free one if it is let go between the slots.</summary>
    public void Check_UsingIndex(string emojiId, Vector2 screenPoint)
    {
        // A hit on a visible slot wins over the area around it and replaces what the slot holds.
        if (selectedEmoji.Find(slot => slot.Object.Active && Covers(slot.Object.Rect)) is { } target) AddAtIndex(target.index, emojiId);
        else if (Covers(slotArea)) AddAtEmpty(emojiId);

        bool Covers(RectTransform area)
        {
            // The pointer is brought into the area's own coordinates, since LocalRect is given in
            // them.
            ScreenPoints.ToWorld(area, screenPoint, Screens.myCanvas.Camera, out var world);
            var (point, (min, size)) = (area.InverseTransformPoint(world), area.LocalRect);
            return point.X >= min.X && point.Y >= min.Y && point.X <= min.X + size.X && point.Y <= min.Y + size.Y;
        }
    }

    private void AddAtEmpty(string emojiId)
    {
        // A full loadout ignores the drop; the player has to aim at a slot to replace something.
        if (selectedEmojis.Count < GameDefinitions.Instance.MAX_EMOJI_COUNT) AddAtIndex(selectedEmojis.Count, emojiId);
    }

    private void AddAtIndex(int slot, string emojiId)
    {
        // An emoji is in the loadout once at most, so dropping it on another slot doesn't move it.
        if (selectedEmojis.Contains(emojiId)) return;
        // A slot beyond the end appends, which keeps the list without gaps.
        if (slot < selectedEmojis.Count) selectedEmojis[slot] = emojiId;
        else selectedEmojis.Add(emojiId);
        SendLoadout();
        GenerateUsingEmoji();
        GenerateOwnEmoji(nowPage);
        // Only after the redraw does a newly added slot have its view.
        selectedEmoji[slot].PlayAnimationWithoutSound();
    }

    /// <summary>An emoji whose place is taken goes to the end, before those that went there earlier.</summary>
    private void LoadAllEmoji()
    {
        // With three emojis at place 3, the first keeps 3, the second gets int.MaxValue and the
        // third int.MaxValue - 1.
        var (places, last) = (new SortedDictionary<int, string>(), int.MaxValue);
        foreach (var row in MotionEmojiExcelManager.Instance.GetList())
        {
            // A hidden emoji is still listed if the player has it.
            if (!row.isShowing && Player.playerEmoji?.ContainsKey(row.emojiID) != true) continue;
            if (!places.TryAdd(row.showingIndex, row.emojiID)) places.TryAdd(last--, row.emojiID);
        }
        // The sort is stable, so both the owned and the missing ones keep their showing order.
        allAllowEmoji = [.. places.Values.OrderByDescending(Player.hasEmojiByID)];
    }

    /// <summary>Drops the emojis that have left the table.</summary>
    private void CheckLegalEmoji()
    {
        selectedEmojis = Player.GetEmojiLoadout();
        // Fewer emojis than stored means some were dropped, and the server gets the shorter
        // loadout. Without stored data the comparison is false and nothing is sent.
        if (selectedEmojis.Count < Player.playerUsingEmoji?.Count) SendLoadout();
    }

    private void SendLoadout() => ConnectionController.Instance.SendChangeEmojiRequest(selectedEmojis.Index().ToDictionary(), response =>
    {
        // The answer may come when the page is already gone, and a success needs no redraw because
        // the change is on the screen.
        if (this == null || response.Result.IsGeneralSuccsess()) return;
        selectedEmojis = Player.GetEmojiLoadout();
        GenerateUsingEmoji();
        GenerateOwnEmoji(nowPage);
    });

    private void TurnTo(int page)
    {
        GenerateOwnEmoji(page);
        pageAnimator.SetTrigger("Shake");
    }

    private void GenerateOwnEmoji(int page)
    {
        nowPage = page;
        pageDesc.Content = $"{page + 1} / {maxPage}";
        // Page 1 skips 8 emojis and takes the next 8; the last page may have fewer.
        own_Emoji.Fill(ownEmojiTemplate, [.. allAllowEmoji.Skip(page * PerPage).Take(PerPage)],
            (tile, id) => tile.InitialAtWait(this, id, Player.hasEmojiByID(id), selectedEmojis.Contains(id)));
    }

    private void GenerateUsingEmoji() =>
        selectedEmoji.Fill(emojiTemplate, [.. selectedEmojis.Index()], static (view, slot) => view.InitialAtUsing(slot.Index, slot.Item));
}
