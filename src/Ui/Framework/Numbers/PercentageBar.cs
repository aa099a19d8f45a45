/*
 * Sets a bar's width from a percentage and writes the title and number beside it. SetPercentage
 * stores the value and refreshes both width and text; the width is a share of MaxWidth, which is
 * measured from the parent on first need and then kept. The bar and the text are capped at 100
 * independently of each other.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>A bar as long as a percentage, with a title and the number.</summary>
[NeedsRect]
public class PercentageBar : Component
{
    /// <summary>As wide as the full bar.</summary>
    public RectTransform? parentRectTransform;
    public RectTransform? controlBar;
    [NotCopied] private HorizontalGroup? backgroundLayout;
    public Text? titleText;
    public Text? percentageText;
    public bool BarCanExceed100;
    public bool TextCanExceed100;

    /// <summary>100 is a full bar.</summary>
    public float percentage;
    public string titleName = "";

    /// <summary>Writes something else than the percentage.</summary>
    [NotCopied] public Func<string>? customTextDelegate;
    public int displayDigit;

    /// <summary>The full width; 0 until it is measured.</summary>
    public float StartMaxWidth;

    public HorizontalGroup? BackgroundLayout => backgroundLayout != null ? backgroundLayout : backgroundLayout = GetComponent<HorizontalGroup>();

    public float HorizontalPadding => BackgroundLayout is { } layout ? layout.Padding.Left + layout.Padding.Right : 0;

    public float MaxWidth
    {
        get
        {
            // A positive StartMaxWidth is taken as it is and the parent is not measured. Otherwise
            // a parent 220 wide with paddings of 10 and 10 gives 200, and later changes of the
            // parent's width have no effect until StartMaxWidth is set back to 0.
            if (StartMaxWidth <= 0 && parentRectTransform != null) StartMaxWidth = parentRectTransform.Width - HorizontalPadding;
            return StartMaxWidth;
        }
    }

    /// <summary>
    /// With a MaxWidth of 200, 150 percent gives 200, or 300 if BarCanExceed100 is set.
    /// </summary>
    public float ControlledWidth => MaxWidth * (BarCanExceed100 ? percentage : Math.Min(percentage, 100)) / 100;

    public void SetPercentage(float percentage)
    {
        this.percentage = percentage;
        UpdatePercentageBar();
    }

    public void SetTitleText(string name)
    {
        titleName = name;
        UpdateTitleText();
    }

    /// <summary>
    /// Only stores the delegate; the text changes at the next SetPercentageText, which calls it
    /// anew each time. Null brings the percentage back.
    /// </summary>
    public void SetTextDelegate(Func<string>? text) => customTextDelegate = text;

    public void UpdatePercentageBar()
    {
        if (controlBar != null) controlBar.Width = ControlledWidth;
        SetPercentageText();
    }

    public void UpdateTitleText()
    {
        if (titleText != null) titleText.Content = titleName;
    }

    public virtual void SetPercentageText()
    {
        if (percentageText == null) return;
        var shown = TextCanExceed100 ? percentage : Math.Min(percentage, 100);
        // Math.Round takes a midpoint to the even neighbour, so 2.5 without digits shows "2%". It
        // throws if displayDigit is outside 0 to 15.
        percentageText.Content = customTextDelegate is not null ? customTextDelegate() : $"{Math.Round((double)shown, displayDigit)}%";
    }
}
