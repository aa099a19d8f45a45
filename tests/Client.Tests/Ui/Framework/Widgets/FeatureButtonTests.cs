/*
 * Drives a feature button through a headless host, from locked, through its opening animation, to
 * clickable. Make writes a template for a constraint id, instantiates it, counts its clicks in a
 * shared field and steps one frame, so a test gets a button that is ready for RefreshLevel and
 * clicks. What has already been opened is remembered in the client's local data, not in the
 * button.
 */
namespace ZarnGame;

public sealed class FeatureButtonTests : InterfaceFixture
{
    private int clicks;

    private static ClientDataController Data => ClientDataController.Instance;

    [Fact]
    public void AFeatureOpensWithItsAnimationOnce()
    {
        var button = Make("homeland");
        var (ended, hints) = (0, 0);
        button.SetAnimFinishDelegate(() => ended++);
        button.SetUpdateDelegate(() => hints++);

        button.RefreshLevel(out var hasRun);
        Assert.Equal((false, false, true), (hasRun, button.isEnable, button.lockImage!.Object.Active));
        Host.Click(button.Object);
        Host.Wait(.3);
        Host.FindText("Arena battles until this opens: 4.");

        // Four plays meet the condition. RefreshLevel reports a started animation, but the button
        // stays disabled until that has ended.
        Data.fromServerData.playerData.playerDBEntity!.TotalPlayCount = 4;
        button.RefreshLevel(out hasRun);
        Assert.True(hasRun && button.unlockEffect!.Active && !button.isEnable);
        Settle();
        Assert.Equal((true, false, false, 1), (button.isEnable, button.lockImage.Object.Active, button.unlockEffect!.Active, ended));
        Assert.True(hints > 0);
        Assert.Equal("true", Data.clientLocalData.tempFlagTable["UnlockAnimPlay_homeland"]);
        Host.Click(button.Object);
        Settle();
        Assert.Equal(1, clicks);

        // The flag is stored under the id, so a second button with the same id is enabled at once
        // and hasRun stays false.
        var later = Make("homeland");
        later.RefreshLevel(out hasRun);
        Assert.Equal((false, true), (hasRun, later.isEnable));
    }

    [Fact]
    public void AFeatureWithoutARowStaysLockedAndSaysSo()
    {
        var button = Make("nowhere");
        Host.Click(button.Object);
        Settle();
        Assert.False(button.isEnable);
        Assert.Equal(0, clicks);
        Assert.Equal("This isn't open yet.", button.GetErrorString());
    }

    private ButtonAnimationComponent_WithLevel Make(string id)
    {
        StaticDataGetter.Templates.AddText("Sample_" + id, $"""<ButtonAnimationComponent_WithLevel systemConstraintId="{id}" icon="house-with-garden"/>""");
        var button = StaticDataGetter.Templates.Instantiate("Sample_" + id, Manager.panelParentTrans)!.GetComponent<ButtonAnimationComponent_WithLevel>()!;
        button.SetOnClickDelegate(() => clicks++);
        Host.Step();
        return button;
    }
}
