using Engine;

namespace ZarnGame;

public sealed class UIBaseTests() : InterfaceFixture("None")
{
    [Fact]
    public void Without_animation_all_happens_within_the_call()
    {
        var a = Manager.GetPopup<PopupA>();
        a.Show(() => a.Notes.Add($"done, on: {a.IsShow}"));
        a.Hide(() => a.Notes.Add($"done, on: {a.IsShow}"));
        Assert.Equal(["show", "shown", "done, on: True", "hide", "done, on: False"], a.Notes);
    }

    [Fact]
    public void An_element_knows_its_place_among_the_canvases()
    {
        StaticDataGetter.Templates.AddText(nameof(PopupA), "<PopupA order=\"40\"/>");
        var a = Manager.GetPopup<PopupA>();
        Assert.Equal((40, 40, false), (a.getCanvasOrder(), a.getNowCanvasOrder(), a.IsShow));
        a.setCanvasOrder(75);
        Assert.Equal((40, 75), (a.getCanvasOrder(), a.getNowCanvasOrder()));
        Assert.True(a.GetComponent<Canvas>()!.HasOwnOrder);

        var panel = Manager.GetPanel<PanelA>();
        Assert.Null(panel.GetComponent<Canvas>());
        panel.setCanvasOrder(7);
        Assert.Equal(7, panel.getCanvasOrder());
    }

    [Fact]
    public void An_element_that_is_off_answers_though_it_cannot_move()
    {
        StaticDataGetter.Templates.AddText(nameof(PopupA), "<PopupA/>");
        var a = Manager.GetPopup<PopupA>();
        Manager.popupPanelTrans.Object.Active = false;
        var answers = 0;
        a.Show(() => answers++);
        a.Hide(() => answers++);
        Assert.Equal(2, answers);
    }

    [Fact]
    public void Lessons_look_again_after_changes_but_not_in_the_midst_of_them()
    {
        var lessons = (SampleLessons)new SceneObject("Lessons").AddComponent(new SampleLessons());
        Manager.ShowPanel<PanelA>();
        Assert.Equal(1, lessons.Looks);
        Manager.currentBar = null;
        Assert.Equal(2, lessons.Looks);
    }

    [Fact]
    public void Clearing_all_leaves_the_way_to_the_login()
    {
        Manager.ShowPanel<PanelA>();
        Manager.ClearAllUI();
        Settle();
        Assert.False(Manager.IsPanelExist<PanelA>());
        Assert.Null(Manager.currentPanel);
    }
}
