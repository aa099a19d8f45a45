namespace ZarnGame;

public sealed class SavedScreenTests : InterfaceFixture
{
    [Fact]
    public void All_comes_back_after_a_battle_but_what_was_closed_meanwhile()
    {
        var a = Manager.ShowPanel<PanelA>();
        Manager.ShowPanel<PanelB>();
        Manager.ShowBar<SampleBar>();
        Manager.ShowBar<LoadingBar>();
        Manager.PopupDirectly<PopupA>();
        Manager.PopupDirectly<WaitingPanel>();
        Manager.PopupDirectly<PopupB>();
        Manager.Popup<PopupC>();
        Settle();

        Manager.SaveComebackUIPanel();
        Settle();
        Assert.Equal("null", Manager.GetTopUI());
        Assert.False(Manager.GetPanel<PanelB>().IsShow || Manager.GetPanel<SampleBar>(EUIPanelType.Bar).IsShow || Mask.IsShow);
        Assert.True(Manager.GetPanel<LoadingBar>(EUIPanelType.Bar).IsShow);

        // The answer comes during the battle.
        Assert.Null(Manager.ClosePopupDirectly<WaitingPanel>());
        Manager.ShowPanel<PanelC>();
        Settle();
        Manager.LoadComebackUIPanel();
        Settle();

        Assert.Equal([typeof(PopupA)], Manager.previousPopUpStack.Select(popup => popup.GetType()));
        Assert.Equal(nameof(PopupB), Manager.GetTopUI());
        Assert.True(Manager.GetPopup<PopupB>().IsShow && Manager.GetPopup<PopupA>().IsShow && Mask.IsShow);
        Assert.False(Manager.GetPopup<WaitingPanel>().IsShow || Manager.GetPanel<PanelC>().IsShow);
        Assert.True(Manager.GetPanel<PanelB>().IsShow && Manager.GetPanel<SampleBar>(EUIPanelType.Bar).IsShow);
        Assert.Same(a, Manager.previousPanelStack.Top);
        Assert.Single(Manager.popupQueue);
    }

    [Fact]
    public void Saves_can_be_nested_as_deep_as_needed()
    {
        Manager.ShowPanel<PanelA>();
        Settle();
        Manager.SaveComebackUIPanel();
        Manager.ShowPanel<PanelB>();
        Settle();
        Manager.SaveComebackUIPanel();
        Manager.ShowPanel<PanelC>();
        Settle();
        Manager.SaveComebackUIPanel();
        Settle();

        foreach (var expected in new[] { "PanelC", "PanelB", "PanelA" })
        {
            Manager.LoadComebackUIPanel();
            Settle();
            Assert.Equal(expected, Manager.GetTopUI());
            Assert.True(Manager.currentPanel!.IsShow);
        }
        Manager.LoadComebackUIPanel();
        Assert.Equal("PanelA", Manager.GetTopUI());
    }

    [Fact]
    public void A_popup_that_is_open_again_when_the_screen_comes_back_stays_on_top()
    {
        Manager.PopupDirectly<PopupA>();
        Manager.PopupDirectly<PopupB>();
        Settle();
        Manager.SaveComebackUIPanel();
        Manager.PopupDirectly<PopupA>();
        Settle();
        Manager.LoadComebackUIPanel();
        Settle();
        Assert.Equal(nameof(PopupA), Manager.GetTopUI());
        Assert.True(Manager.currentPopup!.getNowCanvasOrder() > Manager.GetPopup<PopupB>().getNowCanvasOrder());

        Manager.ClosePopupDirectly<PopupA>();
        Settle();
        Assert.Equal(nameof(PopupB), Manager.GetTopUI());
    }

    [Fact]
    public void A_quick_save_and_restore_leaves_nothing_half_closed()
    {
        Manager.PopupDirectly<PopupA>();
        Manager.PopupDirectly<PopupB>();
        Settle();
        Manager.ClosePopupDirectly<PopupB>();
        Host.Step(2);
        Manager.SaveComebackUIPanel();
        Host.Step();
        Manager.LoadComebackUIPanel();
        Manager.PopupDirectly<PopupB>();
        Settle();
        Assert.True(Manager.GetPopup<PopupA>().IsShow && Manager.GetPopup<PopupB>().IsShow && Mask.IsShow);
    }

    [Fact]
    public void A_popup_saved_on_its_way_in_stays_away_until_it_is_restored()
    {
        Manager.PopupDirectly<PopupA>();
        Manager.SaveComebackUIPanel();
        Settle();
        Assert.False(Manager.GetPopup<PopupA>().IsShow);
        Manager.LoadComebackUIPanel();
        Settle();
        Assert.True(Manager.GetPopup<PopupA>().IsShow);
    }
}

public sealed class SavedScreenWithoutAnimationTests() : InterfaceFixture("None")
{
    [Fact]
    public void A_popup_that_was_only_queued_is_seen_when_its_turn_comes_after_the_restore()
    {
        Manager.Popup<PopupA>();
        Manager.Popup<PopupB>();
        Manager.ClearPopUp();

        Manager.SaveComebackUIPanel();
        Manager.LoadComebackUIPanel();

        Assert.Equal(nameof(PopupB), Manager.GetTopUI());
        Assert.True(Manager.GetPopup<PopupB>().IsShow);
    }
}
