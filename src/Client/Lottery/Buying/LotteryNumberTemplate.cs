using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A number on a ball: a button of the buying page, or a picture on a ticket.</summary>
[NeedsRect]
public class LotteryNumberTemplate : Component
{
    public SKColor col_normal = new(0xFF9C86F5);
    public SKColor col_tmpSelect = Palette.Gold;
    [Part] private Text numberText = null!;
    [Part] private Image icon = null!;
    public SceneObject? hasSelect;

    [NotCopied] private LotteryBuySubPanel? panel;

    [field: NotCopied]
    public int number { get; private set; }

    [field: NotCopied]
    public bool isTempSelect { get; private set; }

    /// <param name="page">Is told of clicks; <c>null</c> on a ticket.</param>
    public void SetData(LotteryBuySubPanel? page, int shownNumber)
    {
        panel = page;
        number = shownNumber;
        numberText.Content = $"{number}";
        Object.Name = $"Number{number}";
        SetSelected(false);
    }

    public void OnClick()
    {
        if (panel != null) panel.SelectNumber(number, !isTempSelect);
    }

    public void SetSelected(bool isSelected)
    {
        isTempSelect = isSelected;
        icon.Color = isSelected ? col_tmpSelect : col_normal;
        if (hasSelect != null) hasSelect.Active = isSelected;
    }
}
