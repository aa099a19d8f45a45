/*
 * Checks how the manager puts the whole interface aside with SaveComebackUIPanel and brings it
 * back with LoadComebackUIPanel, as around a battle. The tests build up panels, bars and popups,
 * save, change something in between, restore, and then compare what is open, in which order and
 * how it reacts to input. Saves behave as a stack, so each load answers the latest save not yet
 * restored. Settle lets running animations end; where it is missing between two calls, the overlap
 * is what is being tested.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public sealed class SavedScreenTests : InterfaceFixture
{
    [Fact]
    public void AllComesBackAfterABattleButWhatWasClosedMeanwhile()
    {
        var a = Manager.ShowPanel<PanelA>();
        Manager.ShowPanel<PanelB>();
        Manager.ShowBar<SampleBar>();
        Manager.ShowBar<LoadingBar>();
        Manager.PopupDirectly<PopupA>();
        Manager.PopupDirectly<WaitingPanel>();
        Manager.PopupDirectly<PopupB>();
        // Popup queues this one behind those opened directly, so it is still waiting when the save
        // happens.
        Manager.Popup<PopupC>();
        Settle();

        Manager.SaveComebackUIPanel();
        Settle();
        // With nothing open the manager answers with the text "null", not with a null reference.
        Assert.Equal("null", Manager.GetTopUI());
        Assert.False(Manager.GetPanel<PanelB>().IsShow || Manager.GetPanel<SampleBar>(EUIPanelType.Bar).IsShow || Mask.IsShow);
        // The loading bar is the exception among the bars: it stays visible through the save that
        // hides SampleBar.
        Assert.True(Manager.GetPanel<LoadingBar>(EUIPanelType.Bar).IsShow);

        // The answer comes during the battle.
        Assert.Null(Manager.ClosePopupDirectly<WaitingPanel>());
        // Opened after the save, so it belongs to the time in between and must be gone once the
        // saved screen returns.
        Manager.ShowPanel<PanelC>();
        Settle();
        Manager.LoadComebackUIPanel();
        Settle();

        // WaitingPanel lay between A and B when saved. As it was closed in the meantime, the
        // restored stack skips it and has only A beneath B.
        Assert.Equal([typeof(PopupA)], Manager.previousPopUpStack.Select(popup => popup.GetType()));
        Assert.Equal(nameof(PopupB), Manager.GetTopUI());
        Assert.True(Manager.GetPopup<PopupB>().IsShow && Manager.GetPopup<PopupA>().IsShow && Mask.IsShow);
        Assert.False(Manager.GetPopup<WaitingPanel>().IsShow || Manager.GetPanel<PanelC>().IsShow);
        Assert.True(Manager.GetPanel<PanelB>().IsShow && Manager.GetPanel<SampleBar>(EUIPanelType.Bar).IsShow);
        Assert.Same(a, Manager.previousPanelStack.Top);
        Assert.Single(Manager.popupQueue);
    }

    [Fact]
    public void BarsComeBackAlthoughBattlesSweepAllBarsAway()
    {
        Manager.ShowPanel<PanelA>();
        Manager.ShowBar<SampleBar>();
        Manager.ShowBar<DescriptionPopup>();
        Settle();
        Manager.SaveComebackUIPanel();
        Manager.ShowBar<SampleBar>();
        Settle();
        // SampleBar was shown once more after the save and is then swept away twice. The restore
        // must go by what was saved, not by what is visible now. DescriptionPopup, though shown as
        // a bar too, does not return.
        Manager.HideAllUIBase<UIBarBase>();
        Manager.HideAllUIBase<UIBarBase>();
        Manager.LoadComebackUIPanel();
        Assert.True(Manager.GetPanel<SampleBar>(EUIPanelType.Bar).IsShow);
        Assert.False(Manager.GetPanel<DescriptionPopup>(EUIPanelType.Bar).IsShow);
    }

    [Fact]
    public void SavesCanBeNestedAsDeepAsNeeded()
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

        // The last save comes back first: C, then B, then A.
        foreach (var expected in new[] { "PanelC", "PanelB", "PanelA" })
        {
            Manager.LoadComebackUIPanel();
            Settle();
            Assert.Equal(expected, Manager.GetTopUI());
            Assert.True(Manager.currentPanel!.IsShow);
        }
        // All three saves are used up by now, so a further load changes nothing and A stays.
        Manager.LoadComebackUIPanel();
        Assert.Equal("PanelA", Manager.GetTopUI());
    }

    [Fact]
    public void APopupThatIsOpenAgainWhenTheScreenComesBackStaysOnTop()
    {
        Manager.PopupDirectly<PopupA>();
        Manager.PopupDirectly<PopupB>();
        Settle();
        Manager.SaveComebackUIPanel();
        // A was saved beneath B and is now opened anew. After the restore it keeps its newer place
        // on top, and closing it uncovers B.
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
    public void AQuickSaveAndRestoreLeavesNothingHalfClosed()
    {
        Manager.PopupDirectly<PopupA>();
        Manager.PopupDirectly<PopupB>();
        Settle();
        // B is two frames into closing when the save comes, and the restore follows one frame
        // later, before anything can settle. Showing B again must still end with A, B and the mask
        // all on.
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
    public void WhoeverClosesOnePopupAfterAnotherArrivesBeforeTheSave()
    {
        Manager.ShowPanel<PanelA>();
        Manager.PopupDirectly<PopupA>();
        Manager.PopupDirectly<PopupB>();
        Settle();
        // Each close starts the next step only from its callback, so after two frames PanelB has
        // not been shown. The save has to see the chain through: PanelB stays hidden while saved,
        // yet it is part of what the restore brings back.
        Manager.ClosePopupDirectly<PopupB>(() => Manager.ClosePopupDirectly<PopupA>(() => Manager.ShowPanel<PanelB>()));
        Host.Step(2);
        Manager.SaveComebackUIPanel();
        Settle();
        Assert.False(Manager.GetPanel<PanelB>().IsShow);
        Manager.LoadComebackUIPanel();
        Settle();
        Assert.True(Manager.GetPanel<PanelB>().IsShow);
    }

    [Fact]
    public void APopupSavedOnItsWayInStaysAwayUntilItIsRestored()
    {
        Manager.PopupDirectly<PopupA>();
        // No frame passes between opening and saving, so the popup's way in has only begun. It
        // must not finish and appear while the screen is put aside.
        Manager.SaveComebackUIPanel();
        Settle();
        Assert.False(Manager.GetPopup<PopupA>().IsShow);
        Manager.LoadComebackUIPanel();
        Settle();
        Assert.True(Manager.GetPopup<PopupA>().IsShow);
    }

    [Fact]
    public void APanelSavedBeforeItCouldFillItselfDoesSoWhenItIsRestored()
    {
        Manager.ShowPanel<PanelA>();
        Settle();
        var panel = Manager.ShowPanel<PanelB>();
        Manager.SaveComebackUIPanel();
        Settle();
        // The save came before the show animation began, and that is where the sample fills
        // itself. The restore has to catch up on this within its own call, as no frame runs before
        // the next check.
        Assert.False(panel.IsFilled);
        Manager.LoadComebackUIPanel();
        Assert.True(panel is { IsShow: true, IsFilled: true });
    }

    /// <summary>They were meant for what lay above it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheSecondPressOfTwoDoesNothingToAScreenThatHasJustComeBack(bool hasPopup)
    {
        Manager.ShowPanel<PanelA>();
        Settle();
        var panel = Manager.ShowPanel<PanelB>();
        UIBase top = hasPopup ? Manager.PopupDirectly<PopupA>()! : panel;
        Settle();
        Manager.SaveComebackUIPanel();
        Settle();

        Manager.LoadComebackUIPanel();
        // Ends 0.1 seconds before the returned screen starts to react, so both the click and the
        // back press fall into the deaf time. The same back press closes the screen once that time
        // is over.
        Host.Wait(UIBase.TimeToReact - 0.1);
        Host.Click(new Vector2(40, 40));
        Host.PressBack();
        Settle();
        Assert.True(top.IsOpen);

        Host.PressBack();
        Settle();
        Assert.False(top.IsOpen);
    }

    /// <summary>They land beside it.</summary>
    [Fact]
    public void APopupThatHasComeBackIsntClosedByClicksThatGoOn()
    {
        var place = new Vector2(40, 40);
        var popup = Manager.PopupDirectly<PopupA>()!;
        Settle();
        Manager.SaveComebackUIPanel();
        // This click begins a run of clicks at the same spot before the popup returns. As long as
        // the run goes on, its clicks must not close the popup; only after a pause of TimeToPause
        // does a click there count as a new one.
        Host.Click(place);
        Manager.LoadComebackUIPanel();
        Host.Wait(0.35);
        Host.KeepClicking(place, 3);
        Assert.True(popup.IsOpen);

        Host.Wait(PointerSystem.TimeToPause);
        Host.Click(place);
        Assert.False(popup.IsOpen);
    }
}

/// <summary>
/// Runs the same manager without animations, so every call finishes before it returns and no Settle
/// is needed. That puts the queue, the clearing and the restore directly after one another.
/// </summary>
public sealed class SavedScreenWithoutAnimationTests() : InterfaceFixture("None")
{
    [Fact]
    public void APopupThatWasOnlyQueuedIsSeenWhenItsTurnComesAfterTheRestore()
    {
        Manager.Popup<PopupA>();
        Manager.Popup<PopupB>();
        // A was on screen and B only queued at this point. After the save and restore B must be
        // the top popup and also really visible, not merely registered as current.
        Manager.ClearPopUp();

        Manager.SaveComebackUIPanel();
        Manager.LoadComebackUIPanel();

        Assert.Equal(nameof(PopupB), Manager.GetTopUI());
        Assert.True(Manager.GetPopup<PopupB>().IsShow);
    }
}
