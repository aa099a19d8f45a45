/*
 * Checks that message popups run their button actions the right number of times and carry nothing
 * from one caller to the next. The manager hands out the same popup object again, so the tests set
 * texts, actions and switches, close the popup, reopen it and look for leftovers. PopupDirectly
 * shows at once, Popup waits behind an open one, and ShowBar shows alerts apart from both. Settle
 * runs the host until movements end; where it is left out, the test is about what happens in
 * between.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>Questions and messages as players answer them. Their popups are used again and again by different callers.</summary>
public sealed class MessagePopupTests : InterfaceFixture
{
    private readonly List<string> done = [];

    [Fact]
    public void TheActionRunsOnceAndAfterTheMessageHasGone()
    {
        var popup = Manager.PopupDirectly<OneButtonPopUpPanel>()!;
        popup.InitPanel("Your friend has gone offline.");
        // The action records whether the popup was still visible when it ran, which is how the
        // order of hiding and acting is checked.
        popup.ButtonDel = () => done.Add($"shown: {popup.IsShow}");
        Settle();
        Host.Click(HeadlessHost.MiddleOf(Host.FindText("OK").Object));
        // A second press while the popup is closing must not add another entry.
        popup.Onclick_Button();
        Settle();
        Assert.Equal(["shown: False"], done);

        popup = Manager.PopupDirectly<OneButtonPopUpPanel>()!;
        Settle();
        // Nothing was set for this opening, so leaving it by the back button must not repeat the
        // earlier action.
        Host.PressBack();
        Settle();
        Assert.Single(done);
        Assert.False(popup.IsShow);
    }

    [Fact]
    public void AMessageThatStaysRunsItsActionEachTimeAndTheNextOneGoesAgain()
    {
        var popup = Manager.PopupDirectly<LargeOneButtonPopUpPanel>()!;
        popup.InitPanel("Again?", " ");
        popup.ButtonDel = () => done.Add("pressed");
        popup.CloseWhenPress = false;
        Settle();
        Assert.Equal(" ", popup.btnText.Content);
        popup.Onclick_Button();
        popup.Onclick_Button();
        Settle();
        Assert.True(popup.IsShow);
        Assert.Equal(2, done.Count);

        Manager.ClosePopupDirectly<LargeOneButtonPopUpPanel>();
        Settle();
        // The same object is opened without any settings: one press now closes it and adds
        // nothing, so both CloseWhenPress and the action went back to their defaults.
        Manager.PopupDirectly<LargeOneButtonPopUpPanel>();
        popup.Onclick_Button();
        Settle();
        Assert.False(popup.IsShow);
        Assert.Equal(2, done.Count);
    }

    [Fact]
    public void AMessageThatWasClearedAwayLeavesNoActionBehind()
    {
        Manager.PopupDirectly<OneButtonPopUpPanel>()!.ButtonDel = () => done.Add("pressed");
        Settle();
        // The popup goes away without a press, so its action is never used up and has to be
        // dropped by the clearing or the next opening.
        Manager.ClearStack_ForceVer();
        Manager.PopupDirectly<OneButtonPopUpPanel>()!.Onclick_Button();
        Settle();
        Assert.Empty(done);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AQuestionForgetsAllThatItsLastCallerSet(bool opensWhileItGoes)
    {
        var popup = Manager.PopupDirectly<TwoButtonScalablePopUpPanel>()!;
        popup.SetTwoButtonText("Stay", "Leave");
        popup.ButtonLeftDel = () => done.Add("stayed");
        popup.btnL.SetInteractableAndGrey(false);
        popup.SetShouldAutoClose(false);
        popup.SetCanHideByBlackBackground(true);
        Settle();
        Manager.ClosePopupDirectly<TwoButtonScalablePopUpPanel>();
        // With true, the popup is opened again three frames into its closing; with false, only
        // after it has gone. The reset must work in both cases.
        if (opensWhileItGoes) Host.Step(3);
        else Settle();

        Manager.PopupDirectly<TwoButtonScalablePopUpPanel>();
        Settle();
        Assert.Equal(("Cancel", "Confirm", true), (popup.leftText.Content, popup.rightText.Content, popup.btnL.interactable));
        // A click beside the popup would close it if the earlier permission still held. The left
        // button then closes it, so the switched-off automatic closing was forgotten as well.
        Host.Click(new Vector2(40, 40));
        Settle();
        Assert.True(popup.IsShow);
        popup.Onclick_ButtonLeft();
        Settle();
        Assert.False(popup.IsShow);
        Assert.Empty(done);
    }

    [Fact]
    public void AQuestionThatWaitsForItsTurnKeepsWhatItWasGiven()
    {
        // Using the question once beforehand makes the later one a reused object, whose reset must
        // not wipe what is set while it waits.
        Manager.PopupDirectly<TwoButtonPopUpPanel>();
        Settle();
        Manager.ClosePopup<TwoButtonPopUpPanel>();
        Settle();

        Manager.Popup<OneButtonPopUpPanel>().InitPanel("First");
        var question = Manager.Popup<TwoButtonPopUpPanel>();
        // These settings are made while the first message is still open and the question is
        // hidden; they have to last until it is shown.
        question.SetText("Then?");
        question.SetTwoButtonText("No", "Yes");
        question.ButtonRightDel = () => done.Add("yes");
        Settle();
        Assert.False(question.IsShow);
        Host.Click(HeadlessHost.MiddleOf(Host.FindText("OK").Object));
        Settle();
        Host.Click(HeadlessHost.MiddleOf(Host.FindText("Yes").Object));
        Settle();
        Assert.Equal(["yes"], done);
        Assert.Null(Manager.currentPopup);
    }

    [Fact]
    public void OnePressBesideAQuestionClosesItIfItsCallerAllowsIt()
    {
        var popup = Manager.PopupDirectly<TwoButtonPopUpPanel>()!;
        popup.SetCanHideByBlackBackground(true);
        Settle();
        Host.Click(new Vector2(40, 40));
        Settle();
        Assert.False(popup.IsShow);
    }

    [Fact]
    public void AQuestionGrowsWithItsWords()
    {
        var popup = Manager.PopupDirectly<TwoButtonScalablePopUpPanel>()!;
        Settle();
        popup.SetText("Sure?");
        var low = popup.trToUpdate.Height;
        // Twelve copies of a 40-character sentence make 480 characters. The height is read right
        // after SetText, without a frame between, so the resizing has to happen inside that call.
        popup.SetText(string.Concat(Enumerable.Repeat("Are you really sure that you want this? ", 12)));
        Assert.True(popup.trToUpdate.Height > low + 100);
    }

    [Fact]
    public void OfThreeChoicesOneIsMadeAtOnce()
    {
        var popup = Manager.PopupDirectly<ThreeButtonPopUpPanel>()!;
        popup.ButtonLeftDel = () => done.Add("left");
        popup.ButtonMiddleDel = () => done.Add("middle");
        popup.ButtonRightDel = () => done.Add("right");
        Settle();
        popup.Onclick_ButtonMiddle();
        // There is no Settle before this check: the choice acts within the press itself, unlike
        // the one-button message, which acts after hiding. The first choice also shuts out the
        // others.
        Assert.Equal(["middle"], done);
        popup.Onclick_ButtonRight();
        Assert.Single(done);
    }

    [Fact]
    public void AMovingMessageThatIsMissingCanStillBeClosed()
    {
        var popup = Manager.PopupDirectly<AnimOneButtonPanel>()!;
        popup.btn.SetInteractableAndGrey(false);
        // No movement exists under this name, so nothing could later enable the button; the failed
        // load has to do it, or the player would be stuck.
        popup.LoadAnim("Nobody");
        Assert.True(popup.btn.interactable);
        popup.SetData("WaitingSign", "Throw the dice");
        // Loading the same movement twice must leave one child, not stack a second on top.
        popup.SetData("WaitingSign", "Throw the dice");
        Assert.Equal(1, popup.animParent.ChildCount);
    }

    [Fact]
    public void AnAlertOfTheConnectionSurvivesAllAndAnswersOnce()
    {
        var bar = Manager.ShowBar<OneButtonBar>();
        bar.InitPanel("The connection was lost.");
        bar.ButtonDel = () => done.Add("back to login");
        // Hiding all interface elements leaves the bar up, and the two presses that follow still
        // run its action only once.
        Manager.HideAllUIBase<UIBase>();
        Settle();
        Assert.True(bar.IsShow);
        bar.Onclick_Button();
        bar.Onclick_Button();
        Settle();
        Assert.Equal(["back to login"], done);
    }

    [Fact]
    public void EscapeConfirmsAnAlertThatCanHaveBeenSeenAndNothingBehindIt()
    {
        var behind = Manager.PopupDirectly<PopupA>()!;
        Settle();
        var bar = Manager.ShowBar<OneButtonBar>();
        bar.ButtonDel = () => done.Add("back to login");
        // After a tenth of a second the alert counts as not yet seen, so the back press is
        // swallowed and confirms nothing.
        Host.Wait(0.1);
        Host.PressBack();
        Settle();
        Assert.Empty(done);

        Host.PressBack();
        // The extra press comes while the alert is closing; it must neither repeat the action nor
        // reach the popup behind.
        Host.PressBack();
        Settle();
        Assert.Equal(["back to login"], done);
        Assert.False(bar.IsShow);
        Assert.True(behind.IsOpen);
    }

    [Fact]
    public void APopupMovedByAViewAnswersLikeAnyOther()
    {
        StaticDataGetter.Templates.AddText(nameof(ViewPopup), "<ViewPopup anim=\"None\"><Object id=\"uiView\" is=\"View\" fill=\"0\"/></ViewPopup>");
        var popup = Manager.GetPopup<ViewPopup>();
        Manager.PopupDirectly<ViewPopup>(() => done.Add("shown"));
        // The close is requested straight after the opening, before any frame has run, and both
        // callbacks must still come in that order.
        Manager.ClosePopupDirectly<ViewPopup>(() => done.Add("closed"));
        Settle();
        Assert.Equal(["shown", "closed"], done);
        Assert.False(popup.IsShow);
        Manager.PopupDirectly<ViewPopup>(() => done.Add("shown again"));
        Settle();
        Assert.True(popup.IsShow);
        Assert.Equal("shown again", done[^1]);
    }
}

/// <summary>
/// Adds no code of its own; the test above registers its template by class name, with the uiView
/// object inside.
/// </summary>
public sealed class ViewPopup : UIQuindlePopupBase;
