/*
 * Draws a series as a row, adding an icon and colours to what StorySeriesView.Init sets. The base
 * call has to come first, because the colours are chosen by the state that it stores. A
 * MiddleLocked row keeps the same blue background as an open one, and only its icon is dimmed.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A series in the list of chapters.</summary>
public class SingleStoryStageDropDownButton : StorySeriesView
{
    [Part] public Image charIcon = null!;
    [Part] public PieceImage BG = null!;
    [Part] public RectTransform infoPosition = null!;

    public override void Init(PvESeriesDataExcelEntity series, StoryButtonState seriesState)
    {
        base.Init(series, seriesState);
        charIcon.Sprite = StaticDataGetter.LoadStoryModeRoleToken(series.ModleName);
        (BG.Color, charIcon.Color) = state switch
        {
            StoryButtonState.AllLocked => (new SKColor(194, 194, 194), StoryFigure.Unknown),
            StoryButtonState.Completed => (new(164, 234, 152), SKColors.White),
            _ => (new(93, 204, 255), state == StoryButtonState.MiddleLocked ? StoryFigure.Dimmed : SKColors.White),
        };
    }

    public void OnClick_Info() => OnClick_ConditionInfo();

    public override void OnClick_ConditionInfo() => ShowCondition(infoPosition, isLeft: false);
}
