/*
 * Shows an announcement's texts and keeps the announcement for GetData, which returns null before
 * SetData and after ClearData. The derived panel stores a click action beside it and drops both
 * together.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>An announcement's title and subtitle as a tab.</summary>
[NeedsRect]
public class AchivementTab : Component
{
    [Part] public Text titleText = null!;
    [Part] public Text subtitleText = null!;
    [NotCopied] private AnnouncementExcelEntity? excel;

    public void SetData(AnnouncementExcelEntity announcement)
    {
        excel = announcement;
        titleText.Content = announcement.title;
        subtitleText.Content = announcement.subtitle;
    }

    public virtual void ClearData()
    {
        excel = null;
        titleText.Content = "";
        subtitleText.Content = "";
    }

    public AnnouncementExcelEntity? GetData() => excel;
}

/// <summary>Also keeps the action of its owner.</summary>
public class AchivementTabPanel : AchivementTab
{
    [NotCopied] public Action<AnnouncementTabPanel>? Del_OnClick;

    /// <summary>
    /// The overload without an action can still be called on this class; it changes the
    /// announcement and leaves the earlier action in place.
    /// </summary>
    public void SetData(AnnouncementExcelEntity announcement, Action<AnnouncementTabPanel> onClick)
    {
        SetData(announcement);
        Del_OnClick = onClick;
    }

    public override void ClearData()
    {
        base.ClearData();
        Del_OnClick = null;
    }
}
