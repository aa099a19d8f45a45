/*
 * Scrolls a long list with a small pool of rows. The constructor makes the view, a content rect as
 * tall as all entries together, and the rows. Step keeps the speed up, and each change the view
 * reports calls Place, which hands the entries in range to the rows. Row.Show returns at once if
 * the row already has its entry, so only rows that change cost anything.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

/// <summary>
/// A list of 1,000 entries that scrolls for ever. Only the rows that are seen exist; one that leaves at an end
/// comes back at the other with another entry.
/// </summary>
internal sealed class ListScene
{
    private const int Entries = 1000;
    private const float RowHeight = 92;

    private readonly List<Row> rows = [];
    private readonly ScrollView view;

    public ListScene()
    {
        FontLibrary.Current = FontListFile.Read(Path.Combine(BattleScene.RootFolder(), "content/fonts.xml"));
        var canvas = new SceneObject("Canvas", rect: true).AddComponent<Canvas>();
        view = Add<Image>(canvas.Transform, 0, 0, 700, 960, new SKColor(0xFF2A2350)).Object.AddComponent<ScrollView>();
        view.Object.AddComponent<RectMask>().Radius = 30;
        var content = new SceneObject("Content", view.Transform, rect: true).Rect;
        // Stretches across the top of the view and grows downwards, so AnchoredPosition.Y tells
        // how far the list has scrolled, which is how Place reads it.
        content.AnchorMin = new Vector2(0, 1);
        content.AnchorMax = content.Pivot = Vector2.One;
        content.SizeDelta = new Vector2(0, Entries * RowHeight);
        view.Content = content;

        var icon = new Sprite(Art.Ball(96));
        // 960 / 92 + 2 is about 12.4, which makes 13 rows: enough for the 12 that can be at least
        // partly in sight at once.
        for (var i = 0; i < 960 / RowHeight + 2; i++) rows.Add(new Row(content, icon));
        view.Changed.Add(_ => Place());
        Place();
    }

    public void Step()
    {
        // Near either end the list jumps to 0.95, where there is room to scroll on.
        if (view.VerticalPosition is < 0.05f or > 0.99f) view.VerticalPosition = 0.95f;
        view.Velocity = new Vector2(0, 2500);
    }

    private void Place()
    {
        var first = Math.Clamp((int)(view.Content!.AnchoredPosition.Y / RowHeight), 0, Entries - rows.Count);
        // Entry i belongs to row i % 13, so a row keeps its entry while that is in range. At Y =
        // 1000 first is 10; when it becomes 11, row 10 swaps entry 10 for entry 23 and the others
        // stay as they are.
        for (var i = first; i < first + rows.Count; i++) rows[i % rows.Count].Show(i);
    }

    private static T Add<T>(Transform parent, float x, float y, float width, float height, SKColor color) where T : Graphic, new()
    {
        var thing = new SceneObject(typeof(T).Name, parent, rect: true);
        thing.Rect.AnchoredPosition = new Vector2(x, y);
        thing.Rect.SizeDelta = new Vector2(width, height);
        var graphic = thing.AddComponent<T>();
        graphic.Color = color;
        return graphic;
    }

    private sealed class Row
    {
        private readonly RectTransform place;
        private readonly Text name;
        private readonly Text score;
        /// <summary>
        /// No entry has this number, so the first Show(0) is not skipped.
        /// </summary>
        private int entry = -1;

        public Row(Transform content, Sprite icon)
        {
            place = Add<Image>(content, 0, 0, 660, RowHeight - 10, new SKColor(0xFFF4EBD9)).Rect;
            place.AnchorMin = place.AnchorMax = new Vector2(0.5f, 1);
            place.Object.AddComponent<Button>();
            Add<Image>(place, -280, 0, 64, 64, SKColors.White).Sprite = icon;
            name = Add<Text>(place, -40, 0, 380, 50, new SKColor(0xFF40305A));
            score = Add<Text>(place, 230, 0, 140, 50, new SKColor(0xFF8A5A20));
            name.FontSize = 34;
            score.FontSize = 34;
            score.Alignment = Alignment.UpperRight;
        }

        public void Show(int number)
        {
            if (entry == number) return;
            entry = number;
            // The middle of the entry's band, measured down from the top of the content: entry 0
            // at -46, entry 1 at -138.
            place.AnchoredPosition = new Vector2(0, -(number + 0.5f) * RowHeight);
            name.Content = $"Player {number}";
            score.Content = $"{(number * 7919) % 10000}";
        }
    }
}
