/*
 * Checks that maps survive saving and loading, that broken files are refused, and that random slot
 * effects are drawn the same for the same seed. Save writes a map to bytes with protobuf-net, and
 * Load hands such bytes to a MapLoader through its ReadFile, so no file on disk is needed. Load
 * also returns the errors logged meanwhile, which tells a refused map from a good one.
 */
using ProtoBuf;

public class MapFileTests
{
    private static byte[] Save(FullMapData map)
    {
        var stream = new MemoryStream();
        Serializer.Serialize(stream, map);
        return stream.ToArray();
    }

    private static FullMapData? Load(byte[]? content, out List<string> errors, int seed = 1)
    {
        // Stays null when loading fails, since the assignment happens inside the watched action.
        FullMapData? map = null;
        var loader = new MapLoader { ReadFile = _ => content };
        errors = ErrorLog.During("Harbour.txt", () => map = loader.LoadMap("Harbour", new SeededRandom(seed)));
        return map;
    }

    /// <summary>
    /// Found by reflection, so a new effect class is tested at once; it needs a constructor without
    /// parameters.
    /// </summary>
    private static IEnumerable<Type> ConcreteEffects => typeof(MapSlotEffectBase).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(MapSlotEffectBase)) && !type.IsAbstract);

    [Fact]
    public void EveryEffectAndAllOtherContentSurvivesAFile()
    {
        var effects = ConcreteEffects.Select(type => (MapSlotEffectBase)Activator.CreateInstance(type)!).ToList();
        // Each effect gets a slot of its own in one row. The last slot has no effect and is
        // therefore checked apart from the others.
        var map = new FullMapData
        {
            originListData = [.. effects.Select((effect, i) => new MapGridSlot(i, 0, effect, i)), new MapGridSlot(0, 1, null, 0)],
            startPoints = [new StartPointData(1, 2, EDirection.Up)],
            cameraData = new CameraData(default, default),
            originSundryData = new() { [7] = new MultiWonderSundry { index = 7, z = 1.5f }, [3] = new UselessSundryObject { prefabName = "Tree" } },
            originNPCs = [new StartNPCData(3, 4, "Banana", 2)],
            xSize = 60, ySize = 2,
            effectByGroup = new() { ["b"] = [new MapSlotEffect_Wonder { linkWonderId = 5 }, new MapSlotEffect_None()], ["a"] = [] },
        };

        var read = Load(Save(map), out var errors)!;

        Assert.Empty(errors);
        Assert.Equal(effects.Select(effect => effect.GetType()), read.originListData.SkipLast(1).Select(slot => slot.slotEffect!.GetType()));
        Assert.Null(read.originListData[^1].slotEffect);
        Assert.Equal((1, 2, EDirection.Up), (read.startPoints[0].x, read.startPoints[0].y, read.startPoints[0].startDirection));
        Assert.Equal((0f, false), (read.cameraData.orthogonalSize, read.cameraData.orthographic));
        // Keys come back in the order they were added, 7 before 3, and are not sorted. The groups
        // below behave alike, and a group with an empty list is kept.
        Assert.Equal([7, 3], read.originSundryData.Keys);
        Assert.Equal(1.5f, Assert.IsType<MultiWonderSundry>(read.originSundryData[7]).z);
        Assert.Equal(("Banana", 2), (read.originNPCs[0].npcName, read.originNPCs[0].npcLv));
        Assert.Equal(["b", "a"], read.effectByGroup.Keys);
        Assert.Equal(5, ((MapSlotEffect_Wonder)read.effectByGroup["b"][0]).linkWonderId);
        Assert.Equal("60x2", read.ToString());
    }

    [Fact]
    public void ABrokenFileGivesAnErrorWithItsNameAndNoMap()
    {
        var whole = Save(Boards.Ring());
        // A missing file, plain text, coordinates too large or negative, and each shorter
        // beginning of a good file. Protobuf marks no end, so a file cut between two fields still
        // parses, and the loader has to notice the loss itself.
        byte[]?[] broken = [null, "[slots]"u8.ToArray(), Save(Far(1 << 30)), Save(Far(-1)),
            .. Enumerable.Range(0, whole.Length).Select(length => whole[..length])];
        foreach (var content in broken)
        {
            Assert.Null(Load(content, out var errors));
            Assert.Single(errors);
        }
        // The uncut file loads, so the failures above come from the cuts.
        Assert.NotNull(Load(whole, out _));
        // The stated width is larger than 1 << 30, so the slot is refused although it lies within
        // the size the file claims.
        static FullMapData Far(int x) => new() { originListData = [new MapGridSlot(x, 0, null, 0)], xSize = int.MaxValue, ySize = 1 };
    }

    private static FullMapData WithPreEffects()
    {
        MapSlotEffect_PreEffect Pre(string group, string subGroup = "") => new() { mainGroupName = group, subGroupName = subGroup };
        // Slots are listed by rows from the top: a b x y b a c c c c. The drawn text below follows
        // this order.
        var map = Boards.DrawWith(new()
        {
            ['a'] = () => Pre("cards", "a"), ['b'] = () => Pre("cards", "b"), ['c'] = () => Pre("cards"),
            ['x'] = () => Pre("nowhere"), ['y'] = () => Pre("empty"),
        }, "abxy", "b  a", "cccc");
        map.effectByGroup = new()
        {
            ["empty"] = [],
            ["cards"] = [new MapSlotEffect_GainMissile(), new MapSlotEffect_GainSpring(), new MapSlotEffect_GainHelmet(), new MapSlotEffect_GainAirdrop()],
        };
        return map;
    }

    private static string Drawn(FullMapData map) =>
        string.Join(' ', map.originListData.Select(slot => ((MapSlotEffect_PreEffect)slot.slotEffect!).realEffect!.GetType().Name["MapSlotEffect_".Length..]));

    [Fact]
    public void PreEffectsAreDrawnTheSameForEver()
    {
        var file = Save(WithPreEffects());
        // Slots sharing a subgroup get the same card: both a slots a spring, both b slots a
        // missile. Those without a subgroup are drawn one by one, so the c slots differ. An
        // unknown or empty group gives None.
        var map = Load(file, out _, 12345)!;
        // Old replays load their maps again: this text must never change.
        Assert.Equal("GainSpring GainMissile None None GainMissile GainSpring GainHelmet GainAirdrop GainHelmet GainMissile", Drawn(map));
        Assert.Equal(Drawn(map), Drawn(Load(file, out _, 12345)!));
        Assert.NotEqual(Drawn(map), Drawn(Load(file, out _, 54321)!));
    }

    [Fact]
    public void OldMapsAreConvertedToDrawnCards()
    {
        var map = Boards.DrawWith(new()
        {
            ['m'] = () => new MapSlotEffect_GainMissile(), ['s'] = () => new MapSlotEffect_GainSpring(), ['n'] = () => new MapSlotEffect_None(),
        }, "smn", "m s");
        var general = map.AutoGeneral();
        // Each kind of card enters the group once, however many slots have it, and the order is
        // not that of the board, where a spring comes first.
        Assert.Equal(["MapSlotEffect_GainMissile", "MapSlotEffect_GainSpring"], general.effectByGroup["GainCard"].Select(effect => effect.GetType().Name));
        Assert.Equal(4, general.originListData.Count(slot => slot.slotEffect is MapSlotEffect_PreEffect { mainGroupName: "GainCard" }));
        // The conversion works on a copy: the first map still has its four direct cards.
        Assert.Equal(4, map.originListData.Count(slot => slot.slotEffect is MapSlotEffect_GainCardBase));
        // This other conversion leaves the card effects in their slots.
        Assert.Equal(4, map.DirectToGeneral().originListData.Count(slot => slot.slotEffect is MapSlotEffect_GainCardBase));
    }
}
