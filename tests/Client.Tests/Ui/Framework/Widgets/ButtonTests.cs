/*
 * Checks buttons through simulated touches: which presses count as clicks, how lists, dragging and
 * lost focus cancel them, and how buttons look when disabled or grey. Make builds a button from
 * template text and adds a callback that raises clicks, which the tests compare after waiting for
 * the press animation. The counter belongs to the instance, and xunit creates one per case, so it
 * starts at 0 each time.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame;

public sealed class ButtonTests : InterfaceFixture
{
    private int clicks;

    /// <summary>
    /// Serves as the sign that a press was heard: it is null until some audio source exists in the
    /// world.
    /// </summary>
    private AudioSource? Sound => Host.World.FindComponent<AudioSource>();

    [Fact]
    public void OnlyARealClickFires()
    {
        var button = Make("""<Button text="Go"/>""");
        var middle = HeadlessHost.MiddleOf(button.Object);

        Host.Click(middle);
        Host.Wait(.1);
        Assert.Equal(1, clicks);

        // Three presses that must not count follow: one released 400 units away, one turned into a
        // drag, and one during which the focus is lost and regained. Afterwards the scale must be
        // back at one, and a plain click must still work.
        Host.Press(middle);
        Host.MoveTo(middle + new Vector2(400, 0));
        Host.Release();
        Host.Press(middle);
        button.SetDragged();
        Host.Release();
        Host.Press(middle);
        Host.SetFocus(false);
        Host.SetFocus(true);
        Host.MoveTo(middle);
        Host.Release();
        Settle();
        Assert.Equal(1, clicks);
        Assert.Equal(Vector3.One, button.Transform.LocalScale);

        Host.Click(middle);
        Host.Wait(.1);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void ATouchThatStopsAListDoesNothingElse()
    {
        var rows = string.Concat(Enumerable.Repeat("""<Button text="Row"/>""", 30));
        var list = Show($"""<List size="400 500">{rows}</List>""").GetComponent<ScrollView>()!;
        var button = list.GetComponentInChildren<ButtonAnimationComponent>()!;
        button.CallBackFunction.Add(() => clicks++);
        var place = HeadlessHost.MiddleOf(button.Object);

        // The list is still rolling when the finger comes down, so the press only stops it: no
        // sound and no click. The same touch on the resting list does both.
        list.Velocity = new Vector2(0, 40);
        Host.Press(place);
        Assert.Equal(Vector2.Zero, list.Velocity);
        Assert.Null(Sound);
        Host.Release();
        Settle();
        Assert.Equal(0, clicks);

        Host.Click(place);
        Assert.NotNull(Sound);
        Settle();
        Assert.Equal(1, clicks);
    }

    [Theory]
    [InlineData(false, true, 0)]
    [InlineData(true, false, 1)]
    public void AButtonCanLookOtherwiseThanItActs(bool interactable, bool look, int expected)
    {
        var button = Make("""<Button text="Go" click="SetDragged"/>""");
        // Make has already added a callback that counts. An expected total of 1, not 2, shows that
        // the one passed here replaces it.
        button.SetInteractable(() => clicks += 1, interactable, look);

        Host.Click(button.Object);
        Assert.Equal(interactable, Sound != null);
        Settle();

        Assert.Equal(look ? PressState.Idle : PressState.Off, button.GetComponentInChildren<PieceImage>()!.State);
        Assert.Equal(expected, clicks);
    }

    [Fact]
    public void GreyButtonsFindTheirColoursAgain()
    {
        var button = Make("""
            <Button text="Go">
              <Image name="Coin" sprite="Sprite/Interface/Locked"/>
              <Text name="Own" content="5" color="#FF3000"><With is="TestUIOutline" outlineColor="#00FF00" outlineWidth="2"/></Text>
            </Button>
            """);
        Settle();
        var (caption, own) = (Host.Find("Caption").GetComponent<Text>()!, Host.Find("Own").GetComponent<Text>()!);
        var style = caption.Style;

        button.SetGrey(true);
        // Grey is the plain average of the channels: #FF3000 gives (255 + 48 + 0) / 3 = 101, and
        // the outline #00FF00 gives 255 / 3 = 85.
        Assert.Equal(new SKColor(101, 101, 101), own.Color);
        Assert.Equal(new SKColor(85, 85, 85), own.Material!.GetColor("_OutlineColor"));
        Assert.Equal(caption.Style.OutlineColor.Red, caption.Style.OutlineColor.Blue);
        Assert.Equal("GrayUI", Host.Find("Coin").GetComponent<Image>()!.Material!.Name);

        // A colour set while the button is grey does not last: turning grey off brings back the
        // one held before, 255, 48, 0.
        own.Color = SKColors.Blue;
        button.SetGrey(false);
        Assert.Equal(new SKColor(255, 48, 0), own.Color);
        Assert.Equal(SKColors.Lime, own.Material!.GetColor("_OutlineColor"));
        Assert.Equal(style, caption.Style);
        Assert.Equal("ColorfulUI", Host.Find("Coin").GetComponent<Image>()!.Material!.Name);
    }

    /// <summary>
    /// A hold of 0.8 seconds is still an ordinary click and fires once, on release. After 2.1
    /// seconds it has fired three times, and the release adds no fourth.
    /// </summary>
    [Theory]
    [InlineData(0.8, 0, 1)]
    [InlineData(2.1, 3, 3)]
    public void AButtonThatIsHeldFiresAgainAndAgain(double seconds, int whileHeld, int inAll)
    {
        var button = Make("""<Hold_ButtonAnimationComponent><ButtonFace text="More"/></Hold_ButtonAnimationComponent>""");
        Host.Press(HeadlessHost.MiddleOf(button.Object));
        Host.Wait(seconds);
        Assert.Equal(whileHeld, clicks);
        Host.Release();
        Settle();
        Assert.Equal(inAll, clicks);
    }

    private SceneObject Show(string template)
    {
        StaticDataGetter.Templates.AddText("Sample", template);
        var made = StaticDataGetter.Templates.Instantiate("Sample", Manager.panelParentTrans)!;
        // Stops a test at a faulty template, where the cause is plain, before it fails later on a
        // missing part. The frame that follows lets the layout place the button before its middle
        // is asked for.
        Assert.Empty(StaticDataGetter.Templates.Faults);
        Host.Step();
        return made;
    }

    private ButtonAnimationComponent Make(string template)
    {
        var button = Show(template).GetComponent<ButtonAnimationComponent>()!;
        button.CallBackFunction.Add(() => clicks++);
        return button;
    }
}
