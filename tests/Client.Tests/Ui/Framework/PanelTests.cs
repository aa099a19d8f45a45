/*
 * Checks how Manager changes between full panels: which one is current, which lie on the way back
 * and what is seen in between. ShowPanel puts the panel that is left on previousPanelStack, and
 * HidePanel returns to the last one there. Changes take several frames, so tests either call
 * Settle to let them finish or step single frames to interfere on purpose. AssertOnly then
 * compares the current panel with what is really switched on below panelParentTrans.
 */
using Engine;

namespace ZarnGame;

public sealed class PanelTests : InterfaceFixture
{
    [Fact]
    public void HidingAPanelGoesBackToTheOneBefore()
    {
        Manager.ShowPanel<PanelA>();
        Settle();
        Manager.ShowPanel<PanelB>();
        Settle();
        AssertOnly<PanelB>();

        var done = false;
        Manager.HidePanel<PanelB>(() => done = true);
        Settle();
        AssertOnly<PanelA>();
        Assert.True(done);
    }

    [Fact]
    public void TheWindowKeepsTheOldPanelUntilTheNewOneCanBeSeen()
    {
        Manager.ShowPanel<PanelA>();
        Settle();
        // The order matters, since each change starts from the panel that the one before has left:
        // PanelA to PanelB, on to PanelC, back to PanelB and then to a main tab.
        Action[] changes =
        [
            () => Manager.HidePanel<PanelA>(() => Manager.ShowPanel<PanelB>()), () => Manager.ShowPanel<PanelC>(), () => Manager.HidePanel<PanelC>(),
            () => Manager.ShowPanel<SampleMainTab>(),
        ];
        foreach (var change in changes)
        {
            change();
            for (var frame = 0; frame < 30; frame++)
            {
                Host.Step();
                // In every single frame either the old picture is still held or the current panel
                // is on; a frame with neither would show an empty window.
                Assert.True(IsHeld() || Manager.currentPanel is { IsShow: true });
            }
            Assert.False(IsHeld());
        }

        bool IsHeld() => Host.World.Picture.HeldUntil > Host.World.Clock.RealTime;
    }

    [Fact]
    public void OfPanelsShownInHasteOnlyTheLastOneStaysOn()
    {
        Manager.ShowPanel<PanelA>();
        Settle();
        Manager.ShowPanel<PanelB>();
        Host.Step();
        Manager.ShowPanel<PanelC>();
        Settle();
        AssertOnly<PanelC>();

        Manager.HidePanel<PanelC>();
        Host.Step();
        // PanelC is already going when it is hidden a second time. If that counted as another step
        // back, PanelB would be lost as well.
        Manager.HidePanel<PanelC>();
        Settle();
        AssertOnly<PanelB>();
    }

    [Fact]
    public void APanelLeftWhileItComesInOpensNothingOverTheNextOne()
    {
        LeaveA<PanelB>();
        // Now the panel also lies on the way back.
        LeaveA<SampleMainTab>();

        void LeaveA<TNext>() where TNext : UIPanelBase
        {
            Manager.ShowPanel<PanelA>(() => Manager.PopupDirectly<PopupA>());
            // Stops at the moment when PanelA is on but its callback has not run yet. Leaving now
            // has to drop the callback, or PopupA would open over the next panel.
            Host.WaitUntil(() => Manager.currentPanel is { IsShow: true }, "the panel comes in");
            Manager.ShowPanel<TNext>();
            Settle();
            AssertOnly<TNext>();
            Assert.Null(Manager.currentPopup);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.2)]
    public void EscapePressedTwiceLeavesOnePanel(double pause)
    {
        Manager.ShowPanel<PanelA>();
        Manager.ShowPanel<PanelB>();
        Settle();
        Manager.ShowPanel<PanelC>();
        Settle();

        Host.PressKey(Key.Escape);
        Host.Wait(pause);
        Host.PressKey(Key.Escape);
        Settle();
        // Two presses that both counted would end at PanelA. With a pause of 0 or 0.2 seconds the
        // second one falls into the change from PanelC to PanelB and must be lost.
        AssertOnly<PanelB>();
    }

