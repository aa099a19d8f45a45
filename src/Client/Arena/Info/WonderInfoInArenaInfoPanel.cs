/*
 * Fills a popup with a wonder's texts and level pictures, and ties it to a tile on the screen
 * behind. Init supplies the content and the closing callback, and SetHighLightAndLinePosition
 * supplies the tile. OnLateFrame then places the highlight and three line pieces for as long as
 * the popup is shown. OnHide forgets both the tile and the callback, so they have to be given
 * again for each showing.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Describes a wonder level by level, with a line to the tile that was clicked.</summary>
public class WonderInfoInArenaInfoPanel : UIPopupBase
{
    private const string Category = "UINewWonderInfo";

    [Part] private Text title = null!;
    [Part] private Text content = null!;
    [Part] private List<Image> wonderImages = [];
    [Part] private List<Text> levelTexts = [];
    [Part] private RectTransform contentRect = null!;
    [Part] private RectTransform highlight_wonder = null!;

    /// <summary>Up from the tile, across, and up into the sheet.</summary>
    [Part] private List<RectTransform> lines = [];

    [NotCopied] private Action? OnClose;
    [NotCopied] private RectTransform? tile;

    public void Init(WonderExcelEntity? excel, Action? onClose)
    {
        OnClose = onClose;
        // The callback is stored before this, so it still runs on hiding even without a wonder.
        if (excel is null) return;
        // Without level data for the player, the descriptions use a wonder power of 1.
        var power = Player.GetPlayerLevelUpExcelData()?.WonderPowerLevel ?? 1;
        title.Content = excel.wonderName;
        content.Content = Localizer.GetLocalization(Category, excel.ID);
        // Take stops at the number of pictures, so a wonder with more levels than that doesn't run
        // past the list.
        foreach (var (index, level) in WonderLevelExcelManager.Instance.GetLevelTableWithWonderId(excel.ID)!.Keys.Take(wonderImages.Count).Index())
        {
            wonderImages[index].Sprite = StaticDataGetter.LoadWonderInBattleIcon($"{excel.ID}_{level}");
            levelTexts[index].Content = Localizer.GetTextOrName(Category, "LvInfoFormat", level, excel.GetInfoDescWithLevel(level, power));
        }
    }

    public void SetHighLightAndLinePosition(RectTransform tile) => this.tile = tile;

    public void OnClick_Close() => Screens.ClosePopupDirectly<WonderInfoInArenaInfoPanel>();

    public override void OnHide()
    {
        base.OnHide();
        var closed = OnClose;
        // Cleared before the call, so that a callback which opens this popup again can set a new
        // one without losing it.
        OnClose = null;
        tile = null;
        closed?.Invoke();
    }

    /// <summary>Each frame, as the popup grows in and the window may change its shape.</summary>
    protected override void OnLateFrame()
    {
        // The assignment inside the test also hides the highlight's parent when there is no tile,
        // and the lines are then left alone.
        if (!IsShow || !(highlight_wonder.Parent!.Object.Active = tile != null)) return;
        highlight_wonder.Position = tile!.Position;
        var top = new Vector2(highlight_wonder.LocalPosition.X, highlight_wonder.LocalPosition.Y + highlight_wonder.Height / 2);
        var bottom = new Vector2(0, contentRect.LocalPosition.Y - contentRect.Height / 2);
        // The bend lies halfway up. From a top of (50, -300) to a bottom of (0, -100) it is at
        // -200: up 100, across 50, up 100.
        var middle = (top.Y + bottom.Y) / 2;
        Join(lines[0], top, top with { Y = middle });
        Join(lines[1], top with { Y = middle }, bottom with { Y = middle });
        Join(lines[2], bottom with { Y = middle }, bottom);
    }

    private static void Join(RectTransform line, Vector2 from, Vector2 to)
    {
        const float Thickness = 8;
        line.AnchoredPosition = (from + to) / 2;
        // Abs allows for either direction. The added thickness gives a straight piece its width
        // and lengthens it by 4 at each end, so corners close: a rise of 100 becomes 8 by 108.
        line.Size = Vector2.Abs(to - from) + new Vector2(Thickness);
    }
}
