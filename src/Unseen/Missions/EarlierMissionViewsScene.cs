/*
 * Shows the mission panel and adds three views to its scroll content, each filled as soon as it is
 * made. The local Add needs a template that carries the requested component.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>The views that no screen of the game uses, gathered on the older mission panel.</summary>
public sealed class EarlierMissionViewsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var panel = Manager.ShowPanel<MissionPanel>();
        Add<SingleDailyInformation>(MissionPanel.SINGLE_MISSION_PREFAB_NAME).SetData(QuestLook.Text("FreeGiftsHint"), Palette.Ink);
        Add<AchivementTabPanel>(nameof(AchivementTabPanel)).SetData(AnnouncementExcelManager.Instance.GetList()[0], static _ => { });
        var tab = Add<TabButtonInAchievement>(nameof(TabButtonInAchievement));
        // A click hides the hint; the nulls leave its picture and text alone.
        tab.Init(static clicked => clicked.UpdateRedHint(false, null, null));
        tab.UpdateRedHint(true, null, "2");

        T Add<T>(string template) where T : Component =>
            SceneObject.Instantiate(StaticDataGetter.LoadUI(template), panel.scrollViewContentParent).GetComponent<T>()!;
    }
}
