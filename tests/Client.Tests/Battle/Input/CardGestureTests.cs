/*
 * Uses a single card on an otherwise empty canvas and records the order of its pointer callbacks.
 * MakeCard connects all five delegates to heard, and the host then drags or clicks the card with a
 * simulated pointer.
 */
using Engine;
using Morvia.Game.Entity;

namespace ZarnGame;

/// <summary>What a card reports to whoever owns it.</summary>
public class CardGestureTests
{
    private readonly List<string> heard = [];

    [Fact]
    public void ADragIsReportedWithoutAHold()
    {
        using var host = new HeadlessHost();
        var card = MakeCard(host);
        var middle = HeadlessHost.MiddleOf(card.Object);
        host.Drag(middle, middle + new System.Numerics.Vector2(200, 0));
        // Dragging reports once for every movement, so repeats are dropped. What remains is the
        // order of first reports, in which the release comes before the end of the drag.
        Assert.Equal(["down", "begin", "drag", "up", "end"], heard.Distinct());
        Assert.False(card.isDragging);
    }

    /// <summary>
    /// Either reason is enough by itself: a normal card with PointerDownUpClick off, or a locked
    /// card with it on.
    /// </summary>
    [Theory]
    [InlineData(false, CardRarityType.normal)]
    [InlineData(true, CardRarityType.locked)]
    public void SomeCardsDontReportTheirRelease(bool reportsPresses, CardRarityType rarity)
    {
        using var host = new HeadlessHost();
        var card = MakeCard(host);
        card.PointerDownUpClick = reportsPresses;
        card.card = new EmptyCard { cardBaseExcel = new BaseCardExcelEntity { rarityType = rarity } };
        host.Click(card.Object);
        Assert.DoesNotContain("up", heard);
    }

    private BattleCard MakeCard(HeadlessHost host)
    {
        var canvas = new SceneObject("Canvas", rect: true).AddComponent<Canvas>();
        // The manager is set up before the card is created from its template, and one frame passes
        // before any gesture.
        InterfaceScene.MakeManager(canvas);
        var card = StaticDataGetter.Templates.Instantiate(nameof(BattleCard), canvas.Transform)!.GetComponent<BattleCard>()!;
        card.Del_OnPointerDown = _ => heard.Add("down");
        card.Del_BeginDragging = _ => heard.Add("begin");
        card.Del_Dragging = _ => heard.Add("drag");
        card.Del_EndDragging = _ => heard.Add("end");
        card.Del_OnPointerUp = _ => heard.Add("up");
        host.Step();
        return card;
    }
}
