using Engine;

namespace ZarnGame.Client;

/// <summary>A bubble that says how a series is unlocked. Any press closes it.</summary>
public class StoryStageConditionInfoPopup : UIPopupBase
{
    [Part] public Text conditionInfo = null!;
    [Part] public RectTransform containerRectTransform = null!;
    [Part] public SceneObject leftPopup = null!;
    [Part] public SceneObject rightPopup = null!;

    /// <param name="isLeft">The bubble stands to the left of what it explains.</param>
    public void Init(RectTransform target, int seriesID, bool isLeft)
    {
        var condition = PvESeriesDataExcelManager.Instance.GetDataByID(seriesID)?.unlockInfo ?? "";
        conditionInfo.Content = Localizer.GetLocalization("StoryMode", "StageUnlockCondition") + Localizer.GetLocalization("StoryMode", condition);
        leftPopup.Active = isLeft;
        rightPopup.Active = !isLeft;
        SetTransform(target);
    }

    public void SetTransform(RectTransform target)
    {
        containerRectTransform.Pivot = target.Pivot;
        containerRectTransform.SizeDelta = containerRectTransform.SizeDelta with { X = target.Size.X };
        containerRectTransform.Position = target.Position;
    }
}
