/*
 * Checks how layout groups place and size rectangles: rows, columns and grids, groups that fit
 * nested content, and the rule that only changed groups are laid out again. Each test builds a
 * small tree under a shared screen of 1000 by 500, lets a frame pass with Step or asks for the
 * layout with Layout.UpdateNow, and then reads the rectangles. The helpers at the end make the
 * children, and Describe turns a rectangle into text counted from its parent's upper left corner.
 */
using System.Numerics;
using Engine;

public class LayoutTests : WorldFixture
{
    private readonly RectTransform screen;

    public LayoutTests()
    {
        screen = new SceneObject("screen", rect: true).Rect;
        screen.SizeDelta = new Vector2(1000, 500);
    }

    [Theory]
    [InlineData(Alignment.UpperLeft, false, false, "10,20 100x50", "120,20 60x30")]
    [InlineData(Alignment.MiddleCenter, false, false, "162,92 100x50", "272,102 60x30")]
    [InlineData(Alignment.LowerRight, false, false, "315,165 100x50", "425,185 60x30")]
    [InlineData(Alignment.UpperLeft, false, true, "10,20 100x50", "272,20 60x30")]
    [InlineData(Alignment.UpperLeft, true, false, "10,20 80x40", "100,20 40x20")]
    [InlineData(Alignment.MiddleLeft, true, true, "10,20 252x195", "272,20 212x195")]
    public void ARowPlacesItsChildren(Alignment alignment, bool control, bool expand, string first, string second)
    {
        var row = Add<HorizontalGroup>(screen, 500, 235);
        // Takes 10 off the left, 15 off the right and 20 off both top and bottom, which leaves 475
        // by 195. In the middle, the children and the gap need 100 + 10 + 60 = 170, so half of the
        // spare 305 puts the first child at 10 + 152.5, which Describe cuts to 162.
        row.Padding = new Padding(10, 20, 15, 20);
        row.Gap = 10;
        row.Alignment = alignment;
        row.ControlWidth = row.ControlHeight = control;
        // With control, preferred widths and gap take 80 + 10 + 40 = 130, and each child gets half
        // of the other 345: 252.5 and 212.5. Without control the children keep their sizes and
        // only their slots grow, so the second starts at 10 + 100 + 152.5 + 10 = 272.5.
        row.ExpandWidth = row.ExpandHeight = expand;
        var a = AddElement(row.Transform, 100, 50, 80, 40);
        var b = AddElement(row.Transform, 60, 30, 40, 20);
        Step();
        Assert.Equal([first, second], [Describe(a), Describe(b)]);
    }

    [Fact]
    public void TooLittleRoomIsSharedBetweenLeastAndPreferredSizes()
    {
        var column = Add<VerticalGroup>(screen, 100, 150);
        column.ControlHeight = true;
        var a = AddElement(column.Transform, 100, 0, 0, 200);
        var b = AddElement(column.Transform, 100, 0, 0, 100);
        // The least heights add up to 100 and the preferred ones to 300. A room of 150 covers the
        // least and a quarter of the 200 between, so a gets 100 + 25 and b gets 0 + 25.
        a.GetComponent<LayoutElement>()!.MinHeight = 100;
        Step();
        Assert.Equal([125, 25], [a.Height, b.Height]);
    }

    [Theory]
    [InlineData(3, 0, GridCorner.UpperLeft, Axis.Horizontal, "0,0 110,0 220,0 0,60 110,60")]
    [InlineData(0, 2, GridCorner.UpperLeft, Axis.Vertical, "0,0 0,60 110,0 110,60 220,0")]
    [InlineData(0, 0, GridCorner.UpperLeft, Axis.Horizontal, "0,0 110,0 220,0 330,0 0,60")]
    [InlineData(3, 0, GridCorner.UpperRight, Axis.Horizontal, "220,0 110,0 0,0 220,60 110,60")]
    [InlineData(3, 0, GridCorner.LowerLeft, Axis.Horizontal, "0,60 110,60 220,60 0,0 110,0")]
    public void AGridFillsItsCells(int columns, int rows, GridCorner start, Axis fillFirst, string places)
    {
        // Four cells need 4 * 100 + 3 * 10 = 430, which fits into 439 only because no gap is
        // counted after the last cell. That is the case with neither columns nor rows given.
        var grid = Add<GridGroup>(screen, 439, 300);
        grid.Columns = columns;
        grid.Rows = rows;
        // The corner turns the order round within the block of cells, while the block stays at the
        // upper left: from the lower left, the first three children stand at 60 and the last two
        // at 0.
        grid.StartCorner = start;
        grid.FillFirst = fillFirst;
        grid.CellSize = new Vector2(100, 50);
        grid.Gap = new Vector2(10, 10);
        // The size of 7 by 7 must not survive, as a grid gives each child the size of a cell.
        var children = Enumerable.Range(0, 5).Select(_ => AddElement(grid.Transform, 7, 7, 0, 0)).ToList();
        Step();
        Assert.Equal(places, string.Join(' ', children.Select(child => Describe(child).Split(' ')[0])));
        Assert.All(children, child => Assert.Equal(grid.CellSize, child.Size));
    }

