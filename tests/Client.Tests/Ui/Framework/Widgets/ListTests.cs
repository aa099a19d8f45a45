/*
 * Exercises scrolling lists and layout helpers by building small templates, moving or dragging
 * their content and reading positions back. MakeEndless prepares a list that reuses nine rows and
 * records in a shared result which number each row was given; the other tests instantiate their
 * own samples. Positions are read after a host step where a component works per frame, and
 * directly after the call where the work must be done inside it.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public sealed class ListTests : InterfaceFixture
{
    [Fact]
    public void ARowThatLeavesAtOneEndComesBackAtTheOther()
    {
        var (list, given) = MakeEndless();
        var first = list.itemList.First!.Value;

        // Nine rows of 100 cover 0 to 900. At 250 the first row is far enough above the view to
        // become number 9, at -9 * 100 = -900.
        list.rectTransform.AnchoredPosition = new Vector2(0, 250);
        Host.Step();
        Assert.Equal([(9, first.Object)], given);
        Assert.Equal(-900, first.AnchoredPosition.Y);

        given.Clear();
        list.rectTransform.AnchoredPosition = Vector2.Zero;
        Host.Step();
        Assert.Equal([(0, first.Object)], given);
        Assert.Equal(0, first.AnchoredPosition.Y);

        given.Clear();
        // Pulled below the start, the numbers turn negative: two rows leave the far end, -1 before
        // -2, and now cover the 200 above row 0.
        list.rectTransform.AnchoredPosition = new Vector2(0, -150);
        Host.Step();
        Assert.Equal([-1, -2], given.Select(item => item.Number));
        list.RemoveMap();
        Assert.Empty(list.itemList);
    }

    [Theory]
    [InlineData(50_000)]
    [InlineData(50_030)]
    public void ALongJumpFillsEachRowOnceAndLeavesNoGap(float place)
    {
        var (list, given) = MakeEndless();
        // The jump there and the jump back both go far past what nine rows cover, so each row
        // needs a new number, but may be filled just once.
        foreach (var to in new[] { place, 0 })
        {
            given.Clear();
            list.rectTransform.AnchoredPosition = new Vector2(0, to);
            Host.Step();
            Assert.Equal(9, given.Count);
            Assert.Equal(9, given.DistinctBy(item => item.Object).Count());
            // Rows lie at negative heights, so the negated values are distances from the top. The
            // order of itemList must match them, and the place may be at most two rows past the
            // start of the first.
            var seen = list.itemList.Select(item => -item.AnchoredPosition.Y).ToList();
            Assert.Equal(seen.Order(), seen);
            Assert.InRange(to, seen[0], seen[0] + 200);
        }
    }

    [Fact]
    public void AThousandRowsAreSeenFromEndToEnd()
    {
        var sample = StaticDataGetter.Templates.Instantiate(nameof(WidgetsLists), Manager.panelParentTrans)!.GetComponent<WidgetsLists>()!;
        Host.FindText("Row 1");
        // ScrollTo takes 1 as the end, whereas VerticalPosition is 1 at the top and 0 at the end.
        sample.ScrollTo(1);
        Settle();
        Host.Step(2);
        Assert.Equal(0, sample.view.VerticalPosition, 3);
        Host.FindText("Row 1000");
    }

    [Fact]
    public void AListThatIsPulledAndLetGoIsRefreshedOnce()
    {
        StaticDataGetter.Templates.AddText("Sample", """<RefreshedList><Row/><Row/><Row/><Row/><Row/><Row/><Row/><Row/></RefreshedList>""");
        var list = StaticDataGetter.Templates.Instantiate("Sample", Manager.panelParentTrans)!.GetComponent<ScrollView_DragTopRunFunction>()!;
        var asked = 0;
        list.OnRefreshCallBack.Add(() => asked++);
        Host.Step(2);

        var middle = HeadlessHost.MiddleOf(list.Object);
        Host.Press(middle);
        // Twenty moves of 25 pull the list down by 500. It asks on release, not while it is held,
        // and then waits 150 away from its initial position until EndRefreshing lets it return.
        for (var i = 1; i <= 20; i++) Host.MoveTo(middle - new Vector2(0, 25 * i));
        Assert.Equal(0, asked);
        Host.Release();
        Host.Wait(1);
        Assert.Equal(1, asked);
        Assert.Equal(list.initialPosition - 150, list.GetContentAnchoredPosition(), 1f);

        list.EndRefreshing();
        Settle();
        Host.Wait(.5);
        Assert.Equal((1, 0), (asked, MathF.Round(list.GetContentAnchoredPosition())));
    }

    [Fact]
    public void AListScrollsInEvenSteps()
    {
        StaticDataGetter.Templates.AddText("Sample", $"<List>{string.Concat(Enumerable.Repeat("<Row/>", 20))}</List>");
        var list = StaticDataGetter.Templates.Instantiate("Sample", Manager.panelParentTrans)!.GetComponent<ScrollView>()!;
        Host.Step();
        list.VerticalPosition = 0.5f;
        // The way from 0.5 to 1 is cut into five steps of 0.1, one every 0.2 seconds. The first is
        // taken within the call and gives 0.6; after 0.45 seconds two more have followed and give
        // 0.8.
        list.SetScrollPosition(0, list, animationSecond: 1, step: 5);
        Assert.Equal(0.6f, list.VerticalPosition, 3);
        Host.Wait(.45);
        Assert.Equal(0.8f, list.VerticalPosition, 3);
        Settle();
        Assert.Equal(1, list.VerticalPosition, 3);
    }

    /// <summary>
    /// A row takes 100 + 16 = 116 and the wanted one is placed third, so index 10 puts index 8 on
    /// top at 8 * 116 = 928. Index 1 has too few rows before it and gives 0. The content is 2 * 8 +
    /// 20 * 100 + 19 * 16 = 2320 high, which makes 2320 - 450 = 1870 the furthest place.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(10, 8 * 116)]
    [InlineData(18, 16 * 116)]
    // The last row would be cut, so the list stands at its end.
    [InlineData(19, 1870)]
    public void AListThatShowsARowBeginsWithAWholeOne(int wanted, float scrolled)
    {
        var rows = string.Concat(Enumerable.Repeat("""<Row size="400 100"/>""", 20));
        StaticDataGetter.Templates.AddText("Sample", $"""<List size="500 450" padding="8" gap="16">{rows}</List>""");
        var list = StaticDataGetter.Templates.Instantiate("Sample", Manager.panelParentTrans)!.GetComponent<ScrollView>()!;
        list.ShowRow(list.Content!.Children[wanted]);
        Assert.Equal(scrolled, list.Content.AnchoredPosition.Y, 0.5f);
        list.ShowRow(null);
        Assert.Equal(0, list.Content.AnchoredPosition.Y, 0.5f);
    }

    /// <summary>As in a popup whose server answers before its content is switched on.</summary>
    [Fact]
    public void AHiddenListShowsItsRowWhenItAppears()
    {
        var rows = string.Concat(Enumerable.Repeat("""<Row size="400 100"/>""", 20));
        StaticDataGetter.Templates.AddText("Sample", $"""<Object active="false"><List size="500 450" gap="0">{rows}</List></Object>""");
        var popup = StaticDataGetter.Templates.Instantiate("Sample", Manager.panelParentTrans)!;
        var list = popup.GetComponentInChildren<ScrollView>(includeInactive: true)!;
        // The request comes while the list is inactive and has to be kept until it is switched on.
        // Without a gap, index 10 gives 8 * 100 = 800.
        list.ShowRow(list.Content!.Children[10]);
        Host.Step(2);
        popup.Active = true;
        Host.Step();
        Assert.Equal(800, list.Content.AnchoredPosition.Y, 0.5f);
    }

    [Fact]
    public void LayoutsFollowTheirContentsAtOnce()
    {
        StaticDataGetter.Templates.AddText("Sample", """
            <Object size="500 0" is="VerticalGroup ContentFitter" fitHeight="Preferred" gap="10">
              <Object size="500 0" is="VerticalGroup ContentFitter" fitHeight="Preferred"><Text name="Words" size="500 30" content="One"/></Object>
              <Object size="500 40"/>
            </Object>
            """);
        var outer = StaticDataGetter.Templates.Instantiate("Sample", Manager.panelParentTrans)!.Rect;
        // The inner group must be measured before the outer one: 30 + 10 + 40 = 80, then 100 + 10
        // + 40 = 150 once the text has grown. No frame passes, so the call itself has to do the
        // layout.
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(outer);
        Assert.Equal(80, outer.Height);
        Host.Find("Words").Rect.Height = 100;
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(outer);
        Assert.Equal(150, outer.Height);

        var sized = new SceneObject("Sized", Manager.Transform, rect: true).Rect;
        sized.SizeDelta = new Vector2(5, 7);
        var content = new SceneObject("Content", sized, rect: true).Rect;
        content.SizeDelta = new Vector2(40, 40);
        content.AnchoredPosition = new Vector2(100, 0);
        var dynamic = (DynamicSize)sized.Object.AddComponent(new DynamicSize { contents = [content], targetRect = sized, fitX = true, marginX = 10 });
        // The width is 100 to the middle of the content, 20 for half of it and 10 of margin. The
        // height keeps its 7 because just fitX is set.
        Assert.Equal(new Vector3(130, 7, 0), dynamic.CalculateSize());

        outer.RemoveAllChilds();
        Assert.Equal(0, outer.ChildCount);
    }

    private (InfiniteScroll List, List<(int Number, SceneObject Object)> Given) MakeEndless()
    {
        StaticDataGetter.Templates.AddText("Sample",
            """<InfiniteList size="400 500"><Object id="itemPrototype" at="top" size="400 100" pattern="true"/></InfiniteList>""");
        var view = StaticDataGetter.Templates.Instantiate("Sample", Manager.panelParentTrans)!.GetComponent<ScrollView>()!;
        var list = view.GetComponentInChildren<InfiniteScroll>()!;
        var given = new List<(int, SceneObject)>();
        // Listening starts before CreateMap, so the empty check below shows that laying out the
        // first rows is not reported.
        list.onUpdateItem.Add(item => given.Add((item.itemCount, item.obj)));
        list.CreateMap();
        // The view would bring a content of this length back.
        view.Enabled = false;
        Host.Step();
        Assert.Empty(given);
        return (list, given);
    }
}
