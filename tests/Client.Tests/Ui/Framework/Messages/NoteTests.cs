/*
 * Moves interface time forward through Host and checks how short messages and bars come, where
 * they stand and when they go. Tests ask Manager for a message or bar, let time pass with
 * Host.Wait or Settle, and then look at the panel or its place on the screen. The explaining
 * bubble needs two calls in order, Init with target, text and direction and then ShowBar, which
 * Explain does for several tests. Positions are in window units, with 960, 540 as the middle.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>Messages that go by themselves, and bars that hold back presses.</summary>
public sealed class NoteTests : InterfaceFixture
{
    [Fact]
    public void AnAnswerThatDoesNotComeIsReportedOnceAndALateOneNotAtAll()
    {
        // Disconnected belongs to the type and not to one bar, and the assignment replaces
        // whatever handler was set before.
        var reports = new List<(GameOPResultCode, string)>();
        TransparentBar.Disconnected = (code, reason) => reports.Add((code, reason));
        var bar = Manager.ShowBar<TransparentBar>();
        Host.Wait(4);
        // Showing the bar again must start its time anew: 4 + 4 seconds bring no report here,
        // while 8 seconds without a break do so below. The limit therefore lies above 4 seconds
        // and not beyond 8.
        Manager.ShowBar<TransparentBar>();
        Host.Wait(4);
        Manager.HideBar<TransparentBar>();
        Host.Wait(8);
        Assert.Empty(reports);

        Manager.ShowBar<TransparentBar>();
        Host.Wait(8);
        Assert.Equal([(GameOPResultCode.Disconnect_TransparentBarTimeout, "TransparentBar")], reports);
        Assert.False(bar.IsShow);
    }

    [Fact]
    public void RisingMessagesAreSeenTogetherAndLeaveNothingBehind()
    {
        Manager.ShowMessage("One");
        Host.Wait(0.3);
        Manager.ShowMessage("Two");
        Host.Wait(0.3);
        // Y grows upwards, so the message asked for 0.3 seconds earlier has to be the higher one.
        Assert.True(Host.FindText("One").Rect.Position.Y > Host.FindText("Two").Rect.Position.Y);
        Host.Wait(3);
        Assert.Null(Host.World.FindComponent<FadeInMessagePanel>());
    }

    [Fact]
    public void AToastLiesAboveHoweverManyPopups()
    {
        Manager.PopupDirectly<PopupA>();
        Manager.PopupDirectly<PopupB>();
        Manager.PopupDirectly<PopupC>();
        Manager.PopupDirectly<OneButtonPopUpPanel>();
        // The toast exists before any message is shown. The fifth popup brings the top order level
        // with it, so a fixed order would no longer be enough, and ShowLifeTimeMessage has to lift
        // the toast above nowTopPopupOrder.
        var toast = Host.World.FindComponent<LifeTimeMessagePanel>()!;
        Manager.PopupDirectly<TwoButtonPopUpPanel>();
        Assert.Equal(toast.getNowCanvasOrder(), Manager.nowTopPopupOrder);

        Manager.ShowLifeTimeMessage("Refused", 1);
        Host.Step();
        Assert.True(toast.getNowCanvasOrder() > Manager.nowTopPopupOrder);
    }

    [Fact]
    public void AToastStandsWhereItWasAskedForAndANewOneGetsItsFullTime()
    {
        Manager.ShowLifeTimeMessageWithPos(new Vector3(600, 400, 0), "Here", 1, poseInMousePos: true);
        Host.Wait(0.9);
        var toast = Host.Find<LifeTimeMessageWithPositionPanel>();
        Assert.True(Vector2.Distance(new Vector2(600, 400), HeadlessHost.MiddleOf(toast.plate.Object)) < 1);
        // The second message comes 0.9 seconds into a life of one second. At 1.8 seconds the first
        // life would be over, so a toast that is still on proves that the time was restarted; 1.9
        // seconds after the second call it must be gone.
        Manager.ShowLifeTimeMessageWithPos(new Vector3(900, 400, 0), "There", 1, poseInMousePos: true);
        Host.Wait(0.9);
        Assert.True(toast.IsShow);
        Host.Wait(1);
        Assert.False(toast.IsShow);
    }

    /// <summary>
    /// Each row gives the pivot of the bubble and its offset from the middle of a target of 200 by
    /// 100. Up puts the bubble's lower edge at half the height, +50, and Left its right edge at
    /// half the width, -100. With the pointer in the middle of the window, Vertical ends like Down
    /// and Horizon like Left.
    /// </summary>
    [Theory]
    [InlineData(EShowDirection.Up, 0.5f, 0, 0, 50)]
    [InlineData(EShowDirection.Down, 0.5f, 1, 0, -50)]
    [InlineData(EShowDirection.Left, 1, 0.5f, -100, 0)]
    [InlineData(EShowDirection.Vertical, 0.5f, 1, 0, -50)]
    [InlineData(EShowDirection.Horizon, 1, 0.5f, -100, 0)]
    public void ABubbleStandsBesideWhatItExplains(EShowDirection direction, float pivotX, float pivotY, float x, float y)
    {
        Host.MoveTo(new Vector2(960, 540));
        // Templates put a widget's pivot at the edge where it stands.
        var bubble = Explain(direction, pivot: new Vector2(1, 0));
        Assert.Equal(new Vector2(pivotX, pivotY), bubble.containerRectTransform.Pivot);
        Assert.Equal(new Vector2(x, y), bubble.containerRectTransform.AnchoredPosition);
    }

    /// <summary>Also the first time, when the part hasn't been laid out before, and after a shorter text.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1919, 1079)]
    public void WhatIsPlacedAtAnEdgeStaysInsideTheWindow(float x, float y)
    {
        var target = new SceneObject("Target", Manager.Transform, rect: true).Rect;
        // Window positions count from a corner and anchored ones from the middle, so 0, 0 becomes
        // -960, -540.
        target.AnchoredPosition = new Vector2(x - 960, y - 540);
        foreach (var text in (string[])["Too far away", "Too far away, but the lit slots beside it can be reached."])
        {
            Manager.ShowLifeTimeMessageWithPos(new Vector3(x, y, 0), text, 1, poseInMousePos: true);
            Settle();
            AssertInside(Host.Find<LifeTimeMessageWithPositionPanel>().plate);
            foreach (var direction in Enum.GetValues<EShowDirection>())
            {
                Manager.GetPanel<DescriptionPopup>(EUIPanelType.Bar).Init(target, text, direction);
                var bubble = Manager.ShowBar<DescriptionPopup>();
                Settle();
                AssertInside(bubble.containerRectTransform);
            }
        }

        // Keeps ten units free at each edge of a window of 1920 by 1080: a part 300 wide may have
        // its middle from 160 to 1760. The least width is checked as well, because a part that had
        // collapsed to nothing would pass the range checks easily.
        void AssertInside(RectTransform part)
        {
            var (middle, half) = (HeadlessHost.MiddleOf(part.Object), part.Size / 2);
            Assert.True(part.Width > 60);
            Assert.InRange(middle.X, half.X + 10, 1910 - half.X);
            Assert.InRange(middle.Y, half.Y + 10, 1070 - half.Y);
        }
    }

    [Fact]
    public void AnyPressTakesABubbleAwayAndTheNextOneShowsAgain()
    {
        var bubble = Explain(EShowDirection.CopyTarget);
        Settle();
        Assert.True(bubble.IsShow);
        // CopyTarget takes the width from the target, which Explain makes 200 wide.
        Assert.Equal(200, bubble.containerRectTransform.Width);
        Host.Click(new Vector2(40, 40));
        Settle();
        Assert.False(bubble.IsShow);
        Explain(EShowDirection.Up);
        Settle();
        Assert.True(bubble.IsShow);
    }

    [Fact]
    public void EscapeTakesTheBubbleAwayAndOnlyThenThePopupBelow()
    {
        Manager.PopupDirectly<PopupA>();
        var bubble = Explain(EShowDirection.Up);
        Settle();
        Host.PressBack();
        Settle();
        Assert.False(bubble.IsShow);
        Assert.IsType<PopupA>(Manager.currentPopup);

        // Another kind of bar has to take the back key before the popup in the same way, so only
        // the third press reaches PopupA.
        var limits = Manager.ShowBar<GrowthLimitDescriptionBar>();
        Settle();
        Host.PressBack();
        Settle();
        Assert.False(limits.IsShow);
        Assert.IsType<PopupA>(Manager.currentPopup);
        Host.PressBack();
        Settle();
        Assert.Null(Manager.currentPopup);
    }

    private DescriptionPopup Explain(EShowDirection direction, Vector2? pivot = null)
    {
        var target = new SceneObject("Target", Manager.Transform, rect: true).Rect;
        target.Size = new Vector2(200, 100);
        if (pivot is { } edge)
        {
            target.Pivot = edge;
            // Moves the pivot point so that the target's middle stays in the middle of its parent:
            // pivot 1, 0 gives (0.5, -0.5) * (200, 100) = (100, -50). Without this, the expected
            // offsets would depend on the pivot.
            target.AnchoredPosition = (edge - new Vector2(0.5f)) * target.Size;
        }
        Manager.GetPanel<DescriptionPopup>(EUIPanelType.Bar).Init(target, "Coins buy cards.", direction);
        return Manager.ShowBar<DescriptionPopup>();
    }
}
