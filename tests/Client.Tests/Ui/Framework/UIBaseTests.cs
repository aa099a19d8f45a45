/*
 * Checks the life cycle that popups and panels share, in a fixture without animations, so that
 * Show and Hide run to their end within the call. The tests fetch elements from the manager, call
 * them directly and compare the order of events, the canvas order and the manager's state
 * afterwards.
 */
using Engine;

namespace ZarnGame;

public sealed class UIBaseTests() : InterfaceFixture("None")
{
    [Fact]
    public void WithoutAnimationAllHappensWithinTheCall()
    {
        var a = Manager.GetPopup<PopupA>();
        // The callback comes after OnShowOver, when the element is still on; the one for Hide
        // comes when IsShow is already false.
        a.Show(() => a.Notes.Add($"done, on: {a.IsShow}"));
        a.Hide(() => a.Notes.Add($"done, on: {a.IsShow}"));
        Assert.Equal(["show", "shown", "done, on: True", "hide", "done, on: False"], a.Notes);
    }

    [Fact]
    public void AnElementKnowsItsPlaceAmongTheCanvases()
    {
        // The template has to be registered before GetPopup builds the popup from it. Its order of
        // 40 stays the element's own order, while setCanvasOrder(75) alters only the present one.
        StaticDataGetter.Templates.AddText(nameof(PopupA), "<PopupA order=\"40\"/>");
        var a = Manager.GetPopup<PopupA>();
        Assert.Equal((40, 40, false), (a.getCanvasOrder(), a.getNowCanvasOrder(), a.IsShow));
        a.setCanvasOrder(75);
        Assert.Equal((40, 75), (a.getCanvasOrder(), a.getNowCanvasOrder()));
        Assert.True(a.GetComponent<Canvas>()!.HasOwnOrder);

        var panel = Manager.GetPanel<PanelA>();
        Assert.Null(panel.GetComponent<Canvas>());
        // This panel has no canvas yet, so the first order it is given also becomes its own.
        panel.setCanvasOrder(7);
        Assert.Equal(7, panel.getCanvasOrder());
    }

    [Fact]
    public void AnElementThatIsOffAnswersThoughItCannotMove()
    {
        StaticDataGetter.Templates.AddText(nameof(PopupA), "<PopupA/>");
        var a = Manager.GetPopup<PopupA>();
        // With the parent off no animation could run, yet callers waiting for Show and Hide must
        // still get both callbacks.
        Manager.popupPanelTrans.Object.Active = false;
        var answers = 0;
        a.Show(() => answers++);
        a.Hide(() => answers++);
        Assert.Equal(2, answers);
    }

    [Fact]
    public void LessonsLookAgainAfterChangesButNotInTheMidstOfThem()
    {
        var lessons = (SampleLessons)new SceneObject("Lessons").AddComponent(new SampleLessons());
        Manager.ShowPanel<PanelA>();
        // Showing a panel changes several things in the manager but causes a single look. Setting
        // currentBar from outside causes one more at once, even with null.
        Assert.Equal(1, lessons.Looks);
        Manager.currentBar = null;
        Assert.Equal(2, lessons.Looks);
    }

    [Fact]
    public void ClearingAllLeavesTheWayToTheLogin()
    {
        Manager.ShowPanel<PanelA>();
        Manager.ClearAllUI();
        Settle();
        Assert.False(Manager.IsPanelExist<PanelA>());
        Assert.Null(Manager.currentPanel);
    }
}
