/*
 * Shows one announcement as a tab and reports clicks to the callback given to SetData, passing
 * itself so that the owner can read excel.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public class AnnouncementTabPanel : Component
{
    [Part] public Text titleText = null!;
    [Part] public Text subtitleText = null!;
    [Part] private Image picture = null!;
    [Part] private SceneObject selection = null!;

    /// <summary>
    /// Null until SetData has run, so SetTabSprite must come after it.
    /// </summary>
    [NotCopied] public AnnouncementExcelEntity excel = null!;
    [NotCopied] private Action<AnnouncementTabPanel>? Del_OnClick;

    public void SetData(AnnouncementExcelEntity row, Action<AnnouncementTabPanel> onClick)
    {
        excel = row;
        Del_OnClick = onClick;
        Object.Name = row.id;
        titleText.Content = row.title;
        subtitleText.Content = row.subtitle;
    }

    public void SetTabSprite(bool isSelected)
    {
        selection.Active = isSelected;
        // Each row brings two pictures, tabImage for the selected tab and tabxImage for the
        // others.
        picture.Sprite = StaticDataGetter.LoadAnnouncementImage(isSelected ? excel.tabImage : excel.tabxImage);
    }

    public void OnClick_ShowAnnouncement() => Del_OnClick?.Invoke(this);
}
