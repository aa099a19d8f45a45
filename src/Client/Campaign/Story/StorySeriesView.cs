/*
 * Holds what a series shows on the map and in the list. Init stores seriesID and state, derives
 * the lock and finish marks from them and fills the percentage and the bar; subclasses call it
 * first and then add their pictures. A click opens the series' page or, for a locked series, goes
 * to the subclass's OnClick_ConditionInfo, which chooses the place and side for ShowCondition.
 */
using System.Globalization;
using Engine;

namespace ZarnGame.Client;

/// <summary>What a series shows both on the map and in the list: its name, whether it is locked, and how much of it is cleared.</summary>
[NeedsRect]
public abstract class StorySeriesView : Component
{
    [Part] public NotFilledImgProgressBarPanel bar = null!;
    [Part] public Text percentage = null!;
    [Part] private Text chapterName = null!;
    [Part] private SceneObject charUnLock = null!;
    [Part] private SceneObject charLock = null!;
    [Part] private SceneObject unfinish = null!;
    [Part] private SceneObject finish = null!;
    [NotCopied] public int seriesID = -1;
    [NotCopied] protected StoryButtonState state;

    /// <summary>
    /// MiddleLocked counts as unlocked, so such a series can still be opened.
    /// </summary>
    public bool charIsUnlock => state != StoryButtonState.AllLocked;

    /// <summary>"33.33%", "50%".</summary>
    public static string ShareText(int cleared, int stages) => MathF.Round((float)cleared / stages * 100, 2).ToString(CultureInfo.InvariantCulture) + "%";

    public virtual void Init(PvESeriesDataExcelEntity series, StoryButtonState seriesState)
    {
        seriesID = series.seiresID;
        state = seriesState;
        chapterName.Content = series.GetChapterName;
        charUnLock.Active = charIsUnlock;
        charLock.Active = !charIsUnlock;
        unfinish.Active = state != StoryButtonState.Completed;
        finish.Active = state == StoryButtonState.Completed;
        var (cleared, stages) = (PvEStoryModePanel.GetClearStageCount(series), series.Stages.Count);
        // ShareText divides by the number of stages, and 0 of 0 would read "NaN%". An empty series
        // leaves the text as it is.
        if (stages > 0) percentage.Content = ShareText(cleared, stages);
        bar.UpdateBar(cleared, stages);
    }

    /// <summary>A locked series says how it is unlocked.</summary>
    public void OnClick_CharButton()
    {
        if (charIsUnlock) StoryModeCharPagePopup.Open(seriesID);
        else OnClick_ConditionInfo();
    }

    public abstract void OnClick_ConditionInfo();

    protected void ShowCondition(RectTransform place, bool isLeft)
    {
        // The popup gets its place and series before it is shown.
        Screens.GetPopup<StoryStageConditionInfoPopup>().Init(place, seriesID, isLeft);
        Screens.PopupDirectly<StoryStageConditionInfoPopup>(showWithTransparentPanel: true);
    }
}
