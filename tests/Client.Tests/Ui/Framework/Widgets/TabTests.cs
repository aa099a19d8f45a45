/*
 * Checks page buttons, tabs, a selection bar and simple rows by setting their state, pressing them
 * and comparing what they show with what their callbacks were told. Make wraps each widget in a
 * sized object from a fresh template and steps a frame, so that a widget is ready when a test gets
 * it. Clicks through the host are followed by Settle before the next one.
 */
using Engine;
using Morvia.Game.Entity;

namespace ZarnGame;

public sealed class TabTests : InterfaceFixture
{
    private int sampleCount;

    /// <summary>
    /// A button is shown if it leads to another page. Page 9 of 5 counts as the last one, and a
    /// single page hides the page text as well.
    /// </summary>
    [Theory]
    [InlineData(1, 1, "")]
    [InlineData(1, 5, "next last")]
    [InlineData(3, 5, "first previous next last")]
    [InlineData(5, 5, "first previous")]
    [InlineData(9, 5, "first previous")]
    public void OnlyPageButtonsThatLeadSomewhereAreShown(int page, int pages, string shown)
    {
        var buttons = Make<PageButtonUI>();
        var told = new List<int>();
        buttons.changePageCallback = told.Add;
        buttons.SetPage(page, pages);
        // Setting the page from code must not call back, or a caller that answers the callback
        // with SetPage would go round in circles.
        Assert.Empty(told);
        Assert.Equal(shown.Split(' ', StringSplitOptions.RemoveEmptyEntries),
            new[] { ("first", buttons.firstPage), ("previous", buttons.prePage), ("next", buttons.nextPage), ("last", buttons.lastPage) }
            .Where(pair => pair.Item2.Active).Select(pair => pair.Item1));
        Assert.Equal(pages > 1, buttons.pageText.Object.Active);
    }

    [Fact]
    public void PageButtonsTellEveryPress()
    {
        var buttons = Make<PageButtonUI>();
        var told = new List<int>();
        buttons.changePageCallback = told.Add;
        buttons.SetPage(1, 3);
        Host.Click(buttons.nextPage);
        Settle();
        Host.Click(buttons.lastPage);
        Settle();
        // These are called directly, past the buttons. On page 3 of 3 next still tells 3, and on
        // page 1 previous still tells 1, so the page is kept in range but each press is reported.
        buttons.OnClick_NextPage();
        buttons.OnClick_FirstPage();
        buttons.OnClick_PrePage();
        Assert.Equal([2, 3, 3, 1, 1], told);
    }

    [Fact]
    public void ATabShowsWhetherItIsOpen()
    {
        var tab = Make<Tab>("PanelTab");
        tab.SetText("Players");
        Assert.Equal("Players", tab.openText!.Content);
        tab.Activate(false, playSound: false);
        Assert.Equal((tab.inactiveTextColor, false), (tab.mText!.Color, tab.openLook!.Active));
        // The tab's sound is recognised by an audio source in the world, so none may exist before
        // the activation that plays one.
        Assert.Null(Host.World.FindComponent<AudioSource>());
        tab.Activate(true, playSound: true);
        Assert.Equal((BattleDisplayUtilities.TAB_ACTIVE, true), (tab.mText.Color, tab.openLook.Active));
        Assert.NotNull(Host.World.FindComponent<AudioSource>());
    }

    [Fact]
    public void AMovingTabFindsItsStateAgainWhenItsScreenComesBack()
    {
        var tab = Make<TabButtonInUnion>();
        TabButtonInUnion? clicked = null;
        tab.Init(which => clicked = which, "Chat", "Sprite/Interface/Nothing");
        // No sprite has this path, so the icon is hidden until SetTagImage brings one that exists.
        Assert.Equal(("Chat", false), (tab.txtText!.Content, tab.iconImage!.Object.Active));
        tab.SetTagImage("Sprite/Interface/Locked");
        Assert.True(tab.iconImage.Object.Active);

        tab.Show();
        Settle();
        // Switching the object off and on stands for a screen that closes and returns. The tab
        // must be open again without another Show.
        tab.Object.Active = false;
        tab.Object.Active = true;
        Settle();
        Host.Step(2);
        Assert.True(tab.show && tab.anim!.IsInState("Open"));
        Assert.Equal((80f, 60f), (tab.background!.Height, tab.text!.Height));
        Host.Click(tab.Object);
        Settle();
        Assert.Same(tab, clicked);
    }

    [Fact]
    public void ASelectionEndsAtEitherSide()
    {
        var bar = Make<SelectionBar>();
        // As wide as what is around it, also where that stretches.
        var around = bar.Object.Parent!.Rect;
        around.Fill(100, 0, 100, 0);
        var told = new List<string>();
        bar.Init(["One", "Two", "Three"], isCircular: false, () => told.Add("<" + bar.GetContent()), () => told.Add(">" + bar.GetContent()));
        // The surrounding object leaves 100 free on both sides of a 1920 wide canvas: 1920 - 200 =
        // 1720.
        Assert.Equal(1720, bar.Object.Rect.Width);
        Assert.Equal((false, true), (bar.prevButton.interactable, bar.nextButton.interactable));
        bar.OnClick_Next();
        bar.OnClick_Next();
        Assert.Equal((true, false), (bar.prevButton.interactable, bar.nextButton.interactable));
        // The bar finds its position from the text shown. An unknown text acts like position -1:
        // one back, wrapped over three entries, is -2 + 3 = 1 and gives Two; one forward is 0 and
        // gives One.
        bar.contentText.Content = "Unknown";
        bar.OnClick_Previous();
        bar.contentText.Content = "Unknown";
        bar.OnClick_Next();
        Assert.Equal([">Two", ">Three", "<Two", ">One"], told);

        bar.Init(["One", "Two"], isCircular: true, null, null);
        Assert.True(bar.prevButton.interactable && bar.nextButton.interactable);
        bar.OnClick_Previous();
        Assert.Equal("Two", bar.GetContent());
    }

    [Fact]
    public void RowsShowRewardsAndSwitches()
    {
        var row = Make<ImageAndTextObject>();
        row.SetData(new RewardContentExcelEntity { rewardType = RewardType.chest, chestType = "silver", rewardQuantity = 3 });
        Assert.Equal("x3", row.text.Content);
        Assert.Equal("Sprite/ChestSprite/Silver", row.image.Sprite!.Name);
        row.SetData(new RewardContentExcelEntity { rewardType = RewardType.emoji, rewardQuantity = 1 });
        // The row is used again for a reward without a picture here, so the chest must not remain.
        Assert.True(row.image.Sprite == null);

        var option = Make<ObjectWithToggle>();
        var (first, second) = (new List<bool>(), new List<bool>());
        option.Init("Sounds", first.Add);
        option.toggle.IsOn = true;
        option.Init("Music", second.Add);
        option.toggle.IsOn = true;
        // The second Init turns the toggle off while the first callback still listens, hence its
        // false. After that just the new callback hears the toggle.
        Assert.Equal([true, false], first);
        Assert.Equal([true], second);
    }

    private T Make<T>(string? template = null) where T : Component
    {
        // A number in the name gives each sample its own template, so a test can make several
        // widgets.
        var name = $"Sample{++sampleCount}";
        StaticDataGetter.Templates.AddText(name, $"<Object size=\"500 100\"><{template ?? typeof(T).Name} at=\"center\"/></Object>");
        var made = StaticDataGetter.Templates.Instantiate(name, Manager.panelParentTrans)!.GetComponentInChildren<T>()!;
        Host.Step();
        return made;
    }
}