    [Fact]
    public void MainTabsClearTheScreenAndKeepTheWayBack()
    {
        Manager.ShowPanel<PanelA>();
        Manager.ShowPanel<PanelB>();
        Settle();
        Manager.PopupDirectly<PopupA>();
        Manager.PopupDirectly<PopupB>();
        Manager.Popup<PopupC>();
        Settle();

        Manager.ShowPanel<SampleMainTab>();
        Settle();

        AssertOnly<SampleMainTab>();
        Assert.True(Manager.IsInPanelStack(typeof(PanelA)) && Manager.IsInPanelStack(typeof(PanelB)));
        Assert.Null(Manager.currentPopup);
        Assert.Equal(0, Manager.nowTopPopupOrder);
        // PopupC was queued behind the open popups. The tab closes those, but leaves the queue as
        // it is.
        Assert.Single(Manager.popupQueue);
    }

    [Fact]
    public void GoingToAndFroBetweenTwoPanelsMakesTheWayBackNoLonger()
    {
        for (var i = 0; i < 2; i++)
        {
            Manager.ShowPanel<PanelA>();
            Settle();
            Manager.ShowPanel<PanelB>();
            Settle();
        }
        Manager.HidePanel<PanelB>();
        Settle();
        AssertOnly<PanelA>();
        // After A, B, A, B a plain history would still hold entries. Showing a panel that already
        // lies on the way back must not add it a second time.
        Assert.Empty(Manager.previousPanelStack);
    }

    [Fact]
    public void ShowingTheCurrentPanelOnlyTellsIt()
    {
        var a = Manager.ShowPanel<PanelA>();
        Settle();
        var before = a.ComingsBack;
        Manager.ShowPanel<PanelA>();
        // There is no Settle in between, so the panel has to be told within the call itself.
        Assert.Equal(before + 1, a.ComingsBack);
        Assert.Empty(Manager.previousPanelStack);
    }

    [Fact]
    public async Task APanelWithoutTemplateLeavesNoLoadingBarAndLessonsGoOn()
    {
        // Both ways of showing a panel must restore what they changed before they fail: the
        // loading bar goes, and ShouldCheckTutorial is true again.
        await Assert.ThrowsAsync<PrefabNotFoundException>(() => Run(Manager.ShowPanelAsync(typeof(NoSuchPanel))));
        Settle();
        Assert.False(Manager.IsPanelExistAndShow<LoadingBar>(EUIPanelType.Bar));
        Assert.True(TutorialRuntimeManager.ShouldCheckTutorial);
        Assert.Throws<PrefabNotFoundException>(() => Manager.ShowPanel(typeof(NoSuchPanel)));
        Assert.True(TutorialRuntimeManager.ShouldCheckTutorial);
    }

    [Fact]
    public void HiddenElementsThatNobodyNeedsAreDestroyedWhenThereAreMany()
    {
        Manager.ShowPanel<PanelA>();
        Manager.ShowPanel<PanelB>();
        Settle();
        var idle = Manager.GetPopup<PopupA>();
        var important = Mask;

        Manager.ClearAllUIWithNotImportant();
        Settle();

        // The variable still holds its reference, so this comparison can only be true because the
        // operator treats a destroyed object as null. Assert.Null would look at the bare
        // reference.
        Assert.True(idle == null);
        // PanelA is hidden too, but lies on the way back and must therefore survive.
        Assert.True(Manager.IsPanelExist<PanelA>() && important != null);
        Assert.NotNull(Manager.Popup<PopupA>());
    }

    /// <summary>
    /// Steps the host until the task has ended, since nothing else moves the frames on. The await
    /// afterwards throws the task's own exception, which the caller checks.
    /// </summary>
    private async Task Run(Task task)
    {
        Host.WaitUntil(() => task.IsCompleted, "the panel is there");
        await task;
    }

    /// <summary>
    /// Checks the current panel and the visible ones separately, as a panel could stay on without
    /// being current. Types are compared exactly, and each child of panelParentTrans must carry a
    /// UIPanelBase.
    /// </summary>
    private void AssertOnly<T>() where T : UIPanelBase
    {
        Assert.Equal(typeof(T), Manager.currentPanel!.GetType());
        var shown = Manager.panelParentTrans.Children.Select(child => child.GetComponent<UIPanelBase>()!).Where(panel => panel.IsShow);
        Assert.Equal([typeof(T)], shown.Select(panel => panel.GetType()));
    }

    private sealed class NoSuchPanel : UIPanelBase;
}