    [Fact]
    public void NestedFittingSettlesInOneFrameWidthsBeforeHeights()
    {
        var panel = Add<VerticalGroup>(screen, 300, 10);
        // With the pivot on the upper edge, the panel grows downwards and its anchored position
        // stays 0.
        panel.Object.Rect.Pivot = new Vector2(0.5f, 1);
        panel.Padding = new Padding(10);
        panel.ControlWidth = panel.ExpandWidth = panel.ControlHeight = true;
        panel.Object.AddComponent<ContentFitter>().FitHeight = Fit.Preferred;
        var text = Add<FlowingText>(panel.Transform, 10, 10);
        // At the inner width of 300 - 20 = 280 this needs a height of 100. Asked before its width
        // was set from 10 to 280, it would wish for 2800, which is why widths have to come first.
        text.Area = 28_000;
        var bubble = Add<FlowingText>(panel.Transform, 10, 10);
        bubble.Object.AddComponent<ContentFitter>().FitHeight = Fit.Preferred;
        bubble.Area = 2_800;
        Step();
        Assert.Equal(new Vector2(280, 100), text.Object.Rect.Size);
        // The height is 10 + 100 + 10 + 10: padding, text, bubble, padding.
        Assert.Equal(new Vector2(300, 130), panel.Object.Rect.Size);
        Assert.Equal(0, panel.Object.Rect.AnchoredPosition.Y);

        text.Area = 56_000;
        Layout.Changed(text);
        // Reporting a change only marks it, and the sizes stay as they were until the next layout.
        Assert.Equal(130, panel.Object.Rect.Height);
        Layout.UpdateNow();
        Assert.Equal(230, panel.Object.Rect.Height);
        Assert.Equal("10,210 280x10", Describe(bubble.Object.Rect));
    }

    [Fact]
    public void OnlyWhatChangedIsLaidOutAgain()
    {
        var layouts = World.System<LayoutSystem>();
        var rows = Enumerable.Range(0, 10).Select(_ => Add<HorizontalGroup>(screen, 100, 20)).ToList();
        foreach (var row in rows) AddElement(row.Transform, 10, 10, 0, 0);
        Step();
        // The first frame has laid out all ten rows, so whatever is counted from here on is extra
        // work.
        var before = layouts.Done;
        var memory = GC.GetAllocatedBytesForCurrentThread();
        Step(10);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - memory);
        Assert.Equal(before, layouts.Done);

        // Moving the parent changes no size inside the rows, so no row is laid out.
        screen.AnchoredPosition = new Vector2(30, 0);
        Step();
        Assert.Equal(before, layouts.Done);

