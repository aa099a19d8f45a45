using Engine;

namespace ZarnGame.Client;

/// <summary>The bubble that names the score of the next reward step.</summary>
[NeedsRect]
public class NowProgressPanelInSingleModePre : Component
{
    [Part] private RectTransform bigBgTransform = null!;
    [Part] private Text nowProgressText = null!;

    /// <summary>Points at <paramref name="x"/>, while the bubble itself stays between the borders.</summary>
    public void UpdatePlaceForSingleModeProgress(float left, float right, float x, long required)
    {
        var half = bigBgTransform.Width / 2;
        Object.Rect.AnchoredPosition = Object.Rect.AnchoredPosition with { X = x };
        bigBgTransform.AnchoredPosition = bigBgTransform.AnchoredPosition with { X = Math.Clamp(x, left + half, right - half) - x };
        nowProgressText.Content = Localizer.GetTextOrName(SingleModeMatchMakingPanel.Texts, "pointRequirePanelText", required);
    }
}
