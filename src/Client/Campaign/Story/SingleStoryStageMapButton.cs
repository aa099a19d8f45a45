/*
 * Draws a series on the map, adding island, tutorial text and new-stage tag to what
 * StorySeriesView.Init sets. Init only remembers the hero's name; the figure appears with
 * ShowFigure, which needs that name and the state. UpdateRedHint can run again by itself after the
 * page has marked stages as seen.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A series on the world map: its hero on the island of its first stage.</summary>
public class SingleStoryStageMapButton : StorySeriesView
{
    [Part] public StoryFigure populateCharPlace = null!;
    [Part] public RectTransform leftInfoPosition = null!;
    [Part] public RectTransform rightInfoPosition = null!;
    [Part] public SceneObject tutorialText = null!;
    [Part] public SceneObject newTagGO = null!;
    [Part] private Image island = null!;

    /// <summary>The series that newcomers are pointed to.</summary>
    public int tutorialStageId;

    [NotCopied] private string charName = "";

    public override void Init(PvESeriesDataExcelEntity series, StoryButtonState seriesState)
    {
        base.Init(series, seriesState);
        charName = series.ModleName;
        // The island follows the arena level of the first stage. A series without stages, or a
        // missing row on the way, gets level 1.
        island.Sprite = EArenaType.Standard.MiniMapOf(series.Stages.FirstOrDefault()?.CampaignExcel?.CustomFightExcel?.arenaLv ?? 1);
        island.Color = charIsUnlock ? SKColors.White : new(0x8E, 0x84, 0xC0);
        tutorialText.Active = seriesID == tutorialStageId && PvEStoryModePanel.GetClearStageCount(series) == 0;
        UpdateRedHint();
    }

    public void ShowFigure() => populateCharPlace.Show(charName, state);

    public void UpdateRedHint() => newTagGO.Active = StoryModeCharPagePopup.CheckHasUnlockNewStage(seriesID);

    /// <summary>The bubble opens towards the middle of the screen.</summary>
    public override void OnClick_ConditionInfo()
    {
        // At X = 0 or more the bubble takes the left place, below 0 the right one.
        var isLeft = Transform.Position.X >= 0;
        ShowCondition(isLeft ? leftInfoPosition : rightInfoPosition, isLeft);
    }

    public void TestSleep() => populateCharPlace.Play("Sleepwalk");
}