        // Four kinds of change touch one row each: its own width, a new child, a child switched
        // off and a child's width. Hence exactly four more layouts.
        rows[3].Object.Rect.Width = 200;
        AddElement(rows[5].Transform, 10, 10, 0, 0);
        rows[7].Transform.GetChild(0).Object.SetActive(false);
        ((RectTransform)rows[8].Transform.GetChild(0)).Width = 5;
        Step();
        Assert.Equal(before + 4, layouts.Done);
    }

    [Fact]
    public void ChangesAroundAGroupReachItAndAGroupThatIsOffLeavesItsChildrenFree()
    {
        var column = Add<VerticalGroup>(screen, 100, 100);
        var a = AddElement(column.Transform, 10, 10, 0, 0);
        var b = AddElement(column.Transform, 10, 10, 0, 0);
        var c = AddElement(column.Transform, 10, 10, 0, 0);
        Step();
        a.Object.SetActive(false);
        c.SetAsFirstSibling();
        Step();
        Assert.Equal(["0,0 10x10", "0,10 10x10"], [Describe(c), Describe(b)]);

        // UpdateNow has to see that c is gone although no frame has passed since.
        EngineObject.Destroy(c.Object);
        Layout.UpdateNow();
        Assert.Equal("0,0 10x10", Describe(b));

        column.Enabled = false;
        // The anchors are at the upper left and the pivot is in the middle, so a centre at 50,50
        // puts the corner at 45,45. A group that is off must not pull it back.
        b.AnchoredPosition = new Vector2(50, -50);
        a.Object.SetActive(true);
        Step();
        Assert.Equal("45,45 10x10", Describe(b));
        column.Enabled = true;
        Step();
        Assert.Equal(["0,0 10x10", "0,10 10x10"], [Describe(a), Describe(b)]);

        // An ignored child leaves its place, and goes on laying out its own children.
        var inner = a.Object.AddComponent<HorizontalGroup>();
        a.GetComponent<LayoutElement>()!.IgnoreLayout = true;
        Step();
        Assert.Equal("0,0 10x10", Describe(b));
        var deep = AddElement(inner.Transform, 4, 4, 0, 0);
        Step();
        Assert.Equal("0,0 4x4", Describe(deep));
    }

    [Fact]
    public void ASubtreeIsLaidOutOnDemandInnerPartsFirst()
    {
        var outer = Add<VerticalGroup>(screen, 100, 100);
        outer.ControlHeight = true;
        outer.Object.AddComponent<ContentFitter>().FitHeight = Fit.Preferred;
        // A plain rectangle between the two groups: the inner one is a layout of its own.
        var frame = Add<FrameOfFirstChild>(outer.Transform, 100, 1);
        var inner = Add<VerticalGroup>(frame.Transform, 100, 1);
        inner.Object.AddComponent<ContentFitter>().FitHeight = Fit.Preferred;
        AddElement(inner.Transform, 10, 70, 0, 0);
        // The outer height depends on the frame, which copies the height of the inner group. Taken
        // from the outside in, the frame would still read the old height of 1.
        Layout.UpdateNow(outer.Transform);
        Assert.Equal([70, 70, 70], [inner.Object.Rect.Height, frame.Object.Rect.Height, outer.Object.Rect.Height]);
    }

    /// <summary>
    /// Gives "x,y WIDTHxHEIGHT" with y counted downwards from the parent's upper left corner.
    /// Fractions are cut off, not rounded, so 272.5 reads as 272. The parent must be a
    /// RectTransform, and rotation and scale are left out of account.
    /// </summary>
    private static string Describe(RectTransform rect)
    {
        var parent = (RectTransform)rect.Parent!;
        var (min, size) = rect.LocalRect;
        var upperLeft = rect.LocalPosition
            + new Vector3(min.X, min.Y + size.Y, 0) - new Vector3(parent.LocalRect.Min.X, parent.LocalRect.Min.Y + parent.Height, 0);
        return FormattableString.Invariant($"{(int)upperLeft.X},{(int)-upperLeft.Y} {(int)size.X}x{(int)size.Y}");
    }

    private static T Add<T>(Transform parent, float width, float height) where T : Component, new()
    {
        var made = new SceneObject(typeof(T).Name, parent, rect: true).AddComponent<T>();
        made.Object.Rect.SizeDelta = new Vector2(width, height);
        return made;
    }

    /// <summary>
    /// The width and height are what a group finds when it doesn't control sizes; the preferred
    /// ones are what it goes by when it does.
    /// </summary>
    private static RectTransform AddElement(Transform parent, float width, float height, float preferredWidth, float preferredHeight)
    {
        var element = Add<LayoutElement>(parent, width, height);
        element.PreferredWidth = preferredWidth;
        element.PreferredHeight = preferredHeight;
        return element.Object.Rect;
    }

    /// <summary>Needs a certain area, as a text with line breaks does.</summary>
    private sealed class FlowingText : Component, ILayoutElement
    {
        public float Area { get; set; }

        /// <summary>
        /// The height is worked out from the current width, so it is right only once the width has
        /// been settled.
        /// </summary>
        public SizeWish Wish(Axis axis) => axis == Axis.Horizontal ? new SizeWish(0, 0) : new SizeWish(0, Area / Object.Rect.Width);
    }

    /// <summary>
    /// Wishes for the size its first child has at the moment, so that child must be laid out
    /// before. It needs a first child with a RectTransform.
    /// </summary>
    private sealed class FrameOfFirstChild : Component, ILayoutElement
    {
        public SizeWish Wish(Axis axis) => new(0, ((RectTransform)Transform.GetChild(0)).Size[(int)axis]);
    }
}
