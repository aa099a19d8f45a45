/*
 * Plays with buttons, toggles and sliders as a user would and checks what they report. Positions
 * count from the middle of the screen, so (0, 0) hits a control made at 0, 0. Listeners write into
 * the shared Calls, which TakeCalls returns and empties; Ear stands for a listener bound by its
 * method's name, as a template has it. Many steps check that nothing was reported, so the order of
 * the clicks matters.
 */
using Engine;

public class ControlTests : InterfaceFixture
{
    [Fact]
    public void RemovingAllListenersKeepsThoseOfTheTemplateAndANewEventDropsBoth()
    {
        var button = Make<Button>("button", 0, 0, 100, 100);
        var ear = button.Object.AddComponent<Ear>();
        // The argument is fixed as text and turned into the float that Hear takes, so each click
        // adds 3 to the sum.
        button.Click.Bind(ear, "Hear", "3", passValue: false);
        button.Click.Add(() => Calls.Add("code"));
        Click(0, 0);
        Assert.Equal(3, ear.Sum);
        button.Click.RemoveAll();
        Click(0, 0);
        Assert.Equal(6, ear.Sum);
        Assert.Equal(["code"], Calls);

        // A listener may rearrange the others while it is called, and one that fails keeps nobody else from hearing.
        button.Click.Add(Once);
        button.Click.Add(() => throw new InvalidOperationException("broken"));
        button.Click.Add(() => Calls.Add("last"));
        Click(0, 0);
        Assert.Contains("broken", TakeError());
        // Once removes itself in the middle of the round and the next listener throws, yet "last"
        // is still called. The error goes to the log instead of to the caller.
        Assert.Equal(["code", "once", "last"], Calls);

        // Unlike RemoveAll, a new event also loses the bound listener: the sum stays at 9.
        button.Click = new ControlEvent();
        Click(0, 0);
        Assert.Equal(9, ear.Sum);
        Assert.Equal(3, Calls.Count);

        void Once()
        {
            Calls.Add("once");
            button.Click.Remove(Once);
        }
    }

    [Fact]
    public void ACopiedControlCallsTheCopysComponents()
    {
        var slider = Make<Slider>("slider", 0, 0, 100, 100);
        var ear = slider.Object.AddComponent<Ear>();
        slider.Changed.Bind(ear, "Hear", null, passValue: true);
        slider.Changed.Add(_ => Calls.Add("code"));
        var copy = SceneObject.Instantiate(slider, Canvas.Transform);
        copy.Value = 0.5f;
        // The copy's binding points to the copy's own Ear, so the original hears nothing.
        // Listeners added by code aren't copied.
        Assert.Equal((0, 0.5f), (ear.Sum, copy.GetComponent<Ear>()!.Sum));
        Assert.Empty(Calls);
    }

    [Fact]
    public void AControlThatIsOffOrInABlockedGroupIgnoresThePlayer()
    {
        var button = Make<Button>("button", 0, 0, 100, 100);
        button.Click.Add(() => Calls.Add("click"));
        button.Interactable = false;
        Click(0, 0);
        button.Interactable = true;
        var group = Canvas.Object.AddComponent<CanvasGroup>();
        group.Interactable = false;
        Click(0, 0);
        Assert.Empty(Calls);
        // A group on the button itself cuts it off from the blocked canvas group, so this click is
        // the only one that counts.
        button.Object.AddComponent<CanvasGroup>().IgnoresGroupsAbove = true;
        Click(0, 0);
        Assert.Equal(["click"], Calls);
    }

    [Fact]
    public void APressSelectsTheNearestControlOrNothing()
    {
        var button = Make<Button>("button", 0, 0, 100, 100);
        // The label lies over the button and takes the press, so the selection has to look upwards
        // for a control.
        Make("label", button.Transform, 0, 0, 20, 20);
        Press(0, 0);
        Assert.Same(button.Object, Pointer.Selected);
        Release();
        Press(300, 300);
        Assert.Null(Pointer.Selected);
        Release();
        Click(0, 0);
        button.Object.SetActive(false);
        Assert.Null(Pointer.Selected);
    }

    [Fact]
    public void OneToggleOfAGroupStaysOnAndChangesByCodeAreReported()
    {
        var group = Canvas.Object.AddComponent<ToggleGroup>();
        var toggles = new[] { "a", "b", "c" }.Select((name, i) =>
        {
            var toggle = Make<Toggle>(name, i * 200, 0, 100, 100);
            toggle.Mark = Make("mark", toggle.Transform, 0, 0, 10, 10);
            toggle.Group = group;
            toggle.Changed.Add(isOn => Calls.Add($"{name} {isOn}"));
            return toggle;
        }).ToList();
        Assert.False(toggles[0].Mark!.Active);
        // The group picks its first toggle in the next frame, not when the toggles join; until
        // then all marks are off.
        Step();
        Assert.Equal(["a True"], TakeCalls());
        Assert.True(toggles[0].Mark!.Active);

        Click(200, 0);
        Assert.Equal(["a False", "b True"], TakeCalls());
        Click(200, 0);
        // The group refuses to switch off its only active toggle, by click or by code, and reports
        // nothing. After AllowsNone is set, the same is accepted.
        toggles[1].IsOn = false;
        Assert.Empty(TakeCalls());
        toggles[2].IsOn = true;
        Assert.Equal(["b False", "c True"], TakeCalls());
        group.AllowsNone = true;
        toggles[2].IsOn = false;
        Assert.Null(group.Current);
    }

    [Fact]
    public void ASliderFollowsThePointerAlongItsTrack()
    {
        var slider = Make<Slider>("slider", 0, 0, 200, 20);
        slider.Max = 10;
        slider.WholeNumbers = true;
        slider.Fill = Make("fill", slider.Transform, 0, 0, 0, 0).Rect;
        slider.Handle = Make("handle", slider.Transform, 0, 0, 20, 20).Rect;
        slider.Changed.Add(value => Calls.Add(FormattableString.Invariant($"{value}")));
        Press(0, 0);
        // The middle of the track is half of the way, and the anchors of handle and fill hold that
        // share.
        Assert.Equal((0.5f, 0.5f), (slider.Handle.AnchorMin.X, slider.Fill.AnchorMax.X));
        Release();
        // Taken at its edge, the handle doesn't jump.
        Press(9, 0);
        // The pointer moves 20 units along a track of 200, a tenth of the range of 10, so the
        // value goes from 5 to 6. The next move leaves the track and stops at 10.
        Move(29, 0);
        Move(900, 0);
        Release();
        Assert.Equal(["5", "6", "10"], TakeCalls());
        // A lower maximum pulls the value down with it, and that is reported like any other
        // change.
        slider.Max = 4;
        Assert.Equal(["4"], TakeCalls());
    }

    private sealed class Ear : Component
    {
        public float Sum { get; private set; }

        private void Hear(float value) => Sum += value;
    }
}
