/*
 * Tests small helpers of the scene: the object pool, the asynchronous singleton, the loading of
 * assets and localised texts with a parameter. The fixture supplies the host and the manager, and
 * the tests step the host wherever a helper needs frames to do its work.
 */
using Engine;

namespace ZarnGame;

public sealed class SceneHelperTests : InterfaceFixture
{
    [Fact]
    public void APoolHandsOutWhatCameBackBeforeItMakesMore()
    {
        var pool = new ObjectPool { poolObject = new SceneObject("coin", inert: true), InitialAmount = 2 };
        new SceneObject("pool").AddComponent(pool);
        Host.Step();
        Assert.Equal((2, 0), (pool.GetObjectList().Count, pool.ActiveObjectCount));

        var first = pool.GetObject();
        var second = pool.GetObject();
        var elsewhere = new SceneObject("elsewhere");
        first.Transform.SetParent(elsewhere.Transform);
        // The parent goes while the pooled object is still its child, and the object's own return
        // follows half a second later. It must outlive the parent and end up back under the pool.
        pool.DestroyObject(elsewhere);
        pool.DestroyObject(first, 0.5f);
        Host.Wait(0.6);

        Assert.Same(pool.Transform, first.Transform.Parent);
        Assert.True(first.Active);
        Assert.Same(first, pool.GetObject());
        // The second object is still out and the first has just been taken, so the pool has to
        // make a third.
        Assert.NotSame(second, pool.GetObject());
        Assert.Equal(3, pool.ActiveObjectCount);
    }

    [Fact]
    public void TwoWhoAskForASingletonAtOnceGetTheSameOne()
    {
        StaticDataGetter.Templates.AddText("Window", "<SampleSingleton/>");
        // Both requests are made before either has finished, yet the scene may hold only one
        // instance.
        var asked = new[] { SampleSingleton.GetInstance("Window", Manager.Transform), SampleSingleton.GetInstance("Window", Manager.Transform) };
        Host.WaitUntil(() => asked.All(task => task.IsCompletedSuccessfully), "both have it");
        Assert.Single(Host.World.AllObjects(), thing => thing.GetComponent<SampleSingleton>() is not null);
    }

    [Theory]
    [InlineData("Sprite/CardBack/", "charLegendBgInactive", CardRarityType.legendary_night, false)]
    [InlineData("Sprite/CardBack/", "epic", CardRarityType.epic, true)]
    public void CardBacksFollowTheRarity(string folder, string name, CardRarityType rarity, bool owned)
    {
        Assert.Same(StaticDataGetter.LoadAsset<Sprite>(folder, name), StaticDataGetter.LoadCardBack(rarity, owned));
        // A missing sprite throws, whereas a missing prefab gives null.
        Assert.Throws<PrefabNotFoundException>(() => StaticDataGetter.LoadSprite("Nobody"));
        Assert.Null(StaticDataGetter.LoadPrefab("Nobody"));
    }

    [Fact]
    public void ATextTakesValuesAndStaysAsItIsWithoutAFormat()
    {
        var label = new SceneObject("label", Manager.Transform, rect: true).AddComponent<Text>();
        // The category is padded with spaces on purpose and must be found all the same.
        var localised = (LocalizationWithParam)label.Object.AddComponent(new LocalizationWithParam { Category = " BattleBuffDesc ", ID = "CactusBuff" });
        localised.Init("300");
        Assert.Equal("Enemies who meet you take 300 damage.", label.Content.Replace('\u00A0', ' '));
        localised.ID = "Nobody";
        // No format exists under this ID, so the text with 300 has to stay.
        localised.Init("400");
        Assert.Contains("300", label.Content);
    }
}

public sealed class SampleSingleton : UISingleton<SampleSingleton>;
