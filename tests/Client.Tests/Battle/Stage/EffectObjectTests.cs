/*
 * Checks effects from SetEffect to their end: where they stand, when they call back, how they are
 * sorted and when they go. Most tests play the fixture's Strike or add a small template for one
 * case, and HearTrigger and HearFinish write each call into `Heard`, whose order is part of what
 * is checked. A caller waits for these callbacks, so several tests cover effects that can't give
 * them at the usual moments.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public class EffectObjectTests : StageFixture
{
    [Fact]
    public void AnEffectStrikesAndEndsOnceAndThenGoes()
    {
        var effect = Displays.SetEffect(Strike, new Vector2(5, 3), HearTrigger, HearFinish)!;
        // A cell is ten units wide and its second number runs along Z, so cell (5, 3) lies at (50,
        // 0, 30).
        Assert.Equal(new Vector3(50, 0, 30), effect.Transform.Position);
        // Strike triggers at 0.1 with index 2 and finishes after 0.5 seconds: 0.3 falls between
        // the two, 0.6 after both.
        Host.Wait(0.3);
        Assert.Equal(["strikes 2"], Heard);

        Host.Wait(0.3);
        Assert.Equal(["strikes 2", "ends"], Heard);
        Assert.True(effect == null);
    }

    /// <summary>
    /// The clip lasts a second, but a missing moment isn't waited for. Without events both calls
    /// come within 0.05 seconds, the strike with index 0. With just a trigger event the end is told
    /// at once, and the strike follows at its own time of 0.2.
    /// </summary>
    [Theory]
    [InlineData("", 0.05, "strikes 0", "ends")]
    [InlineData("""<Event at="0.2" call="OnFinish"/>""", 0.05, "ends")]
    [InlineData("""<Event at="0.2" call="OnTrigger" with="1"/>""", 0.3, "ends", "strikes 1")]
    public void WhoWaitsForAnEffectThatCannotTellItsMomentsGoesOn(string events, double seconds, params string[] expected)
    {
        AddTemplate("Times", $"""<Animator><State name="Play" clip="Play"/><Clip name="Play" time="1">{events}</Clip></Animator>""");
        AddTemplate("Mute", """<Object><With is="Animator" definition="Times"/></Object>""");
        var moments = StaticDataGetter.Templates.Instantiate("Mute")!.AddComponent<ObjectEffectWithTrigger>();
        moments.OnTriggerDelegate = HearTrigger;
        moments.OnFinishDelegate = HearFinish;
        Host.Wait(seconds);

        Assert.Equal(expected, Heard);
    }

    /// <summary>
    /// Neither an empty nor an unknown name gives an object, and the callbacks stay silent, so a
    /// caller has to look at the null result instead of waiting.
    /// </summary>
    [Fact]
    public void AMissingEffectShowsAndCallsNothing()
    {
        Assert.Null(Displays.SetEffect("", Vector2.One, HearTrigger, HearFinish));
        Assert.Null(Displays.SetEffect("NoSuchEffect", Vector3.One, HearTrigger, HearFinish));
        Host.Step(5);
        Assert.Empty(Heard);
    }

    [Fact]
    public void WhoHasSoundsOffSeesNoEffectsOfEventsButTheBattleGoesOn()
    {
        ClientDataController.Instance.clientLocalData.SFX_on = false;
        Displays.SetEffect(TriggerEvent.HouseBuild, Vector3.Zero, HearTrigger, HearFinish);

        // No frame has run since the call, so both callbacks came from within SetEffect itself.
        Assert.Equal(["strikes 0", "ends"], Heard);
        Assert.Empty(Displays.displayerParent.Children);
    }

    /// <summary>
    /// A cell whose X is smaller than its Y goes to the back layer; a larger or equal X goes to the
    /// front. The order 407 includes the 7 passed as addSortingLayer.
    /// </summary>
    [Theory]
    [InlineData(3, 5, "BackObjectLayer")]
    [InlineData(5, 3, "FrontObjectLayer")]
    [InlineData(4, 4, "FrontObjectLayer")]
    public void EffectsStandBeforeOrBehindOthersByTheirCell(int x, int y, string layer)
    {
        var sprite = Displays.SetEffect(Strike, new Vector2(x, y), addSortingLayer: 7)!.GetComponentInChildren<SpriteRenderer>()!;
        Assert.Equal((layer, 407), (sprite.SortingLayer, sprite.Order));
    }

    /// <summary>
    /// The camera looks from negative Z, so "Near" is in front of the effect's middle and "Far"
    /// behind it. Near is drawn above an active player's token, Far below an inactive one but not
    /// below NPCs. Both overloads, by cell and by place, must keep this.
    /// </summary>
    [Fact]
    public void WhatAnEffectHasBehindItsMiddleLeavesTheTokenFree()
    {
        AddTemplate("Deep", """<Object><SpriteRenderer name="Near" position="0 0 -1"/><SpriteRenderer name="Far" position="0 0 1"/></Object>""");
        foreach (var effect in new[] { Displays.SetEffect("Deep", new Vector2(2, 1))!, Displays.SetEffect("Deep", new Vector3(5, 1, 9))! })
        {
            var sprites = effect.GetComponentsInChildren<SpriteRenderer>();
            Assert.All(sprites, static sprite => Assert.Equal("FrontObjectLayer", sprite.SortingLayer));
            Assert.True(sprites[0].Order > SortingLayerExtension.SORTINGORDER_PLAYER_ACTIVE);
            Assert.InRange(sprites[1].Order, SortingLayerExtension.SORTINGORDER_NPC, SortingLayerExtension.SORTINGORDER_PLAYER_INACTIVE - 1);
        }
    }

    /// <summary>
    /// X below Z gives the back layer, X above Z the front and equal values the middle. Order 350
    /// comes down to 100 while 20 stays, and the particle system in the ignore list keeps its order
    /// 3. The same object is set three times, so each call has to replace the layer from before.
    /// </summary>
    [Fact]
    public void EffectsOfWondersLieBelowWhoeverWalksThere()
    {
        AddTemplate("Layers", """
            <Object>
              <SpriteRenderer name="High" order="350"/><SpriteRenderer name="Low" order="20"/>
              <Object name="Kept"><With is="ParticleSystem" order="3"/></Object>
            </Object>
            """);
        var effect = StaticDataGetter.Templates.Instantiate("Layers")!;
        var layers = (ObjectEffectLayerManager)effect.AddComponent(
            new ObjectEffectLayerManager { ignore_subParticle = [effect.GetComponentInChildren<ParticleSystem>()!] });
        List<string> seen = [];
        foreach (var (x, z) in new[] { (3, 5), (5, 3), (4, 4) })
        {
            layers.SetWonderLayer(x, z);
            seen.Add(string.Join(' ', effect.GetComponentsInChildren<Renderer>().Select(renderer => $"{renderer.SortingLayer}{renderer.Order}")));
        }

        Assert.Equal(["BackEffect100 BackEffect20 3", "FrontObjectLayer100 FrontObjectLayer20 3", "MiddleEffect100 MiddleEffect20 3"], seen);
    }

    [Fact]
    public void AThrownBombFliesInAnArcAndEndsAtItsTarget()
    {
        AddTemplate("Bullet", """<TimeBombBulletController flyTime="1" height="5"/>""");
        var bomb = Displays.SetEffect("Bullet", new Vector2(2, 0), onFinish: HearFinish)!;
        // Cell (2, 0) lies at X 20, so half of the one second flight is at X 10 and at the top of
        // the arc, 5 high. The end is told after 1.05 seconds in all.
        Host.Wait(0.5);
        Assert.Equal(10, bomb.Transform.Position.X, 0.5f);
        Assert.Equal(5, bomb.Transform.Position.Y, 0.1f);
        Assert.Empty(Heard);

        Host.Wait(0.55);
        Assert.Equal(["ends"], Heard);
    }
}
