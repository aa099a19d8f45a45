/*
 * Checks the order, covering, closing and input of popups, together with the mask that dims what
 * lies beneath them. Popup queues a window until the others are gone, while PopupDirectly lays it
 * over the current one at once; ClosePopup and ClosePopupDirectly take it away again. Manager
 * keeps currentPopup, the popups covered by it and nowTopPopupOrder, and these must agree with
 * what is shown after each Settle. Tests that leave Settle out, or step a few frames instead, act
 * in the middle of an animation on purpose.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>Popups with the usual animation, so that everything can happen while another one is on its way.</summary>
public sealed class PopupTests : InterfaceFixture
{
    [Fact]
    public void QueuedPopupsComeOneAfterTheOtherAndWhatACallbackAsksForComesLast()
    {
        var a = Manager.Popup<PopupA>();
        var b = Manager.Popup<PopupB>();
        Settle();
        Assert.True(a.IsShow && !b.IsShow && Mask.IsShow);

        // The callback asks for PopupC while PopupB is already waiting, so PopupC has to line up
        // behind it.
        Manager.ClosePopup<PopupA>(() => Manager.Popup<PopupC>());
        Settle();
        Assert.True(!a.IsShow && b.IsShow && Mask.IsShow);
        Assert.Same(b, Manager.currentPopup);

        Manager.ClosePopup<PopupB>();
        Settle();
        Assert.Equal(nameof(PopupC), Manager.GetTopUI());
    }

    [Fact]
    public void APopupOpenedAboveAnotherGivesWayToItAgain()
    {
        var a = Manager.PopupDirectly<PopupA>()!;
        Settle();
        var b = Manager.PopupDirectly<PopupB>()!;
        Settle();
        // A covered popup is told so, but stays on and keeps its lower order.
        Assert.Contains("covered", a.Notes);
        Assert.True(a.IsShow);
        Assert.True(b.getNowCanvasOrder() > a.getNowCanvasOrder());

        a.Notes.Clear();
        var current = "";
        // The callback runs when PopupA is on top again, not while PopupB still counts as the
        // current one.
        Manager.ClosePopupDirectly<PopupB>(() => current = Manager.GetTopUI());
        Settle();

        Assert.Equal(nameof(PopupA), current);
        // Coming back to the top tells the popup exactly once, and nothing else is noted.
        Assert.Equal(["shown"], a.Notes);
        Assert.Equal(a.getNowCanvasOrder(), Manager.nowTopPopupOrder);
        Assert.True(Mask.IsShow);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ClosingOneThatLiesBelowLeavesTheTopOneInCharge(bool directly)
    {
        Manager.PopupDirectly<PopupA>();
        Manager.PopupDirectly<PopupB>();
        var top = Manager.PopupDirectly<PopupC>();
        Settle();

        // Both ways of closing have to take PopupB out of the middle without touching PopupC.
        if (directly) Manager.ClosePopupDirectly<PopupB>();
        else Manager.ClosePopup<PopupB>();
        Settle();
        Assert.Same(top, Manager.currentPopup);
        Assert.True(Mask.IsShow);

        Manager.ClosePopupDirectly<PopupC>();
        Settle();
        // Closing the top one must skip PopupB, which has gone from below, and lead straight to
        // PopupA.
        Assert.Equal(nameof(PopupA), Manager.GetTopUI());
        Manager.ClosePopupDirectly<PopupA>();
        Settle();
        Assert.Null(Manager.currentPopup);
        Assert.False(Mask.IsShow);
        // Shows that the queue still moves after all the direct closing.
        Manager.Popup<PopupB>();
        Settle();
        Assert.Equal(nameof(PopupB), Manager.GetTopUI());
    }

    [Fact]
    public void APopupCanBeClosedBeforeItIsSeenAndOpenedAgainWhileItGoes()
    {
        var calls = new List<string>();
        var a = Manager.PopupDirectly<PopupA>(() => calls.Add("shown"))!;
        // Closed before a single frame has passed. Both callbacks still run, first the one for
        // opening and then the one for closing, so whoever waits for either is not left hanging.
        Assert.Same(a, Manager.ClosePopupDirectly<PopupA>(() => calls.Add("closed")));
        Settle();
        Assert.Equal(["shown", "closed"], calls);
        Assert.False(a.IsShow || Mask.IsShow);

        Manager.PopupDirectly<PopupA>();
        Settle();
        Manager.ClosePopupDirectly<PopupA>(() => calls.Add("closed again"));
        // Three frames leave the popup in the middle of closing. Opening it now first completes
        // the close with its callback and then shows the same object again.
        Host.Step(3);
        Manager.PopupDirectly<PopupA>(() => calls.Add("shown again"));
        Settle();

        Assert.Equal(["closed again", "shown again"], calls[2..]);
        Assert.True(a.IsShow && Mask.IsShow);
        Assert.Same(a, Manager.currentPopup);
    }

    [Fact]
    public void ASecondCloseIsIgnored()
    {
        Manager.PopupDirectly<PopupA>();
        Manager.PopupDirectly<PopupB>();
        Settle();
        Manager.ClosePopupDirectly<PopupB>();
        Host.Step();
        // A popup that is already closing gives null, and the new callback is dropped rather than
        // called a second time.
        Assert.Null(Manager.ClosePopupDirectly<PopupB>(() => Assert.Fail("it was closing already")));
        Settle();
        Assert.Equal(nameof(PopupA), Manager.GetTopUI());
    }

    [Fact]
    public void PressesBesideAPopupAreTheBackKeyIfItLetsThem()
    {
        var a = Manager.PopupDirectly<PopupA>()!;
        a.AutoHideByBlackBackground = false;
        Settle();
        Host.Click(new Vector2(40, 40));
        Settle();
        Assert.True(a.IsShow);

        a.AutoHideByBlackBackground = true;
        Host.Click(new Vector2(40, 40));
        Settle();
        // The note proves that the press beside took the way of the back key and did not simply
        // close the window, and that it did so once.
        Assert.Single(a.Notes, "back");
        Assert.False(a.IsShow || Mask.IsShow);
    }

    [Fact]
    public void TheBackKeyLeavesAPopupOpenThatNobodyCanHaveSeen()
    {
        var popup = Manager.PopupDirectly<PopupA>()!;
        // Just short of TimeToReact the back key is ignored; after Settle the same press closes
        // the popup.
        Host.Wait(UIBase.TimeToReact - 0.03);
        Host.PressBack();
        Settle();
        Assert.True(popup.IsOpen);

        Host.PressBack();
        Settle();
        Assert.False(popup.IsOpen);
    }

    /// <summary>They were meant for what lay there before. A slow press counts from its beginning.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(UIBase.TimeToReact - 0.03, 0)]
    [InlineData(UIBase.TimeToReact - 0.03, 0.5)]
    public void PressesInAPopupsFirstMomentNeitherAnswerNorCloseIt(double after, double length)
    {
        var answers = 0;
        var popup = Manager.PopupDirectly<TwoButtonPopUpPanel>()!;
        popup.AutoHideByBlackBackground = true;
        popup.ButtonRightDel = () => answers++;
        Host.Wait(after);
        // The third case begins 0.03 seconds before TimeToReact is over and ends 0.47 seconds
        // after it. It must still be ignored, because the beginning of the press decides.
        Host.Hold(HeadlessHost.MiddleOf(popup.btnR.Object), length);
        Settle();
        Assert.Equal((true, 0), (popup.IsOpen, answers));

        Manager.ClosePopupDirectly<TwoButtonPopUpPanel>();
        Settle();
        Manager.PopupDirectly<TwoButtonPopUpPanel>();
        Host.Wait(after);
        // The popup is opened anew, so its first moment counts from the start again, this time for
        // a press beside it.
        Host.Hold(new Vector2(40, 40), length);
        Settle();
        Assert.True(popup.IsOpen);

        popup.ButtonRightDel = () => answers++;
        // Once that moment is over, one press answers once and closes the popup.
        Host.Click(popup.btnR.Object);
        Settle();
        Assert.Equal((false, 1), (popup.IsOpen, answers));
    }

    /// <summary>The second half of a slow double click lands beside what the first half has opened.</summary>
    [Fact]
    public void WhoeverGoesOnClickingInOnePlaceLeavesThePopupsOpenThatHaveComeMeanwhile()
    {
        var beside = new Vector2(40, 40);
        Host.Click(beside);
        var below = Manager.PopupDirectly<PopupA>()!;
        var popup = Manager.PopupDirectly<PopupB>()!;
        Host.Wait(0.35);
        // These clicks continue a run that began at the same place before the popups came, so even
        // the later ones among them must not close anything.
        Host.KeepClicking(beside, 3);
        Assert.True(popup.IsOpen);

        // After a pause, quick clicks close one after the other.
        Host.Wait(PointerSystem.TimeToPause);
        Host.KeepClicking(beside, 2);
        Assert.False(popup.IsOpen || below.IsOpen);
    }

    /// <summary>The second half of a slow double click lands on what lay beneath the window that the first half has closed.</summary>
    [Fact]
    public void ASlowDoubleClickBesideAPopupOnlyClosesItAndAThirdClickCounts()
    {
        Vector2 beside = new(40, 40), onButton = new(960, 540);
        int opened = 0, joined = 0;
        var panel = Manager.ShowPanel<PanelA>().Object;
        // The panel's button counts clicks that fall through both popups, and the one inside
        // PopupA counts those that fall through the menu only. Each gets an image, so that there
        // is something to hit.
        panel.AddComponent<Image>();
        panel.AddComponent<Button>().Click.Add(() => opened++);
        var below = Manager.PopupDirectly<PopupA>()!;
        var button = new SceneObject("Join", below.container!.Transform, rect: true);
        button.AddComponent<Image>();
        button.AddComponent<Button>().Click.Add(() => joined++);
        var menu = Manager.PopupDirectly<PopupB>(showWithTransparentPanel: true)!;
        Settle();
        // The first click closes the menu and the second lands on the button beneath it, where it
        // must not count. The single click after that does.
        Host.KeepClicking(onButton, 2);
        Assert.Equal((false, true, 0), (menu.IsOpen, below.IsOpen, joined));
        Host.Click(onButton);
        Assert.Equal(1, joined);

        // Beside both, the same clicks close one after the other.
        Manager.PopupDirectly<PopupB>(showWithTransparentPanel: true);
        Settle();
        // The first two clicks close the menu and PopupA. The third reaches the panel's button
        // within the same run, so opened stays 0 until the next click.
        Host.KeepClicking(beside, 3);
        Assert.Equal((false, false, 0), (menu.IsOpen, below.IsOpen, opened));
        Host.Click(beside);
        Assert.Equal(1, opened);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APressWhileAPopupClosesLeavesTheOneBelowOpen(bool isBackKey)
    {
        var below = Manager.PopupDirectly<PopupA>()!;
        Settle();
        Manager.PopupDirectly<PopupB>();
        Settle();

        Host.PressKey(Key.Escape);
        // No frame is waited for between the two presses, so PopupB is still closing when the
        // second one comes, and PopupA must not take it as its own.
        Press();
        Settle();
        Assert.True(below.IsShow);

        Press();
        Settle();
        Assert.False(below.IsShow);

        void Press()
        {
            if (isBackKey) Host.PressKey(Key.Escape);
            else Host.Click(new Vector2(40, 40));
        }
    }

    [Fact]
    public void TheSecondClickOfADoubleClickAnswersNothing()
    {
        var question = Manager.PopupDirectly<OneButtonPopUpPanel>()!;
        var answers = 0;
        question.btn.CallBackFunction.Add(() => answers++);
        Settle();
        Host.Click(question.btn.Object);
        // Waits for the exact state in which the button can still be hit although its popup is
        // already going.
        Host.WaitUntil(() => question.isDeleting, "it closes");
        Host.Click(question.btn.Object);
        Settle();
        Assert.Equal(1, answers);
    }

    [Fact]
    public void NothingIsLeftWhileAnAnswerIsAwaited()
    {
        var below = Manager.PopupDirectly<PopupA>()!;
        Settle();
        Manager.ShowBar<TransparentBar>();
        // The bar swallows the key altogether: the press isn't kept and carried out once the bar
        // has gone.
        Host.PressKey(Key.Escape);
        Manager.HideBar<TransparentBar>();
        Settle();
        Assert.True(below.IsShow);
    }

    /// <summary>As when a battle is left by the answer to a question, and the question is asked again in that moment.</summary>
    [Fact]
    public void APopupIsMadeAnewWhenItsEndHasClearedTheScreen()
    {
        Manager.PopupDirectly<PopupA>();
        Settle();
        // The closing popup's own callback frees what is hidden, which includes that popup.
        // Opening it right afterwards must build a new one instead of using the destroyed one.
        Manager.ClosePopupDirectly<PopupA>(Manager.ClearAllUIWithNotImportant);
        Host.Step();

        var again = Manager.PopupDirectly<PopupA>()!;
        Settle();

        Assert.True(again.IsShow && Mask.IsShow);
        Assert.Same(again, Manager.currentPopup);
    }

    [Fact]
    public void WhoeverForgetsTheScreenTakesTheDimmingAlong()
    {
        Manager.PopupDirectly<PopupA>();
        Settle();
        Manager.ClearCurrentRef();
        // Without Settle, as the mask has to go within the call.
        Assert.False(Mask.IsShow);
    }

    [Fact]
    public void TheBackKeyClosesPopupsButNotTheWaitForAnAnswerNorWhileALessonRuns()
    {
        var a = Manager.PopupDirectly<PopupA>()!;
        // WaitingPanel lies on top and takes no back key, and the popup beneath must not get it
        // instead.
        var waiting = Manager.PopupDirectly<WaitingPanel>()!;
        Settle();
        Host.PressKey(Key.Escape);
        Settle();
        Assert.True(waiting.IsShow);

        Manager.ClosePopupDirectly<WaitingPanel>();
        // AddComponent gives back a more general type, hence the cast. While Runs is true, the
        // back key does nothing to popups.
        var lessons = (SampleLessons)new SceneObject("Lessons").AddComponent(new SampleLessons { Runs = true });
        Settle();
        Host.PressKey(Key.Escape);
        Settle();
        Assert.True(a.IsShow);

        lessons.Runs = false;
        Host.PressKey(Key.Escape);
        Settle();
        Assert.False(a.IsShow);
    }

    [Fact]
    public void ADestroyedPopupLeavesNoMaskAndLetsOthersCome()
    {
        var below = Manager.PopupDirectly<PopupA>()!;
        Manager.PopupDirectly<PopupB>();
        Settle();
        // Destroying goes past the usual closing, so Manager itself has to make PopupA current
        // again and take the top order back to it.
        Manager.DeleteUiPanel(typeof(PopupB));
        Settle();
        Assert.Same(below, Manager.currentPopup);
        Assert.Equal(below.getNowCanvasOrder(), Manager.nowTopPopupOrder);

        Manager.DeleteUiPanel(typeof(PopupA));
        Settle();
        Assert.Equal(0, Manager.nowTopPopupOrder);
        Assert.False(Mask.IsShow);

        Manager.PopupDirectly<PopupA>();
        Settle();
        Manager.ClearAllUI();
        // The order is reset at once. If anything remained of the old state, the queue would think
        // a popup was open and PopupC would never come.
        Assert.Equal(0, Manager.nowTopPopupOrder);
        var next = Manager.Popup<PopupC>();
        Settle();
        Assert.True(next.IsShow && Mask.IsShow);
    }

    [Fact]
    public void ASuspendedPopupIsSkippedOnce()
    {
        Manager.SuspendPopupOnTime<PopupA>();
        // The suspension is used up by the one opening it prevents, which gives null; the next one
        // works.
        Assert.Null(Manager.PopupDirectly<PopupA>());
        Assert.NotNull(Manager.PopupDirectly<PopupA>());
    }

    [Fact]
    public void EachColourDimsOnceBeneathItsTopmostPopup()
    {
        Manager.PopupDirectly<PopupA>();
        var b = Manager.PopupDirectly<PopupB>()!;
        Settle();
        // A veil lies five orders beneath its popup. PopupA and PopupB share a colour, so only the
        // upper one has a veil.
        Assert.Equal([b.getNowCanvasOrder() - 5], VeilOrders());

        Manager.PopupDirectly<PopupC>(showWithTransparentPanel: true);
        Settle();
        // The transparent kind is a colour of its own, so its veil comes in addition and PopupB
        // keeps the dark one.
        Assert.Equal([b.getNowCanvasOrder() - 5, Manager.nowTopPopupOrder - 5], VeilOrders());
    }

    /// <summary>
    /// The expected sizes follow from a layout of 1920 by 1080 and the smaller of the two scales:
    /// 1440 by 1080 has the scale 0.75, which gives 1920 by 1440, while 2400 by 1080 has the scale
    /// 1 and stays as it is.
    /// </summary>
    [Theory]
    [InlineData(2400, 1080, 2400, 1080)]
    [InlineData(1440, 1080, 1920, 1440)]
    public void BlurredPicturesCoverTheWholeScreenAndShowOneForEachPopupThatAsks(int width, int height, float coveredWidth, float coveredHeight)
    {
        Host.World.Screen.Set(width, height);
        var picture = GameSprites.Get("Sprite/Dice/Roll").Texture;
        Mask.SetRenderTexture(picture, 1);
        // The picture for blur 1 goes into two of the eight images, 1 and 5, four places apart.
        Assert.Equal([1, 5], Enumerable.Range(0, 8).Where(i => Mask.screenShotObjects[i].Texture == picture));
        Assert.Equal(new Vector2(coveredWidth, coveredHeight), Mask.screenShotObjects[1].Rect.Size);

        // Both popups ask for a blurred picture, but only one image may be on at the end.
        Manager.GetPopup<PopupA>().blackPanelNumberOfBlurs = 2;
        Manager.GetPopup<PopupB>().blackPanelNumberOfBlurs = 1;
        Manager.PopupDirectly<PopupA>();
        Manager.PopupDirectly<PopupB>();
        Settle();
        Assert.Equal([Manager.nowTopPopupOrder - 5], VeilOrders());
        Assert.Single(Mask.screenShotObjects, image => image.Object.ActiveInHierarchy);
    }

    /// <summary>
    /// Gives the orders in the sequence of blackSubPanels, not sorted, so the expected lists have
    /// to follow that sequence.
    /// </summary>
    private IEnumerable<int> VeilOrders() => Mask.blackSubPanels.Where(veil => veil.Object.Active).Select(veil => veil.GetComponent<Canvas>()!.Order);
}
